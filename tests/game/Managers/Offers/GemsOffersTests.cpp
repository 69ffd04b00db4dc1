/*
 * Follows purchases of gem packs, daily rewards and characters from the order to the delivery,
 * with offers or products that change in between. Most tests order or pay, change the clock or the
 * configuration, restart, and compare the player's gems. What was promised travels in the payload
 * of a purchase, so a late payment is honoured by its payload and not by the offers of the day.
 * Rewards that are spread over days are kept by their managers until they are collected.
 */
#include "game/Managers/CashbackOffer/CashbackOfferManager.h"
#include "game/Managers/CharactersCardsPackManager/CharactersCardsPackManager.h"
#include "game/Managers/DoubleOffer/DoubleOfferManager.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/ProlongedOffer/ProlongedOfferManager.h"
#include "game/PopUps/Offers/ProlongedOfferPopup.h"
#include "game/Screens/Offers/ShowcaseScreen.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

using testing::ElementsAre;

namespace {

/// The x2 offer, the cashback offer and the prolonged offer.
class GemsOffersTest : public ShopTest {
protected:
    void SetUp() override {
        ShopTest::SetUp();
        // From zero, the tests can compare the balance with plain sums.
        SetGems(0);
    }
    /// A payment for an earlier order arrives at the next start.
    int Receive(const std::string& product, const std::string& payload) {
        // Game::Player() is asked again after the restart, since a pointer from before may belong
        // to the game that has ended.
        const int before = Game::Player()->Gems();
        BuyElsewhere(product, payload);
        Restart();
        return Game::Player()->Gems() - before;
    }
    void LeaveStore() {
        OnTop("Back").Get<Button>()->Click();
        Window.Pass(0.5);
    }
    static CashbackOfferManager& Cashback() { return *Game::CashbackOfferManager(); }
};

}  // namespace

TEST_F(GemsOffersTest, APackIsDoubledOnceAndOnlyWhereThatWasPromised) {
    // This payload marks an order as made under the doubling; the same product with an empty
    // payload pays the usual 200.
    const std::string promise = DoubleOfferManager::GetPayload();
    Skip(TimeSpan::Hours(2.1));
    OpenStore(StoreTabId::Gems);
    ASSERT_EQ(Top(), "DoubleOfferPopup");
    Window.Pass(1.5);
    EXPECT_EQ(Receive("tiny_diamond_pack", ""), 200);
    EXPECT_EQ(Receive("tiny_diamond_pack", promise), 400);
    // The promise is the same, but this pack has had its doubling.
    EXPECT_EQ(Receive("tiny_diamond_pack", promise), 200);
    EXPECT_FALSE(Game::DoubleOfferManager()->IsOfferItemAvailable("com.brakvold.halvoria.tiny_diamond_pack"));
    // Each pack has a doubling of its own, so the small one is still on offer.
    EXPECT_TRUE(Game::DoubleOfferManager()->IsOfferItemAvailable("com.brakvold.halvoria.small_diamond_pack"));

    Skip(TimeSpan::Hours(2));
    Window.Pass(1.5);
    EXPECT_FALSE(Game::DoubleOfferManager()->IsEventActualNow());
    // Twice the usual 550: the order was made under the promise, and the payment may come later.
    EXPECT_EQ(Receive("small_diamond_pack", promise), 1100) << "paid after the end";
    OpenStore(StoreTabId::Gems);
    EXPECT_EQ(Top(), "StoreScreen");
}

TEST_F(GemsOffersTest, DoublingEndsWithTheLastPackThatTheStoreHas) {
    // Leaves the tiny pack as the last one that can be doubled, once the restart has loaded the
    // products again.
    Switch("store?do=hide&what=com.brakvold.halvoria.small_diamond_pack");
    Skip(TimeSpan::Hours(2.1));
    Restart();
    OpenStore(StoreTabId::Gems);
    ASSERT_EQ(Top(), "DoubleOfferPopup");
    Window.Pass(1.5);
    EXPECT_THAT(Words(), testing::Not(testing::Contains("Not available")));
    EXPECT_EQ(Receive("tiny_diamond_pack", DoubleOfferManager::GetPayload()), 400);
    // The hidden pack was never doubled, but it must not keep the offer alive.
    EXPECT_FALSE(Game::DoubleOfferManager()->IsEventActualNow());
}

