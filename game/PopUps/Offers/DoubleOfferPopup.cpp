#include "game/PopUps/Offers/DoubleOfferPopup.h"

#include "game/Game.h"
#include "game/Managers/DoubleOffer/DoubleOfferManager.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/UIElements/LocalizedTimer.h"

REGISTER_COMPONENT(DoubleOfferPopup)

void DoubleOfferPopup::OnStart() {
    Super::OnStart();
    DoubleOfferManager& offer = *Game::DoubleOfferManager();
    SetupOffer(offer, PurchaseSourceInfo("store_x2"));
    offer.onDoubleOfferPaid.Add(this, &DoubleOfferPopup::CloseScreen);
    _timer->Launch([&offer] { return offer.GetTimer(); }, [this] { CloseScreen(); });
}
