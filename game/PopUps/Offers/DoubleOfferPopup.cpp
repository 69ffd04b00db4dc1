/*
 * Sells the packs of the x2 offer until it is paid or its timer ends, either of which closes the
 * popup. The way to the store closes it too and selects the gems.
 */
#include "game/PopUps/Offers/DoubleOfferPopup.h"

#include "game/Game.h"
#include "game/Managers/DoubleOffer/DoubleOfferManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Screens/Store/StoreScreen.h"
#include "game/UIElements/LocalizedTimer.h"

REGISTER_COMPONENT(DoubleOfferPopup)

void DoubleOfferPopup::OnStart() {
    Super::OnStart();
    DoubleOfferManager& offer = *Game::DoubleOfferManager();
    SetupOffer(offer, PurchaseSourceInfo("store_x2"));
    offer.onDoubleOfferPaid.Add(this, &DoubleOfferPopup::CloseScreen);
    _timer->Launch([&offer] { return offer.GetTimer(); }, [this] { CloseScreen(); });
}

void DoubleOfferPopup::GoToStore() {
    CloseScreen();
    auto* store = Game::ScreenManager()->FindScreen<StoreScreen>();
    // Only a store created here gets a purchase source; one that was already open keeps its own.
    // If there is no store at all, no tab is selected.
    if (!store && (store = Game::ScreenManager()->CreateScreen<StoreScreen>()))
        store->SetPurchaseSourceInfo(PurchaseSourceInfo("main_screen_store_tab"));
    if (store) store->SelectTab(StoreTabId::Gems);
}
