/*
 * Opens the subscription screen under its own source name, and takes itself off the page once a
 * change of benefits brings any VIP.
 */
#include "game/Tabs/StoreTab/VipShowcasePlate.h"

#include "game/Game.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Screens/SubscriptionScreen/SubscriptionScreen.h"
#include "game/Tabs/StoreTab/IStoreItemsContainer.h"

REGISTER_COMPONENT(VipShowcasePlate)

void VipShowcasePlate::Init(IStoreItemsContainer& container) {
    _subscribeButton->OnClick.Add(this, [] { SubscriptionScreen::Open("vip_showcase_plate"); });
    // `container` is captured by reference, so it must outlive this subscription.
    Game::BenefitsManager()->OnBenefitsChanged.Add(this, [this, &container] {
        if (!Game::BenefitsManager()->IsAnyVip()) return;
        // The container is told while the plate still exists.
        container.NotifyItemRemoved();
        GetObject().Destroy();
    });
}
