#pragma once

#include "game/Chat/InkSave/ChatMessage.h"

#include <functional>

class Story;

/// What a line of a story is to a chat. The live chat and the replay both take their lines here, because they must
/// count exactly the same ones.
struct ChatLine {
    enum class Kind {
        Service,   ///< only tags; never shown, not counted
        Media,     ///< a photo or a voice message
        Player,    ///< one answer, which the player has to send
        Character  ///< everything else, whoever says it
    };
    using Reaction = std::function<void(const MessageMetadata& tags)>;

    Kind What = Kind::Service;
    /// As it will stand in the conversation; of a service line only the tags count.
    ChatMessage Message;

    /// The next line that has a text; nothing when the answers come first, or the end. The tags of empty lines before
    /// it are reactions to the last answer. The story must be able to continue.
    static std::optional<ChatLine> Take(Story& story, const Reaction& react);
};
