/*
 * Checks the wheel of fortune of the photo event: which spins the player gets, what they cost,
 * what is saved with them and how the screen shows the rewards. A calendar under the test's
 * control says whether the event runs and when it ends, and Begin builds a new wheel manager on
 * it. Restart followed by Begin shows what the storage kept. Some tests ask the manager directly,
 * others press the buttons of its screen.
 */
#include "engine/Ui/Button.h"
#include "game/Analytics/SolvencyCohortManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/LiveOpsWheelOfFortuneManager.h"
#include "game/Utils/Dice.h"
#include "tests/game/Managers/LiveOpsEvents/TestEvents.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

namespace {

using SpinType = LiveOpsWheelOfFortuneManager::SpinType;

/// The event of the photo wheel runs. With `Last` as luck the wheel stops at its last petal, 20 tickets.
struct LiveOpsWheelOfFortuneTest : ShopTest {
    // Just these two queries are answered here. The others still go to the event manager with its
    // empty schedule.
    struct Calendar : TestEvents {
        Date End;
        bool IsRunning = true;
        bool IsEventActualNow(const std::string& name) const override { return IsRunning && name == Photo; }
        Date GetEndDate(const std::string&) const override { return End; }
    };
    static inline const std::string Photo = GameEventIds::WheelOfFortunePhoto;
    Calendar* Events = nullptr;

    void SetUp() override {
        ShopTest::SetUp();
        Begin();
    }
    /// As at the start of the game.
    void Begin(Date end = Game::TimeManager()->Now() + TimeSpan::Hours(50)) {
        // The default end is reckoned anew at each call. After a restart the tests pass the old
        // end instead, so that the wheel meets the same run of the event and not a new one.
        Events = &StandIn<EventManager, Calendar>();
        Events->End = end;
        Game::Instance()->HandOut<LiveOpsWheelOfFortuneManager>(Game::Instance()->Build<LiveOpsWheelOfFortuneManager>(
            *Game::GameBalance(), *Game::Storage(), *Events, *Game::SolvencyCohortManager()));
    }
    static LiveOpsWheelOfFortuneManager& Wheel() { return *Game::LiveOpsWheelOfFortuneManager(); }
    // True asks for a single spin; false, in the price test, asks for three at once.
    static void Take(int times) {
        for (int i = 0; i < times; ++i)
            Wheel().TakeSpin(Photo, true, *Game::ScreenManager()->GetTopScreen());
    }
    void OpenWheel() {
        Wheel().OpenSpinScreen(Photo);
        Window.Pass(1);
    }
    static bool IsShown(std::string_view name) { return OnTop(name).IsActive(); }
    static void Press(std::string_view name) { OnTop(name).Get<Button>()->Click(); }
    static int Tickets() { return Game::CurrenciesManager()->GetAmount(CurrencyType::PhotoTickets); }
    void TakeReward() {
        Window.Pass(6);
        // A failed ASSERT leaves this helper but not the test that called it.
        ASSERT_EQ(Top(), "AnimatedRewardPopup");
        Press("Complete");
        Window.Pass(1);
    }
    static int Last(int count) { return count - 1; }
};

}  // namespace

