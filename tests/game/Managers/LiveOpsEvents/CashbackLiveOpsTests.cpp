/*
 * Plays a cashback event from spending gems to the paid reward, on a clock that the tests move.
 * The fixture publishes a goal and a schedule, both relative to the current time, and the tests
 * then spend, skip hours and restart. A restart makes the manager work from what was saved, so
 * most of the rules are about which plan, progress and reward outlive it. A reward must be paid
 * once, and neither a later configuration nor a moved clock may take it away.
 */
#include "game/Analytics/SolvencyCohortManager.h"
#include "game/Extensions/DateExtensions.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/LiveOpsEvents/CashbackLiveOpsManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

using testing::Contains;

namespace {

/// The event has run for an hour and goes on for two; seven hours later it runs again. Spending 400 gems earns 80 gems
/// and two hours of booster.
struct CashbackLiveOpsTest : ShopTest {
    void SetUp() override {
        ShopTest::SetUp();
        PublishGoal(400);
        PublishPeriods({{-1, 2}, {9, 20}});
        SetGems(5000);
    }
    // Only "low" has a cashback item. A player in "mid" gets no goal or reward from the
    // configuration, which the test of a changed cohort relies on.
    void PublishGoal(int gems) {
        Configure("solvency_cohort_config", R"({"version": {"major": 9, "minor": 0, "patch": 0},
            "startScoringPeriodDate": "01.01.2026 0:00", "endScoringPeriodDate": "07.01.2026 23:59",
            "solvencyCohorts": [{"solvencyRateId": "low", "availableGameEventIds": ["All"], "cashbackLiveOpsConfigItem":
                {"reward": [{"currency": "Gems", "amount": 80}],
                 "additionalReward": [{"currency": "Booster", "amount": 2}], "gemsGoal": )" +
                                                std::to_string(gems) + R"(}},
                {"solvencyRateId": "mid", "spendingThreshold": 10, "availableGameEventIds": ["All"]}]})");
    }
    /// In hours from now.
    void PublishPeriods(const std::vector<std::pair<int, int>>& hours) {
        // Seconds are cut off, so a date lies up to a minute before the given hour. Tests that
        // must be past an end at hour 2 skip 3 hours.
        const auto in = [](int hours) {
            const Date date = Game::TimeManager()->Now() + TimeSpan::Hours(hours);
            return fmt::format("{} {}:{:02}", ToShortDateStringCultureIndependent(date), date.Hour(), date.Minute());
        };
        Json periods = Json::array();
        for (const auto& [from, till] : hours)
            periods.push_back({{"StartDate", in(from)}, {"EndDate", in(till)}});
        // The outer dates stay at -1 and 20 whatever periods are given, so a period is meant to
        // lie within them.
        const Json event{{"EventName", "cashback_live_ops"},
                         {"StartDate", in(-1)},
                         {"EndDate", in(20)},
                         {"Languages", {"EN"}},
                         {"PeriodicityConfigs", periods}};
        Configure("events_config", Json{{"generalAppInstallLaunchDelayHours", -1}, {"Events", {event}}}.dump());
    }
    // Leaves the clock exactly at the end, not after it. Tests that need the event to be over let
    // some more time pass.
    static void GoToEnd() { Skip(Game::EventManager()->GetTimer(GameEventIds::CashbackLiveOps)); }
    static CashbackLiveOpsManager& Cashback() { return *Game::EventManager()->CashbackLiveOpsManager(); }
    static void Spend(int gems, GemsSpentReason reason = GemsSpentReason::ChatOption) {
        Game::Storage()->SaveTogether([&] { Game::Player()->TryPurchaseWithGems(gems, reason, {}); });
    }
    void OpenPopup() {
        Cashback().OpenPopup();
        Window.Pass(1);
    }
};

}  // namespace

