/*
 * Plays the whole game against a local studio and examines what reaches the disk, the studio and
 * the screen. Start builds the scene and lets time pass until the game is loaded or shows a
 * message; Begin and Finish do this in two steps, so that a test can act in between. Switch makes
 * the studio fail, slow down or go away, and requests to it stand for other phones. Passing about
 * a second is enough for a change to be saved, while tests that need an upload wait 15 seconds or
 * more.
 */
#include "engine/Core/Gzip.h"
#include "engine/Core/Log.h"
#include "game/AchievementsSystem/AchievementsManager.h"
#include "game/FeedbackSender.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/ServiceInitializeAnnouncer.h"
#include "game/Managers/TimeManager.h"
#include "game/PopUps/Synchronization/ConflictsResolutionPopup.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "game/Screens/Gifts/WelcomeBonusScreen.h"
#include "game/Synchronization/ConflictResolver.h"
#include "services/LocalBank.h"
#include "tests/game/Player/AnalyticsEar.h"
#include "tests/game/RecordingDevice.h"
#include "tests/game/WholeGameTest.h"

using namespace testing;
namespace fs = std::filesystem;

namespace {

// Counts before it throws, so that failed calls are counted, too.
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
    // Gathers the player's data and the files directly in the folder, except the one where the
    // secret belongs. Subfolders aren't searched; the save in there is packed, which is why its
    // player data is added as text.
    std::string told = Game::Storage()->ItemText("PlayerData");
    for (const auto& entry : fs::directory_iterator(Folder))
        if (entry.is_regular_file() && entry.path().filename() != "device-id") told += *Files::Read(entry.path());
    EXPECT_EQ(told.find(secret), told.npos);
    const std::string account = ParseJson(devices)[0]["state"]["userId"];
    // The account's public id has to be found in the same text, so the check above can't pass just
    // because nothing was gathered.
    EXPECT_NE(told.find(R"("linked_account":"None","server_id":")" + account), told.npos);
}

TEST_F(WholeGameTest, AnUnreadableValueInTheStudiosSaveDoesNotStopTheStart) {
    ASSERT_TRUE(Start());
    Reinstall();
    Services::Gdpr().OnAgreementAccepted(false);
    // Each value is bad in its own way: a list instead of a date, a number outside the genders and
    // more gems than 32 bits can hold. The name must survive, the gems are cut to INT32_MAX, the
    // gender falls back to Everyone, and the unreadable date is kept under a separate key.
    SaveElsewhere(R"({"Name":"Ann","InstallDate":["soon"],"PreferredGender":7,"Gems":5000000000})");
    ASSERT_TRUE(Start());
    Window.Pass(1.1);
    EXPECT_EQ(NameOnDisk(), "Ann");
    EXPECT_EQ(Game::Player()->Gems(), INT32_MAX);
    EXPECT_EQ(Game::Player()->PreferredGender(), Gender::Everyone);
    EXPECT_THAT(Game::Storage()->ItemText("Unread.PlayerData"), HasSubstr("soon"));
}

TEST_F(WholeGameTest, GemsThatThePhoneCanNotReadComeBackFromTheStudio) {
    ASSERT_TRUE(Start());
    Game::Player()->AddGems(77, "");
    const int gems = Game::Player()->Gems();
    // Gives the gems time to reach the studio, the one place they can come back from.
    Window.Pass(15, 0.25);
    // The game has to end before its files are changed, or it could write over them.
    Scene::LoadNow([] {});
    const std::string packed = *Files::Read(Folder / "save/data");
    // The packed save ends at the semicolon; what follows isn't part of the Base64 text.
    Json save = ParseJson(Gzip::DecompressBase64(packed.substr(0, packed.find(';'))));
    save["PlayerData"]["Gems"] = "many";
    // The second file is spoiled as well, or the gems could come from there instead of the studio.
    for (const char* file : {"save/data", "save/data.b"})
        Files::Write(Folder / file, Gzip::CompressBase64(save.dump()));
    ASSERT_TRUE(Start());
    EXPECT_EQ(Game::Player()->Gems(), gems);
}

TEST_F(WholeGameTest, AStudioThatRefusesTheSaveIsAskedAgainWithoutLimit) {
    Switch("fail?at=sync/install&code=WRONG_VERSION&times=100");
    EXPECT_FALSE(Start());
    for (int tries = 0; tries < 5; ++tries) {
        // Answers the message that is open, which makes the game try again; Finish then returns
        // false as soon as the next message appears.
        Answer.Complete();
        EXPECT_FALSE(Finish());
        EXPECT_EQ(Messages.back().SubType, "BundlesNetworkErrorPopup");
    }
    Switch("up");
    Answer.Complete();
    EXPECT_TRUE(Finish());
}

TEST_F(WholeGameTest, TheStartDoesNotWaitForNewerTexts) {
    // Finish gives up after about 30 seconds (300 steps of 0.1), so a start that waited 40 seconds
    // for the texts would fail the test.
    Switch("slow?at=cdn/Android/settings/localization&seconds=40");
    EXPECT_TRUE(Start());
}

TEST_F(WholeGameTest, ASupportMailNamesThePlayerAndNotThePhone) {
    ASSERT_TRUE(Start());
    Game::Storage()->GetOrNew<PlayerData>()->UserId = "first-phone";
    const auto phone = std::make_shared<RecordingDevice>();
    Services::Use<Device>(phone);
    FeedbackSender::SendFeedback(FeedbackSender::SettingsSource);
    Window.Pass(2);
    ASSERT_EQ(phone->Opened.size(), 1U);
    // This is "User ID: first-phone" and a line break in URL encoding. The break makes sure that
    // nothing follows the id on its line.
    EXPECT_THAT(phone->Opened[0], HasSubstr("User%20ID%3A%20first-phone%0A"));
}

TEST_F(WholeGameTest, TheEnginesLogReachesTheCrashReporter) {
    ASSERT_TRUE(Start());
    Log::Warning("Place", "careful");
    Log::Error("Place", "broken");
    const std::string told = *Files::Read(Folder / "crashes.jsonl");
    EXPECT_THAT(told, HasSubstr(R"("Warning:careful")"));
    // Excluding quotes keeps the match inside the stack's own string, which must name the test
    // program.
    EXPECT_THAT(told, ContainsRegex(R"("error":"\[Place\] broken","stack":"[^"]*game-tests)"));
}

TEST_F(WholeGameTest, ANumberTooLargeInTheRemoteConfigurationIsIgnored) {
    Services::Use<RemoteConfiguration>(
        std::make_shared<LocalRemoteConfiguration>(Folder / "remote.json", []() -> Task<RemoteConfiguration::Values> {
            // The number is beyond the range of a double, so reading it fails or overflows; the
            // start must go on regardless.
            const RemoteConfiguration::Values values{{"server_idempotence_time", R"({"timeMinutes":1e999})"}};
            co_return values;
        }));
    EXPECT_TRUE(Start());
}

TEST_F(WholeGameTest, ProgressReachesTheStudioWhateverTimeTheRemoteConfigurationGivesAnUpload) {
    Services::Use<RemoteConfiguration>(
        std::make_shared<LocalRemoteConfiguration>(Folder / "remote.json", []() -> Task<RemoteConfiguration::Values> {
            const RemoteConfiguration::Values values{
                {"server_idempotence_time", R"({"version":{"major":9},"timeMinutes":-1})"}};
            co_return values;
        }));
    ASSERT_TRUE(Start());
    Game::Player()->SetName("Annabel");
    Window.Pass(15, 0.25);
    EXPECT_THAT(Wait(Http::Send({.Url = Address() + "/studio/devices"})).Body, HasSubstr("Annabel"));
}

TEST_F(WholeGameTest, AFailingTickStopsNeitherTheNextTickNorTheSave) {
    ASSERT_TRUE(Start());
    Stumbler stumbler;
    Game::Instance()->CallEverySecond(SlowUpdateStep::DatingPass, stumbler, &Stumbler::Tick);
    Game::Player()->SetName("Ann");
    Window.Pass(3);
    // Three seconds allow about three calls. A second one already proves that the exception didn't
    // remove the tick.
    EXPECT_GE(stumbler.Calls, 2);
    EXPECT_EQ(NameOnDisk(), "Ann");
}

TEST_F(WholeGameTest, OfflineEveryChangeIsSavedWithinASecondAndWhenTheWindowCloses) {
    ASSERT_TRUE(Start());
    Switch("down");
    // Lets whatever the start left to be saved reach the disk, so that the name is the one change
    // that follows.
    Window.Pass(15, 0.25);
    Game::Player()->SetName("Ann");
    Window.Pass(1.1);
    EXPECT_EQ(NameOnDisk(), "Ann");

    const auto written = Files::Read(Folder / "save/data");
    Window.Pass(5, 0.25);
    EXPECT_TRUE(Files::Read(Folder / "save/data") == written) << "the time alone doesn't count as a change";

    Switch("up");
    Window.Run([this] {
        Game::BuildScene();
        Finish();
        // Changes the name at the last moment, when the window is already closing. It reaches the
        // disk just if the game saves after these listeners have run.
        Game::Instance()->ApplicationWillPause.Add(Game::Player(), [] { Game::Player()->SetName("Bea"); });
        Window.Quit();
    });
    EXPECT_EQ(NameOnDisk(), "Bea");
}

TEST_F(WholeGameTest, AReloadDuringTheStartEndsThatStart) {
    Begin();
    std::vector<GameState> states;
    // The listener belongs to the first game and ends with it, so the list holds the states of the
    // first start alone. Its last entry shows that this start went no further after the reload.
    Game::GameStateHandler()->OnCurrentStateChanged.Add(Game::Instance(), [&](GameState state) {
        states.push_back(state);
        if (state == GameState::OnAppConfigLoaderPrepared) Game::Reload();
    });
    int warnings = 0;
    Game::Instance()->ApplicationWillReload.Add(Game::Instance(), [&] { ++warnings; });
    // Taken before the reload, because afterwards LoadIfNeed returns the task of the new game.
    const Task<bool> first = Game::LoadIfNeed();
    EXPECT_TRUE(Finish());
    EXPECT_THROW(first.Get(), Cancelled);
    EXPECT_EQ(states.back(), GameState::OnAppConfigLoaderPrepared);
    EXPECT_EQ(warnings, 1);
    EXPECT_THAT(Messages, IsEmpty());
}

TEST_F(WholeGameTest, AStartThatFailedCanBeTriedAgain) {
    struct Unready : AnalyticsEar {
        // The first call reports UnavailableUpdating and leaves Available behind, so one start
        // fails and the next succeeds.
        Task<std::string> CheckDependencies() override { co_return std::exchange(Status, "Available"); }
        std::string Status = "UnavailableUpdating";
    };
    Services::Use<AnalyticsService>(std::make_shared<Unready>());
    EXPECT_FALSE(Start());
    ASSERT_EQ(Messages.size(), 1U);
    EXPECT_FALSE(Messages[0].ClosesOnPress) << "after a mail to the support there would be no way on";
    Messages[0].Yes.Action();
    EXPECT_TRUE(Finish());
}

TEST_F(WholeGameTest, WhatWasPaidLateCountsForAchievements) {
    // Bought before the game first runs, so the start itself has to fetch the purchase and count
    // it.
    BuyElsewhere("small_diamond_pack");
    ASSERT_TRUE(Start());
    EXPECT_EQ(Game::Player()->HasPaidTimes(), 1);
    EXPECT_EQ(Game::AchievementsManager()->TryGetAchievementById("MakeShopPurchasesAchievement")->CurrentProgress(), 1);
}

TEST_F(WholeGameTest, WhatAnotherPhoneBoughtComesIntoTheSaveThatIsPreferred) {
    ASSERT_TRUE(Start());
    const int gems = Game::Player()->Gems();
    Window.Pass(15, 0.25);
    Json state = ParseJson(Wait(Http::Send({.Url = Address() + "/studio/devices"})).Body)[0]["state"]["playerState"];
    // A day older than the phone's save, so the phone's own is preferred and the name Ann stays.
    // The purchase in the other one must still be added to it.
    state["last_saved"] = (Game::TimeManager()->UtcNow() - TimeSpan::Days(1)).ToFullText();
    state["BankData"] = R"({"CompletedPurchases": [{"transactionId": "1", "time": "2026-02-01T00:00:00Z",
        "sku": "com.brakvold.halvoria.small_diamond_pack", "goods": [{"currency": "Gems", "amount": 550}]}]})";
    ASSERT_TRUE(
        Wait(Http::Send({.Url = Address() + "/studio/conflict", .Form = {{"", state.dump(), "", ""}}})).IsSuccess());
    Game::Player()->SetName("Ann");
    Window.Pass(25, 0.25);
    EXPECT_EQ(NameOnDisk(), "Ann");
    EXPECT_EQ(Game::Player()->Gems(), gems + 550);
    // Another start meets the same purchase again and must not add the 550 gems twice.
    ASSERT_TRUE(Start());
    EXPECT_EQ(Game::Player()->Gems(), gems + 550);
}

