#include "engine/App/App.h"
#include "engine/Assets/Resources.h"
#include "engine/Core/Files.h"
#include "engine/Scene/Scene.h"
#include "engine/Scene/Style.h"
#include "engine/Scene/Template.h"
#include "game/AssetBundles/ContentMessage.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Network/HalvoriaNetworkConfiguration.h"
#include "game/Player/Player.h"
#include "game/PopUps/Synchronization/ConflictsResolutionPopup.h"
#include "game/ServiceInitializeAnnouncer.h"
#include "game/Storage/Storage.h"
#include "game/Synchronization/ConflictResolver.h"
#include "services/Gdpr.h"
#include "tests/game/Network/LocalStudio.h"

using namespace testing;
namespace fs = std::filesystem;

namespace {

/// The game as a player gets it, with the studio's real content. Its messages go to the test.
class WholeGameTest : public WireTest {
protected:
    WholeGameTest() {
        fs::remove(Folder / "content");
        fs::create_directory_symlink(fs::absolute(BINARY_DIR "/content"), Folder / "content");
        Resources::AddFolder(SOURCE_DIR "/assets");
        Resources::AddFolder(BINARY_DIR "/assets");
        Style::Read(Resources::ReadText("Style.xml"), "Style.xml");
        Template::ForgetAll();
        HalvoriaNetworkConfiguration::Instance().UseLocalStudio(Address());
        Services::Gdpr().OnAgreementAccepted(false);
        ContentMessage::Show = [this](ContentMessage message) {
            Messages.push_back(std::move(message));
            Answer = {};
            return Answer.GetTask();
        };
    }
    ~WholeGameTest() override {
        Scene::LoadNow([] {});
        ContentMessage::Show = _show;
        HalvoriaNetworkConfiguration::Instance() = _network;
        Resources::Clear();
    }

    std::string Address() const {
        const std::string first = baseConfigServerUrls()[0];
        return first.substr(0, first.rfind('/'));
    }
    void Begin() { Scene::LoadNow(&Game::BuildScene); }
    /// Whether the start has succeeded by the time it ends or has a message for the player.
    bool Finish() {
        const std::size_t before = Messages.size();
        Window.Pass(0.1);
        for (int tenths = 0; tenths < 300 && !Game::LoadIfNeed().IsDone() && Messages.size() == before; ++tenths)
            Window.Pass(0.1);
        Window.Pass(0.1);
        return Game::LoadIfNeed().IsDone() && !Game::LoadIfNeed().HasFailed();
    }
    bool Start() { return Begin(), Finish(); }
    void SaveElsewhere(const std::string& player) {
        const Json state{{"PlayerData", player}, {"__version", "0.0.1"}};
        HttpRequest request{.Url = Address() + "/studio/conflict", .Form = {{"", state.dump(), "", ""}}};
        ASSERT_TRUE(Wait(Http::Send(std::move(request))).IsSuccess());
    }
    void Reinstall() {
        Scene::LoadNow([] {});
        fs::remove_all(Folder / "save");
    }
    std::string NameOnDisk() const { return Storage(Folder / "save").GetOrNew<PlayerData>()->Name; }

    App Window{{.IsHeadless = true}};
    std::vector<ContentMessage> Messages;
    Completion<> Answer;

private:
    static HalvoriaNetworkConfiguration PackagedNetwork() {
        Resources::AddFolder(SOURCE_DIR "/assets");
        return HalvoriaNetworkConfiguration::Instance();
    }

    std::function<Task<>(ContentMessage)> _show = ContentMessage::Show;
    HalvoriaNetworkConfiguration _network = PackagedNetwork();
};

struct Stumbler : Referable {
    int Calls = 0;
    void Tick() {
        ++Calls;
        throw Error("stumbled");
    }
};

}  // namespace

