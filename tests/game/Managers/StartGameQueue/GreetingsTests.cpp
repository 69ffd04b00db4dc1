/*
 * Checks the queue that shows greeting screens one after another once the game has launched. The
 * fixture opens the main screen, then Begin builds and starts a queue that advances as Pass lets
 * time go by. Greetings add their letters to one shared string, from which a test reads what was
 * asked and in which order. Popups held in Deferred before Begin run ahead of the greetings.
 */
#include "game/Managers/StartGameQueue/IStartGameProcess.h"
#include "game/Managers/StartGameQueue/StartScreensQueueManager.h"
#include "game/Managers/StartGameQueue/WaitForLaunchManager.h"
#include "game/Screens/MainScreen.h"
#include "game/Tabs/CharactersTab/CharactersTab.h"
#include "tests/game/Currencies/EconomyTest.h"

using testing::IsEmpty;

namespace {

using Done = std::function<void(bool)>;

/// The first letters of the greetings that have been asked.
std::string asked;

template <char letter>
BaseScreen* Greet() {
    asked += letter;
    return &Game::ScreenManager()->CreateScreen("Popup", "");
}

// The entry that returns no screen is passed over at once and takes nothing from the allowed
// amount: with 2 allowed, both a and b are asked.
constexpr Greeting three[] = {
    {"a", Greet<'a'>}, {"not due", []() -> BaseScreen* { return nullptr; }}, {"b", Greet<'b'>}, {"c", Greet<'c'>}};

class GreetingsTest : public EconomyTest {
protected:
    GreetingsTest() {
        asked.clear();
        Game::Instance()->HandOut<SwipesManager>(Deck);
        Who->FinishTutorial();
        Hub = Screens.CreateScreen<MainScreen>();
        Pass(0.5);
    }
    // Clearing the string lets one test start several queues in turn. The span doesn't keep its
    // greetings alive, so a list given here has to outlast the queue.
    void Begin(int amount = 14, std::span<const Greeting> greetings = three,
               std::vector<IStartGameProcess*> processes = {}) {
        asked.clear();
        Queue = &Game::Instance()->Build<StartScreensQueueManager>(Deferred, greetings, amount, std::move(processes));
        Queue->StartShowingQueue().Forget();
        Pass(0.5);
    }
    void CloseTop() {
        Screens.GetTopScreen()->CloseScreen();
        Pass(0.5);
    }
    void CloseAll() {
        // Half a second passes after a closing, in which the next greeting may open, so the loop
        // works through the rest of the queue as well.
        while (Screens.GetTopScreen() != Hub)
            CloseTop();
    }

    WaitForLaunchManager& Deferred = Game::Instance()->Build<WaitForLaunchManager>();
    StartScreensQueueManager* Queue = nullptr;
    MainScreen* Hub;
};

}  // namespace

TEST_F(GreetingsTest, AGreetingIsAskedOnlyWhenTheLastOneHasClosed) {
    Begin();
    EXPECT_EQ(asked, "a");
    CloseTop();
    EXPECT_EQ(asked, "ab");
    Screens.GetTopScreen()->GetObject().Destroy();
    Pass(0.5);
    EXPECT_EQ(asked, "abc") << "a destroyed screen doesn't stop the queue";
    EXPECT_FALSE(Queue->IsQueueEnded());
    CloseTop();
    EXPECT_TRUE(Queue->IsQueueEnded());
}

TEST_F(GreetingsTest, ShowsNoMoreThanItMay) {
    for (const auto& [amount, expected] : {std::pair{0, ""}, {1, "a"}, {2, "ab"}, {-1, "abc"}}) {
        Begin(amount);
        CloseAll();
        EXPECT_EQ(asked, expected);
        EXPECT_TRUE(Queue->IsQueueEnded());
    }
}

TEST_F(GreetingsTest, WaitsForTheBoostersPopupAndCountsIt) {
    Begin(3);
    // CloseTop would let time pass and b would open first, so the popup has to open in the same
    // moment as a closes.
    Screens.GetTopScreen()->CloseScreen();
    Open("Popup", "BoosterInfoPopup");
    Pass(1);
    EXPECT_EQ(asked, "a");
    CloseAll();
    // The popup takes one of the three places: a, the popup and b leave none for c.
    EXPECT_EQ(asked, "ab");
}

