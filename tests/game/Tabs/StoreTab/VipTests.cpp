/*
 * Follows VIP membership in its silver, gold and perpetual forms through purchase, renewal,
 * warning and end, in the whole game with a movable clock. Skip moves that clock without running
 * the game, Tick then lets it notice the time and names the popup that came up. Restart separates
 * what has been saved from what was merely in memory, and also stands for a new session, at which
 * the perpetual offer is considered. Events show that something was reported once and not again.
 */
#include "game/Helpers/SubscriptionHelper.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/MiniGames/DailyCalendarManager.h"
#include "game/Managers/PerpetualSubscriptionOffer/PerpetualSubscriptionOfferManager.h"
#include "game/Managers/StartGameQueue/StartScreensQueueManager.h"
#include "game/PopUps/Vip/VipPopup.h"
#include "game/PopUps/Vip/VipWithBenefitsPopup.h"
#include "game/Purchases/PerpetualSubscriptionManager.h"
#include "game/Purchases/SilverVipMembershipManager.h"
#include "game/Purchases/SubscriptionManager.h"
#include "game/Screens/SubscriptionScreen/SubscriptionOffer.h"
#include "game/Screens/SubscriptionScreen/SubscriptionScreen.h"
#include "game/UI/Carousel.h"
#include "game/UIElements/Benefits/BenefitsWidget.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

using testing::Contains;
using testing::IsSupersetOf;

namespace {

class VipTest : public ShopTest {
protected:
    static SilverVipMembershipManager& Silver() { return *Game::SilverVipMembershipManager(); }
    static bool HasSilver() { return Game::BenefitsManager()->HasBenefits(SubscriptionBenefits::SilverVipPass); }
    // Runs the start queue with no greetings in it, so that it is over at once. Tests that expect
    // popups from a tick call this beforehand.
    void EndGreetings() {
        Game& game = *Game::Instance();
        game.Build<StartScreensQueueManager>(*Game::WaitForLaunchManager(), std::span<const Greeting>(), 0)
            .StartShowingQueue()
            .Forget();
        Window.Pass(0.1);
    }
    static PerpetualSubscriptionOfferManager& Offer() { return *Game::PerpetualSubscriptionOfferManager(); }
    /// Available to all players after a day, then every two weeks.
    void ConfigureOffer() {
        // Configure restarts the game, so anything done to the running game, such as EndGreetings,
        // has to come after this call.
        Configure("perpetual_subscription_offer_config", R"({"version": {"major": 9, "minor": 0, "patch": 0},
            "enabled": true, "minDaysAfterInstall": 1, "delayForSilverVipTriggerDays": 7,
            "delayForSessionStartTriggerDays": 14, "discountPercent": 50, "offerDurationHours": 24,
            "allowedSolvencyCohorts": ["", "low"]})");
    }
    /// Waits for a tick, and closes the popup that it has opened.
    std::string Tick() {
        // A little more than a second, to be sure of a tick that comes every second.
        Window.Pass(1.1);
        // Copied before the screen is closed. "ActivitiesScreen" means that no popup came, and
        // that screen is left open.
        const std::string top(Top());
        if (top != "ActivitiesScreen") Game::ScreenManager()->CloseScreen(*Game::ScreenManager()->GetTopScreen());
        return top;
    }
};

}  // namespace

TEST(SubscriptionOffer, RoundsItsDiscountUpUnlessItIsExact) {
    // 20 instead of 3 * 10 saves 33.3%, which is shown as 34.
    EXPECT_EQ(SubscriptionOffer::GetDiscount(20, 3, 10), 34);
    // Floats of this size, above 2^26, are 8 apart, so a computed discount can lie a hair above
    // the whole number. Rounding up must not turn 50 into 51.
    for (int percent = 1; percent < 90; ++percent)
        EXPECT_EQ(SubscriptionOffer::GetDiscount(9.99e6f * 12 * (100 - percent) / 100, 12, 9.99e6f), percent);
}

TEST_F(VipTest, SilverIsSavedWithItsPriceAndExtendedFromItsEnd) {
    SetGems(899);
    // One gem short: nothing is activated, and the mini store opens instead.
    EXPECT_FALSE(Silver().TryActivating({.price = 900, .days = 7}, nullptr));
    EXPECT_EQ(Top(), "MinistorePopup");
    EXPECT_FALSE(HasSilver());

    // These two days come without a price, and start the membership. The seven bought days are
    // then added to its end and not to the present time, which gives the nine days below, with one
    // start and one prolongation reported.
    Silver().AddOrRefresh(48, false);
    EXPECT_EQ(Silver().GetLastPurchasePrice(), 0);
    SetGems(1000);
    ASSERT_TRUE(Silver().TryActivating({.price = 900, .days = 7}, nullptr));
    Restart();
    EXPECT_TRUE(HasSilver());
    EXPECT_EQ(Game::Player()->Gems(), 100);
    EXPECT_EQ(Silver().GetTotalActiveDays(), 9);
    EXPECT_NEAR(Silver().GetTimeLeft().TotalDays(), 9, 0.01);
    EXPECT_EQ(Ear->Count("silver_vip_started"), 1);
    EXPECT_EQ(Ear->Count("silver_vip_prolonged"), 1);
}