TEST_F(WholeGameTest, WhatIsPaidWhileAnotherPhoneSavesIsInTheSaveThatStays) {
    ASSERT_TRUE(Start());
    const int gems = Game::Player()->Gems();
    // Replaces the question whether to buy. Before it agrees, it stores a save at the studio that
    // is a minute ahead, so the payment falls into a conflict that the phone's save loses.
    LocalBank::Lent.AskToBuy = [this](KVODProduct, std::string) -> Task<LocalBank::Choice> {
        const HttpResponse devices = co_await Http::Send({.Url = Address() + "/studio/devices"});
        Json state = ParseJson(devices.Body).at(0)["state"]["playerState"];
        state["last_saved"] = (Game::TimeManager()->UtcNow() + TimeSpan::Minutes(1)).ToFullText();
        co_await Http::Send({.Url = Address() + "/studio/conflict", .Form = {{"", state.dump(), "", ""}}});
        co_return LocalBank::Choice::Buy;
    };
    Game::BankController()->PurchaseProduct("com.brakvold.halvoria.small_diamond_pack", PurchaseSourceInfo("test"));
    // Becomes empty when the game is destroyed, which is how the loop notices the reload. The
    // leading colons are needed because the testing namespace has a Ref of its own.
    const ::Ref<Game> first = &*Game::Instance();
    for (int seconds = 0; first && seconds < 60; ++seconds) {
        Window.Pass(1);
        // An open popup could hold up the reload, so each one is closed.
        if (auto* popup = Game::ScreenManager()->TryFindLastScreen<UniversalPopUpView>()) popup->CloseScreen();
    }
    EXPECT_FALSE(first) << "the other phone's save is the newer one";
    ASSERT_TRUE(Finish());
    EXPECT_EQ(Game::Player()->Gems(), gems + 550);
    EXPECT_EQ(Game::Player()->HasPaidTimes(), 1);
    Window.Pass(15, 0.25);
    // The store must be told once that the purchase was received, although two games have handled
    // it.
    EXPECT_THAT(Requests("store/consume"), SizeIs(1));
    ASSERT_TRUE(Start());
    EXPECT_EQ(Game::Player()->Gems(), gems + 550);
}

