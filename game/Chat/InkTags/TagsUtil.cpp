/*
 * Interprets the arguments of chat tags: media ids, the time of the next online status and the two
 * emoji offered to the player. It also reads the session number from the story's position.
 * Unusable input gives an empty result or a fallback time rather than an error.
 */
#include "game/Chat/InkTags/TagsUtil.h"

#include "engine/Core/Ascii.h"
#include "engine/Story/Story.h"
#include "game/Chat/InkTags/MessageMetadata.h"
#include "game/DataClasses/Chat/ChatBalance.h"
#include "game/Extensions/StringExtensions.h"
#include "game/Game.h"
#include "game/Managers/TimeManager.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

std::string TagsUtil::GetIdFromMetadata(const MessageMetadata& metadata) {
    for (const char* tag : {MessageMetadata::IMAGE, MessageMetadata::AUDIO})
        if (const auto ids = metadata.TryGetArgumentForTag(tag)) return ids->substr(0, ids->find(','));
    Tirvo::LogError("Unknown not service tag");
    return "";
}

std::optional<int> TagsUtil::TryParseSessionId(const Story& story) {
    const std::string path = story.CurrentPath();
    const std::string_view knot = std::string_view(path).substr(0, path.find('.'));
    // Drops the first character of the knot, whatever it is, and reads the rest: "s12.0" gives 12.
    return knot.empty() ? std::nullopt : Ascii::ReadNumber<int>(knot.substr(1));
}

Date TagsUtil::ParseNextOnlineTime(std::string_view argument) {
    const Date now = Game::TimeManager()->Now();
    // Without a time the character stays away for years, in effect until something else brings
    // them back.
    if (argument.empty()) return now.AddYears(OfflineYearsOffset);
    if (argument.starts_with("minutes"))
        if (const auto minutes = Ascii::ReadNumber<int>(Trim(argument.substr(argument.find(':') + 1))))
            return now + TimeSpan::Minutes(std::max(0, *minutes));
    return now + TimeSpan::Seconds(10);
}

std::optional<std::string> TagsUtil::TryFindPart(std::string_view argument, std::size_t& index, char startChar,
                                                 char endChar) {
    const std::size_t start = argument.find(startChar, index);
    if (start == std::string_view::npos) return std::nullopt;
    const std::size_t end = argument.find_first_of(std::string{startChar, endChar}, start + 1);
    // Rejects an empty part, and one where the start character comes again before the end
    // character.
    if (end == std::string_view::npos || argument[end] != endChar || end == start + 1) return std::nullopt;
    // Stays on the end character, because the next call may need it as its start. A failed call
    // leaves the index alone.
    index = end;
    return std::string(argument.substr(start + 1, end - start - 1));
}

std::optional<PlayerEmojiChoices> TagsUtil::TryParseEmoji(std::string_view arguments) {
    std::size_t index = 0;
    const auto emoji1 = TryFindPart(arguments, index, '(', ',');
    // In "(a,k1)(b,k2)" the first call stops on the comma at 2, where this one begins; it stops at
    // 5, and the second pair follows from there.
    const auto key1 = TryFindPart(arguments, index, ',', ')');
    const auto emoji2 = TryFindPart(arguments, index, '(', ',');
    const auto key2 = TryFindPart(arguments, index, ',', ')');
    if (!emoji1 || !key1 || !emoji2 || !key2) return std::nullopt;

    const ChatBalance& balance = ChatBalance::Current();
    const auto forAll = balance.TryGetValue(ChatBalance::PlayerEmojiProgressOverrideKey);
    // The override replaces the points of both emoji, but the values of both keys are looked up
    // even then.
    return PlayerEmojiChoices{*emoji1, forAll.value_or(balance.GetValue(*key1)), *emoji2,
                              forAll.value_or(balance.GetValue(*key2))};
}

std::string TagsUtil::ConvertEmojiNameToSpriteTag(std::string_view emojiName) {
    return fmt::format("<sprite name=\"{}\">", emojiName);
}
