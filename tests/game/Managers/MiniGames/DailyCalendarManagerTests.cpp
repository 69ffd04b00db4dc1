/*
 * Checks which days of the daily calendar can be claimed, what they pay and when the calendar
 * shows itself. The fixture builds the manager on the game's storage with its own clock and
 * configuration, so a test moves time by setting Clock.Time and then claims a day. Claims and the
 * daily count of dealt cards are kept in the storage, while the limit of a session belongs to one
 * manager. Building another manager on the same storage therefore stands for a new session.
 */
#include "game/Managers/GameBalance.h"
#include "game/Managers/MiniGames/DailyCalendarManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Screens/MiniGames/DailyCalendarMonthlyPassScreen.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

using testing::ElementsAre;
using ClaimType = DailyCalendarManager::ClaimType;

namespace {

/// The calendar of the whole game, with a clock that the test sets. Monday pays 1 gem, Sunday 7 and a booster.
struct DailyCalendarManagerTest : ShopTest {
    struct Pass : IBenefitsProvider {
        bool IsOn = false;
        // Grants nothing but the calendar's benefit, so a player with this pass doesn't count as a
        // VIP.
        bool IsProvidingBenefits(SubscriptionBenefits benefits) override {
            return IsOn && benefits == SubscriptionBenefits::DailyCalendar;
        }
    };
    struct SetClock : ITimeManager {
        Date Time;
        Date UtcNow() const override { return Time; }
        Date Now() const override { return Time; }
    };

    void SetUp() override {
        ShopTest::SetUp();
        DailyCalendarConfig::WeekRewards week;
        // The index in the week is the weekday from Monday, and the amount is that index plus one.
        // A sum in a test thus shows which days it was paid for.
        for (int gems = 1; gems <= 7; ++gems)
            week.days.push_back({{{CurrencyType::Gems, gems}}});
        week.days.back().rewards.emplace_back(CurrencyType::Booster, 60);
        Config.weeks = {week};
        Game::BenefitsManager()->RegisterBenefitsProvider(_pass);
        Calendar = &Game::Instance()->Build<DailyCalendarManager>(*Game::Storage(), Clock, Config);
    }
    void SetPass(bool isOn) {
        _pass.IsOn = isOn;
        // The flag alone would change without notice; the event tells those who listen that the
        // benefits are different now.
        _pass.OnBenefitsChanged(SubscriptionBenefits::DailyCalendar);
    }
    std::vector<Reward> Claim(Date day) { return Calendar->ClaimReward(day, false); }

    // Tests change this object after the manager was built with it and expect the manager to
    // follow, so it has to live as long as the manager is used.
    DailyCalendarConfig Config;
    SetClock Clock;
    Ref<DailyCalendarManager> Calendar;

private:
    Pass _pass;
};

Reward Gems(int amount) {
    return {CurrencyType::Gems, amount};
}

Reward Booster(int minutes) {
    return {CurrencyType::Booster, minutes};
}

}  // namespace

TEST_F(DailyCalendarManagerTest, ADayCanBeClaimedOnTheNextOneAlsoAcrossAMonth) {
    Clock.Time = Date::Of(2025, 4, 1, 9);
    const Date first = Date::Of(2025, 4, 1);
    const Date last = Date::Of(2025, 3, 31);
    // Yesterday can still be claimed, the day before is lost, and tomorrow is not open yet. March
    // 31 is a Monday, hence the 1 gem below.
    EXPECT_EQ(Calendar->GetClaimType(last), ClaimType::Ads);
    EXPECT_EQ(Calendar->GetClaimType(last - TimeSpan::Days(1)), ClaimType::Missed);
    EXPECT_EQ(Calendar->GetClaimType(first + TimeSpan::Days(1)), ClaimType::NotAvailableYet);

    SetGems(0);
    EXPECT_THAT(Claim(last), ElementsAre(Gems(1)));
    EXPECT_THAT(Claim(last), ElementsAre()) << "once";
    EXPECT_EQ(Game::Player()->Gems(), 1);
    Restart();
    // A fresh manager reads the claims back from the storage that the restart has loaded.
    const DailyCalendarManager again(*Game::Storage(), Clock, Config);
    EXPECT_EQ(again.GetClaimType(last), ClaimType::Claimed);
    EXPECT_EQ(again.GetClaimType(first), ClaimType::Ads);
    EXPECT_EQ(Game::Player()->Gems(), 1);
}

