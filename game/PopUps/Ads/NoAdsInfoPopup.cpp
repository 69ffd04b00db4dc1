/*
 * Fills the reward list from the store's record of the no-ads product, with boosters given in
 * hours.
 */
#include "game/PopUps/Ads/NoAdsInfoPopup.h"

#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Tabs/StoreTab/StoreAndShowcaseItemNames.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"
#include "game/UIElements/Currency/CurrenciesContainer.h"

REGISTER_COMPONENT(NoAdsInfoPopup)

void NoAdsInfoPopup::OnStart() {
    // Without a record the container is not set up, but the popup still starts.
    if (const StoreData* record = Game::StoreConfig()->TryGetItem(StoreAndShowcaseItemNames::NoAds))
        _currenciesContainer->SetUp(record->ProcessedRewards(), BoosterUnits::Hours);
    Super::OnStart();
}
