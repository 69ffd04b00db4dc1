/*
 * Drives the store through purchases and checks when a one-time offer shows. Closing a purchase
 * popup on the tickets tab opens nothing, doing so on the gems tab with a ministore open brings
 * the offer, and receiving an order for its product takes it away.
 */
#include "game/KVOD/Bank/BankController.h"
#include "game/PopUps/Store/MinistorePopup.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

using InstantOfferTest = ShopTest;

TEST_F(InstantOfferTest, OpensOnTheGemsPageAndClosesWhenItIsOrdered) {
    const auto buySomething = [this] {
        Game::BankController()->OnPurchaseSuccessPopupClosed(PurchaseData{});
        Window.Pass(0.5);
    };
    OpenStore(StoreTabId::Tickets);
    buySomething();
    EXPECT_EQ(Top(), "StoreScreen");
    Game::ScreenManager()->FindScreen<StoreScreen>()->SelectTab(StoreTabId::Gems);
    MinistorePopup::Open(CurrencyType::Gems, 100, {});
    Window.Pass(0.5);
    buySomething();
    ASSERT_EQ(Top(), "InstantOfferPopup");
    // Left open, the ministore would be on top in place of the store once the offer is gone.
    Game::ScreenManager()->CloseScreenIfExists<MinistorePopup>();

    PurchaseData order;
    order.ProductID = "com.brakvold.halvoria.instant_pack_small";
    Game::BankController()->OnPendingPurchaseReceived(order);
    Window.Pass(0.5);
    EXPECT_EQ(Top(), "StoreScreen");
}