TEST_F(DailyCalendarManagerTest, APageHasWholeWeeksAndTheDayBeforeTheMonth) {
    // Pages run from a Monday to a Sunday. September 2025 begins on a Monday and still gets the
    // week before, because on the 1st the last day of August can be claimed. February 2026 begins
    // on a Sunday, so its first week already contains January 31.
    const std::pair<Date, std::pair<Date, Date>> pages[] = {
        {Date::Of(2025, 9, 12), {Date::Of(2025, 8, 25), Date::Of(2025, 10, 5)}},   // begins on a Monday
        {Date::Of(2026, 2, 28), {Date::Of(2026, 1, 26), Date::Of(2026, 3, 1)}},    // from Sunday to Saturday
        {Date::Of(2026, 12, 31), {Date::Of(2026, 11, 30), Date::Of(2027, 1, 3)}},  // into the new year
    };
    for (const auto& [today, page] : pages) {
        Clock.Time = today + TimeSpan::Hours(23);
        EXPECT_EQ(Calendar->GetDisplayDays(), page) << today.ToText();
    }
}

TEST_F(DailyCalendarManagerTest, TheDayThatCompletesAWeekPaysTheBonusOfSunday) {
    const Date monday = Date::Of(2026, 3, 2);
    const auto claimUntilFriday = [&](Date from) {
        for (int i = 0; i < 5; ++i) {
            Clock.Time = from + TimeSpan::Days(i);
            Claim(Clock.Time);
        }
    };
    claimUntilFriday(monday);
    Clock.Time = monday + TimeSpan::Days(6);
    const Date saturday = monday + TimeSpan::Days(5);
    // Saturday is still missing, so Sunday pays only its own reward.
    EXPECT_THAT(Claim(Clock.Time), ElementsAre(Gems(7), Booster(60)));
    EXPECT_NE(Top(), "DailyCalendarMonthlyPassScreen");
    EXPECT_THAT(Calendar->GetPayment(saturday), ElementsAre(Gems(6 + 7), Booster(60)));
    // Saturday fills the last gap and pays its 6 gems with the bonus of Sunday, 7 gems and the
    // booster, on top.
    EXPECT_THAT(Claim(saturday), ElementsAre(Gems(6 + 7), Booster(60)));
    EXPECT_EQ(Top(), "DailyCalendarMonthlyPassScreen");
    Game::ScreenManager()->GetTopScreen()->CloseScreen();

    const Date next = monday + TimeSpan::Days(7);
    claimUntilFriday(next);
    Clock.Time = next + TimeSpan::Days(5);
    Claim(Clock.Time);
    Clock.Time = next + TimeSpan::Days(6);
    // Here Sunday itself completes the week, so its reward is paid twice: 7 + 7 gems and 60 + 60
    // minutes.
    EXPECT_THAT(Claim(Clock.Time), ElementsAre(Gems(14), Booster(120)));
    EXPECT_NE(Top(), "DailyCalendarMonthlyPassScreen") << "it came a week ago";

    Clock.Time = next + TimeSpan::Days(13);
    EXPECT_FALSE(Calendar->IsStreakAvailable(Clock.Time));
    EXPECT_THAT(Claim(Clock.Time), ElementsAre(Gems(7), Booster(60))) << "of a week with gaps";
}

