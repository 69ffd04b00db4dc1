#pragma once

#include "game/Chat/InkSave/ChatMessage.h"

#include <functional>

class Story;

/// A line of a story as the chat uses it. The live chat and the replay both take their lines here, because they must
/// count the same steps.
struct ChatLine {
    enum class Kind {
        Service,   ///< only tags; never shown, not counted
        Media,     ///< a photo or a voice message
        Player,    ///< one answer, which the player has to send
        Character  ///< everything else, also the narrator's lines
    };
    using Reaction = std::function<void(const MessageMetadata& tags)>;

    Kind What = Kind::Service;
    /// The message of the line. A service line has only tags.
    ChatMessage Message;

    /// The next line with a text. Empty when a choice or the end of the story comes first. The tags of empty lines
    /// before it are reactions to the last answer. The story must be able to continue.
    static std::optional<ChatLine> Take(Story& story, const Reaction& react);
};
