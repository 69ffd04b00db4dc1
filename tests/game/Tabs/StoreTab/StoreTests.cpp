/*
 * Checks what the store sells and at which price, from the tiles on the screen down to the bank.
 * The fixture publishes a tabs configuration, starts the game and opens a tab; the tests then read
 * rows and labels, tap tiles and look at the events that were sent. Further tests cover the bank's
 * subscription sheet and the mini store that opens when gems are lacking. The last one needs no
 * screen: it compares each promised discount with the prices in the balance.
 */
#include "game/DataClasses/EpicCharacters/EpicCharactersConfig.h"
#include "game/KVOD/Bank/PracticeBankSheet.h"
#include "game/KVOD/Bank/ProductsConfig.h"
#include "game/Managers/Deck/UnlimitedSwipesConfig.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"
#include "game/Managers/LuckyHand/LuckyHandConfig.h"
#include "game/Managers/LuckyHand/RiskFreeLuckyHandConfig.h"
#include "game/PopUps/Store/MinistorePopup.h"
#include "game/Purchases/StoreManager.h"
#include "game/Purchases/StoreStartup.h"
#include "game/Purchases/SubscriptionsConfig.h"
#include "game/Screens/Store/StoreScreen.h"
#include "game/Screens/SubscriptionScreen/SubscriptionOffer.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"
#include "game/Tabs/StoreTab/StorePurchaseItem.h"
#include "game/Tabs/StoreTab/StoreRow.h"
#include "tests/game/KVOD/Bank/BankTest.h"
#include "tests/game/Managers/LiveOpsEvents/TestEvents.h"

using testing::Contains;
using testing::ElementsAre;

namespace {

// Answers for the SKUs that end in "no_ads" and withdraws them as soon as the player has bought
// anything at all, not just that product.
struct NoAdverts : IProductAvailabilityProvider {
    bool IsResponsible(const std::string& sku) const override { return sku.ends_with("no_ads"); }
    bool IsProductAvailableForPurchase(const std::string&) const override {
        return !Game::Player()->HasBoughtSomething();
    }
};

class StoreTest : public BankTest {
protected:
    // Takes the inside of a JSON array, so names come quoted and separated by commas, and an empty
    // string leaves the tab without items. The configuration has to be set before Start(), and the
    // provider is registered before the shop window is built.
    void OpenStore(const std::string& deals, StoreTabId tab = StoreTabId::Deals) {
        Remote["store_tabs_config"] =
            R"({"items": [{"id": 0, "items": [)" + deals + R"(]}, {"id": 1, "items": ["Tiny"]}, {"id": 2}]})";
        Start();
        Game::Instance()->Build<StoreManager>().RegisterProductAvailabilityProvider(_noAdverts);
        StoreStartup::BuildShopWindow(*Game::Instance()).Get();
        StoreScreen::OpenStore(tab);
        Pass(0.5);
    }
    // Needs an open store, since the result of the search is dereferenced unchecked.
    static StoreScreen& Store() { return *Game::ScreenManager()->FindScreen<StoreScreen>(); }
    // The number of tiles in each row: {1, 2} means a tile alone and then two side by side.
    static std::vector<std::size_t> Rows() {
        std::vector<std::size_t> tiles;
        for (const StoreRow* row : Store().GetObject().FindAllBelow<StoreRow>(false))
            tiles.push_back(row->GetObject().ChildCount());
        return tiles;
    }
    static Object& FirstTile() { return Store().FindBelow<StorePurchaseItem>(false)->GetObject(); }
    static std::vector<std::string> Words(const Object& object) {
        std::vector<std::string> words;
        for (const Label* label : object.FindAllBelow<Label>(false))
            words.push_back(label->PlainText());
        return words;
    }
    // Clicks the tile's first button directly, without a pointer, so the tile need not be in the
    // visible area.
    void TapBuy(Object& tile) {
        tile.FindBelow<Button>()->Click();
        Pass(0.1);
    }

private:
    // Belongs to the fixture, so that it outlives the call of OpenStore that registers it.
    NoAdverts _noAdverts;
};

}  // namespace

// Seven names give five tiles (1 + 1 + 1 + 2), so two of the names yield none. Buying the first
// tile takes its row away and leaves the others as they were: 1, 1, 2.
TEST_F(StoreTest, TilesFillRowsInOrderAndABoughtNonConsumableIsRemovedWithItsRow) {
    OpenStore(R"("NoAds", "Tiny", "Huge", "Nonsense", "UnlimitedSwipesDiscount1", "Small", "Medium")");
    ASSERT_THAT(Rows(), ElementsAre(1, 1, 1, 2));
    EXPECT_EQ(Store().GetObject().FindAllBelow<StoreItem>()[1]->Place().Size().X, 480);
    TapBuy(FirstTile());
    EXPECT_THAT(Rows(), ElementsAre(1, 1, 2));
    EXPECT_EQ(Now->Bank->SourceInfo().Source, "main_screen_store_tab");
    // No handler for non-consumables is built here, hence this one error. The purchase counts all
    // the same, as the removed row has shown.
    EXPECT_THAT(Errors, ElementsAre(testing::HasSubstr("Can't find Non-consumable purchase handler")));
}

