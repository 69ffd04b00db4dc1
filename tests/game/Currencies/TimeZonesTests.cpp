#include "game/Managers/AdCarousel/AdCarouselManager.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/Gifts/RewardController.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"
#include "game/Managers/MiniGames/SlotMachineManager.h"
#include "game/Managers/MiniGames/WheelOfFortuneManager.h"
#include "game/MiniGames/MiniGamesManager.h"
#include "game/Quests/QuestsManager.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

#include <cstdlib>
#include <ctime>

namespace {

/// A player who changes the phone's time zone, restarts the game and claims everything that a new day offers.
struct TimeZonesTest : ShopTest {
    void TearDown() override {
        ShopTest::TearDown();
        unsetenv("TZ");
        tzset();
    }
    /// Moves the clock on to that hour of UTC, today or tomorrow.
    static void GoTo(double hour) {
        const Date now = Game::TimeManager()->UtcNow();
        const TimeSpan wait = now.Midnight() + TimeSpan::Hours(hour) - now;
        Skip(wait + TimeSpan::Days(wait < TimeSpan()));
    }
    void WakeUpIn(int hoursAhead) {
        Game::Instance()->SaveAllToStorage();
        setenv("TZ", fmt::format("UTC{:+}", -hoursAhead).c_str(), 1);
        tzset();
        Restart();
        TakeAll();
    }
    void TakeAll() {
        SetGems(1000);
        Taken["gift"] += Game::RewardController()->TryCollect(BonusType::Daily).has_value();
        SetVip(true);
        Taken["booster"] += Game::RewardController()->TryGrantVipDailyBooster().has_value();
        SetVip(false);

        AdCarouselManager& carousel = *Game::AdCarouselManager();
        if (carousel.GetSelectedItemIndex() == 0) carousel.ClaimSelectedItem(), ++Taken["carousel"];

        WheelOfFortuneManager& wheel = *Game::WheelOfFortuneManager();
        if (wheel.IsFreeSpinAvailable()) wheel.IncrementOneSpin(), ++Taken["wheel"];

        SlotMachineManager& drums = *Game::SlotMachineManager();
        Taken["drums"] += drums.GetPaidSpinsLeft() > 0;
        while (drums.HasSpinsAvailable())
            drums.HasFreeSpin() ? drums.MakeFreeSpin() : drums.MakePaidSpin(1).value();

        using enum ChatActionType;
        for (int i = 0; i < 3; ++i) {
            for (const auto action : {FreeMessageSent, PremiumMessageSent, EmojiReactionSent, BlowKissSent})
                Game::ChatsManager()->RegisterChatAction(action);
            Game::SwipesManager()->OnAnyCharacterSwiped(true);
        }
        Game::EpicRetentionEventManager()->SlowUpdate();
        Taken["quest"] += Game::QuestsManager()->ClaimQuestReward("SendMessage", "");

        MiniGamesManager& games = *Game::MiniGamesManager();
        const std::string pairs = MiniGamesIds::MatchingPairs;
        games.ResetIfNewDay(pairs);
        games.GetMiniGameData(pairs).levelsDataList.assign(3, {LevelState::Completed});
        Taken["pairs"] += games.ClaimMiniGameStreak(pairs);
    }

    std::map<std::string, int> Taken;
};

}  // namespace

TEST_F(TimeZonesTest, EachDayPaysOnceInAllTimeZones) {
    Skip(TimeSpan::Days(3));
    // The local time is always half past five in the morning, first of one day and then of the next.
    for (const auto& [hour, zone] : {std::pair{0.5, 5}, {6.5, -1}, {12.5, -7}, {18.5, 11}, {0.5, 5}}) {
        GoTo(hour);
        WakeUpIn(zone);
    }
    for (const auto& [what, times] : Taken)
        EXPECT_EQ(times, 2) << what;
    EXPECT_EQ(Game::EpicRetentionEventManager()->Data().streak, 1) << "and today";

    // For an hour each day, three dates exist at the same time.
    Skip(TimeSpan::Days(3));
    GoTo(10.5);
    Taken.clear();
    for (const int zone : {14, -11, 14})
        WakeUpIn(zone);
    Taken.erase("gift");  // it can't be claimed at that hour in any of these zones
    for (const auto& [what, times] : Taken)
        EXPECT_EQ(times, 1) << what;
}

TEST_F(TimeZonesTest, NoHourOfABoosterIsLostWhenTheClocksGoForward) {
    setenv("TZ", "CET-1CEST,M3.5.0,M10.5.0/3", 1);
    tzset();
    Skip(Date::Of(2026, 3, 28, 20, 0, 0, 0, DateKind::Utc) - Game::TimeManager()->UtcNow());
    BoosterManager& booster = *Game::BoosterManager();
    booster.AddBoosterTime(12);
    EXPECT_NEAR(booster.TimeLeft().TotalHours(), 12, 0.1);
    Skip(TimeSpan::Hours(11.9));
    EXPECT_TRUE(booster.HasBooster());
}