TEST_F(WholeGameTest, AConflictPopupThatIsDestroyedEndsTheQuestion) {
    ASSERT_TRUE(Start());
    ConflictResolver resolver;
    const auto question = resolver.ResolveConflictManuallyAsync({}, {}, false);
    Window.Pass(0.5);
    // Destroyed without a choice, so the waiting task has to get its answer from the popup's end.
    Game::ScreenManager()->GetTopScreen()->GetObject().Destroy();
    Window.Pass(0.1);
    EXPECT_EQ(question.Get(), ConflictResolutionResult::ResolutionNotAvailable);
}

TEST_F(WholeGameTest, SigningInKeepsTheSaveThatWasChosenAndConfirmed) {
    ASSERT_TRUE(Start());
    const auto tap = [this](const char* name) {
        Game::ScreenManager()->GetTopScreen()->GetObject().FindByName(name)->FindBelow<Button>()->OnClick();
        Window.Pass(0.5);
    };
    Window.Pass(2);  // the first screen closes all popups
    ConflictResolver resolver;
    using enum ConflictResolutionResult;
    for (const auto& [side, answer] : {std::pair{"Local", Local}, {"Server", Server}}) {
        const auto question = resolver.ResolveConflictManuallyAsync({}, {}, true);
        Window.Pass(0.5);
        tap(side);
        // Choosing a side isn't enough: the question stays open until it is confirmed with Yes.
        EXPECT_FALSE(question.IsDone());
        tap("Yes");
        EXPECT_EQ(question.Get(), answer);
    }
}