TEST_F(StoreTest, AProductThatTheStoreLacksCannotBeTapped) {
    Shop.Switch("hide", Sku("tiny_diamond_pack"), "");
    OpenStore(R"("Tiny")");
    EXPECT_THAT(Words(FirstTile()), ElementsAre("200", "Not available", "+48\u00A0h"));
    TapBuy(FirstTile());
    EXPECT_EQ(Ear->Count("purchase_try"), 0);
}

// The goods stand under "Reward", whereas the packs in the tile tests use "Rewards". The pack thus
// has a known SKU but nothing to hand over, and must not start a purchase.
TEST_F(StoreTest, APackWithoutGoodsIsNotSold) {
    Remote["store_items_config"] = R"({"Items": [{"Name": "Tiny", "Reward": [{"currency": "Gems", "amount": 200}],
        "Sku": "com.brakvold.halvoria.tiny_diamond_pack"}]})";
    OpenStore(R"("Tiny")");
    EXPECT_THAT(Words(FirstTile()), Contains("Not available"));
    TapBuy(FirstTile());
    EXPECT_EQ(Ear->Count("purchase_try"), 0);
}

TEST_F(StoreTest, CardsOnSaleBecomeTheUsualTileWhenTheSaleEnds) {
    struct Sale : TestEvents {
        // Fixed when the double is built, so the three seconds run from there and Pass(5) goes
        // well beyond them.
        Date End = Game::TimeManager()->Now() + TimeSpan::Seconds(3);
        /// The next sale begins four weeks later.
        Date GetEndDate(const std::string&) const override {
            // After the end the answer jumps 28 days ahead. A tile that compared the clock with a
            // freshly asked date would therefore never see its sale end.
            return Game::TimeManager()->Now() <= End ? End : End + TimeSpan::Days(28);
        }
    };
    OpenStore("");
    Game& game = *Game::Instance();
    game.HandOut<EventManager>(game.Build<Sale>());
    game.Build<UnlimitedSwipesManager>(*Now->Save, *Game::GameBalance()->UnlimitedSwipesConfig());
    Object& tile = Template::Create("Prefabs/Store/UnlimitedSwipes", &Store().GetObject());
    tile.Get<StorePurchaseItem>()->Setup(*Game::StoreConfig()->TryGetItem("UnlimitedSwipesDiscount3"), {});
    // Half of $14.99, rounded to a price: 1 - 7.49 / 14.99 is just over 50%.
    EXPECT_THAT(Words(tile), testing::IsSupersetOf({"-50%", "$14.99", "$7.49"}));
    Pass(5);
    EXPECT_THAT(Words(tile), ElementsAre("Never run out", "Unlimited cards, for good", "+", "500", "$14.99"));
    // The SKU has to change together with the label, or a tap would buy at another price than the
    // one shown.
    EXPECT_EQ(tile.Get<StorePurchaseItem>()->GetSku(), Sku("unlimited_swipes_offer"));
}

TEST_F(StoreTest, ASubscriptionIsCancelledOnTheBanksSheet) {
    OpenStore("");
    Buy("vip_pass1");
    // The bank's way to ask the studio is kept across the lending of the sheet and put back, so
    // that the fixture's own answers stay in use.
    const auto wire = LocalBank::Lent.AskStudio;
    PracticeBankSheet::LendToLocalBank();
    LocalBank::Lent.AskStudio = wire;
    // Expects a sheet with this title and taps one of its buttons by position. The half seconds
    // before and after give the sheet time to come and go.
    const auto answer = [&](const char* title, const char* button) {
        Pass(0.5);
        Object& sheet = Ref(Game::Instance()->FindBelow<PracticeBankSheet>())->GetObject();
        EXPECT_THAT(Words(sheet), Contains(title));
        Tap(sheet.FindByName(button)->Place().WorldPosition());
        Pass(0.5);
    };
    const auto manage = [&](const char* title, const char* button) {
        Now->Bank->OpenSubscriptionManager();
        answer(title, button);
    };
    // Declining changes nothing, so the second call finds the same title. "Buy" is the confirming
    // button here: it brings up a second sheet by itself, which is why answer() follows without
    // another manage(). Each way out has to release the blocker, or the game would take no more
    // taps.
    manage("A month of VIP", "NotNow");
    manage("A month of VIP", "Buy");
    answer("Nothing renews", "NotNow");
    EXPECT_FALSE(Game::UIBlocker()->IsBlockerActive());
    manage("Nothing renews", "NotNow");
    EXPECT_FALSE(Game::UIBlocker()->IsBlockerActive());
}

