/*
 * Binds a plate to the discount manager: the button opens its popup, the timer shows its time, and
 * the end of the discount removes the plate.
 */
#include "game/Tabs/ChatsTab/Components/DynamicDiscountPaidInteractivesChatsTabPlate.h"

#include "game/Game.h"
#include "game/Managers/DynamicDiscountPaidInteractives/DynamicDiscountPaidInteractivesManager.h"
#include "game/UIElements/LocalizedTimer.h"

REGISTER_COMPONENT(DynamicDiscountPaidInteractivesChatsTabPlate)

/// The plate is created before `IsAvailable` is called.
void DynamicDiscountPaidInteractivesChatsTabPlate::OnCreate() {
    // A plate that isn't available subscribes to nothing, as the root destroys it right after
    // creating it.
    if (!IsAvailable()) return;
    _moreButton->OnClick.Add(this, [] { Game::DynamicDiscountPaidInteractivesManager()->OpenPopup(); });
    _localizedTimer->Launch([] { return Game::DynamicDiscountPaidInteractivesManager()->GetTimer(); });
    Game::DynamicDiscountPaidInteractivesManager()->OnDiscountAvailabilityChanged.Add(this, [this](bool isActive) {
        if (!isActive) End();
    });
}

bool DynamicDiscountPaidInteractivesChatsTabPlate::IsAvailable() const {
    return Game::DynamicDiscountPaidInteractivesManager()->IsActive();
}

void DynamicDiscountPaidInteractivesChatsTabPlate::End() {
    // Hidden before the event, because the root counts only active plates. Destruction comes last,
    // so that listeners are still called by a living plate.
    GetObject().SetActive(false);
    OnAvailabilityChanged(false);
    GetObject().Destroy();
}