TEST_F(WholeGameTest, TagsInAPlayersNameAreShownAsText) {
    ASSERT_TRUE(Start());
    const std::string name = "<size=300%>Ann";
    Game::Player()->SetName(name);
    ConflictResolver resolver;
    // An avatar this game doesn't know must not keep the popup from appearing.
    Game::Player()->SetCurrentAvatarId("of a newer version");
    const SsaRestLongUserState state{.playerState = {{"PlayerData", Game::Storage()->ItemText("PlayerData")}}};
    const auto isShown = [&] {
        const Object& top = Game::ScreenManager()->GetTopScreen()->GetObject();
        return std::ranges::any_of(top.FindAllBelow<Label>(),
                                   [&](const Label* label) { return label->PlainText() == name; });
    };
    resolver.ResolveConflictManuallyAsync(state, state, false).Forget();
    EXPECT_TRUE(isShown());
    Game::ScreenManager()->CreateScreenAndDestroyOthers<WelcomeBonusScreen>();
    Window.Pass(0.1);
    EXPECT_TRUE(isShown());
}

TEST_F(WholeGameTest, ASaveThatCanNotBeReadCanNotBeChosenOverOneThatCan) {
    ASSERT_TRUE(Start());
    ConflictResolver resolver;
    // Opens the popup for two saves and returns for each side whether its button can be pressed,
    // the local one first.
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
    // An empty object can be read and counts as a save, while text in place of a number can't. In
    // the next case the local save is a list and unreadable, too, so both sides stay open.
    EXPECT_THAT(canBeChosen("{}", R"({"Gems":"many"})"), ElementsAre(true, false));
    EXPECT_THAT(canBeChosen("[]", R"({"Gems":"many"})"), ElementsAre(true, true))
        << "one of the saves can always be chosen";
}
