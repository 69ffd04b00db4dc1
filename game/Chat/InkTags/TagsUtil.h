#pragma once

#include "engine/Core/Date.h"

class MessageMetadata;
class Story;

/// The two emoji with which the player may react, and what each is worth.
struct PlayerEmojiChoices {
    std::string emoji1;
    float fillBar1Value = 0;
    std::string emoji2;
    float fillBar2Value = 0;
};

/// Reads the arguments of tags.
struct TagsUtil {
    /// So many years from now mean "never".
    static constexpr int OfflineYearsOffset = 1000;
    static constexpr const char* InactiveTimeTagBetweenChapters = "minutes:120";

    /// Of the photo or the voice message; "" when there is none.
    static std::string GetIdFromMetadata(const MessageMetadata& metadata);
    /// From the place at which the story stands: "S12.0.3" is in session 12.
    static std::optional<int> TryParseSessionId(const Story& story);
    /// "minutes:30" from now; never for no argument, and in ten seconds for any other.
    static Date ParseNextOnlineTime(std::string_view argument);
    /// "(smile,key1)(heart,key2)"
    static std::optional<PlayerEmojiChoices> TryParseEmoji(std::string_view arguments);
    /// What stands between two signs, from the index on, which moves to the second one.
    static std::optional<std::string> TryFindPart(std::string_view argument, std::size_t& index, char startChar,
                                                  char endChar);
    /// What a label shows as this emoji.
    static std::string ConvertEmojiNameToSpriteTag(std::string_view emojiName);
};
