/*
 * Requests the gem counter for a purchase inside the popup, and closes the popup as soon as the
 * choice reports that something was bought.
 */
#include "game/PopUps/Vip/SilverVipRenewPopup.h"

#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Screens/SubscriptionScreen/SilverVipChoice.h"

REGISTER_COMPONENT(SilverVipRenewPopup)

void SilverVipRenewPopup::OnStart() {
    Super::OnStart();
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::BlockScreenChanges);
    Game::CountersManager()->RequestGlobalCounter(CurrencyType::Gems, *this, true);
    _choice->OnBought.Add(this, &SilverVipRenewPopup::CloseImmediately);
}
