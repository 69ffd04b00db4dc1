/*
 * Checks gem deposits from the first payment to the payout, both directly on the manager and
 * through the popup and the showcase. Starting a deposit takes its gems from the player at once,
 * and finishing it after its period returns them with interest. Tests therefore follow the
 * balance, jump ahead in time and sometimes restart or change the configuration in between.
 */
#include "engine/Ui/TextInput.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/PopUps/Store/DepositPopup.h"
#include "game/Purchases/DepositManager.h"
#include "game/Screens/Offers/ShowcaseScreen.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

using testing::Contains;

namespace {

class DepositTest : public ShopTest {
protected:
    static DepositManager& Deposits() { return *Game::DepositManager(); }
    static bool Put(DepositType type, int gems) { return Deposits().TryStartDeposit(type, gems, {}, nullptr); }
    // Deposits are refused on the first day, so this skips 25 hours. The balance of 2000 is the
    // base of the sums in the tests that use it.
    void Grow() {
        SetGems(2000);
        Skip(TimeSpan::Hours(25));
    }
};

}  // namespace

TEST(DepositPayout, IsCalculatedInSinglePrecision) {
    EXPECT_EQ(DepositElementConfig{.percent = 0.15f}.GetPayout(1000), 1150);
    // 0.35f is stored slightly below 0.35. In double precision the interest would be about
    // 349.99999 and lose a gem if cut to an integer, while in float the product rounds to exactly
    // 350.
    EXPECT_EQ(DepositElementConfig{.percent = 0.35f}.GetPayout(1000), 1350);
    EXPECT_EQ(DepositElementConfig{.percent = 0.15f}.GetPercentText(), "15%");
}

TEST_F(DepositTest, OnlyValidDepositsStartAndNonePaysEarly) {
    SetGems(2000);
    EXPECT_FALSE(Put(DepositType::Week, 1000)) << "on the first day";
    Grow();
    EXPECT_FALSE(Put(DepositType::Week, 199));
    EXPECT_FALSE(Put(DepositType::None, 0));
    ASSERT_TRUE(Put(DepositType::Week, 1000));
    // The balance is still 1000 here, so it is the kind that is refused and not the price. The
    // same holds for the 500 below, with 900 left.
    EXPECT_FALSE(Put(DepositType::Week, 200)) << "a second one of a kind";
    ASSERT_TRUE(Put(DepositType::Day, 100));
    EXPECT_FALSE(Put(DepositType::Month, 500)) << "a third one";

    Restart();
    // 2000 - 1000 - 100 = 900, read after a restart to show that both the payment and the deposits
    // were saved.
    EXPECT_EQ(Game::Player()->Gems(), 900);
    Skip(TimeSpan::Days(2));
    EXPECT_EQ(Deposits().GetCompletedDepositCount(), 1);
    // The timer passes over the finished day deposit and shows the week's remaining 7 - 2 = 5
    // days. The tolerance allows for time that runs during the test.
    EXPECT_NEAR(Deposits().GetTimer().TotalDays(), 5, 0.01);
    EXPECT_EQ(Deposits().TryToFinishDeposit(DepositType::Week), std::nullopt);
    // 100 gems at 2 percent give 102, which makes the balance 900 + 102 = 1002.
    EXPECT_EQ(Deposits().TryToFinishDeposit(DepositType::Day), 102);
    Restart();
    EXPECT_EQ(Game::Player()->Gems(), 1002);
    EXPECT_FALSE(Deposits().TryGetDepositIfExist(DepositType::Day));
}

TEST_F(DepositTest, TheLastAdvertPaysAlsoWhenThePopupIsClosed) {
    Configure("deposit_config", R"({"maxDepositCountAvailable": 2, "deposits": [{"type": "Week", "depositPeriodDays": 7,
        "minDeposit": 200, "maxDeposit": 2000, "percent": 0.15, "requiredAdViewsCountToReceive": 2}]})");
    Grow();
    ASSERT_TRUE(Put(DepositType::Week, 1000));
    Skip(TimeSpan::Days(7));
    auto& cinema = StandIn<AdManager, Cinema>();
    DepositPopup* popup = DepositPopup::Open(DepositType::Week);
    ASSERT_TRUE(Play("tap #Watch"));
    // A cancelled advert must not count: after it and one full view the popup says 1/2, and
    // nothing has been paid out.
    cinema.End(AdvertisementResult::Canceled);
    ASSERT_TRUE(Play("tap #Watch"));
    cinema.End();
    EXPECT_THAT(Words(), Contains("1/2 adverts watched"));
    EXPECT_EQ(Game::Player()->Gems(), 1000);

    ASSERT_TRUE(Play("tap #Watch"));
    popup->CloseImmediately();
    // Lets the popup go before the advert ends, so the payout cannot depend on it. The second view
    // then adds 1150 to the remaining 1000.
    Window.Pass(0.1);
    cinema.End();
    EXPECT_EQ(Game::Player()->Gems(), 2150);
}

