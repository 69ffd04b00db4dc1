/*
 * Plays through the store's tiles in the whole game, mostly by scripts of taps, and checks what
 * the player gets and what the screen says. Doubles for adverts and for the sale are handed out
 * before the store or popup that uses them is opened. As a double lasts only until the next start,
 * a test that also changes the configuration does that first. Rewards are checked on the player
 * and in the currencies manager, offers by the events sent.
 */
#include "engine/Scene/Template.h"
#include "engine/Ui/Pointer.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/SuperSale/SuperSaleManager.h"
#include "game/PopUps/Store/DontMissOutPopup.h"
#include "game/PopUps/Store/MinistorePopup.h"
#include "game/Purchases/NoAdsManager.h"
#include "game/Screens/MainScreen.h"
#include "game/Tabs/StoreTab/CharactersWIdget/StoreCharacterItem.h"
#include "game/Tabs/StoreTab/CharactersWIdget/StoreCharacterWidget.h"
#include "game/Tabs/StoreTab/CharactersWIdget/StorePremiumCharacterItemFactory.h"
#include "game/Tabs/StoreTab/StoreItem.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

using testing::Contains;
using testing::IsSupersetOf;
using testing::Not;

using StoreTileTest = ShopTest;

// The second tap must not pay again: 450 - 400 leaves 50 gems, and one spending is reported. The
// amounts are read after a restart, so the price and both kinds of tickets must have been saved.
TEST_F(StoreTileTest, ABundleFromTheMiniStoreIsSavedWithItsPrice) {
    SetGems(450);
    MinistorePopup::Open(CurrencyType::PhotoTickets, 20, {});
    ASSERT_TRUE(Play("doubletap \"400\""));
    Restart();
    EXPECT_EQ(Game::Player()->Gems(), 50);
    EXPECT_EQ(Game::CurrenciesManager()->GetAmount(CurrencyType::PhotoTickets), 60);
    EXPECT_EQ(Game::CurrenciesManager()->GetAmount(CurrencyType::HotPhotoTickets), 40);
    EXPECT_EQ(Ear->Count("diamonds_spent"), 1);
}

TEST_F(StoreTileTest, TheMiniStoresButtonOpensItsPageAboveAnOpenStore) {
    OpenStore(StoreTabId::Tickets);
    MinistorePopup::Open(CurrencyType::Gems, 600, {});
    ASSERT_TRUE(Play("tap \"See the whole store\"\npass 1"));
    // The cast to a reference throws if the topmost screen is not a store, so a wrong screen
    // cannot pass for a tab.
    const auto tab = [] { return dynamic_cast<StoreScreen&>(*Game::ScreenManager()->GetTopScreen()).GetActualTab(); };
    EXPECT_EQ(tab(), StoreTabId::Gems);
    StoreScreen::OpenStore(StoreTabId::Deals);
    EXPECT_EQ(tab(), StoreTabId::Gems) << "a store on top stays as it is";
    Game::ScreenManager()->CloseScreen(*Game::ScreenManager()->GetTopScreen());
    // Closing the upper store uncovers the first one, still on the tab where it was left.
    EXPECT_EQ(tab(), StoreTabId::Tickets);
}

TEST_F(StoreTileTest, EveryWayOutOfTheStoreOffersAnAdvertOnceInAWhile) {
    StandIn<AdManager, Cinema>();
    // Opens the store, leaves it by closing everything above the main screen, and tells whether
    // the popup came. The popup is closed again so that the next round starts clean. The clock is
    // not moved between the rounds, so the second one falls into the pause.
    const auto leave = [&] {
        OpenStore(StoreTabId::Gems);
        Game::ScreenManager()->CloseScreensExceptMain<MainScreen>();
        Window.Pass(0.5);
        const bool isOffered = Game::ScreenManager()->HasScreen<DontMissOutPopup>();
        Game::ScreenManager()->CloseScreenIfExists<DontMissOutPopup>();
        Window.Pass(0.5);
        return isOffered;
    };
    EXPECT_TRUE(leave());
    EXPECT_FALSE(leave());
}

