/*
 * Checks the gifts that depend on the clock or come once: the daily gift, the VIP's booster, the
 * welcome gift and the present after an absence. Tests change the configs in place and set the
 * clock, then collect through `Gifts` or through the gift's screen. Two rules run through them:
 * nothing is paid twice, whatever the clock or the popup does, and a gift that is odd or empty
 * must not leave its screen standing.
 */
#include "game/Managers/Gifts/DailyBonusConfig.h"
#include "game/Managers/Gifts/RetentionBonusSettings.h"
#include "game/Managers/Gifts/WelcomeBonusConfig.h"
#include "game/PopUps/Gifts/BoosterInfoPopup.h"
#include "game/PopUps/Gifts/RetentionBonusPopup.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Screens/Gifts/WelcomeBonusScreen.h"
#include "tests/game/Currencies/EconomyTest.h"

using enum BonusType;

namespace {

struct GiftsTest : EconomyTest {
    // The daily gift is 15 gems, open from 8 to 22 o'clock.
    GiftsTest() { Bonuses.Configs = {{"Default", Daily, 15, 2, 8, 22}}; }
    void SetTime(int day, int hour, int minute = 0) {
        Time.Time = Date::Of(2026, 2, day, hour, minute, 0, 0, DateKind::Local);
    }

    DailyBonusConfig& Bonuses = Change(Game::GameBalance()->DailyBonus());
    WelcomeBonusConfig& Welcome = Change(Game::GameBalance()->GetConfig<WelcomeBonusConfig>(WelcomeBonusConfig::Key));
};

}  // namespace

TEST_F(GiftsTest, TheDailyGiftHasItsHoursAndIsTakenBeforeItIsPaid) {
    // The opening hour belongs to the gift and the closing hour doesn't. 21:59 stands last on
    // purpose: the clock stays there, and the rest of the test needs an open gift.
    for (const auto& [hour, minute, isReady] :
         {std::tuple{7, 59, false}, {8, 0, true}, {22, 0, false}, {21, 59, true}}) {
        SetTime(14, hour, minute);
        EXPECT_EQ(Gifts->IsRewardReadyCheck(Daily), isReady) << hour;
    }
    Gifts->RefreshBonusesStatus();
    EXPECT_EQ(Gifts->CountAvailableRewards(), 1);
    // The gift must be marked as taken before the gems arrive. Code that runs or saves on the
    // change of gems would otherwise still find it open.
    Who->OnGemsChanged.Add(&Listener, [&] { EXPECT_TRUE(Gifts->IsRewardCollectedToday(Daily)); });
    EXPECT_EQ(Gifts->TryCollect(Daily), 15);
    EXPECT_FALSE(Gifts->TryCollect(Daily));
    EXPECT_EQ(Who->Gems(), 15);
    EXPECT_EQ(Gifts->CountAvailableRewards(), 0);
    EXPECT_EQ(Gifts->GetDailyBonusReadyTime(Daily), Date::Of(2026, 2, 15, 8));
}

TEST_F(GiftsTest, AClockThatJumpsPaysNoDayTwiceAndBlocksNoGift) {
    // Going back to the 14th and 15th pays nothing, as both were paid. The 17th is paid although
    // the 28th was before it; a check against the latest paid day alone would block it.
    for (const auto& [day, isPaid] :
         {std::pair{14, true}, {15, true}, {14, false}, {15, false}, {16, true}, {28, true}, {17, true}}) {
        SetTime(day, 12);
        EXPECT_EQ(Gifts->TryCollect(Daily).has_value(), isPaid) << day;
    }
}

TEST_F(GiftsTest, ASegmentFallsBackOnTheDefaultAndThatOnNothing) {
    Bonuses.Configs.push_back({"Whales", Daily, 50});
    EXPECT_EQ(Bonuses.GetConfigForSegment("Whales", Daily)->DailyBonusGems, 50);
    // Names of segments are compared with their case, so this one gets the default's 15. `Night`
    // has no config at all, which is a normal state and no error.
    EXPECT_EQ(Bonuses.GetConfigForSegment("whales", Daily)->DailyBonusGems, 15);
    EXPECT_FALSE(Gifts->TryCollect(Night));
    EXPECT_FALSE(Gifts->GetDailyBonusReadyTime(Night));
    EXPECT_THAT(Errors, testing::IsEmpty());
}

TEST_F(GiftsTest, AVipGetsMoreGemsAndOneBoosterADay) {
    struct Vip : BenefitsManager {
        bool HasBenefits(SubscriptionBenefits) const override { return true; }
    };
    Who->SetStartLastDaySessionDate(Time.Now());
    SetTime(15, 12);
    EXPECT_FALSE(Gifts->TryGrantVipDailyBooster());
    // Handed out as `BenefitsManager`, so code that asks for the base class gets this one.
    Game::Instance()->HandOut<BenefitsManager>(Game::Instance()->Build<Vip>());
    EXPECT_FALSE(Gifts->TryGrantVipDailyBooster()) << "the day has begun without VIP";
    SetTime(16, 12);
    // The result is the number of hours granted. The daily gift of 15 gems below becomes 150 for a
    // VIP.
    EXPECT_EQ(Gifts->TryGrantVipDailyBooster(), 16);
    EXPECT_FALSE(Gifts->TryGrantVipDailyBooster());
    EXPECT_EQ(Booster->TimeLeft(), TimeSpan::Hours(16));
    EXPECT_EQ(Gifts->TryCollect(Daily), 150);
    for (const int day : {28, 17}) {
        SetTime(day, 12);
        EXPECT_TRUE(Gifts->TryGrantVipDailyBooster()) << "once the clock was far ahead";
    }
}