TEST_F(DepositTest, ARunningDepositKeepsItsInterest) {
    Grow();
    ASSERT_TRUE(Put(DepositType::Week, 1000));
    // The new terms of 9 days and 1 percent would give 1010 after a longer wait. The running
    // deposit must keep its 7 days and 1150.
    Configure("deposit_config", R"({"maxDepositCountAvailable": 2, "deposits": [{"type": "Week", "depositPeriodDays": 9,
        "minDeposit": 200, "maxDeposit": 2000, "percent": 0.01}]})");
    DepositPopup::Open(DepositType::Week);
    EXPECT_THAT(Words(), Contains("1150"));
    Skip(TimeSpan::Days(7));
    // Now no deposit is configured and none may be started, yet the finished one can still be
    // collected. Only the invitation to start another is gone.
    Configure("deposit_config", R"({"maxDepositCountAvailable": 0})");
    Game::ScreenManager()->CreateScreen<ShowcaseScreen>();
    Window.Pass(0.5);
    OnTop("Get").Get<Button>()->Click();
    ASSERT_TRUE(Play("tap #Collect\npass 3"));
    EXPECT_EQ(Game::Player()->Gems(), 2150);
    EXPECT_THAT(Words(), testing::Not(Contains("Let gems grow")));
}

TEST_F(DepositTest, AReadyDepositCountsOnItsPageUntilItIsCollected) {
    Grow();
    ASSERT_TRUE(Put(DepositType::Day, 100));
    ShowcaseManager& showcase = *Game::ShowcaseManager();
    showcase.MarkShowcaseTabAsViewed("offers");
    EXPECT_NEAR(Deposits().GetTimer().TotalDays(), 1, 0.01);
    EXPECT_LE(showcase.GetSmallestTimer(), Deposits().GetTimer()) << "an event may end earlier";
    Skip(TimeSpan::Days(1));
    Window.Pass(2.1);
    const int before = showcase.GetUpdaterForBadgeByShowcaseTabId("offers");
    Deposits().TryToFinishDeposit(DepositType::Day);
    // Compared with the count before, as other things on the page may add to the badge too.
    EXPECT_EQ(showcase.GetUpdaterForBadgeByShowcaseTabId("offers"), before - 1);
}

TEST_F(DepositTest, ATypedAmountCountsOnlyWithinTheLimits) {
    Grow();
    DepositPopup::Open(DepositType::Week);
    Window.Pass(0.5);
    TextInput& field = *OnTop("Amount").Get<TextInput>();
    // Each kept value is the last accepted amount, so the rows depend on their order: 200 is
    // accepted, then -300 and 300x are refused and leave 200 standing. The price follows the
    // accepted amount while typing, and the field itself returns to it when it loses focus.
    for (const auto& [typed, kept] : {std::pair{"1000", "1000"},
                                      {"1001", "1000"},
                                      {"200", "200"},
                                      {"-300", "200"},
                                      {"300x", "200"},
                                      {"333", "333"}}) {
        field.Focus();
        field.Key(EditKey::SelectAll);
        field.Type(typed);
        EXPECT_EQ(field.HasError(), std::string(typed) != kept) << typed;
        EXPECT_EQ(OnTop("Start").FindByName("Price")->FindBelow<Label>()->Text(), kept) << "what a tap would take";
        field.Unfocus();
        EXPECT_EQ(field.Text(), kept);
        EXPECT_EQ(field.HasError(), std::string(typed) != kept) << "a refused amount stays marked";
    }
    // 50 is below the minimum, so the tap on the start button takes nothing, not even the amount
    // accepted before. The popup stays open for the second try, where 2000 - 250 leaves 1750.
    ASSERT_TRUE(Play("tap #Amount\ntype \"50\"\ntap #Start"));
    EXPECT_EQ(Game::Player()->Gems(), 2000) << "a refused amount isn't replaced unseen";
    ASSERT_TRUE(Play("tap #Amount\ntype \"250\"\ntap #Start"));
    EXPECT_EQ(Game::Player()->Gems(), 1750) << "typing replaces the amount that stands there";
}
