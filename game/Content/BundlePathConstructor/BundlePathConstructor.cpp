/*
 * Builds bundle ids as plain text from the ids of characters, stories, styles and languages.
 * Character paths grow from GetCharacterRoot(), story paths from the lowered group id. Localized
 * ones ask for the current language at each call, so a path kept across a change of language still
 * names the old one. Nothing here checks that a bundle exists.
 */
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"

#include "engine/Core/Ascii.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationManager.h"

#include <algorithm>

// In bundle ids, the ids of characters, stories, dates and voice messages are in lower case. All others stay as they
// are.

static std::string GetCharacterRoot(std::string_view characterId, std::string_view styleId = "") {
    // Only the character's id is lowered: "Anna" with the style "Winter" gives
    // "characters/anna/styles/Winter", and without a style "characters/anna".
    const std::string root = "characters/" + Ascii::ToLower(characterId);
    return styleId.empty() ? root : fmt::format("{}/styles/{}", root, styleId);
}

std::string BundlePathConstructor::GetLanguageCode() {
    return Ascii::ToLower(Game::LocalizationManager()->CurrentLanguageCode());
}

std::string BundlePathConstructor::GetCharactersSourceBundlePathWithStyle(std::string_view styleId) {
    // An empty style means the common settings; "Winter" gives
    // "settings/styles/Winter/game_settings".
    return styleId.empty() ? GameSettingsRoot : fmt::format("settings/styles/{}/game_settings", styleId);
}

std::string BundlePathConstructor::GetCharacterIconsAssetPathWithStyle(std::string_view characterId,
                                                                       std::string_view styleId) {
    return GetCharacterRoot(characterId, styleId) + "/character_icons";
}

std::string BundlePathConstructor::GetCharacterChatPreviewAssetPathWithStyle(std::string_view characterId,
                                                                             std::string_view styleId) {
    return GetCharacterRoot(characterId, styleId) + "/chat_preview_image";
}

std::string BundlePathConstructor::GetCharacterPhotoPathWithStyle(std::string_view characterId,
                                                                  std::string_view photoId, std::string_view styleId) {
    return fmt::format("{}/photos/{}", GetCharacterRoot(characterId, styleId), photoId);
}

std::string BundlePathConstructor::GetCharacterLocalizedInfoPath(std::string_view characterId) {
    // No style is passed on, so all styles of a character share one description in each language,
    // such as "characters/anna/descriptions/en_character_info".
    return fmt::format("{}/descriptions/{}_character_info", GetCharacterRoot(characterId), GetLanguageCode());
}

std::string BundlePathConstructor::GetCharacterEmotionPath(std::string_view characterId, std::string_view emotionId) {
    return fmt::format("{}/emotions/{}", GetCharacterRoot(characterId), emotionId);
}

std::string BundlePathConstructor::GetStoryManifestPath(std::string_view groupId, int chapterNumber) {
    return fmt::format("stories/{}/manifests/{}", Ascii::ToLower(groupId), chapterNumber);
}

std::string BundlePathConstructor::GetLocalizedStoryChapterPath(std::string_view groupId, int chapterNumber) {
    // The number is not padded here: chapter 3 of "Group" in English ends in "chapters/en/3".
    return fmt::format("stories/{}/chapters/{}/{}", Ascii::ToLower(groupId), GetLanguageCode(), chapterNumber);
}

std::string BundlePathConstructor::GetLocalizedStoryChapterName(std::string_view groupId, int chapterNumber) {
    // Unlike the paths, this name keeps the case of the group id, pads the number to two digits
    // and has the language in upper case: "Group" and 3 give "Group_CH03_EN". A number above 99 is
    // not cut.
    return fmt::format("{}_CH{:02}_{}", groupId, chapterNumber, Ascii::ToUpper(GetLanguageCode()));
}

std::string BundlePathConstructor::GetCutsceneManifestPath(std::string_view groupId, std::string_view cutsceneId) {
    return fmt::format("stories/{}/manifests/cutscenes/{}", Ascii::ToLower(groupId), Ascii::ToLower(cutsceneId));
}

std::string BundlePathConstructor::GetCutsceneBackgroundPath(std::string_view backgroundId) {
    return fmt::format("graphics/backgrounds/{}", backgroundId);
}

std::string BundlePathConstructor::GetAudioMessagesManifestPath(std::string_view groupId) {
    return fmt::format("stories/{}/audio_messages/audio_messages_manifest", Ascii::ToLower(groupId));
}

std::string BundlePathConstructor::GetAudioMessagePath(std::string_view groupId, std::string_view audioMessageId,
                                                       std::string_view languageCode) {
    // An empty code stands for the current language. A given code is used as it is, so "EN" stays
    // in upper case, while the current language is lowered.
    return fmt::format("stories/{}/audio_messages/{}/{}", Ascii::ToLower(groupId),
                       languageCode.empty() ? GetLanguageCode() : std::string(languageCode),
                       Ascii::ToLower(audioMessageId));
}
