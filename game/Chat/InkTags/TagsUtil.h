#pragma once

#include "engine/Core/Date.h"

class MessageMetadata;
class Story;

/// The two emoji with which the player may react, and the keys of their progress points.
struct PlayerEmojiChoices {
    std::string emoji1;
    float fillBar1Value = 0;
    std::string emoji2;
    float fillBar2Value = 0;
};

/// Reads the arguments of tags.
struct TagsUtil {
    /// A date this many years ahead means "never".
    static constexpr int OfflineYearsOffset = 1000;
    static constexpr const char* InactiveTimeTagBetweenChapters = "minutes:120";

    /// The id of the photo or the voice message; "" when there is none.
    static std::string GetIdFromMetadata(const MessageMetadata& metadata);
    /// Read from the current path of the story: "S12.0.3" is in session 12.
    static std::optional<int> TryParseSessionId(const Story& story);
    /// "minutes:30" is 30 minutes from now. An empty argument means never, and any other one ten seconds.
    static Date ParseNextOnlineTime(std::string_view argument);
    /// "(smile,key1)(heart,key2)"
    static std::optional<PlayerEmojiChoices> TryParseEmoji(std::string_view arguments);
    /// The text between two characters, searched from the index on. The index moves to the second one.
    static std::optional<std::string> TryFindPart(std::string_view argument, std::size_t& index, char startChar,
                                                  char endChar);
    /// The tag with which a label shows this emoji.
    static std::string ConvertEmojiNameToSpriteTag(std::string_view emojiName);
};