TEST_F(VipTest, SilverWarnsOnceForEachEndAndNotWithGold) {
    EndGreetings();
    Silver().AddOrRefresh(27, false);
    EXPECT_EQ(Tick(), "ActivitiesScreen");
    // 27 - 25.5 leaves 1.5 hours, which is close enough to the end for a warning. The next tick
    // must not repeat it.
    Skip(TimeSpan::Hours(25.5));
    EXPECT_EQ(Tick(), "SilverVipEndPopup");
    EXPECT_EQ(Tick(), "ActivitiesScreen");
    // A quarter of an hour more makes a new end, about 1.75 hours away, and each end has its own
    // warning.
    Silver().AddOrRefresh(0.25f, false);
    EXPECT_EQ(Tick(), "SilverVipEndPopup");
    // Now the end has passed, and it is announced by the same kind of popup as the warning.
    Skip(TimeSpan::Hours(2));
    EXPECT_EQ(Tick(), "SilverVipEndPopup");
    EXPECT_FALSE(HasSilver());

    // With gold the silver membership runs out without any popup, yet its end is still reported,
    // as the second event shows.
    SetVip(true);
    Silver().AddOrRefresh(24, false);
    EXPECT_EQ(Tick(), "ActivitiesScreen");
    Skip(TimeSpan::Hours(25));
    EXPECT_EQ(Tick(), "ActivitiesScreen");
    EXPECT_EQ(Ear->Count("silver_vip_ended"), 2);

    SetVip(false);
    Silver().AddOrRefresh(3, false);
    EXPECT_EQ(Tick(), "ActivitiesScreen");
    // The comma makes sure that the clock is moved before the tick. Of three hours, 1.5 are left
    // after the first step; the second goes half an hour beyond the end.
    for (const double hours : {1.5, 2.})  // the warning, the end
        EXPECT_EQ((Skip(TimeSpan::Hours(hours)), Tick()), "SilverVipEndPopup") << hours;
    EXPECT_EQ(Tick(), "ActivitiesScreen");
    EXPECT_FALSE(HasSilver());
}

TEST_F(VipTest, TheSilverWarningWaitsForAGameAndIsDroppedAfterARenewal) {
    EndGreetings();
    for (const bool isRenewed : {false, true}) {
        Silver().AddOrRefresh(25, false);
        BaseScreen& game = Game::ScreenManager()->CreateScreen("LuckyChanceScreen");
        // Computed from the time left, because the second round still has the hour from the first
        // on top of its 25. Either way exactly one hour remains.
        Skip(Silver().GetTimeLeft() - TimeSpan::Hours(1));
        // Not Tick(), which would close the game's screen.
        Window.Pass(1.1);
        EXPECT_EQ(Top(), "LuckyChanceScreen");
        // Renewed while the warning is held back: 1 + 48 hours remain, so there is nothing to warn
        // of when the game closes.
        if (isRenewed) Silver().AddOrRefresh(48, false);
        Game::ScreenManager()->CloseScreen(game);
        EXPECT_EQ(Tick(), isRenewed ? "ActivitiesScreen" : "SilverVipEndPopup");
    }
}

TEST_F(VipTest, VipPopupsShowTheirCallersTextsAndOpenTheVipPage) {
    Game::ScreenManager()->CreateScreen<SilverVipWithBenefitsPopup>()->Setup("Three hours");
    Window.Pass(0.5);
    // value() throws if the text is missing, so a lost translation fails the test too.
    EXPECT_THAT(Words(), IsSupersetOf<std::string>(
                             {"Three hours",
                              Game::LocalizationManager()->TryGetLocalizedValue("vip_benefit_swipe_back").value()}));
    ASSERT_TRUE(Play("tap #Ok\npass 0.5"));
    Game::ScreenManager()->CreateScreen<VipPopup>()->SetTexts("More rounds", "As a VIP");
    // The two taps must open a single screen, since one step back has to lead to the start.
    EXPECT_TRUE(Play("see \"More rounds\"\ndoubletap #More\nwait SubscriptionScreen\ntap #Back\npass 0.5"));
    EXPECT_EQ(Top(), "ActivitiesScreen");
}

