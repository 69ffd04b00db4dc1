/*
 * Fills the event popup with a tile for each offer that the super sale manager returns when the
 * popup starts. Purchases from these tiles carry the super sale's source.
 */
#include "game/PopUps/LiveOps/SuperSaleLiveOpsPopup.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Managers/LiveOpsEvents/GameEventIds.h"
#include "game/Managers/SuperSale/SuperSaleManager.h"
#include "game/Screens/Store/StoreScreen.h"
#include "game/Tabs/StoreTab/SuperSalePurchaseItem.h"

REGISTER_COMPONENT(SuperSaleLiveOpsPopup)

std::string SuperSaleLiveOpsPopup::EventId() const {
    return GameEventIds::SuperSaleLiveOps;
}

void SuperSaleLiveOpsPopup::OnStart() {
    Super::OnStart();
    _moreGemsButton->OnClick.Add(this, &SuperSaleLiveOpsPopup::GoToStore);
    for (const StoreData& offer : Game::SuperSaleManager()->GetOffersWithPrice()) {
        auto& tile = Template::Create<SuperSalePurchaseItem>("Prefabs/Store/SuperSale", _offersContainer.Get());
        // The tile gets its offer first and is then switched to its popup form.
        tile.Setup(offer, PurchaseSourceInfo(SuperSaleManager::Source));
        tile.ShowInPopup();
    }
}

void SuperSaleLiveOpsPopup::GoToStore() {
    // The store is opened before this popup closes.
    StoreScreen::OpenStore(StoreTabId::Gems);
    CloseScreen();
}
