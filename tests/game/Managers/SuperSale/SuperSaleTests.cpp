/*
 * Checks a sale that adds a percentage to the goods of store packs. The calendar supplies the
 * dates of the sale, and the tests move the game's clock in and out of them. OnBuilt has to be set
 * before Start, which the tests call again to see what a restarted game does with orders that were
 * still unpaid.
 */
#include "game/Managers/SuperSale/SuperSaleManager.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"
#include "tests/game/KVOD/Bank/BankTest.h"
#include "tests/game/Managers/LiveOpsEvents/TestEvents.h"

using Choice = LocalBank::Choice;

class SuperSaleTest : public BankTest {
protected:
    // Both ends belong to the event, and its name is ignored. Until BeginSale sets the dates, no
    // sale is on.
    struct Calendar : TestEvents {
        Date From, Till;
        bool IsEventActualNow(const std::string&) const override {
            const Date now = Game::TimeManager()->Now();
            return From <= now && now <= Till;
        }
        Date GetStartDate(const std::string&) const override { return From; }
        Date GetEndDate(const std::string&) const override { return Till; }
    };

    SuperSaleTest() {
        Game::Instance()->HandOut<EventManager>(Events);
        OnBuilt = [this] {
            SuperSaleConfig config;
            config.isEnabled = true;
            // The 999 gems are a decoy: the tests expect the 200 of the store's own pack, and the
            // bonus is worked out from those.
            config.offers = {{.Name = "Tiny",
                              .Sku = Sku("tiny_diamond_pack"),
                              .Discount = 50,
                              .Rewards = {{CurrencyType::Gems, 999}}},
                             {.Name = "Small", .Sku = Sku("small_diamond_pack"), .Discount = 150}};
            Sale = MakeOwn<SuperSaleManager>(config, *Now->Save, *Now->Bank);
        };
        Start();
    }
    ~SuperSaleTest() override {
        Sale = {};
        AppPlayerPrefs::DeleteAll();  // the clock's offset would outlive the test
    }

    // The start lies an hour back, so now is inside the sale with 23 hours left. A call after a
    // Skip gives a new start date and so a further sale.
    void BeginSale() {
        Events.From = Game::TimeManager()->Now() - TimeSpan::Hours(1);
        Events.Till = Events.From + TimeSpan::Hours(24);
    }
    // The hours add to the offset that is already set, so two calls with 100 move the clock by
    // 200.
    static void Skip(double hours) {
        TimeManager& clock = *Game::TimeManager();
        clock.DebugOffset(clock.DebugOffset() + TimeSpan::Hours(hours));
    }
    int GemsFor(const std::function<void()>& deed) {
        const int before = Who->Gems();
        deed();
        return Who->Gems() - before;
    }

    Calendar Events;
    Own<SuperSaleManager> Sale;
};

TEST_F(SuperSaleTest, PaysOneBonusInEachSaleAndPromisedOnesAfterIt) {
    EXPECT_FALSE(Sale->IsEventAvailable());
    EXPECT_EQ(GemsFor([&] { Buy("tiny_diamond_pack"); }), 200);
    BeginSale();
    EXPECT_TRUE(Sale->IsEventAvailable());
    const double booster = Now->Booster->TimeLeft().TotalHours();
    // A discount of 50 adds half: 200 + 100 gems, and 48 + 24 hours of booster below.
    EXPECT_EQ(GemsFor([&] { Buy("tiny_diamond_pack"); }), 300);
    EXPECT_NEAR(Now->Booster->TimeLeft().TotalHours() - booster, 48 + 24, 0.1);
    EXPECT_FALSE(Sale->IsEventAvailable());
    EXPECT_EQ(GemsFor([&] { Buy("tiny_diamond_pack"); }), 200);

    Skip(100);
    BeginSale();
    Choice = Choice::PayLater;
    // The payload is taken while the sale is on and travels with the order, so the bonus is still
    // paid after the sale has ended, when a new payload would be empty.
    Buy("tiny_diamond_pack", Sale->GetPayload(Sku("tiny_diamond_pack")));
    Skip(100);
    EXPECT_EQ(Sale->GetPayload(Sku("tiny_diamond_pack")), "");
    Shop.Switch("paid", "", "");
    EXPECT_EQ(GemsFor([&] { Start(); }), 300);
}

TEST_F(SuperSaleTest, AnEarlierOrderThatIsPaidDuringTheSaleEndsIt) {
    Choice = Choice::PayLater;
    // This order carries no payload. It gets the bonus because it is paid while the sale is on,
    // and that uses up the sale.
    Buy("tiny_diamond_pack");
    Skip(100);
    BeginSale();
    Shop.Switch("paid", "", "");
    EXPECT_EQ(GemsFor([&] { Start(); }), 300);
    EXPECT_FALSE(Sale->IsEventAvailable());
}

TEST_F(SuperSaleTest, PacksShowTheStoresGoodsAndNeedAPrice) {
    EXPECT_EQ(Sale->TryGetStoreData(Sku("tiny_diamond_pack"))->ActualRewards().at(0).amount, 200);
    EXPECT_EQ(Sale->GetOffersWithPrice().size(), 2);
    Shop.Switch("hide", Sku("tiny_diamond_pack"), "");
    Start();
    ASSERT_EQ(Sale->GetOffersWithPrice().size(), 1);

    BeginSale();
    // A discount may exceed 100: 150 percent of 550 is 825.
    EXPECT_EQ(GemsFor([&] { Buy("small_diamond_pack"); }), 550 + 825);
    EXPECT_EQ(SuperSaleManager::GetBonus(-30, 550), 0);
    EXPECT_GT(SuperSaleManager::GetBonus(1e30F, 550), 550) << "it must not overflow";
}
