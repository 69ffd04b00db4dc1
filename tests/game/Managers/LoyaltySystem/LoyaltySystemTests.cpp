/*
 * Checks how bought gems raise the loyalty level and how the bonus of that level is paid. The
 * fixture starts with three fixed levels and no gems, and Buy reports a purchase to the bank
 * controller within one combined save. The bonus reaches the balance after the hug animation or at
 * the next start, so the tests watch the level, the running hugs and the balance after Restart.
 */
#include "game/Currencies/CountersManager.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/KVOD/Bank/PurchaseData.h"
#include "game/Managers/LoyaltySystem/LoyaltySystemManager.h"
#include "game/Managers/ProlongedOffer/ProlongedOfferManager.h"
#include "game/PopUps/Store/MinistorePopup.h"
#include "game/UIElements/LoyaltySystem/LoyaltyCounterAnimation.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

using enum CurrencyType;
using testing::ElementsAre;

namespace {

struct LoyaltySystemTest : ShopTest {
    void SetUp() override {
        ShopTest::SetUp();
        UseLevels(3);
        SetGems(0);
    }
    // Erases from the end, so the levels that remain keep their index and percentages. A test may
    // call it again to change the levels under progress that is already saved.
    void UseLevels(std::size_t count) {
        Json levels = ParseJson(R"([
            {"gemsRequired": 1000, "additionalGemsPercent": 5, "additionalTicketsPercent": 10},
            {"gemsRequired": 3000, "additionalGemsPercent": 10, "additionalTicketsPercent": 20},
            {"gemsRequired": 0, "additionalGemsPercent": 20, "additionalTicketsPercent": 30}])");
        while (levels.size() > count)
            levels.erase(levels.size() - 1);
        Configure("loyalty_system_config", Json{{"version", {{"major", 9}, {"minor", 0}, {"patch", 0}}},
                                                {"discountedTickets", {"VoiceTickets"}},
                                                {"levels", levels}}
                                               .dump());
    }
    static LoyaltySystemManager& Loyalty() { return *Game::LoyaltySystemManager(); }
    /// Like the bank: saves the goods together with the bonus.
    static void Buy(const std::vector<Reward>& rewards, const std::string& sku = "") {
        PurchaseData purchase;
        purchase.ProductID = sku;
        purchase.Rewards = rewards;
        Game::Storage()->SaveTogether([&] { Game::BankController()->OnPurchaseSuccessReceived(purchase); });
    }
    static std::string Level() {
        return fmt::format("{}: {}", Loyalty().LoyaltyLevelIndex(), Loyalty().GemsInCurrentLevelReceived());
    }
    static std::size_t Hugs() { return Game::Instance()->GetObject().FindAllBelow<LoyaltyCounterAnimation>().size(); }
};

}  // namespace

TEST_F(LoyaltySystemTest, TheBonusIsThatOfTheLevelBeforeThePurchase) {
    // Shares are rounded down: 5% of 9 gems gives an entry of 0, and 10% of 29 voice tickets gives
    // 2. Photo tickets aren't among the discounted ones and get no entry.
    EXPECT_THAT(
        Loyalty().GetBonusesByOriginalRewards({{Gems, 9}, {VoiceTickets, 9}, {VoiceTickets, 20}, {PhotoTickets, 90}}),
        ElementsAre(Reward(Gems, 0), Reward(VoiceTickets, 2)));
    Buy({{Gems, 1200}, {PhotoTickets, 500}});
    EXPECT_EQ(Level(), "1: 200");
    // The first 1200 gems filled a level of 1000 and left 200; now 200 + 5000 - 3000 leaves 2200.
    Buy({{Gems, 5000}});
    EXPECT_EQ(Level(), "2: 2200") << "the last one goes on counting";
    Buy({}, "com.brakvold.halvoria.no_ads");
    EXPECT_EQ(Level(), "2: 2200");
    Game::Storage()->SaveTogether([] { Game::ProlongedOfferManager()->OnRewardsReceived({{Gems, 100}}); });
    EXPECT_EQ(Level(), "2: 2300");

    // Without the hug the bonus is paid at the next start.
    Restart();
    // Buy doesn't credit the goods themselves, so the balance shows bonuses alone: 5% of 1200, 10%
    // of 5000 and 20% of 100.
    EXPECT_EQ(Game::Player()->Gems(), 60 + 500 + 20);
    Restart();
    EXPECT_EQ(Game::Player()->Gems(), 580) << "once";
    EXPECT_EQ(Level(), "2: 2300");
    Buy({}, "com.brakvold.halvoria.characters_pack_2");
    EXPECT_EQ(Level(), "2: 2500") << "the gems that come with the people";
}

TEST_F(LoyaltySystemTest, AStartThatKnowsFewerLevelsLosesNone) {
    Buy({{Gems, 5000}});
    EXPECT_EQ(Level(), "2: 1000");
    UseLevels(1);
    // The index is limited to the levels that exist, while the saved progress keeps the higher one
    // for the check at the end.
    EXPECT_EQ(Level(), "0: 1000");
    Buy({{Gems, 100}});
    EXPECT_THAT(Loyalty().GetBonusesByOriginalRewards({{Gems, 100}}), ElementsAre(Reward(Gems, 5)));
    UseLevels(3);
    EXPECT_EQ(Level(), "2: 1100");
}

TEST_F(LoyaltySystemTest, OneHugPaysForTwoPurchases) {
    Buy({{Gems, 100}, {VoiceTickets, 50}});
    Buy({{Gems, 200}});
    // Read after both purchases, so that the later difference is only the bonus, 10% of 50.
    const int tickets = Game::CurrenciesManager()->GetAmount(VoiceTickets);
    Game::CountersManager()->AnimateTrail(Gems, 100);
    Game::CountersManager()->AnimateTrail(VoiceTickets, 50);
    std::size_t most = 0;
    for (int tenths = 0; tenths < 80; ++tenths, Window.Pass(0.1)) {
        most = std::max(most, Hugs());
        if (Hugs() > 0) EXPECT_EQ(Game::Player()->Gems(), 0) << "first the hug";
    }
    EXPECT_EQ(most, 1U);
    EXPECT_EQ(Hugs(), 0U);
    // Both purchases were made at the first level: 5% of 100 and 5% of 200.
    EXPECT_EQ(Game::Player()->Gems(), 15);
    EXPECT_EQ(Game::CurrenciesManager()->GetAmount(VoiceTickets), tickets + 5);
}

TEST_F(LoyaltySystemTest, AKillDuringTheHugCostsNothing) {
    Buy({{Gems, 200}});
    Game::CountersManager()->AnimateTrail(Gems, 200);
    for (int tenths = 0; tenths < 80 && Hugs() == 0; ++tenths)
        Window.Pass(0.1);
    ASSERT_EQ(Hugs(), 1U);
    Restart();
    EXPECT_EQ(Game::Player()->Gems(), 10);
}

TEST_F(LoyaltySystemTest, TicketsForGemsBringTheirBonusInTheSameSave) {
    SetGems(450);
    const int before = Game::CurrenciesManager()->GetAmount(VoiceTickets);
    MinistorePopup::Open(VoiceTickets, 20, {});
    ASSERT_TRUE(Play("tap \"400\""));
    Restart();
    // The bonus is 10% of the 60 tickets, and after a restart it can only come from what was
    // saved.
    EXPECT_EQ(Game::CurrenciesManager()->GetAmount(VoiceTickets), before + 60 + 6);
}
