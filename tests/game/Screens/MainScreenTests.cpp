/*
 * Tests the hub: its tabs, the screens it opens, its badges and what it does on entry. Small
 * subclasses replace the managers that count something with numbers a test can set, and the
 * fixture hands them to the game before the hub exists. Changing such a number tells nobody, so a
 * test then fires the manager's event to make an open hub ask again. OpenHub has to come before
 * Toggle, Badge and Tab, because they read the hub it stores.
 */
#include "game/AchievementsSystem/AchievementsConfig.h"
#include "game/AchievementsSystem/AchievementsManager.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Gifts/RewardController.h"
#include "game/Managers/StartGameQueue/StartScreensQueueManager.h"
#include "game/Managers/StartGameQueue/WaitForLaunchManager.h"
#include "game/PopUps/Deck/NoMatchesYetPopup.h"
#include "game/Quests/QuestsConfig.h"
#include "game/Quests/QuestsManager.h"
#include "game/Screens/ActivitiesScreen.h"
#include "game/Screens/MainScreen.h"
#include "tests/game/HubTest.h"

using testing::ElementsAre;

namespace {

struct TestChats : ChatsManager {
    int Online = 0;
    int GetOnlineChatsNumber() const override { return Online; }
};

struct TestRewards : RewardController {
    // Static, because the base class is constructed before the members of this struct and already
    // takes the clock. The configs and the deferred queue below are static for the same reason.
    static inline HandClock Time;
    TestRewards() : RewardController(Time) {}
    int Ready = 0;
    int CountAvailableRewards() const override { return Ready; }
};

struct TestQuests : QuestsManager {
    static inline const QuestsConfig NoQuests;
    // Takes the time manager and the storage from the running game, so this can be constructed
    // only after the game is up. As a member of the fixture it is, since the base class comes
    // first.
    TestQuests() : QuestsManager(NoQuests, *Game::TimeManager()) { Init(*Game::Storage()); }
    int Completed = 0;
    int CountCompletedNotClaimedQuests() const override { return Completed; }
};

struct TestAchievements : AchievementsManager {
    static inline const AchievementsConfig NoAchievements;
    TestAchievements() : AchievementsManager(NoAchievements) {}
    int Completed = 0;
    int GetCompletedNotClaimedAchievementsCount() const override { return Completed; }
};

struct TestQueue : StartScreensQueueManager {
    static inline WaitForLaunchManager Deferred;
    static inline int Started;
    // The comma operator counts the call and then yields null, so the greeting is noted without a
    // screen.
    static constexpr Greeting Counting[] = {{"counting", []() -> BaseScreen* { return ++Started, nullptr; }}};
    // The greeting's function captures nothing and can reach only static state. So Started is
    // static, and each new queue sets it back to 0.
    TestQueue() : StartScreensQueueManager(Deferred, Counting, 1) { Started = 0; }
};

class MainScreenTest : public HubTest {
protected:
    MainScreenTest() {
        Game& game = *Game::Instance();
        PrepareProfile();
        game.HandOut<SwipesManager>(Deck);
        game.HandOut<ChatsManager>(Chats);
        game.HandOut<RewardController>(Rewards);
        game.HandOut<QuestsManager>(Quests);
        game.HandOut<AchievementsManager>(Achievements);
        game.HandOut<StartScreensQueueManager>(Queue);
    }

    MainScreen& OpenHub() {
        Hub = Game::ScreenManager()->CreateScreen<MainScreen>();
        // The first tab isn't counted: TabChanges is still 0 when OpenHub returns.
        Hub->OnTabChanged.Add(&Deck, [this] { ++TabChanges; });
        Pass();
        return *Hub;
    }
    TabToggle& Toggle(std::string_view name) { return *Hub->GetObject().FindByName(name)->Get<TabToggle>(); }
    std::vector<std::string> TogglesOn() {
        std::vector<std::string> on;
        for (const char* name : {"Profile", "Deck", "Chats", "Store", "Activities"})
            if (Toggle(name).Toggle().IsOn()) on.emplace_back(name);
        return on;
    }
    void TapToggle(std::string_view name) {
        // Taps the place on the screen rather than calling the toggle, so a screen lying above it
        // would get the touch.
        Tap(Toggle(name).Place().WorldPosition());
        Pass(0.5);
    }
    std::string Badge(std::string_view name) {
        const auto* badge = Toggle(name).GetBadge<CounterBadge>();
        // A hidden badge gives an empty string, whatever its caption still says.
        return badge->GetObject().IsActive() ? badge->Get<Caption>()->Text() : "";
    }
    std::string Tab() { return Hub->CurrentTab() ? std::string(Hub->CurrentTab()->GetClass().Name) : ""; }
    int Tabs() { return static_cast<int>(Hub->GetObject().FindByName("TabHolder")->ChildCount()); }

