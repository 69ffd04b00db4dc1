/*
 * Drives the loading of the settings that the game needs before it can start, against content
 * published by the test itself. The fixture replaces the function that shows popups with one that
 * records them and calls OnPopup, where a test repairs the connection or the content or presses a
 * button. InitOnStart goes on asking until it has valid settings, so a test steers it from inside
 * these calls. Restarting the game between two starts shows what is kept on the disk.
 */
#include "game/ForceGameUpdate/AppConfigLoader.h"
#include "tests/game/AssetBundles/ContentTest.h"

using testing::ElementsAre;

namespace {

class AppConfigLoaderTest : public ContentTest {
protected:
    AppConfigLoaderTest() {
        // LastPopup is set before OnPopup runs, because a hook may press one of its buttons. A
        // popup that does not close on a press is imitated by a delay of a million seconds, so the
        // loader stays stuck behind it.
        ContentMessage::Show = [this](ContentMessage message) -> Task<> {
            Popups.emplace_back(message.SubType);
            LastPopup = message;
            if (OnPopup) OnPopup();
            if (!message.ClosesOnPress) co_await Tasks::Delay(1e6);
        };
        PublishSettings({{"characters_en", R"({"characters": [{"id": "anna"}]})"}, {"characters_ja", "{}"}});
        PublishText("characters/settings/characters_settings", "{}");
    }
    // Show is shared by the whole process, so the next test would otherwise call into a destroyed
    // fixture.
    ~AppConfigLoaderTest() override { ContentMessage::Show = _show; }

    // Replaces the whole bundle: a language that is not in texts is no longer available after
    // this.
    void PublishSettings(const std::vector<std::pair<std::string, std::string>>& texts) {
        BundleWriter writer("settings/game_settings");
        for (const auto& [name, text] : texts)
            writer.AddText(name, text);
        Publish("settings/game_settings", writer.Write());
    }
    // Returns the running task without waiting, for tests that have to act while the loader is
    // busy. The callback for mails records their source and then lasts until the test completes
    // AddressClosed.
    Task<> BeginStart() {
        Loader = MakeOwn<AppConfigLoader>(*Content, Connection, Analytics, [this](const std::string& source) {
            Mails.push_back(source);
            return AddressClosed.GetTask();
        });
        return Loader->InitOnStart();
    }
    void Start() { Wait(BeginStart()); }

    Own<AppConfigLoader> Loader;
    std::vector<std::string> Popups, Mails;
    Completion<> AddressClosed;
    ContentMessage LastPopup;
    std::function<void()> OnPopup;

private:
    // Takes the original function before the constructor's body replaces it.
    std::function<Task<>(ContentMessage)> _show = ContentMessage::Show;
};

}  // namespace

TEST_F(AppConfigLoaderTest, ItProvidesTheCurrentAndThePreviousCharacters) {
    Start();
    // Nothing was on the disk before the first start, so there is nothing previous to offer.
    EXPECT_FALSE(Loader->PreviousAvailableLanguageCodes() || Loader->PreviousCharactersManifest());
    // The codes come from the names of the published texts: characters_ja gives JA.
    EXPECT_THAT(*Loader->AvailableLanguageCodes(), ElementsAre("EN", "JA"));
    EXPECT_EQ(Loader->CurrentCharactersManifest()->characters.at(0).id, "anna");
    EXPECT_TRUE(Content->TryGetLoadedBundle("settings/game_settings"));
    EXPECT_EQ(Questions(), 1u);

    PublishSettings({{"characters_en", R"({"characters": [{"id": "anna"}, {"id": "ben"}]})"}});
    // The loader was given the content by reference, so it is released before the game restarts.
    Loader = {};
    RestartGame();
    Start();
    // The previous values are those of the first start, including JA, which the new bundle no
    // longer has.
    EXPECT_THAT(*Loader->PreviousAvailableLanguageCodes(), ElementsAre("EN", "JA"));
    EXPECT_THAT(*Loader->AvailableLanguageCodes(), ElementsAre("EN"));
    EXPECT_EQ(Loader->PreviousCharactersManifest()->characters.size(), 1u);
    EXPECT_EQ(Loader->CurrentCharactersManifest()->characters.size(), 2u);
}

TEST_F(AppConfigLoaderTest, ItTriesAgainUntilItHasEverything) {
    Switch("down?at=cdn");
    Switch("down?at=cdnalt");
    Connection.IsUp = false;
    // The first popup comes without a connection, and the hook restores it. The next try still
    // fails because both servers are down, and there the hook presses No, which leads to the
    // support's address.
    OnPopup = [this] {
        if (Popups.size() == 1) Connection.IsUp = true;
        if (Popups.size() == 2) LastPopup.No.Action();
    };
    const Task<> start = BeginStart();
    while (Popups.size() < 2)
        Pass(0.1);
    // Half a minute passes without another popup: the loader does not try again while the address
    // is open.
    Pass(30);
    EXPECT_EQ(Popups.size(), 2U) << "the support's address is covered";
    AddressClosed.Complete();
    while (Popups.size() < 3)
        Pass(0.1);
    Switch("up");
    Wait(start);
    EXPECT_THAT(Popups, ElementsAre("BundlesNetworkErrorPopup", "AppConfigFeedbackPopup", "AppConfigErrorPopup"));
    EXPECT_THAT(Mails, ElementsAre("app_config_loader"));
    EXPECT_TRUE(Loader->CurrentCharactersManifest());
}