TEST_F(GreetingsTest, EndsWhenThePlayerLeavesTheDeck) {
    const std::function<void()> ways[] = {
        [this] { static_cast<CharactersTab*>(Hub->CurrentTab())->SelectTab(CharactersTabId::Premium); },
        [this] { Hub->ToProfile(); }, [this] { Hub->ToSwipe(), Open("Full"); }};
    // Nothing here brings the hub back between the rounds, so a later queue starts from the page
    // where the last round left it.
    for (const auto& leave : ways) {
        Begin();
        Screens.GetTopScreen()->CloseScreen();
        leave();
        Pass(0.5);
        EXPECT_EQ(asked, "a");
        EXPECT_TRUE(Queue->IsQueueEnded());
    }
}

TEST_F(GreetingsTest, GoesOnBehindWhatFails) {
    static constexpr Greeting greetings[] = {{"broken", []() -> BaseScreen* { throw Error("no such popup"); }},
                                             {"b", Greet<'b'>}};
    Begin(14, greetings);
    CloseAll();
    EXPECT_EQ(asked, "b");
    EXPECT_TRUE(Queue->IsQueueEnded());
}

TEST_F(GreetingsTest, WhatWasLeftUnfinishedComesFirstAndInPlaceOfItsGreeting) {
    struct Process : IStartGameProcess {
        Process(std::string name, bool isInstant) : Name(std::move(name)), IsInstant(isInstant) {}
        std::string Id() const override { return Name; }
        bool IsNeedToAwait() const override { return true; }
        void StartProcess() override {
            if (IsInstant) OnComplete();
        }
        std::string Name;
        bool IsInstant;
    } instant("a", true), slow("c", false);
    // The ids match the names of two greetings, so a and c are dropped and b is left. The first
    // process completes before its StartProcess returns, the second when the test says so.
    Begin(14, three, {&instant, &slow});
    EXPECT_EQ(asked, "");
    slow.OnComplete();
    Pass(0.5);
    CloseAll();
    EXPECT_EQ(asked, "b");
}

TEST_F(GreetingsTest, HeldPopupsRunByPriorityAndNoneHoldsUpTheRest) {
    std::string ran;
    Done kept;
    const auto hold = [&](char name, int priority, std::function<void(Done)> then) {
        Deferred.ShowInstantlyOrInLaunchQueue([&ran, name, then](Done done) { ran += name, then(done); }, priority);
    };
    // Added first but run last, since lower numbers go first and equal ones keep their order. Its
    // Done is kept, which holds the queue open.
    hold('d', 1000, [&](Done done) { kept = done; });
    // The first answer counts: a false that counted would stop the popups behind it.
    hold('a', 0, [](Done done) { done(true), done(false); });
    hold('b', 0, [](Done) { throw Error("broken"); });
    // Letting go of Done without calling it counts as finished, as it does for d below.
    hold('c', 5, [](Done) {});
    Deferred.ShowInstantlyOrInLaunchQueue({}, 1);
    EXPECT_EQ(ran, "");
    Begin(0);
    EXPECT_EQ(ran, "abcd");
    EXPECT_FALSE(Queue->IsQueueEnded());
    kept = {};
    Pass(0.1);
    EXPECT_TRUE(Queue->IsQueueEnded());

    // Once the queue has ended, a popup runs at once and gets an empty Done, which it must not
    // call.
    hold('e', 0, [](Done done) { EXPECT_FALSE(done); });
    EXPECT_EQ(ran, "abcde");
}

TEST_F(GreetingsTest, AHeldPopupMayStopAllAndHiddenRewardsThenShow) {
    Wallet->AddCurrency(CurrencyType::Gems, 50, "test");
    // The wallet has the 50 gems but the counter hides them, so it shows 0 until the queue has
    // run.
    Counters.ModifyDisplayValue(CurrencyType::Gems, -50, Listener);
    Deferred.ShowInstantlyOrInLaunchQueue([](Done done) { done(false); }, 0);
    Deferred.ShowInstantlyOrInLaunchQueue([](Done) { ADD_FAILURE(); }, 1, &Listener);
    EXPECT_EQ(Shown(CurrencyType::Gems), "0");
    Begin();
    EXPECT_EQ(Shown(CurrencyType::Gems), "50");
    EXPECT_THAT(asked, IsEmpty());
    EXPECT_TRUE(Queue->IsQueueEnded());
}
