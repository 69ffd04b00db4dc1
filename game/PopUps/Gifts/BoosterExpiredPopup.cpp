/*
 * Requests the gems counter and fills the offers before the base class starts; the purchase source
 * must be set earlier.
 */
#include "game/PopUps/Gifts/BoosterExpiredPopup.h"

#include "game/Currencies/CountersManager.h"
#include "game/Game.h"

REGISTER_COMPONENT(BoosterExpiredPopup)

void BoosterExpiredPopup::OnStart() {
    Game::CountersManager()->RequestGlobalCounter(CurrencyType::Gems, *this, true);
    Fill("BoosterExpired", _purchaseSourceInfo);
    Super::OnStart();
}