TEST_F(AppConfigLoaderTest, TheOrderOfPeopleIsWaitedFor) {
    // Only the second bundle is hidden. The start must ask again for it, although the main
    // settings have arrived, and ends once the hook has made it available.
    Switch("hide?id=characters/settings/characters_settings");
    OnPopup = [this] { Switch("up"); };
    Start();
    EXPECT_EQ(Popups.size(), 1U);
}

TEST_F(AppConfigLoaderTest, InvalidSettingsAreRequestedAgain) {
    PublishSettings({{"characters_en", "{"}});
    // The repaired settings are published while the popup is up, so the next try finds them and
    // one popup is enough.
    OnPopup = [this] { PublishSettings({{"characters_en", "{}"}}); };
    Start();
    EXPECT_THAT(Popups, ElementsAre("AppConfigFeedbackPopup"));
    EXPECT_TRUE(Loader->CurrentCharactersManifest());
}

TEST_F(AppConfigLoaderTest, ValidSettingsOnTheDiskAreUsedWhileThePublishedOnesAreBroken) {
    Start();
    PublishSettings({{"characters_en", R"({"characters": [{"id": "an)"}});
    // Two rounds, because the first might still find the good copy and then replace it with the
    // broken download; the second proves that the copy survived.
    for (int start = 0; start < 2; ++start) {
        Loader = {};
        RestartGame();
        Start();
        EXPECT_EQ(Loader->CurrentCharactersManifest()->characters.at(0).id, "anna");
    }
    EXPECT_THAT(Popups, ElementsAre());
}

TEST_F(AppConfigLoaderTest, ACharacterThatCannotBeReadIsLeftOut) {
    // A null entry and an id of the wrong type cost just those entries: of four characters anna
    // and cleo remain, and cleo moves up to index 1. The list inside storiesManifest is treated
    // the same way.
    PublishSettings({{"characters_en", R"({"characters": [{"id": "anna"}, null, {"id": ["ben"]}, {"id": "cleo"}],
                                           "storiesManifest": {"charactersForStoriesId": [null, {"groupId": "a"}]}})"}});
    Start();
    ASSERT_EQ(Loader->CurrentCharactersManifest()->characters.size(), 2u);
    EXPECT_EQ(Loader->CurrentCharactersManifest()->characters[1].id, "cleo");
    EXPECT_EQ(Loader->CurrentCharactersManifest()->storiesManifest.charactersForStoriesId.size(), 1u);
}

TEST_F(AppConfigLoaderTest, InvalidSettingsOnTheDiskAreDownloadedAgain) {
    Start();
    Loader = {};
    // The bundle itself is well formed and only the text in it is broken. The temporary stream is
    // closed at the end of the statement, so the file is complete before the restart.
    std::ofstream(CachedFile("settings/game_settings"))
        << BundleWriter("settings/game_settings").AddText("characters_en", "{").Write();
    RestartGame();
    // Without this exception a loader that keeps reading the broken copy would ask for ever and
    // the test would hang.
    OnPopup = [this] {
        if (Popups.size() > 1) throw Error("it is never going to end");
    };
    Start();
    EXPECT_EQ(Loader->CurrentCharactersManifest()->characters.size(), 1u);
}

TEST_F(AppConfigLoaderTest, OnlyAGameThatIsTooOldIsStopped) {
    const auto startWith = [this](const std::string& required) {
        PublishSettings({{"characters_en", "{}"}, {"critically_minimum_client_version", required}});
        // A start that is stopped never finishes, since its popup does not close on a press. One
        // second is given, and IsDone then tells the two outcomes apart.
        const Task<> start = BeginStart();
        Pass(1);
        return start.IsDone();
    };
    EXPECT_TRUE(startWith(R"({"version": {"major": 1, "minor": 4, "patch": 2}})"));
    EXPECT_TRUE(startWith(R"({"version": {"major": 1, "minor": 3, "patch": 10}})"));
    EXPECT_TRUE(Popups.empty());
    EXPECT_FALSE(startWith(R"({"version": {"major": 2}})"));
    EXPECT_THAT(Popups, ElementsAre("UnsupportedAppVersionPopup"));
    // Parts left out of the required version count as 0, so a lone major of 2 is shown as 2.0.0.
    EXPECT_EQ(LastPopup.Pairs.at(0).Substitution, "2.0.0");
}
