/*
 * Makes the spin button open the wheel of fortune's screen through its manager.
 */
#include "game/Tabs/StoreTab/StoreWheelOfFortuneItem.h"

#include "game/Game.h"
#include "game/Managers/MiniGames/WheelOfFortuneManager.h"

REGISTER_COMPONENT(StoreWheelOfFortuneItem)

void StoreWheelOfFortuneItem::OnCreate() {
    _spinButton->OnClick.Add(this, [] { Game::WheelOfFortuneManager()->OpenScreen(); });
}