TEST_F(WholeGameTest, TheSecretOfTheAccountGoesOnlyToTheSynchronisation) {
    ASSERT_TRUE(Start());
    EXPECT_TRUE(Game::Background());
    const std::string devices = Wait(Http::Send({.Url = Address() + "/studio/devices"})).Body;
    const std::string secret = ParseJson(devices).at(0)["deviceId"];
    std::string told = Game::Storage()->ItemText("PlayerData");
    for (const auto& entry : fs::directory_iterator(Folder))
        if (entry.is_regular_file() && entry.path().filename() != "device-id") told += *Files::Read(entry.path());
    EXPECT_EQ(told.find(secret), told.npos);
    const std::string account = ParseJson(devices)[0]["state"]["userId"];
    EXPECT_NE(told.find(R"("linked_account":"None","server_id":")" + account), told.npos);
}

TEST_F(WholeGameTest, AStartThatFailsSaysSoAndCanBeTriedAgain) {
    ASSERT_TRUE(Start());
    Reinstall();
    Services::Gdpr().OnAgreementAccepted(false);
    SaveElsewhere(R"({"Gems":"many"})");
    ASSERT_FALSE(Start());
    ASSERT_EQ(Messages.size(), 1u);
    EXPECT_EQ(Messages[0].Yes.Text, "error_retry");
    EXPECT_EQ(Messages[0].No.Text, "error_email_us");

    // The studio mends it, though not well.
    fs::remove(Folder / "save/data");
    SaveElsewhere(R"({"Gems":5000000000})");
    Answer.Complete();
    ASSERT_TRUE(Finish());
    EXPECT_EQ(Game::Player()->Gems(), INT32_MAX);
}

TEST_F(WholeGameTest, AStudioThatAnswersAndRefusesIsNotCalledOfflineForEver) {
    Switch("fail?at=sync/install&code=WRONG_VERSION&times=100");
    EXPECT_FALSE(Start());
    for (int tries = 0; tries < 2; ++tries) {
        Answer.Complete();
        EXPECT_FALSE(Finish());
    }
    EXPECT_EQ(Messages.back().No.Text, "error_email_us");
}

TEST_F(WholeGameTest, ANumberTooLargeInTheRemoteConfigurationIsPassedOver) {
    Services::Use(
        std::make_shared<LocalRemoteConfiguration>(Folder / "remote.json", []() -> Task<RemoteConfiguration::Values> {
            const RemoteConfiguration::Values values{{"server_idempotence_time", R"({"timeMinutes":1e999})"}};
            co_return values;
        }));
    EXPECT_TRUE(Start());
}

TEST_F(WholeGameTest, AFailingTickStopsNeitherTheStartNorTheNextTickNorTheSave) {
    Begin();
    Stumbler stumbler;
    Game::Instance()->CallEverySecond(SlowUpdateStep::DatingPass, stumbler, &Stumbler::Tick);
    ASSERT_TRUE(Finish());
    Game::Player()->SetName("Ann");
    Window.Pass(2);
    EXPECT_GE(stumbler.Calls, 3);
    EXPECT_EQ(NameOnDisk(), "Ann");
}

TEST_F(WholeGameTest, OfflineEveryChangeIsSavedWithinASecondAndWhenTheWindowCloses) {
    ASSERT_TRUE(Start());
    Switch("down");
    Window.Pass(15, 0.25);
    Game::Player()->SetName("Ann");
    Window.Pass(1.1);
    EXPECT_EQ(NameOnDisk(), "Ann");

    const auto written = Files::Read(Folder / "save/data");
    Window.Pass(5, 0.25);
    EXPECT_TRUE(Files::Read(Folder / "save/data") == written) << "time alone is no change";

    Switch("up");
    Window.Run([this] {
        Game::BuildScene();
        Finish();
        Game::Instance()->ApplicationWillPause.Add(Game::Player(), [] { Game::Player()->SetName("Bea"); });
        Window.Quit();
    });
    EXPECT_EQ(NameOnDisk(), "Bea");
}

TEST_F(WholeGameTest, AReloadDuringTheStartEndsThatStart) {
    Begin();
    std::vector<GameState> states;
    Game::GameStateHandler()->OnCurrentStateChanged.Add(Game::Instance(), [&](GameState state) {
        states.push_back(state);
        if (state == GameState::OnAppConfigLoaderPrepared) Game::Reload();
    });
    int warnings = 0;
    Game::Instance()->ApplicationWillReload.Add(Game::Instance(), [&] { ++warnings; });
    const Task<bool> first = Game::LoadIfNeed();
    EXPECT_TRUE(Finish());
    EXPECT_THROW(first.Get(), Cancelled);
    EXPECT_EQ(states.back(), GameState::OnAppConfigLoaderPrepared);
    EXPECT_EQ(warnings, 1);
    EXPECT_THAT(Messages, IsEmpty());
}

TEST_F(WholeGameTest, AConflictPopupThatGoesUnansweredHoldsNobody) {
    ASSERT_TRUE(Start());
    ConflictResolver resolver;
    const auto question = resolver.ResolveConflictManuallyAsync({}, {}, false);
    Window.Pass(0.5);
    Game::ScreenManager()->GetTopScreen()->GetObject().Destroy();
    Window.Pass(0.1);
    EXPECT_EQ(question.Get(), ConflictResolutionResult::ResolutionNotAvailable);
}

TEST_F(WholeGameTest, ASaveThatCanNotBeReadCanNotBeChosenOverOneThatCan) {
    ASSERT_TRUE(Start());
    ConflictResolver resolver;
    const auto canBeChosen = [&](const char* local, const char* server) {
        resolver
            .ResolveConflictManuallyAsync({.playerState = {{"PlayerData", local}}},
                                          {.playerState = {{"PlayerData", server}}}, false)
            .Forget();
        std::vector<bool> sides;
        for (const ConflictStateView* side :
             Game::ScreenManager()->GetTopScreen()->GetObject().FindAllBelow<ConflictStateView>())
            sides.push_back(side->FindBelow<Button>()->IsSwitchedOn());
        return sides;
    };
    EXPECT_THAT(canBeChosen("{}", R"({"Gems":"many"})"), ElementsAre(true, false));
    EXPECT_THAT(canBeChosen("[]", R"({"Gems":"many"})"), ElementsAre(true, true)) << "there is always a way on";
}
