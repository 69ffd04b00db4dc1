/*
 * Plays the legendary character offer through simulated days, restarts and payments. StartAfter
 * moves the clock, saves and restarts, then returns the id of the offered character or "nobody".
 * Pay hands a purchase to the bank controller directly, without the windows of the store. The
 * steps of a test build on each other, because the dates and payments of earlier steps are kept in
 * the save.
 */
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/LegendaryCharacterConversionOffer/LegendaryCharacterConversionOfferManager.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

namespace {

const std::string Pack = "com.brakvold.halvoria.legendary_character_offer";

/// The offer begins after a week without a payment, and runs for a day.
class LegendaryOfferTest : public ShopTest {
protected:
    static LegendaryCharacterConversionOfferManager& Offer() {
        return *Game::LegendaryCharacterConversionOfferManager();
    }
    static EpicCharactersManager& Epic() { return *Game::EpicCharactersManager(); }
    static std::string Offered() { return Offer().IsOfferActive() ? Offer().GetCharacterInfo()->Id : "nobody"; }

    // Saves after the clock has moved and before the restart, so the next start reads the state of
    // this moment. Negative days set the clock back.
    std::string StartAfter(double days) {
        Skip(TimeSpan::Days(days));
        Game::Instance()->SaveAllToStorage();
        Restart();
        return Offered();
    }
    static void Pay(const std::string& sku, const std::string& payload = "") {
        PurchaseData paid;
        paid.ProductID = sku;
        paid.Purchase.DeveloperPayload = payload;
        Game::BankController()->OnPurchaseSuccessReceived(paid);
    }
};

}  // namespace

TEST_F(LegendaryOfferTest, BeginsAfterAWeekWithoutAPaymentAndAgainAWeekAfterItsEnd) {
    EXPECT_EQ(StartAfter(6), "nobody");
    Pay("com.brakvold.halvoria.tiny_diamond_pack");
    EXPECT_EQ(StartAfter(6), "nobody");
    // The payment came on day 6 and began the week again. Six days later it is still too early,
    // and 1.1 more make 7.1.
    EXPECT_NE(StartAfter(1.1), "nobody");
    EXPECT_NEAR(Offer().GetTimer().TotalHours(), 24, 0.1);
    Skip(TimeSpan::Hours(25));
    Window.Pass(1.1);
    EXPECT_EQ(Offered(), "nobody");
    EXPECT_EQ(StartAfter(6.5), "nobody");
    EXPECT_NE(StartAfter(0.5), "nobody");
    // The offer ended while the game was closed.
    EXPECT_EQ(StartAfter(7.5), "nobody");
    // One of the 7.5 days belonged to the offer itself, so 6.5 had passed since its end, and 0.6
    // more make 7.1. A week counted from the start that noticed the end would give "nobody" here.
    EXPECT_NE(StartAfter(0.6), "nobody");
}

TEST_F(LegendaryOfferTest, ChangesTheCharacterWhenItCanNoLongerBeMet) {
    const std::string first = StartAfter(8);
    ASSERT_NE(first, "nobody");
    Offer().ShowOfferPopupOnStartIfNeedeed();
    Window.Pass(0.5);
    // She is bought in another way while the popup is open. The offer has to move on to another
    // character without closing the popup.
    Epic().SetCharacterPurchased(first, false);
    EXPECT_NE(Offered(), first);
    EXPECT_EQ(Top(), "LegendaryCharacterConversionOfferPopup");
    while (Offer().IsOfferActive())
        Epic().SetCharacterPurchased(Offered(), false);
    Window.Pass(0.5);
    EXPECT_EQ(Top(), "ActivitiesScreen") << "no character is left to sell";
}

TEST_F(LegendaryOfferTest, ALatePaymentIsDeliveredAfterARestart) {
    const std::string her = StartAfter(8);
    Offer().ShowOfferPopupOnStartIfNeedeed();
    ASSERT_TRUE(Play("pass 1\ntap #Buy\ntap \"Pay later\"\nsee \"Payment pending\"\ntap \"Got it\""));
    EXPECT_EQ(Offered(), "nobody");
    EXPECT_EQ(StartAfter(2), "nobody");
    EXPECT_TRUE(Epic().IsCharacterPending(her));
    const int gems = Game::Player()->Gems();
    // The terms change while the payment is pending: another sku, and 900 gems. The player still
    // gets 500 below, so a late payment isn't measured by the new terms.
    Configure("legendary_character_conversion_offer_config", R"({"version": {"major": 9, "minor": 0, "patch": 0},
        "noPaymentsPeriodDays": 7, "offerDurationHours": 24, "gems": 900, "sku": "another product"})");
    Switch("store?do=paid");
    Restart();
    EXPECT_TRUE(Epic().ContainsInPurchasedCharacters(her));
    EXPECT_EQ(Game::Player()->Gems(), gems + 500);
    EXPECT_EQ(Top(), "ActivitiesScreen");
    EXPECT_EQ(StartAfter(30), "nobody") << "the offer is sold only once";
}

TEST_F(LegendaryOfferTest, APayloadCanUnlockOnlyEpicCharacters) {
    StartAfter(8);
    Pay(Pack, R"({"characterId": "maren"})");
    EXPECT_FALSE(Epic().ContainsInPurchasedCharacters("maren"));
    EXPECT_FALSE(Game::ChatsManager()->FindChat("maren"));
    int gems = Game::Player()->Gems();
    Pay(Pack, "no payload");
    EXPECT_TRUE(Offer().IsOfferActive());
    EXPECT_GT(Game::Player()->Gems(), gems) << "the payload names no character, so the purchase is paid back in gems";
    gems = Game::Player()->Gems();
    // This payload does name a character, but one who is already owned. Gems are paid back as
    // before, yet this time the offer ends as well.
    Epic().SetCharacterPurchased("odile", false);
    Pay(Pack, R"({"characterId": "odile"})");
    EXPECT_GT(Game::Player()->Gems(), gems) << "the character was already bought on another phone";
    EXPECT_FALSE(Offer().IsOfferActive());
}

TEST_F(LegendaryOfferTest, OpensAtEachStartWhileItRuns) {
    StartAfter(8);
    for (int starts = 0; starts < 2; ++starts) {
        EXPECT_TRUE(Offer().ShowOfferPopupOnStartIfNeedeed());
        Game::Instance()->SaveAllToStorage();
        Restart();
    }
    Skip(TimeSpan::Days(1));
    Window.Pass(1.1);
    EXPECT_FALSE(Offer().ShowOfferPopupOnStartIfNeedeed());
}

TEST_F(LegendaryOfferTest, EndsAndReturnsAfterTheClockWasSetBack) {
    // The offer of day 1000 leaves dates that lie 990 days ahead once the clock is back at day 10.
    // It must be over by day 12 and a new one must run by day 19, without waiting for those dates
    // to come round again.
    StartAfter(1000);
    StartAfter(-990);
    EXPECT_EQ(StartAfter(2), "nobody");
    EXPECT_NE(StartAfter(7), "nobody");
}
