#pragma once

#include <string>
#include <string_view>
#include <utility>

/// Builds the ids of all bundles that the game loads, and the names of some assets in them. Many ids contain the
/// current language and the current content style.
class BundlePathConstructor {
public:
    static constexpr const char* GameSettingsRoot = "settings/game_settings";
    static constexpr const char* CharacterSettingsBundleName = "characters/settings/characters_settings";
    /// The names of assets in the settings bundle, one manifest for each language: "characters_en".
    static constexpr const char* CharactersManifestPrefix = "characters_";
    static constexpr const char* StylesManifestAssetName = "styles_manifest";
    static constexpr const char* CharacterPrioritySettingsManifestAssetName = "characters_priority";
    static constexpr const char* CharacterIconsAssetName = "character_icons";
    static constexpr const char* CharacterChatPreviewAssetName = "chat_preview_image";

    /// The language of the content, in lower case.
    static std::string GetLanguageCode();
    /// From now on, ids name the variants of this style; "" for none.
    static void ApplyStyle(std::string styleId) { _currentStyleId = std::move(styleId); }
    static void ResetStyle() { _currentStyleId.clear(); }
    static bool IsStyleApplied() { return !_currentStyleId.empty(); }

    static std::string GetCharactersSourceBundlePath() {
        return GetCharactersSourceBundlePathWithStyle(_currentStyleId);
    }
    static std::string GetCharacterIconsAssetPath(std::string_view characterId) {
        return GetCharacterIconsAssetPathWithStyle(characterId, _currentStyleId);
    }
    static std::string GetCharacterChatPreviewAssetPath(std::string_view characterId) {
        return GetCharacterChatPreviewAssetPathWithStyle(characterId, _currentStyleId);
    }
    static std::string GetCharacterPhotoPath(std::string_view characterId, std::string_view photoId) {
        return GetCharacterPhotoPathWithStyle(characterId, photoId, _currentStyleId);
    }
    static std::string GetCharacterPhotoManifestPath(std::string_view characterId) {
        return GetCharacterPhotoPath(characterId, "photo_manifest");
    }

    /// "" gives the plain content.
    static std::string GetCharactersSourceBundlePathWithStyle(std::string_view styleId);
    static std::string GetCharacterIconsAssetPathWithStyle(std::string_view characterId, std::string_view styleId);
    static std::string GetCharacterChatPreviewAssetPathWithStyle(std::string_view characterId,
                                                                 std::string_view styleId);
    static std::string GetCharacterPhotoPathWithStyle(std::string_view characterId, std::string_view photoId,
                                                      std::string_view styleId);

    static std::string GetCharacterLocalizedInfoPath(std::string_view characterId);
    /// The asset's name is that of the emotion, in lower case.
    static std::string GetCharacterEmotionPath(std::string_view characterId, std::string_view emotionId);
    static std::string GetStoryManifestPath(std::string_view groupId, int chapterNumber);
    static std::string GetLocalizedStoryChapterPath(std::string_view groupId, int chapterNumber);
    /// The name of the asset in this bundle: "anna_CH01_EN".
    static std::string GetLocalizedStoryChapterName(std::string_view groupId, int chapterNumber);
    static std::string GetCutsceneManifestPath(std::string_view groupId, std::string_view cutsceneId);
    static std::string GetCutsceneBackgroundPath(std::string_view backgroundId);
    static std::string GetAudioMessagesManifestPath(std::string_view groupId);
    /// A given language isn't changed to lower case.
    static std::string GetAudioMessagePath(std::string_view groupId, std::string_view audioMessageId,
                                           std::string_view languageCode = "");

private:
    /// Static, so that a reload of the scene keeps it.
    static inline std::string _currentStyleId;
};
