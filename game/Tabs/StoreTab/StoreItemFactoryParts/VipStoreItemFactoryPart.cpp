/*
 * Refuses the VIP name as soon as the player has any VIP.
 */
#include "game/Tabs/StoreTab/StoreItemFactoryParts/VipStoreItemFactoryPart.h"

#include "game/Game.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Tabs/StoreTab/StoreAndShowcaseItemNames.h"
#include "game/Tabs/StoreTab/VipShowcasePlate.h"

REGISTER_COMPONENT(VipStoreItemFactoryPart)

bool VipStoreItemFactoryPart::CanBeApplied(const std::string& name) const {
    return name == StoreAndShowcaseItemNames::Vip && !Game::BenefitsManager()->IsAnyVip();
}

void VipStoreItemFactoryPart::Create(const std::string&, IStoreItemsContainer& container) const {
    // The plate needs no store record from here. It gets the container it was inserted into and
    // sets itself up with it.
    container.InsertItem(_itemTemplate).Get<VipShowcasePlate>()->Init(container);
}