TEST_F(StoreTest, TooFewGemsOpenTheMiniStore) {
    OpenStore("", StoreTabId::Tickets);
    // Asks for more gems than the player owns, so the shortfall is exactly the given number
    // whatever the balance is. The purchase must fail and leave the mini store open.
    const auto lack = [&](int missing) -> MinistorePopup& {
        EXPECT_FALSE(
            Who->TryPurchaseWithGems(Who->Gems() + missing, GemsSpentReason::Tickets, PurchaseSourceInfo("kiss")));
        Pass(0.5);
        return *Ref(Game::ScreenManager()->FindScreen<MinistorePopup>());
    };
    lack(70).GoToStore();
    Pass(0.5);
    // The popup's button puts a second store on its own tab above the first, which was opened on
    // the tickets.
    EXPECT_EQ(OpenScreens(), 2);
    EXPECT_EQ(Game::ScreenManager()->TryFindLastScreen<StoreScreen>()->GetActualTab(), StoreTabId::Gems);

    Object& popup = lack(300).GetObject();
    EXPECT_THAT(Words(popup), Contains("300"));
    TapBuy(popup.FindBelow<StorePurchaseItem>()->GetObject());
    // The source of the refused purchase travels through the popup to the bank, so the sale is
    // credited to the place where the gems were lacking.
    EXPECT_EQ(Now->Bank->SourceInfo().Source, "kiss");
    TapBuy(popup.FindBelow<StorePurchaseItem>()->GetObject());
    Pass(0.5);
    EXPECT_THAT(Words(popup), Contains("300")) << "as it was when it opened";
    popup.Get<MinistorePopup>()->CloseScreen();
    Pass(0.5);
    EXPECT_EQ(Top(), "StoreScreen");

    // For this currency no popup comes up, and the store stays on top.
    MinistorePopup::Open(CurrencyType::Swipes, 1, {});
    Pass(0.1);
    EXPECT_EQ(Top(), "StoreScreen");
}

/// Prices end in 99, so they may miss a percentage by a tenth.
TEST_F(StoreTest, DiscountsAndExtrasAreTrue) {
    Start();
    GameBalance& balance = *Game::GameBalance();
    const auto priceOf = [&](const std::string& sku) { return balance.ProductsConfig()->GetProductPrice(sku); };
    // Passes when the real saving is at least the promised one, less a tenth of a percent. For
    // example, 17.99 instead of 3 * 9.99 = 29.97 saves 39.97%, which is enough for a promised 40.
    // A larger saving than promised passes too.
    const auto check = [&](const std::string& sku, double percent, double usual) {
        EXPECT_GE(100 * (1 - priceOf(sku) / usual) + 0.1, percent) << sku;
    };

    for (const char* name : {"UnlimitedSwipesDiscount1", "UnlimitedSwipesDiscount2", "UnlimitedSwipesDiscount3"}) {
        const StoreData& cards = *balance.StoreConfig()->TryGetItem(name);
        check(cards.Sku, cards.Discount, priceOf(UnlimitedSwipesManager::UnlimitedSwipesSku));
    }

    const auto& people = *balance.EpicCharactersConfig();
    // The configuration itself counts as the first tier, and the tiers of the ultimate characters
    // follow it.
    std::vector<EpicCharacterProducts> tiers{people};
    tiers.insert(tiers.end(), people.ultimateCharacterPriceTiers.begin(), people.ultimateCharacterPriceTiers.end());
    for (const EpicCharacterProducts& tier : tiers)
        for (const bool withGems : {false, true}) {
            // The price without VIP and without sale is the base for both discounts. It is taken
            // separately for the variants with and without gems.
            const double usual = priceOf(tier.Sku(withGems, false, false));
            check(tier.Sku(withGems, true, false), tier.discountForVip, usual);
            check(tier.Sku(withGems, false, true), tier.discountForSale, usual);
        }

    const SubscriptionsConfig& passes = *balance.SubscriptionsConfig();
    const double month = priceOf("com.brakvold.halvoria.vip_pass1");
    for (const std::string& sku : passes.Availables) {
        const SubscriptionData& pass = *passes.Find(sku);
        // Passes of other units have no monthly price to compare with. GetDiscount rounds up, so a
        // true saving of 39.5% would be shown as 40 and fail here.
        if (pass.DurationType == SubscriptionDurationType::Months)
            check(sku, SubscriptionOffer::GetDiscount(priceOf(sku), pass.Duration, month), month * pass.Duration);
    }

    // The casts give both pointers one type, which the braced list needs.
    for (const MetaGameConfig* game :
         {static_cast<const MetaGameConfig*>(balance.GetConfig<LuckyHandConfig>(LuckyHandConfig::Key)),
          static_cast<const MetaGameConfig*>(balance.GetConfig<RiskFreeLuckyHandConfig>(RiskFreeLuckyHandConfig::Key))})
        for (const StoreData& tokens : game->offers) {
            // The first offer is the yardstick. Compared with itself it gains nothing, so its own
            // discount has to be zero.
            const StoreData& fewest = game->offers.front();
            const auto tokensForADollar = [&](const StoreData& pack) {
                return pack.Rewards[0].amount / priceOf(pack.Sku);
            };
            // Discount is a fraction here, not a percentage as for the cards above: 0.25 asks for
            // 1.25 times as many tokens for a dollar.
            EXPECT_GE(tokensForADollar(tokens) / tokensForADollar(fewest) - 1 + 0.001, tokens.Discount) << tokens.Sku;
        }
}