TEST_F(VipTest, SilverThatEndedWhileTheGameWasClosedIsReportedOnce) {
    Silver().AddOrRefresh(24, false);
    // No frame runs between this and the restart, so the running game cannot notice the end, and
    // the next start has to.
    Skip(TimeSpan::Hours(25));
    Restart();
    EXPECT_FALSE(HasSilver());
    EXPECT_TRUE(Silver().ShowReminderInStartupQueueIfNeeded());
    EXPECT_FALSE(Silver().ShowReminderInStartupQueueIfNeeded());
    EXPECT_EQ(Ear->Count("silver_vip_ended"), 1);
}

TEST_F(VipTest, TheEndIsShownAsADateAfterAMonthAndDaysDeclineInRussian) {
    // The label of a gold subscription that ends in this many days; a negative number means that
    // it has already ended.
    const auto gold = [](double days) {
        const Date end = Game::TimeManager()->UtcNow() + TimeSpan::Days(days);
        return SubscriptionHelper::TryGetExpirationLabelForGoldenSubscription(
            PurchasedSubscription{.ExpirationDate = end});
    };
    EXPECT_THAT(*gold(40), testing::StartsWith("Valid until"));
    // 0.51 of a day is 12.24 hours, and the rest is cut off.
    EXPECT_EQ(gold(5.51), "5\u00A0d 12\u00A0h left");
    EXPECT_EQ(gold(-1), std::nullopt);
    // The unit here is hours and not days: 5.51 hours are 5 hours and 30 minutes.
    Silver().AddOrRefresh(5.51f, false);
    EXPECT_EQ(SubscriptionHelper::GetSilverSubscriptionExpirationLabel(), "Ends in 5\u00A0h 30\u00A0min");
    // Added to what is left, about 125.5 hours, which is 5.2 days and shown as 5.
    Silver().AddOrRefresh(120, false);
    EXPECT_EQ(SubscriptionHelper::GetSilverSubscriptionExpirationLabel(), "Days left: 5");

    Game::LocalizationManager()->SetLanguage("RU");
    // The word follows the last digit, so 21 goes with 1, but 11 is an exception and goes with 5.
    for (const auto& [days, word] : {std::pair{1, "день"}, {3, "дня"}, {5, "дней"}, {11, "дней"}, {21, "день"}})
        EXPECT_EQ(SubscriptionHelper::GetDaysWord(days), word);
}

TEST_F(VipTest, PerpetualVipCostsLessForADayOrUntilThePlayerHasGold) {
    ConfigureOffer();
    // Too early, as the configuration asks for a day since the installation.
    EXPECT_FALSE(Offer().IsActive());
    Skip(TimeSpan::Days(2));
    Restart();
    ASSERT_TRUE(Offer().IsActive());
    EXPECT_EQ(Offer().GetDiscountText(), "-50%");
    SubscriptionScreen::Open();
    Window.Pass(0.5);
    // 17.99 / 3 is shown as $6.00. Against three single months at 9.99 it saves 39.97%, which is
    // rounded up to 40.
    EXPECT_THAT(Words(), IsSupersetOf({"$17.99 every 3 months", "$6.00 a month", "-40%"}));
    auto& forGood = *OnTop("CardRow").FindBelow<BaseSubscriptionOffer>();
    forGood.OnClick(forGood);
    EXPECT_THAT(Words(), IsSupersetOf({"Take it for $49.99", "$99.99", "-50%"}));
    // One hour more than the offer lasts. The open screen has to return to the full price by
    // itself.
    Skip(TimeSpan::Hours(25));
    Window.Pass(1.1);
    EXPECT_FALSE(Offer().IsActive());
    EXPECT_THAT(Words(), Contains("Take it for $99.99"));

    // With the 25 hours this makes 13 days since the offer began, one too few for the next. Two
    // more days go beyond the fourteen.
    Skip(TimeSpan::Days(12));
    Restart();
    EXPECT_FALSE(Offer().IsActive());
    Skip(TimeSpan::Days(2));
    Restart();
    ASSERT_TRUE(Offer().ShowOfferPopupOnStartIfNeedeed());
    Window.Pass(0.5);
    // Buying gold ends the offer and also takes away the popup that is already open.
    SetVip(true);
    EXPECT_EQ(Top(), "ActivitiesScreen");
    EXPECT_FALSE(Offer().IsActive());
}

TEST_F(VipTest, PerpetualVipIsNotOfferedAgainWhileItIsPending) {
    ConfigureOffer();
    Skip(TimeSpan::Days(2));
    Restart();
    ASSERT_TRUE(Offer().ShowOfferPopupOnStartIfNeedeed());
    ASSERT_TRUE(Play("pass 1\ntap #Buy\ntap \"Pay later\"\nsee \"Payment pending\"\ntap \"Got it\""));
    Restart();
    // The offer itself goes on, and only the popup is held back by the pending payment.
    EXPECT_TRUE(Offer().IsActive());
    EXPECT_FALSE(Offer().ShowOfferPopupOnStartIfNeedeed());
}