TEST_F(CashbackLiveOpsTest, AnEventThatEndedWhileTheGameWasClosedIsPaidOnce) {
    Spend(399);
    Spend(100, GemsSpentReason::Deposit);
    // 399 of 400 are spent, so 1 is left. Had the deposit of 100 counted, the goal would be passed
    // already.
    EXPECT_EQ(Cashback().GetGemsGoalForUI(), 1) << "a deposit isn't spent";
    Spend(1);
    Skip(TimeSpan::Hours(3));
    Restart();
    // The goal was reached with the gem before the skip, 399 + 1. This one comes after the end and
    // mustn't make it 401.
    Spend(1);
    EXPECT_EQ(Cashback().GemsSpent(), 400) << "it is over";
    const int before = Game::Player()->Gems();
    EXPECT_EQ(Cashback().GetUpdater(), 2);
    OpenPopup();
    EXPECT_THAT(Words(), Contains("They’re home"));
    // Two quick taps must add 80 gems, not 160, and the restart shows that the saved state agrees.
    ASSERT_TRUE(Play("doubletap \"Collect\""));
    Restart();
    EXPECT_EQ(Game::Player()->Gems(), before + 80);
    EXPECT_EQ(std::lround(Game::BoosterManager()->TimeLeft().TotalHours()), 2);
    EXPECT_FALSE(Cashback().ShouldDisplayPlate());
}

TEST_F(CashbackLiveOpsTest, AtTheLastMomentThePopupWaitsForTheEnd) {
    OpenPopup();
    GoToEnd();
    Window.Pass(0.1);
    EXPECT_EQ(Top(), "CashbackLiveOpsPopup");
    // Nothing was spent in this event, so the popup has no reward to show and closes by itself
    // once the end is noticed.
    Window.Pass(2.5);
    EXPECT_NE(Top(), "CashbackLiveOpsPopup") << "there is no reward";

    // From the end at hour 2 this leads to hour 10, inside the second period, which runs from 9 to
    // 20.
    Skip(TimeSpan::Hours(8));
    Window.Pass(1);
    Spend(150);
    OpenPopup();
    EXPECT_THAT(Words(), Contains("150 / 400"));
    Spend(300);
    GoToEnd();
    // The end has just passed, but no frame has run since. The plate must not vanish in this gap.
    Skip(TimeSpan::Milliseconds(1));
    EXPECT_TRUE(Cashback().ShouldDisplayPlate()) << "the showcase may be open";
    Window.Pass(2.5);
    EXPECT_THAT(Words(), Contains("Collect"));
    EXPECT_EQ(Cashback().GetUpdater(), 2) << "the rewards are paid only when the popup is closed";
}

TEST_F(CashbackLiveOpsTest, AnOldRewardWaitsDuringTheNextEvent) {
    Spend(400);
    // Hour 11 lies in the second period. The new event starts at 0 of 400, yet its timer stays at
    // zero until the reward of the first one has been claimed.
    Skip(TimeSpan::Hours(11));
    Restart();
    EXPECT_EQ(Cashback().GemsSpent(), 0);
    EXPECT_EQ(Cashback().GetGemsGoalForUI(), 400);
    EXPECT_EQ(Cashback().GetTimer(), TimeSpan());
    OpenPopup();
    ASSERT_TRUE(Play("tap \"Lovely\"\npass 3"));
    EXPECT_FALSE(Cashback().HasUnclaimedReward());
    EXPECT_GT(Cashback().GetTimer(), TimeSpan());
}

TEST_F(CashbackLiveOpsTest, ChangingTheCohortDuringTheEventKeepsTheGoal) {
    Spend(300);
    // Written to the storage and loaded by the restart. "mid" has no cashback item, so the
    // remaining 400 - 300 = 100 and the later 80 gems can come only from the plan kept with the
    // running event.
    Game::Storage()->GetOrNew<SolvencyCohortManager::SolvencyCohortManagerData>()->solvencyRateId = "mid";
    Game::Instance()->SaveAllToStorage();
    Restart();
    ASSERT_EQ(Game::SolvencyCohortManager()->CurrentSolvencyRateId(), "mid");
    EXPECT_EQ(Cashback().GetGemsGoalForUI(), 100);
    Spend(100);
    Skip(TimeSpan::Hours(3));
    Window.Pass(1.1);
    EXPECT_EQ(Cashback().GetRewardsForUI().Gems, 80);
    EXPECT_EQ(Cashback().GetUpdater(), 2);
}

TEST_F(CashbackLiveOpsTest, ALaterScheduleOrGoalTakesNothingAway) {
    // The event is prolonged, but the game reads this only after the former end.
    Spend(300);
    Skip(TimeSpan::Hours(3));
    Restart();
    EXPECT_FALSE(Cashback().IsEventActive());
    // Counted from hour 3, this period runs from hour -1 to hour 8. Its start is that of the ended
    // event, so it is the same event again and the 300 gems still count.
    PublishPeriods({{-4, 5}});
    EXPECT_EQ(Cashback().GetGemsGoalForUI(), 100);
    Spend(100);
    // The goal of the next event is published before the game has noticed the end of this one.
    Skip(TimeSpan::Hours(6));
    // It is hour 9, one hour after the prolonged end. 300 + 100 reached the goal of 400 in time,
    // so the new 800 mustn't turn the win into a half-filled bar.
    PublishGoal(800);
    EXPECT_EQ(Cashback().GetUpdater(), 2);
}