TEST_F(StoreTileTest, TwoTapsStartOneAdvertWhichPaysTheShownRewardAlsoAfterTheStoreHasClosed) {
    SetGems(0);
    auto& cinema = StandIn<AdManager, Cinema>();
    OpenStore(StoreTabId::Gems);
    // Clicked directly and twice in the same frame, before the game can react to the first click
    // by drawing anything.
    StoreItem& tile = *OnTop("Film").FindAbove<StoreItem>();
    tile.OnClick();
    tile.OnClick();
    EXPECT_EQ(cinema.Running.size(), 1);
    Game::ScreenManager()->CloseScreen(*Game::ScreenManager()->GetTopScreen());
    Window.Pass(0.1);
    // End() raises Seen before it calls back, so GetReward would now say 10 + 5 * 1 = 15. The 10
    // gems paid are thus the amount that the tile showed, kept from the time of the tap.
    cinema.End();
    EXPECT_EQ(Game::Player()->Gems(), 10);
}

TEST_F(StoreTileTest, NoAdsIsOfferedEveryThreeDaysUntilItIsBought) {
    StandIn<AdManager, Cinema>();
    NoAdsManager& noAds = *Game::NoAdsManager();
    ASSERT_TRUE(noAds.TryShowNoAdsPopup());
    EXPECT_FALSE(noAds.TryShowNoAdsPopup());
    ASSERT_TRUE(Play("tap #Info\nwait NoAdsInfoPopup\ntap #Ok\npass 0.5\ntap #ToStore\ntap \"Deals\"\npass 0.2"));
    EXPECT_EQ(std::ranges::count(Words(), "No more adverts"), 2) << "in the carousel, and as a tile";
    // 2.99 days are just too few, and another 0.01 makes up the three. The first check merely
    // asks, because a successful try would open the popup.
    Skip(TimeSpan::Days(2.99));
    EXPECT_FALSE(noAds.CanShowNoAdsPopup());
    Skip(TimeSpan::Days(0.01));
    ASSERT_TRUE(noAds.TryShowNoAdsPopup());

    ASSERT_TRUE(Play("tap \"$4.99\"\ntap \"Buy for $4.99\"\ntap \"Got it\"\npass 3"));
    EXPECT_TRUE(noAds.HasNoAdsBeenPaid());
    EXPECT_EQ(Top(), "StoreScreen");
    EXPECT_THAT(Words(), Not(Contains("No more adverts")));
    // The refused try is not counted as shown, just the two that opened the popup.
    EXPECT_EQ(Ear->Count("offer_shown"), 2);
    EXPECT_EQ(Ear->Count("offer_selected"), 1);
    EXPECT_EQ(Ear->Count("offer_verification"), 1);
}

TEST_F(StoreTileTest, ABoughtPersonLeavesTheStripWhichIsRemovedWhenEmpty) {
    OpenStore(StoreTabId::Content);
    // The reference turns false once the widget is gone, which the last line relies on.
    const Ref<StoreCharacterWidget> strip = OnTop("Women").FindBelow<StoreCharacterWidget>();
    ASSERT_GE(strip->Count(), 2);
    ASSERT_TRUE(Play("tap \"Odile\"\nwait EpicCharacterOfferScreen"));
    // Counts with a number of its own, because the strip disappears together with its last person
    // and cannot be asked any more. The offer screen lies above the store all the while, so the
    // strip has to follow changes while it is covered.
    for (int left = strip->Count(); left > 0; --left) {
        ASSERT_EQ(strip->Count(), left);
        Game::EpicCharactersManager()->OnEpicCharacterStatusChanged({strip->SelectedCharacter()->Id});
    }
    EXPECT_FALSE(strip);
}

TEST_F(StoreTileTest, ThePremiumCellSaysMatchForVipsAndElseUnblock) {
    OpenStore(StoreTabId::Content);
    auto& cells = OnTop("Women").GetOrAdd<StorePremiumCharacterItemFactory>();
    // The factory has a template for one person and none for the other, which leaves ordinary
    // people to another kind of cell.
    EXPECT_FALSE(cells.FindTemplate(Person("odile")));
    EXPECT_TRUE(cells.FindTemplate(Person("zola")));
    Template::Create<StoreCharacterItem>("Prefabs/Store/PremiumPerson", &OnTop("Women")).SetCharacter(Person("zola"));
    Window.Pass(0.1);
    EXPECT_THAT(Words(), Contains("Unblock"));
    SetVip(true);
    // Read without letting a frame pass, so the cell has to react to the change of status itself.
    EXPECT_THAT(Words(), Not(Contains("Unblock")));
    EXPECT_THAT(Words(), Contains("Match"));
}

