/*
 * Tests the daily calendar: claiming a day with an advert, the change of month and the swinging
 * gift. Cinema takes the place of the adverts and ends a film when the test says so, which leaves
 * room to close the calendar while the film runs. Skip moves the calendar's days on, and
 * Window.Pass lets the screens follow.
 */
#include "game/Screens/MiniGames/DailyCalendarScreen.h"
#include "game/UIElements/DailyCalendar/DailyCalenradDayPanel.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

TEST_F(ShopTest, ADayIsClaimedAfterItsAdvertAlsoWhenTheCalendarIsClosed) {
    using enum AdvertisementResult;
    Cinema& cinema = StandIn<AdManager, Cinema>();
    DailyCalendarManager& calendar = *Game::DailyCalendarManager();
    // One day on, so that there is a day before today. The end of the test claims it.
    Skip(TimeSpan::Days(1));
    Window.Pass(2);
    const Date today = calendar.Today();
    calendar.OpenScreen();
    Window.Pass(1);
    const auto watch = [] { OnTop("Watch").Get<Button>()->Click(); };
    // The same button is pressed again after each result, so a film without success must leave it
    // usable.
    for (const auto result : {Canceled, Failure, NotAvailable}) {
        watch();
        cinema.End(result);
        EXPECT_FALSE(calendar.IsDayRewardClaimed(today)) << NameOf(result);
    }
    watch();
    // The calendar is gone before the film ends, so the claim can't depend on the open screen.
    Game::ScreenManager()->GetTopScreen()->CloseScreen();
    Window.Pass(1);
    cinema.End();
    EXPECT_TRUE(calendar.IsDayRewardClaimed(today));

    cinema.HasFilms = false;
    calendar.OpenScreen();
    Window.Pass(4);
    OnTop("Take").Get<Button>()->Click();
    EXPECT_TRUE(calendar.IsDayRewardClaimed(today - TimeSpan::Days(1))) << "without a film it costs nothing";
    EXPECT_TRUE(OnTop("Next").IsActive());
    EXPECT_FALSE(OnTop("Take").IsActive());
}

TEST_F(ShopTest, AnOpenCalendarShowsTheNewMonth) {
    Game::DailyCalendarManager()->OpenScreen();
    Window.Pass(1);
    const std::string month = OnTop("Month").Get<Label>()->PlainText();
    // No month has more than 31 days, so 32 lead to another month from any date. From 31 January
    // they lead past February into March, which is different too.
    Skip(TimeSpan::Days(32));
    Window.Pass(2);
    EXPECT_NE(OnTop("Month").Get<Label>()->PlainText(), month);
}

TEST_F(ShopTest, TheGiftOfSundaySwingsOnlyWhileTheWeekCanBeFull) {
    // Looks at the gifts every tenth of a second for four seconds. A swinging gift also passes
    // through 0, so one turned moment is enough. The calendar is closed at the end, so that the
    // next call opens it afresh.
    const auto swings = [this] {
        Game::DailyCalendarManager()->OpenScreen();
        bool hasTurned = false;
        for (int i = 0; i < 40; ++i) {
            Window.Pass(0.1);
            for (const auto* day : OnTop("Weeks").FindAllBelow<DailyCalenradDayPanel>())
                hasTurned |= day->GetObject().FindByName("Gift")->Place().Rotation() != 0;
        }
        Game::ScreenManager()->GetTopScreen()->CloseScreen();
        Window.Pass(1);
        return hasTurned;
    };
    constexpr int tuesday = 2, daysInAWeek = 7;
    // The days until the next Tuesday, or 0 on a Tuesday. On a Friday, day 5, it is (2 - 5 + 7) %
    // 7 = 4; without adding 7 the result would be negative.
    Skip(TimeSpan::Days((tuesday - Game::DailyCalendarManager()->Today().DayOfWeek() + daysInAWeek) % daysInAWeek));
    EXPECT_TRUE(swings());
    // No day has been claimed in between. On Tuesday the week can still become full, on Wednesday
    // it can't any more.
    Skip(TimeSpan::Days(1));
    EXPECT_FALSE(swings()) << "Monday was missed";
}
