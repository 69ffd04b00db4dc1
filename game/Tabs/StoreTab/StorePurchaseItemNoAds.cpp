/*
 * Switches on the tile's info button when the tile is created and lets a click on it open the
 * popup about adverts.
 */
#include "game/Tabs/StoreTab/StorePurchaseItemNoAds.h"

#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/Ads/NoAdsInfoPopup.h"

REGISTER_COMPONENT(StorePurchaseItemNoAds)

void StorePurchaseItemNoAds::OnCreate() {
    Super::OnCreate();
    _infoButton->GetObject().SetActive(true);
    _infoButton->OnClick.Add(this, [] { Game::ScreenManager()->CreateScreen<NoAdsInfoPopup>(); });
}