TEST_F(GiftsTest, TheWelcomeGiftIsThatOfTheGenderAndComesOnce) {
    Welcome.isEnabled = true;
    // In a welcome gift the booster's amount counts in hours, so 2 are two hours and not two
    // minutes.
    Welcome.bonusElements = {{Gender::Female, {{CurrencyType::Booster, 2}, {CurrencyType::PhotoTickets, 3}}}};
    Who->SetPreferredGender(Gender::Female);
    WelcomeBonusScreen::MarkAsCollected();
    WelcomeBonusScreen::MarkAsCollected();
    EXPECT_EQ(Booster->TimeLeft(), TimeSpan::Hours(2));
    EXPECT_EQ(Wallet->GetAmount(CurrencyType::PhotoTickets), 3);
    EXPECT_EQ(Who->Gems(), 0);

    Who->SetWelcomeBonusCollected(false);
    // There is no gift for this gender in the config, so the built-in one of 300 gems is given.
    Who->SetPreferredGender(Gender::Male);
    WelcomeBonusScreen::MarkAsCollected();
    EXPECT_EQ(Who->Gems(), 300);
}

TEST_F(GiftsTest, AWelcomeGiftWithoutRewardsStillCloses) {
    Welcome.isEnabled = true;
    const Reward unknown(static_cast<CurrencyType>(40), 5);
    // No rewards, an amount of zero and an unknown currency before a real one. The first two have
    // nothing to fly, so the screen can't rely on a trail to close it.
    const std::vector<Reward> gifts[] = {{}, {{CurrencyType::Gems, 0}}, {unknown, {CurrencyType::Gems, 5}}};
    for (const auto& rewards : gifts) {
        Welcome.bonusElements = {{Gender::None, rewards}};
        Who->SetWelcomeBonusCollected(false);
        auto& screen = *Screens.CreateScreen<WelcomeBonusScreen>();
        Pass();
        screen.CollectReward();
        Pass(3);
        EXPECT_FALSE(Screens.FindScreen<WelcomeBonusScreen>());
    }
    // The 5 gems come from the last gift: the unknown reward before them must not stop the rest.
    EXPECT_EQ(Shown(CurrencyType::Gems), "5");
}

TEST_F(GiftsTest, TheWelcomeScreenClosesBelowTheExplanationOfTheBooster) {
    Welcome.isEnabled = true;
    Welcome.bonusElements = {{Gender::None, {{CurrencyType::Gems, 5}, {CurrencyType::Booster, 2}}}};
    auto& screen = *Screens.CreateScreen<WelcomeBonusScreen>();
    Pass();
    screen.CollectReward();
    Pass(3);
    EXPECT_FALSE(Screens.FindScreen<WelcomeBonusScreen>());
    // The booster's trail opens this popup above the welcome screen, which still has to close
    // although it is no longer on top.
    EXPECT_TRUE(Screens.FindScreen<BoosterInfoPopup>());
}

TEST(Retention, ALongerAbsenceGivesALargerPresent) {
    const auto settings = RetentionBonusSettings::CreateDefault();
    // A negative absence, from a clock set back, gives nothing. Zero gems may mean no level or a
    // level without gems; the comparison doesn't tell them apart.
    for (const auto& [hours, gems] : {std::pair{-5, 0}, {47, 0}, {48, 0}, {50, 40}, {96, 80}, {400, 300}}) {
        const RetentionBonusData* level = settings.FindLevel(TimeSpan::Hours(hours));
        EXPECT_EQ(level ? level->Gems : 0, gems) << hours;
    }
    EXPECT_FALSE(RetentionBonusSettings().FindLevel(TimeSpan::Days(30)));
}

TEST_F(GiftsTest, TheRetentionGiftIsPaidOnceHoweverItsPopupEnds) {
    // The player claims twice, or closes the popup without claiming. Either way 40 gems are paid,
    // once and before the closing animation has run.
    const std::function<void(RetentionBonusPopup&)> endings[] = {[](auto& popup) { popup.Claim(), popup.Claim(); },
                                                                 [](auto& popup) { popup.CloseScreen(); }};
    int gems = 0;
    for (const auto& end : endings) {
        auto& popup = *Screens.CreateScreen<RetentionBonusPopup>();
        popup.Fill(40, 0);
        Pass(0.5);
        // Losing the focus doesn't pay this present, unlike the animated reward popup.
        Screen->SetFocus(false), Screen->SetFocus(true);
        EXPECT_EQ(Who->Gems(), gems) << "the popup waits for the player";
        end(popup);
        EXPECT_EQ(Who->Gems(), gems += 40);
        Pass(3);
        EXPECT_FALSE(Screens.GetTopScreen());
    }

    auto& hoursOnly = *Screens.CreateScreen<RetentionBonusPopup>();
    hoursOnly.Fill(0, 4);
    Pass(0.5);
    hoursOnly.Claim();
    // A popup that was not filled closes by itself and pays nothing, so the booster keeps the 4
    // hours of the one before.
    Screens.CreateScreen<RetentionBonusPopup>();  // without `Fill`
    Pass(0.5);
    EXPECT_FALSE(Screens.GetTopScreen());
    EXPECT_EQ(Booster->TimeLeft(), TimeSpan::Hours(4));
}