TEST_F(StoreTileTest, APendingProductIsNotSoldAgainInAnotherPack) {
    const std::string later = "tap \"Pay later\"\nsee \"Payment pending\"\ntap \"Got it\"\npass 0.5\n";
    // Shows a refusal: after a second there is no payment sheet to pay later on, just a message to
    // confirm.
    const std::string refused = "pass 1\nunsee \"Pay later\"\ntap \"Got it\"\npass 0.5\n";
    Game::BankController()->PurchaseProduct("com.brakvold.halvoria.unlimited_swipes_offer", {});
    ASSERT_TRUE(Play(later));
    OpenStore(StoreTabId::Deals);
    // This pack has another price and was never bought itself. It is refused because of the
    // product still pending from the first purchase.
    EXPECT_TRUE(Play("tap \"$29.99\"\n" + refused));
}

TEST_F(StoreTileTest, AMediumPackListsAllItsRewards) {
    Configure("store_items_config", R"({"Items": [{"Name": "Tiny", "BackgroundSize": 2,
        "Sku": "com.brakvold.halvoria.tiny_diamond_pack", "Rewards": [{"currency": 0, "amount": 201},
        {"currency": 1, "amount": 48}, {"currency": 4, "amount": 77}]}]})");
    OpenStore(StoreTabId::Gems);
    // The price is not part of the record above; it comes with the product of that SKU.
    EXPECT_THAT(Words(), testing::IsSupersetOf({"201", "77", "+48\u00A0h", "$1.99"}));
}

TEST_F(StoreTileTest, TilesOfOtherFeaturesExistOnlyWhileTheFeaturesRun) {
    struct Sale : SuperSaleManager {
        // A quarter of the 600 gems is 150, which the tile shows next to "+25%".
        StoreData Pack{.Discount = 25, .TagId = "super_sale", .Rewards = {{CurrencyType::Gems, 600}}};
        TimeSpan Left = TimeSpan::Hours(1);
        // Counts the calls, as the double goes on saying that the event is available. A tile that
        // finished the sale on each tick would be caught by this.
        int Ends = 0;
        // Needs the storage and the bank of the running game, so it can be built only after
        // Configure has restarted it.
        Sale() : SuperSaleManager({}, *Game::Storage(), *Game::BankController()) {}
        bool IsEventAvailable() const override { return true; }
        const StoreData* TryGetStoreData(const std::string&) const override { return &Pack; }
        TimeSpan GetTimer() const override { return Left; }
        void FinishSuperSale() override { ++Ends; }
    };
    Configure("store_tabs_config",
              R"({"items": [{"id": 0, "items": ["WheelOfFortune", "DailyCalendar", "ProlongedOffer", "Mega"]}]})");
    OpenStore(StoreTabId::Deals);
    EXPECT_EQ(OnTop("Rows").ChildCount(), 4);
    Game::ScreenManager()->CloseScreen(*Game::ScreenManager()->GetTopScreen());

    auto& sale = StandIn<SuperSaleManager, Sale>();
    OpenStore(StoreTabId::Deals);
    EXPECT_THAT(Words(), IsSupersetOf({"Lucky wheel", "×3", "A week of gems", "600", "150", "+25%"}));
    // No time left, and 2.5 seconds to notice it more than once.
    sale.Left = {};
    Window.Pass(2.5);
    EXPECT_EQ(sale.Ends, 1);

    // The restart also drops the sale's double, so the variable is not used from here on.
    Configure("wheel_of_fortune_config", R"({"isWheelOfFortuneEnabled": false})");
    OpenStore(StoreTabId::Deals);
    EXPECT_EQ(OnTop("Rows").ChildCount(), 3) << "the wheel is off";
}
