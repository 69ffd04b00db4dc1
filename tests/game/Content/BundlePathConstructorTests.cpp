/*
 * Compares the paths built for stories, characters and settings with their exact text. The paths
 * depend on two settings that a test changes on the way, the language and a static style, so the
 * same calls are made before and after the change. A changed capital or folder here means that
 * content would be looked up under another name.
 */
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "tests/game/AssetBundles/ContentTest.h"

using Paths = BundlePathConstructor;

class BundlePathConstructorTest : public ContentTest {
protected:
    // The style is static, so it would leak into the paths of later tests if it were left at
    // Winter.
    ~BundlePathConstructorTest() override { Paths::ResetStyle(); }
};

TEST_F(BundlePathConstructorTest, IdsFollowCapitalsLanguageAndStyle) {
    // The paths are built while the argument list is made, before `check` runs. That is why the
    // second list has to come after `SetLanguage` and `ApplyStyle`.
    const auto check = [](std::vector<std::pair<std::string, const char*>> cases) {
        for (const auto& [path, expected] : cases)
            EXPECT_EQ(path, expected);
    };
    // Ids are in small letters inside folders, but a chapter's name keeps its capitals and pads
    // the number to two digits: 9 becomes CH09 and 123 stays CH123. Names of photos, emotions and
    // backgrounds keep their case. The game's language is written small in folders, while one
    // passed by the caller, such as DE, is used as it is.
    check({{Paths::GetStoryManifestPath("Gr01", 3), "stories/gr01/manifests/3"},
           {Paths::GetLocalizedStoryChapterPath("Gr01", 3), "stories/gr01/chapters/en/3"},
           {Paths::GetLocalizedStoryChapterName("Gr01", 9), "Gr01_CH09_EN"},
           {Paths::GetLocalizedStoryChapterName("Gr01", 10), "Gr01_CH10_EN"},
           {Paths::GetLocalizedStoryChapterName("Gr01", 123), "Gr01_CH123_EN"},
           {Paths::GetCutsceneManifestPath("Gr01", "Date_1"), "stories/gr01/manifests/cutscenes/date_1"},
           {Paths::GetCutsceneBackgroundPath("Cafe"), "graphics/backgrounds/Cafe"},
           {Paths::GetAudioMessagesManifestPath("Gr01"), "stories/gr01/audio_messages/audio_messages_manifest"},
           {Paths::GetAudioMessagePath("Gr01", "VM_2"), "stories/gr01/audio_messages/en/vm_2"},
           {Paths::GetAudioMessagePath("Gr01", "VM_2", "DE"), "stories/gr01/audio_messages/DE/vm_2"},
           {Paths::GetCharacterEmotionPath("Ch01", "Smile"), "characters/ch01/emotions/Smile"},
           {Paths::GetCharacterLocalizedInfoPath("Ch01"), "characters/ch01/descriptions/en_character_info"},
           {Paths::GetCharactersSourceBundlePath(), "settings/game_settings"},
           {Paths::GetCharacterIconsAssetPath("Ch01"), "characters/ch01/character_icons"},
           {Paths::GetCharacterChatPreviewAssetPath("Ch01"), "characters/ch01/chat_preview_image"},
           {Paths::GetCharacterPhotoPath("Ch01", "Beach_1"), "characters/ch01/photos/Beach_1"},
           {Paths::GetCharacterPhotoManifestPath("Ch01"), "characters/ch01/photos/photo_manifest"}});

    SetLanguage("JA");
    // A style adds a styles/Winter folder to settings, icons and the photo manifest, but not to
    // chapters or character descriptions. Passing an empty style asks for the plain path although
    // Winter is applied.
    Paths::ApplyStyle("Winter");
    check({{Paths::GetLocalizedStoryChapterPath("Gr01", 3), "stories/gr01/chapters/ja/3"},
           {Paths::GetCharacterLocalizedInfoPath("Ch01"), "characters/ch01/descriptions/ja_character_info"},
           {Paths::GetCharactersSourceBundlePath(), "settings/styles/Winter/game_settings"},
           {Paths::GetCharacterIconsAssetPath("Ch01"), "characters/ch01/styles/Winter/character_icons"},
           {Paths::GetCharacterPhotoManifestPath("Ch01"), "characters/ch01/styles/Winter/photos/photo_manifest"},
           {Paths::GetCharacterPhotoPathWithStyle("Ch01", "Beach_1", ""), "characters/ch01/photos/Beach_1"}});
}