TEST_F(CashbackLiveOpsTest, AfterAShortenedEventTheNextOneHasItsOwnPlan) {
    Spend(300);
    PublishGoal(800);
    PublishPeriods({{-2, -1}, {1, 9}});
    // Now the period that began at hour 1 runs. The 300 gems belong to the shortened event, so all
    // 800 are left, not 500.
    Skip(TimeSpan::Minutes(90));
    Restart();
    EXPECT_EQ(Cashback().GetGemsGoalForUI(), 800);
}

TEST_F(CashbackLiveOpsTest, AnEarlierTimeZoneLosesNothingAndPaysNothingTwice) {
    Spend(100);
    // Two hours back is an hour before the start, and two forward is the present again. The
    // restart at each stop gives the manager a chance to drop the 100 gems, which it mustn't take.
    for (const int hours : {-2, 2}) {
        Skip(TimeSpan::Hours(hours));
        Restart();
    }
    EXPECT_EQ(Cashback().GemsSpent(), 100) << "the event hadn't begun in that time zone";
    Spend(300);
    for (int day = 0; day < 2; ++day) {
        GoToEnd();
        Window.Pass(2.5);
        EXPECT_EQ(Cashback().GetUpdater(), 2);
        // By the schedule the clock is inside the period again, but an event that was found to be
        // over doesn't resume. The second round reaches an end once more with the reward still
        // unclaimed.
        Skip(TimeSpan::Hours(-1));
        Restart();
        EXPECT_FALSE(Cashback().IsEventActive()) << "it is over";
        Spend(400);
    }
}

TEST_F(CashbackLiveOpsTest, AKillDuringTheClaimPaysOnce) {
    Spend(400);
    Skip(TimeSpan::Hours(3));
    Window.Pass(1.1);
    // The unclaimed reward must be on disk before the claim, or there would be no settled state to
    // compare with.
    Game::Instance()->SaveAllToStorage();
    const int before = Game::Player()->Gems();
    // Joins both items, so that a change in either one shows: the event's data and the player's.
    const auto onDisk = [this] {
        Storage storage = Disk();
        return storage.ItemText("CashbackLiveOpsData") + storage.ItemText("PlayerData");
    };
    const std::string untouched = onDisk();
    std::string during;
    // Looks at the disk in the middle of the claim, when the gems have changed. Were one item
    // written before the other, a kill at this point could leave gems paid and the reward still
    // open, or the reverse.
    Game::Player()->OnGemsChanged.Add(&Cashback(), [&] { during = onDisk(); });
    Cashback().ClaimReward();
    EXPECT_EQ(during, untouched);
    EXPECT_NE(onDisk(), untouched);
    Restart();
    EXPECT_EQ(Game::Player()->Gems(), before + 80);
    EXPECT_FALSE(Cashback().HasUnclaimedReward());
}

TEST_F(CashbackLiveOpsTest, RemindersShowTheProgressAndTheReachedGoal) {
    struct Notes : ReminderManager {
        std::string Heard;
        void AddCharacterOnlineReminder(const CharacterInfo&) override {}
        void AddChatInterruptedReminder(const CharacterInfo&) override {}
        void RemoveAllRemindersForCharacter(const std::string&) override {}
        void AddCashbackLiveOpsProgressReminder(const CashbackLiveOpsProgressReminderData& data) override {
            Heard += fmt::format("{}-{} of {}, ", data.previousGemsCount, data.currentGemsCount, data.gemsGoal);
        }
        void AddCashbackLiveOpsCompleteReminder() override { Heard += "done, "; }
        void CleanCashbackLiveOpsReminders() override { Heard += "clean, "; }
    };
    Notes& notes = StandIn<ReminderManager, Notes>();
    Spend(150);
    Spend(300);
    Spend(10);
    // The first purchase leads from 0 to 150. The second makes 450, which passes 400 and gives
    // "done" in place of a progress reminder. The last 10 change nothing, not even by a "clean".
    EXPECT_EQ(notes.Heard, "clean, 0-150 of 400, clean, done, ");
}