TEST_F(GemsOffersTest, WhenBothOffersAreDueOnlyTheDoublingIsShown) {
    Skip(TimeSpan::Days(8));
    Restart();
    OpenStore(StoreTabId::Gems);
    ASSERT_EQ(Top(), "DoubleOfferPopup");
    // After the first popup, leaving the store must not bring up the cashback offer, though it is
    // due as well after eight days.
    ASSERT_TRUE(Play("tap #Close\npass 0.5"));
    LeaveStore();
    EXPECT_EQ(Top(), "ActivitiesScreen");
}

TEST_F(GemsOffersTest, WithoutAPackNoOfferIsShown) {
    // Both offers name just "gone", a product that the store doesn't have. The eight days that
    // bring up a popup in the test above therefore have no effect.
    Configure("solvency_cohort_config", R"({"startScoringPeriodDate": "01.01.2026 0:00",
        "endScoringPeriodDate": "07.01.2026 23:59", "solvencyCohorts": [{"solvencyRateId": "low",
        "availableGameEventIds": ["All"], "doubleOfferItemsSku": ["gone"],
        "cashbackOfferItemsSku": [{"sku": "gone", "durationInHours": 120}]}]})");
    Window.Pass(1.5);
    Skip(TimeSpan::Days(8));
    Restart();
    OpenStore(StoreTabId::Gems);
    ASSERT_EQ(Top(), "StoreScreen");
    LeaveStore();
    EXPECT_EQ(Top(), "ActivitiesScreen");
}

TEST_F(GemsOffersTest, GemsArePaidBackDailyAndNoDayIsLost) {
    std::vector<int> parts;
    // 100 / 7 is 14 with a remainder of 2, which goes to the first day: 16 and six times 14 make
    // 100 again.
    for (const DailyCashbackData& day : CashbackOfferManager::DivideByDays(100, 7, Game::TimeManager()->Now()))
        parts.push_back(day.reward.amount);
    EXPECT_THAT(parts, ElementsAre(16, 14, 14, 14, 14, 14, 14));

    // The offer is over when the payment arrives.
    ASSERT_FALSE(Cashback().IsEventActualNow());
    // The pack pays its 200 at once, and the cashback adds another 200 over five days, 40 a day.
    // The first part is due immediately, which leaves 160.
    EXPECT_EQ(Receive("tiny_diamond_pack", CashbackOfferManager::GetPayload(5)), 200);
    EXPECT_EQ(Cashback().GetCollectableReward(), 40);
    EXPECT_EQ(Cashback().GetRemainingReward()->reward.amount, 160);
    Skip(TimeSpan::Days(2));
    // Three parts are due: the one of the first day and two more.
    EXPECT_EQ(Cashback().GetUpdater(), 120) << "the badge shows the gems";
    Cashback().CollectReward("");
    EXPECT_EQ(Game::Player()->Gems(), 320);
    // The collected parts must be saved, or the restart would offer them again.
    Restart();
    EXPECT_EQ(Game::Player()->Gems(), 320);
    EXPECT_EQ(Cashback().GetCollectableReward(), 0);
    // Far beyond the five days, the two parts that are left, 80 gems, are still there and no more
    // than these.
    Skip(TimeSpan::Days(9));
    Cashback().CollectReward("");
    EXPECT_EQ(Game::Player()->Gems(), 400);
    EXPECT_FALSE(Cashback().IsResponsible("com.brakvold.halvoria.tiny_diamond_pack"));
}

TEST_F(GemsOffersTest, AProlongedOfferKeepsMissedDaysAndThoseOfASecondPurchase) {
    const auto collect = [] {
        const int before = Game::Player()->Gems();
        Game::ProlongedOfferManager()->ClaimReward();
        return Game::Player()->Gems() - before;
    };
    const Date now = Game::TimeManager()->Now();
    // Goes to 23:50, so that the eleven minutes below cross midnight. A new day counts from there
    // and not 24 hours after the purchase.
    Skip(now.Midnight() + TimeSpan::Days(1) - TimeSpan::Minutes(10) - now);
    // The payment itself gives no gems; they come with ClaimReward.
    EXPECT_EQ(Receive("week_of_gems", ""), 0);
    EXPECT_EQ(collect(), 200);
    EXPECT_EQ(collect(), 0);
    Skip(TimeSpan::Minutes(11));
    Restart();
    EXPECT_EQ(collect(), 100) << "of the next day";

    // The first week has five days left, and the second follows it instead of running beside it.
    // Four days later four parts of 100 are due. After eight more it is the last 100 of the first
    // week and the whole second one, 200 and six times 100, together 900.
    Receive("week_of_gems", "");
    Skip(TimeSpan::Days(4));
    EXPECT_EQ(collect(), 400);
    Skip(TimeSpan::Days(8));
    EXPECT_EQ(collect(), 900);
    EXPECT_FALSE(Game::ProlongedOfferManager()->IsOfferBought());
    EXPECT_TRUE(Game::ProlongedOfferManager()->IsActive());
}

