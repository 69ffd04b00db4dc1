/*
 * Splits a reaction at its commas: "kiss" keeps the default progress key, "kiss,emoji_love"
 * replaces it, and anything after a second comma is ignored. Validity depends on the name alone.
 */
#include "game/Chat/InkTags/CharEmojiData.h"

#include "game/DataClasses/Chat/ChatBalance.h"
#include "game/Extensions/StringExtensions.h"

CharEmojiData::CharEmojiData(std::string_view arguments) : fillBarValue(ChatBalance::CharacterEmojiProgressKey) {
    const std::size_t comma = arguments.find(',');
    emojiName = Trim(arguments.substr(0, comma));
    isValid = !emojiName.empty();
    if (comma == std::string_view::npos) return;
    arguments.remove_prefix(comma + 1);
    fillBarValue = Trim(arguments.substr(0, arguments.find(',')));
}
