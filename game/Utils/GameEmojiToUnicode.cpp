/*
 * Resolves emoji names through one table read from packaged JSON. The lookup for outside texts
 * uses the table alone, while the hooks set by ShowInTexts try the game's own drawings first and
 * fall back to the table's letters.
 */
#include "game/Utils/GameEmojiToUnicode.h"

#include "engine/Assets/Resources.h"
#include "engine/Assets/Sprites.h"
#include "engine/Core/RecordJson.h"
#include "engine/Draw/Text/Markup.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>
#include <map>

/// Maps "gem" to "💎". The studio reads the same file to check the names in stories.
static const std::map<std::string, std::string>& EmojiByName() {
    // Read at the first call and kept until the program ends, so the views handed out below stay
    // valid.
    static const auto emoji =
        FromJson<std::map<std::string, std::string>>(ParseJson(Resources::ReadText("Settings/Emoji.json")));
    return emoji;
}

std::optional<std::string_view> GameEmojiToUnicode::TryGetEmojiUnicodeByName(std::string_view gameEmojiName) {
    const auto found = EmojiByName().find(std::string(gameEmojiName));
    if (found != EmojiByName().end()) return found->second;
    Tirvo::LogError(fmt::format("Can't find emoji unicode by emoji name: [{}]", gameEmojiName), LogChannel);
    return std::nullopt;
}

static SpriteRef FindDrawing(std::string_view name) {
    // The order decides: a name found in both folders gets the drawing from "Emoji/".
    for (const char* folder : {"Emoji/", "Items/"})
        if (const std::string path = folder + std::string(name); Sprites::Has(path)) return Sprites::Find(path);
    return nullptr;
}

void GameEmojiToUnicode::ShowInTexts() {
    Fonts::SetInlinePictures(FindDrawing);
    StyledText::FindLettersForPicture = [](std::string_view name) {
        const auto found = EmojiByName().find(std::string(name));
        // Letters are given only for a known name without a drawing; otherwise the result is
        // empty.
        return found == EmojiByName().end() || FindDrawing(name) ? std::string_view() : found->second;
    };
}