TEST_F(DailyCalendarManagerTest, ThePassMultipliesOnlyDaysClaimedWithIt) {
    Clock.Time = Date::Of(2026, 3, 4, 20);
    const Date yesterday = Date::Of(2026, 3, 3), today = Date::Of(2026, 3, 4);
    EXPECT_THAT(Claim(yesterday), ElementsAre(Gems(2)));
    SetPass(true);
    EXPECT_FALSE(Game::BenefitsManager()->IsAnyVip());
    EXPECT_EQ(Calendar->GetClaimType(today), ClaimType::Free);
    EXPECT_THAT(Calendar->GetRewards(yesterday), ElementsAre(Gems(2)));
    // March 4 is a Wednesday with 3 gems, and the pass triples them. The day before was claimed
    // without the pass and stays at 2.
    EXPECT_THAT(Claim(today), ElementsAre(Gems(9)));
    SetPass(false);
    // The claimed day keeps what it paid, also when the pass is gone.
    EXPECT_THAT(Calendar->GetRewards(today), ElementsAre(Gems(9)));
}

TEST_F(DailyCalendarManagerTest, ThePackagedWeeksAreValidAndWithoutWeeksTheCalendarIsHidden) {
    EXPECT_TRUE(Game::GameBalance()->DailyCalendarConfig<DailyCalendarConfig>()->IsValid());
    EXPECT_GE(Game::GameBalance()->DailyCalendarConfig<DailyCalendarConfig>()->weeks.size(), 4u);
    // Both wrong rewards go into the same Wednesday one after the other: an amount of zero, then a
    // currency that doesn't exist. Either alone must make the configuration invalid.
    for (const Reward& wrong : {Reward(CurrencyType::Gems, 0), Reward(CurrencyType{99}, 1)}) {
        Config.weeks[0].days[2].rewards[0] = wrong;
        EXPECT_FALSE(Config.IsValid());
    }
    Config.weeks.clear();
    EXPECT_FALSE(Config.IsValid());
    EXPECT_FALSE(Calendar->NeedToAddSwipeableCard());
    const std::string before(Top());
    Calendar->OpenScreen();
    EXPECT_EQ(Top(), before);
}

TEST_F(DailyCalendarManagerTest, WithoutTheDiscountedPassTheUsualOneIsOffered) {
    Config.calendarPassSku = Game::GameBalance()->DailyCalendarConfig<DailyCalendarConfig>()->calendarPassSku;
    // No product has this name, so the screen has to fall back to the usual pass, whose button
    // must work.
    Config.calendarPassDiscountSku = "nobody.sells.it";
    Calendar->OpenMonthlyPassScreen(true);
    EXPECT_TRUE(OnTop("Activate").Get<Button>()->IsInteractable());
}

TEST_F(DailyCalendarManagerTest, ItsCardIsDealtTwiceInASessionAndAgainTheNextDay) {
    const auto deal = [this] {
        int cards = 0;
        // Reports each card as added, since only that moves the counters towards their limits and
        // ends the loop.
        for (; Calendar->NeedToAddSwipeableCard(); ++cards)
            Calendar->SwipeableCardAdded();
        return cards;
    };
    const auto restart = [this] {
        Calendar = &Game::Instance()->Build<DailyCalendarManager>(*Game::Storage(), Clock, Config);
    };
    Clock.Time = Date::Of(2026, 3, 10);
    EXPECT_EQ(deal(), 2);
    restart();
    EXPECT_EQ(deal(), 2);
    restart();
    EXPECT_EQ(deal(), 0) << "four a day";
    Clock.Time = Date::Of(2026, 3, 11);
    // This manager dealt no card yesterday, so its session limit of two is unused, and the new day
    // has reset the daily count.
    EXPECT_EQ(deal(), 2);
    Claim(Date::Of(2026, 3, 10));
    Claim(Date::Of(2026, 3, 11));
    // A new session with only two of four cards dealt today would allow more, so the zero below
    // comes from the claims alone.
    restart();
    EXPECT_EQ(deal(), 0) << "nothing is left to claim";
}
