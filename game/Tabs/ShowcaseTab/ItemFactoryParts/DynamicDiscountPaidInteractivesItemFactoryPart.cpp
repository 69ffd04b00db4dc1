/*
 * Connects the showcase to the manager of discounts on paid interactives: its active state decides
 * whether the plate can be created or stay, and its timer feeds the countdown.
 */
#include "game/Tabs/ShowcaseTab/ItemFactoryParts/DynamicDiscountPaidInteractivesItemFactoryPart.h"

#include "game/Game.h"
#include "game/Managers/DynamicDiscountPaidInteractives/DynamicDiscountPaidInteractivesManager.h"

REGISTER_COMPONENT(DynamicDiscountPaidInteractivesItemFactoryPart)

bool DynamicDiscountPaidInteractivesItemFactoryPart::IsAvailable() const {
    return Game::DynamicDiscountPaidInteractivesManager()->IsActive();
}

TimeSpan DynamicDiscountPaidInteractivesItemFactoryPart::GetTimer() const {
    return Game::DynamicDiscountPaidInteractivesManager()->GetTimer();
}