TEST_F(GemsOffersTest, TheNextDayCanBeCollectedInAPopupThatIsOpenAtMidnight) {
    Receive("week_of_gems", "");
    Game::ProlongedOfferManager()->ClaimReward();
    Game::ScreenManager()->CreateScreen<ProlongedOfferPopup>();
    Window.Pass(0.5);
    EXPECT_FALSE(OnTop("Claim").IsActive());
    const Date now = Game::TimeManager()->Now();
    // Exactly midnight, the first moment of the new day.
    Skip(now.Midnight() + TimeSpan::Days(1) - now);
    // The open popup has to notice the new day by itself; nothing opens it again.
    Window.Pass(1.5);
    EXPECT_TRUE(OnTop("Claim").IsActive());
}

TEST_F(GemsOffersTest, AProlongedOfferKeepsItsRewardsWhenThePackChangesBeforeThePayment) {
    Game::ScreenManager()->CreateScreen<ShowcaseScreen>();
    ASSERT_TRUE(Play("pass 0.5\ntap \"$4.99\"\ntap \"Pay later\"\nsee \"Payment pending\""));
    // Removes the offer between order and payment, so the rewards can't be taken from the
    // configuration any more.
    Configure("prolonged_offer_config", R"({"version": {"major": 9, "minor": 0, "patch": 0}, "isEnabled": true,
        "prolongedOffers": []})");
    EXPECT_FALSE(Game::ProlongedOfferManager()->IsActive());
    Switch("store?do=paid");
    Restart();
    // With the day of the payment these are all seven days: 200 and six times 100 make 800.
    Skip(TimeSpan::Days(6));
    Game::ProlongedOfferManager()->ClaimReward();
    EXPECT_EQ(Game::Player()->Gems(), 800);
}

TEST_F(GemsOffersTest, OrderedCharactersAreDeliveredWhenTheirPackIsNoLongerSold) {
    CharactersCardsPackManager& packs = *Game::CharactersCardsPackManager();
    const CharactersCardsPackManager::AvailablePack pack = packs.GetAvailablePacks().at(0);
    // Copies the id, because Shown holds pointers, and the data behind them may be gone after the
    // new configuration and the restart.
    const std::string first = pack.Shown.at(0)->Id;
    packs.PurchasePack(pack.Config->sku, pack.Shown);
    ASSERT_TRUE(Play("tap \"Pay later\"\nsee \"Payment pending\""));
    Configure("characters_packs_config", R"({"version": {"major": 9, "minor": 0, "patch": 0}})");
    // While the payment is pending, the character stays reserved although its pack has left the
    // configuration.
    EXPECT_TRUE(Game::EpicCharactersManager()->IsCharacterPending(first));
    Switch("store?do=paid");
    Restart();
    EXPECT_TRUE(Game::EpicCharactersManager()->ContainsInPurchasedCharacters(first));
    // The gems of the pack arrive together with its characters.
    EXPECT_EQ(Game::Player()->Gems(), 200);
}