TEST_F(VipTest, PerpetualVipCanWaitUntilTomorrow) {
    ConfigureOffer();
    const Date now = Game::TimeManager()->Now();
    // Sets the clock to 23:00 two days from now, so that the two hours skipped below cross
    // midnight. The offer of 24 hours is still running then.
    Skip(now.Midnight() + TimeSpan::Days(3) - TimeSpan::Hours(1) - now);
    Restart();
    ASSERT_TRUE(Offer().ShowOfferPopupOnStartIfNeedeed());
    ASSERT_TRUE(Play("pass 0.5\ntap #Enough\ntap #Close\npass 0.5"));
    Restart();
    EXPECT_FALSE(Offer().ShowOfferPopupOnStartIfNeedeed());
    Skip(TimeSpan::Hours(2));
    EXPECT_TRUE(Offer().ShowOfferPopupOnStartIfNeedeed());
}

// Owning the product must be enough for the benefits, even if the length of the subscription
// cannot be worked out from its record.
TEST_F(VipTest, ARecordWithAnUnknownUnitOfTimeLeavesVipToItsBuyers) {
    Configure("subscriptions_config_v2", R"({"Subscriptions": [
        {"Sku": "com.brakvold.halvoria.vip_pass_year", "DurationType": 3, "Duration": 1}]})");
    BuyElsewhere("vip_pass_year");
    Restart();
    EXPECT_TRUE(Game::BenefitsManager()->HasBenefits(SubscriptionBenefits::VipPass));
}

TEST_F(VipTest, TheCalendarsPassIsNotSoldWhileItsReducedProductIsPending) {
    Game::DailyCalendarManager()->OpenMonthlyPassScreen(true);
    ASSERT_TRUE(Play("pass 1\ntap #Activate\ntap \"Pay later\"\nsee \"Payment pending\"\ntap \"Got it\"\npass 1"));
    // The same pass at its usual price is a different product, yet the payment pending for the
    // reduced one has to block it.
    Game::DailyCalendarManager()->OpenMonthlyPassScreen();
    EXPECT_TRUE(Play("pass 1\ntap #Activate\npass 1\nsee \"Payment pending\""));
}

TEST_F(VipTest, PerpetualVipIsOfferedAgainAfterAWrongClock) {
    ConfigureOffer();
    Skip(TimeSpan::Days(1000));
    Restart();
    // The offer began on day 1000, and the clock now says day 10. Taken literally, its end would
    // be some 990 days away, so the timer is limited to the length of one offer.
    Skip(TimeSpan::Days(-990));
    Restart();
    EXPECT_LE(Offer().GetTimer().TotalHours(), 24);
    // Enough for the fourteen days between offers, counted from the corrected clock, so a new
    // offer starts with its full 24 hours.
    Skip(TimeSpan::Days(15));
    Restart();
    EXPECT_NEAR(Offer().GetTimer().TotalHours(), 24, 0.1);
}

TEST_F(VipTest, TheEndOfSilverComesBehindItsOffer) {
    ConfigureOffer();
    EndGreetings();
    Silver().AddOrRefresh(48, false);
    // Silver ended a day ago, and the offer is due as well. Both want to open a popup; the offer
    // goes first and the end follows at the next tick, so neither is lost.
    Skip(TimeSpan::Days(3));
    EXPECT_EQ(Tick(), "PerpetualSubscriptionOfferPopup");
    EXPECT_EQ(Tick(), "SilverVipEndPopup");
    EXPECT_EQ(Tick(), "ActivitiesScreen");
}

TEST_F(VipTest, BenefitsFillAsManyPagesAsTheyNeed) {
    Game::ScreenManager()->CreateScreen<VipWithBenefitsPopup>();
    Window.Pass(0.5);
    Object& widget = OnTop("Benefits");
    // The lower the widget, the more pages: even with a height of 10 each page keeps one benefit,
    // which makes seven. Returning to 620 has to bring back the single page, with no benefit lost
    // or doubled on the way.
    for (const auto& [height, pages] : {std::pair{620.f, 1}, {360.f, 2}, {10.f, 7}, {620.f, 1}}) {
        widget.Place().SetHeight(height);
        Window.Pass(0.1);
        EXPECT_EQ(widget.FindBelow<Carousel>()->PanelsCount(), pages) << height;
        EXPECT_EQ(widget.FindAllBelow<BenefitView>(false).size(), 7) << height;
    }
}