TEST_F(LiveOpsWheelOfFortuneTest, FirstFreeThenForAdvertsThenForGems) {
    SetGems(1000);
    std::string ladder;
    for (int i = 0; i < 10; ++i) {
        const auto [type, left] = Wheel().GetAvailableSpinType(Photo);
        // The type of the spin picks its letter, so SpinType must keep the order free, advert,
        // gems. The state is noted before the spin: one free spin, two for adverts and six for
        // gems make nine, and the tenth round finds none left.
        ladder +=
            fmt::format("{}{} of {}, ", "FAG"[static_cast<int>(type)], left, Wheel().GetSpinsLeftDisplayValue(Photo));
        Take(1);
    }
    EXPECT_EQ(ladder, "F1 of 9, A2 of 8, A1 of 7, G6 of 6, G5 of 5, G4 of 4, G3 of 3, G2 of 2, G1 of 1, G0 of 0, ");
    EXPECT_FALSE(Wheel().TryShowingInfoPopupIfNeeded(Photo)) << "no spin is left";
    Events->IsRunning = false;
    EXPECT_TRUE(Wheel().TryShowingInfoPopupIfNeeded(Photo)) << "the next run has new spins";
    Events->IsRunning = true;

    const Date end = Events->End;
    Restart();
    Begin(end);
    EXPECT_FALSE(Wheel().HasSpinsAvailable(Photo)) << "a restart gives no spins back";
    // The next run is recognised by its start and its later end. The notification is raised by
    // hand because no slow update runs here.
    Events->End = end + TimeSpan::Days(28);
    Events->OnEventStarted(Photo);
    EXPECT_EQ(Wheel().GetSpinsLeftDisplayValue(Photo), 9);
}

TEST_F(LiveOpsWheelOfFortuneTest, PriceCounterAndRewardsAreSavedTogether) {
    Take(3);
    // Three spins at once cost 80 gems, so 79 is one short, and neither the gems nor the counter
    // may change.
    SetGems(79);
    const Dice::Loaded luck(&Last);
    const int before = Tickets();
    const BaseScreen& screen = *Game::ScreenManager()->GetTopScreen();
    EXPECT_TRUE(Wheel().TakeSpin(Photo, false, screen).empty());
    EXPECT_EQ(Wheel().GetAvailableSpinType(Photo).left, 6) << "nothing was paid";

    SetGems(80);
    EXPECT_EQ(Wheel().TakeSpin(Photo, false, screen).size(), 3U);
    const Date end = Events->End;
    Restart();
    Begin(end);
    EXPECT_EQ(Game::Player()->Gems(), 0);
    // Three spins on the last petal bring 3 times 20 tickets.
    EXPECT_EQ(Tickets(), before + 60) << "a kill loses nothing";
    EXPECT_EQ(Wheel().GetAvailableSpinType(Photo).left, 3);
    SetGems(30);
    Take(1);
    EXPECT_FALSE(Wheel().NeedToShowMultipleSpinsButton(Photo)) << "only two are left";
}

TEST_F(LiveOpsWheelOfFortuneTest, ThreeSpinsShowTheirRewardsOneByOne) {
    // This uses up the free spin and the two for adverts, so the next ones cost gems.
    Take(3);
    SetGems(80);
    const Dice::Loaded luck(&Last);
    OpenWheel();
    Press("Several");
    for (int i = 0; i < 3; ++i) {
        TakeReward();
        EXPECT_FALSE(IsShown("Several")) << "the reward still flies";
        Window.Pass(2);
        // The button returns after the third reward. Three of the six gem spins are then left,
        // enough for another round, and it shows even though the 80 gems are spent.
        EXPECT_EQ(IsShown("Several"), i == 2);
    }
    EXPECT_EQ(Top(), "LiveOpsWheelOfFortunePhotoScreen");
}

TEST_F(LiveOpsWheelOfFortuneTest, AnAdvertThatEndsAfterTheEventStillBringsItsSpin) {
    Cinema& cinema = StandIn<AdManager, Cinema>();
    // With the free spin gone, the next one is for an advert.
    Take(1);
    const Dice::Loaded luck(&Last);
    const int before = Tickets();
    OpenWheel();
    Press("ForFilm");
    // A film broken off brings no spin, but it must leave the button ready for a second try.
    cinema.End(AdvertisementResult::Canceled);
    EXPECT_EQ(Tickets(), before);
    Press("ForFilm");
    // The event ends while the film is on. The spin was promised before that, so it is still
    // given, and the screen has to stay until the reward is taken.
    Events->OnEventEnded(Photo);
    cinema.End();
    EXPECT_EQ(Tickets(), before + 20);
    TakeReward();
    Window.Pass(2);
    EXPECT_NE(Top(), "LiveOpsWheelOfFortunePhotoScreen") << "the screen closes after the reward";
}