TEST_F(GemsOffersTest, AnOrderedCharacterIsDeliveredWhenItsProductHasChanged) {
    Game::EpicCharactersManager()->PurchaseCharacter(Person("ximena"), false);
    ASSERT_TRUE(Play("tap \"Pay later\"\nsee \"Payment pending\""));
    // From now on characters are sold under another product, while the order for "ximena" is still
    // open under the old one.
    Configure("epic_characters_config", R"({"version": {"major": 9, "minor": 0, "patch": 0},
        "characterSku": "com.brakvold.halvoria.exclusive_character_for_vip"})");
    // A payment for the old product: the payload names the character, so it can be delivered
    // without the configuration.
    Receive("exclusive_character", R"({"CharacterId": "odile"})");
    EXPECT_TRUE(Game::EpicCharactersManager()->ContainsInPurchasedCharacters("odile"));

    Configure("store_epic_characters_config", R"({"version": {"major": 9, "minor": 0, "patch": 0}})");
    // Still pending after the restart in Receive and without the store's list of characters.
    EXPECT_TRUE(Game::EpicCharactersManager()->IsCharacterPending("ximena"));
    Switch("store?do=paid");
    Restart();
    EXPECT_TRUE(Game::EpicCharactersManager()->ContainsInPurchasedCharacters("ximena"));
}

TEST_F(GemsOffersTest, DailyRewardsCanBeCollectedWhenThePackIsNoLongerSold) {
    Receive("week_of_gems", "");
    // Takes the pack out of the store, and the next line switches the offer off. What has been
    // paid for must still be shown and collected.
    Configure("store_items_config", R"({"Items": [{"Name": "Tiny", "Sku": "com.brakvold.halvoria.tiny_diamond_pack",
        "Rewards": [{"currency": "Gems", "amount": 200}]}]})");
    Configure("prolonged_offer_config", R"({"version": {"major": 9, "minor": 0, "patch": 0}, "isEnabled": false})");
    OpenStore(StoreTabId::Deals);
    EXPECT_THAT(Words(), testing::Contains("A week of gems"));
    // The first tap, in the store, opens the popup; the second one collects the 200 gems of the
    // first day.
    ASSERT_TRUE(Play("tap #Claim\nwait ProlongedOfferPopup\npass 0.5\ntap #Claim"));
    EXPECT_EQ(Game::Player()->Gems(), 200);
    // Makes the six remaining days due at once, so that a single tap finishes the week and the
    // card can disappear.
    Skip(TimeSpan::Days(7));
    ASSERT_TRUE(Play("pass 1.5\ntap #Claim\npass 1"));
    EXPECT_THAT(Words(), testing::Not(testing::Contains("A week of gems"))) << "it would sell an empty pack";
}

TEST_F(GemsOffersTest, APackWithoutRewardsIsNotSold) {
    // Neither 0 nor -100 is a reward, so this offer has nothing to give and counts as inactive.
    Configure("prolonged_offer_config", R"({"version": {"major": 9, "minor": 0, "patch": 0}, "isEnabled": true,
        "prolongedOffers": [{"sku": "com.brakvold.halvoria.week_of_gems", "rewards": [
            {"currency": "Gems", "amount": 0}, {"currency": "Gems", "amount": -100}]}]})");
    EXPECT_FALSE(Game::ProlongedOfferManager()->IsActive());
    EXPECT_GT(Receive("week_of_gems", ""), 0) << "the purchase is paid back in gems";
}

TEST_F(GemsOffersTest, LatePaymentsAreDeliveredOnANewPhoneBeforeTheOnboarding) {
    // Fetched before Reinstall, as the payload of an order that was made on the old phone.
    const std::string days = Game::ProlongedOfferManager()->GetPayload("com.brakvold.halvoria.week_of_gems");
    Reinstall();
    Switch("forget");
    Services::Gdpr().OnAgreementAccepted(false);
    // All four payments are waiting before the first Start, so they are delivered while the player
    // is still new.
    BuyElsewhere("tiny_diamond_pack", DoubleOfferManager::GetPayload());
    BuyElsewhere("small_diamond_pack", CashbackOfferManager::GetPayload(5));
    BuyElsewhere("week_of_gems", days);
    BuyElsewhere("legendary_character_offer", R"({"characterId": "odile"})");
    ASSERT_TRUE(Start());
    // The tiny pack is doubled to 400 and the small one pays 550. The week of gems gives nothing
    // until it is claimed, so the last 500 come with the character offer.
    EXPECT_EQ(Game::Player()->Gems(), 400 + 550 + 500);
    // A fifth of 550, the first of the five daily parts.
    EXPECT_EQ(Cashback().GetCollectableReward(), 110);
    EXPECT_TRUE(Game::ProlongedOfferManager()->IsAnyRewardAvailableToClaim());
    EXPECT_TRUE(Game::EpicCharactersManager()->ContainsInPurchasedCharacters("odile"));
}
