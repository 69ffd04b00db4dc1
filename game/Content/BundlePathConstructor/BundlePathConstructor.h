#pragma once

#include <string>
#include <string_view>
#include <utility>

/// The ids of all bundles that the game asks for, and the names of assets in them. The current language and the current
/// style of the content are part of many ids.
class BundlePathConstructor {
public:
    static constexpr const char* GameSettingsRoot = "settings/game_settings";
    static constexpr const char* CharacterSettingsBundleName = "characters/settings/characters_settings";
    /// Assets of the settings: one manifest for each language, "characters_en".
    static constexpr const char* CharactersManifestPrefix = "characters_";
    static constexpr const char* StylesManifestAssetName = "styles_manifest";
    static constexpr const char* CharacterPrioritySettingsManifestAssetName = "characters_priority";
    static constexpr const char* CharacterIconsAssetName = "character_icons";
    static constexpr const char* CharacterChatPreviewAssetName = "chat_preview_image";

    /// The language of the content, in small letters.
    static std::string GetLanguageCode();
    /// From now on ids name this style's variants where there are any; "" for none.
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

    /// "" is the plain content.
    static std::string GetCharactersSourceBundlePathWithStyle(std::string_view styleId);
    static std::string GetCharacterIconsAssetPathWithStyle(std::string_view characterId, std::string_view styleId);
    static std::string GetCharacterChatPreviewAssetPathWithStyle(std::string_view characterId,
                                                                 std::string_view styleId);
    static std::string GetCharacterPhotoPathWithStyle(std::string_view characterId, std::string_view photoId,
                                                      std::string_view styleId);

    /// The plain bundle of which this is a person's variant in the current style; "" for any other id.
    static std::string GetPlainVariant(std::string bundleId);

    static std::string GetCharacterLocalizedInfoPath(std::string_view characterId);
    /// The asset in it is called like the emotion, in small letters.
    static std::string GetCharacterEmotionPath(std::string_view characterId, std::string_view emotionId);
    static std::string GetStoryManifestPath(std::string_view groupId, int chapterNumber);
    static std::string GetLocalizedStoryChapterPath(std::string_view groupId, int chapterNumber);
    /// The asset in it: "anna_CH01_EN".
    static std::string GetLocalizedStoryChapterName(std::string_view groupId, int chapterNumber);
    static std::string GetCutsceneManifestPath(std::string_view groupId, std::string_view cutsceneId);
    static std::string GetCutsceneBackgroundPath(std::string_view backgroundId);
    static std::string GetAudioMessagesManifestPath(std::string_view groupId);
    /// A language that is given is taken as it is written.
    static std::string GetAudioMessagePath(std::string_view groupId, std::string_view audioMessageId,
                                           std::string_view languageCode = "");

private:
    /// Of the whole process.
    static inline std::string _currentStyleId;
};