    TestChats Chats;
    TestRewards Rewards;
    TestQuests Quests;
    TestAchievements Achievements;
    TestQueue Queue;
    Ref<MainScreen> Hub;
    int TabChanges = 0;
};

}  // namespace

TEST_F(MainScreenTest, ShowsOneTabAtATime) {
    OpenHub();
    EXPECT_EQ(Tab(), "CharactersTab");
    EXPECT_THAT(TogglesOn(), ElementsAre("Deck"));

    // Both the call and the tap ask for the tab that is already shown, and neither may report a
    // change.
    Hub->ToSwipe();
    TapToggle("Deck");
    EXPECT_EQ(TabChanges, 0) << "it was there already";

    TapToggle("Profile");
    EXPECT_EQ(Tab(), "ProfileTab");
    EXPECT_THAT(TogglesOn(), ElementsAre("Profile"));
    EXPECT_EQ(TabChanges, 2) << "the old one went, the new one came";
    EXPECT_EQ(Tabs(), 1);

    // The chats open only with a match; without one the tap leads to a popup, as a test below
    // shows.
    Deck.CompleteMatch(Deck.Add("maren"));
    TapToggle("Chats");
    EXPECT_EQ(Tab(), "ChatsTab");
    EXPECT_EQ(Hub->CurrentState(), MainScreen::State::Chats);
}

TEST_F(MainScreenTest, AListenerMaySwitchToAnotherTab) {
    OpenHub();
    int calls = 0;
    Hub->OnTabChanged.Add(&Deck, [&] {
        // Only the first call switches. Without the count the listener would answer the change it
        // caused itself, again and again.
        if (++calls == 1) Hub->ToSwipe();
    });
    Hub->ToProfile();
    Pass();
    EXPECT_EQ(Tab(), "CharactersTab");
    EXPECT_THAT(TogglesOn(), ElementsAre("Deck"));
    // Neither of the two switches may leave its tab behind in the holder.
    EXPECT_EQ(Tabs(), 1);
}

TEST_F(MainScreenTest, WithoutAMatchThereAreNoChats) {
    OpenHub();
    TapToggle("Chats");
    EXPECT_EQ(Top(), "NoMatchesYetPopup");
    EXPECT_EQ(Tab(), "CharactersTab");
    Game::ScreenManager()->GetTopScreen()->CloseScreen();
    Pass(1);
    EXPECT_EQ(Top(), "MainScreen");
    EXPECT_THAT(TogglesOn(), ElementsAre("Deck"));
}

TEST_F(MainScreenTest, StoreAndActivitiesAreScreensOfTheirOwn) {
    Remote["store_tabs_config"] = R"({"items": [{"id": 1, "items": []}]})";
    // Loading and initializing come before the hub, so the balance knows this store when the
    // toggle is tapped.
    Wait(Game::RemoteConfig()->LoadRemoteConfig());
    Game::GameBalance()->Initialize(*Game::RemoteConfig());
    OpenHub();
    TapToggle("Store");
    auto* store = Game::ScreenManager()->FindScreen<StoreScreen>();
    ASSERT_TRUE(store);
    EXPECT_EQ(store->GetActualTab(), StoreTabId::Gems);
    EXPECT_EQ(store->SourceInfo().Source, "main_screen_store_tab");
    // The store lies above the hub, so its toggle is on beside that of the open tab. It goes off
    // when the store closes, and the deck's stays on.
    EXPECT_THAT(TogglesOn(), ElementsAre("Deck", "Store"));
    store->CloseScreen();
    Pass();
    EXPECT_THAT(TogglesOn(), ElementsAre("Deck"));

    TapToggle("Activities");
    EXPECT_EQ(Top(), "ActivitiesScreen");
    Game::ScreenManager()->CloseScreensExceptMain();
    Pass();
    EXPECT_THAT(TogglesOn(), ElementsAre("Deck"));
}

