/*
 * Checks how a seasonal style is chosen when the game starts, kept at later starts and given up
 * again. A test publishes bundles and calls Start, which restarts the game and runs a new
 * ContentStyleController on the same Config and Save, so one start meets what an earlier one
 * stored. The outcome is the id of the applied style, and also the asset paths that
 * BundlePathConstructor gives from then on.
 */
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/DataClasses/Chat/ContentStyleConfig.h"
#include "game/Managers/Chat/ContentStyleController.h"
#include "game/Storage/Storage.h"
#include "tests/game/AssetBundles/ContentTest.h"
#include "tests/game/Player/AnalyticsEar.h"

namespace {

class ContentStyleTest : public ContentTest {
protected:
    // Of these entries the first has an empty id, and no test publishes a bundle for spring, so
    // winter is the style that a start with this manifest can end with.
    static constexpr const char* Winter = R"({"configurations": [{"styleId": "", "languages": ["en"]},
        {"styleId": "spring", "languages": ["EN", "de"]}, {"styleId": "winter", "languages": ["en", "ja"]}]})";

    ContentStyleTest() { Services::Use<AnalyticsService>(Ear); }
    // The style is kept in static state, so without the reset the next test in the same process
    // would get winter's paths.
    ~ContentStyleTest() override { BundlePathConstructor::ResetStyle(); }

    // The text goes into the bundle as it is, which lets a test publish broken JSON.
    void PublishWinter(const std::string& people) {
        const char* id = "settings/styles/winter/game_settings";
        Publish(id, BundleWriter(id).AddText("characters_en", people).Write());
    }
    /// One start of the game; gives the style that it ends with.
    std::string Start(const std::string& manifest, bool isFirstSession) {
        // The settings are built in memory and opened directly, so only the bundle of the style
        // itself has to be downloaded.
        const std::string bytes = BundleWriter("settings").AddText("styles_manifest", manifest).Write();
        return Start(Bundle::Open({bytes.begin(), bytes.end()}), isFirstSession);
    }
    std::string Start(const BundleRef& settings, bool isFirstSession) {
        RestartGame();
        const auto styles = MakeOwn<ContentStyleController>(*Content, Analytics, *Texts, Config, Save, isFirstSession);
        // TryApplyStyle must give a result exactly when a style is applied, and the static way to
        // ask for the id must agree with the controller.
        EXPECT_EQ(Wait(styles->TryApplyStyle(settings)) != nullptr, styles->IsStyleApplied());
        EXPECT_EQ(ContentStyleController::AppliedStyleIdStatic(), styles->AppliedStyleId());
        return styles->AppliedStyleId();
    }

    // Made once for a test, so it counts events over all of its starts.
    std::shared_ptr<AnalyticsEar> Ear = std::make_shared<AnalyticsEar>();
    ContentStyleConfig Config;
    ::Storage Save{Folder / "main"};
};

}  // namespace

TEST_F(ContentStyleTest, ANewPlayerGetsItAndKeepsItUntilItIsSwitchedOff) {
    PublishWinter(R"({"characters": [{"id": "anna"}]})");
    // Someone who has played before isn't given the style. A first session is, and the later start
    // keeps it without reporting it as applied again.
    EXPECT_EQ(Start(Winter, false), "");
    EXPECT_EQ(Start(Winter, true), "winter");
    EXPECT_EQ(BundlePathConstructor::GetCharacterIconsAssetPath("anna"),
              "characters/anna/styles/winter/character_icons");
    EXPECT_EQ(Start(Winter, false), "winter");
    EXPECT_EQ(Ear->Count("content_style_applied"), 1);

    Config.isEnabled = false;
    EXPECT_EQ(Start(Winter, false), "");
    EXPECT_EQ(Ear->Count("content_style_reset"), 1);
    EXPECT_EQ(BundlePathConstructor::GetCharacterIconsAssetPath("anna"), "characters/anna/character_icons");
}

TEST_F(ContentStyleTest, WhatIsMissingOrBrokenLeavesThePlainLook) {
    // Something is published, but not winter's bundle. The cases after it break the manifest, the
    // people of the style and the stored record, and none of them may throw.
    PublishText("something/else", "");
    EXPECT_EQ(Start(Winter, true), "");
    EXPECT_EQ(Start("{\"configurations\": 3", true), "");
    PublishWinter("[");
    EXPECT_EQ(Start(Winter, true), "");
    AppPlayerPrefs::SetString(ContentStyleController::StaticDataKey, "{");
    EXPECT_EQ(ContentStyleController::AppliedStyleIdStatic(), "");
}

TEST_F(ContentStyleTest, ADamagedFileLeavesThePlainLook) {
    PublishWinter(R"({"characters": [{"id": "anna"}]})");
    // Both places garble the file many times over, so neither a retry nor the other place helps.
    // The start still ends normally, unlike after a failed download.
    for (const char* place : {"cdn", "cdnalt"})
        Switch(std::string("garble?times=99&at=") + place);
    EXPECT_EQ(Start(Winter, true), "");
}

TEST_F(ContentStyleTest, AFailedDownloadDecidesNothing) {
    PublishWinter(R"({"characters": [{"id": "anna"}]})");
    for (const char* trouble : {"down?at=", "fail?status=404&times=99&at="}) {
        for (const char* place : {"cdn", "cdnalt"})
            Switch(std::string(trouble) + place);
        // The exception leaves the question open: nothing is stored that would keep the first
        // session after the trouble from getting winter.
        EXPECT_ANY_THROW(Start(Winter, true)) << trouble;
        Switch("up");
    }
    EXPECT_EQ(Start(Winter, true), "winter");
}

TEST_F(ContentStyleTest, TheStudioPublishesASeasonWithAllOfItsPictures) {
    // The target of a relative link would be looked up from the folder of the link, so the path is
    // made absolute. The line after it can remove only an empty folder, so nothing may be
    // published before.
    const std::string content = std::filesystem::absolute(BINARY_DIR "/test-winter");
    std::filesystem::remove(Folder / "content");
    std::filesystem::create_directory_symlink(content, Folder / "content");
    const auto load = [this](const std::string& id) { return Wait(Content->LoadAndReturnBundleOrNull(id)); };
    // Must come before the loop, since the paths below contain the style only once it is applied.
    ASSERT_EQ(Start(load(BundlePathConstructor::GameSettingsRoot), true), "winter");
    for (const std::string& id : {BundlePathConstructor::GetCharacterIconsAssetPath("maren"),
                                  BundlePathConstructor::GetCharacterChatPreviewAssetPath("maren"),
                                  BundlePathConstructor::GetCharacterPhotoManifestPath("maren"),
                                  BundlePathConstructor::GetCharacterPhotoPath("maren", "marenp1")})
        EXPECT_TRUE(load(id)) << id;
}