TEST_F(MainScreenTest, SpeaksThePlayersLanguageAtOnce) {
    Game::LocalizationManager()->SetLanguage("EN");
    OpenHub();
    // The label is found once and kept, so the last check proves that the open hub changes its
    // text without being built again.
    const Label& label = *Toggle("Store").GetObject().FindByName("Label")->Get<Label>();
    EXPECT_EQ(label.Text(), "Store");
    Game::LocalizationManager()->SetLanguage("RU");
    EXPECT_EQ(label.Text(), "Магазин");
}

TEST_F(MainScreenTest, BadgesCountChatsGiftsAndRewards) {
    Deck.LikeCharacter(Deck.Add("maren"), "swipes");
    Chats.Online = 2;
    OpenHub();
    Pass(1);
    // Two chats online and one liked character: 2 + 1 = 3.
    EXPECT_EQ(Badge("Chats"), "3");
    EXPECT_EQ(Badge("Store"), "");

    Chats.Online = 0;
    // The match takes the character out of the likes. With nobody online either, the sum is 0 and
    // the badge disappears.
    Deck.CompleteMatch(Deck.Who("maren"));
    Chats.OnChatStatusChanged();
    Rewards.Ready = 2;
    Rewards.OnNightRewardStatusChange();
    Quests.Completed = 1;
    Quests.OnNumOfCompletedQuestsChanged();
    Achievements.Completed = 4;
    Achievements.OnAchievementClaimed("first_date");
    Pass(1);
    EXPECT_EQ(Badge("Chats"), "");
    EXPECT_EQ(Badge("Store"), "2");
    // One completed quest and four achievements share this badge: 1 + 4 = 5.
    EXPECT_EQ(Badge("Activities"), "5");
}

TEST_F(MainScreenTest, TheFirstTimeEndsTheOnboarding) {
    OpenHub();
    EXPECT_TRUE(Who->OnboardingCompleted());
    Pass();
    EXPECT_EQ(Queue.Started, 1);
    EXPECT_TRUE(Quests.CanShowNotifications());
    Game::Storage()->Flush();
    // A second storage reads the folder anew, so the value comes from the saved file and not from
    // the memory of the running game.
    EXPECT_TRUE(Storage(Folder + "/test").GetOrNew<PlayerData>()->OnboardingCompleted) << "also when it is killed now";

    Game::ScreenManager()->CreateScreenAndDestroyOthers<MainScreen>();
    Pass();
    EXPECT_EQ(Queue.Started, 1) << "greeted once";
}

TEST_F(MainScreenTest, TheLastEntryLastsADay) {
    // Puts the last entry back by the given time, opens a new hub and tells whether the hub has
    // replaced the date. The limit lies between the two calls below: 23.9 hours keep the old date,
    // 24.1 don't.
    const auto entryAfter = [this](TimeSpan ago) {
        const Date before = Game::TimeManager()->UtcNow() - ago;
        Who->SetLastEntryToGameDate(before);
        Game::ScreenManager()->CreateScreenAndDestroyOthers<MainScreen>();
        Pass();
        return Who->LastEntryToGameDate() != before;
    };
    EXPECT_FALSE(entryAfter(TimeSpan::Hours(23.9)));
    EXPECT_TRUE(entryAfter(TimeSpan::Hours(24.1)));
    // An empty date, as for a player without an entry so far, has to be replaced as well.
    Who->SetLastEntryToGameDate({});
    Game::ScreenManager()->CreateScreenAndDestroyOthers<MainScreen>();
    Pass();
    EXPECT_NE(Who->LastEntryToGameDate(), Date());
}
