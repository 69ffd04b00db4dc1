/*
 * Opens the booster's explanation with the hours of the last boost, whichever side is clicked, and
 * sets nothing if no popup was created.
 */
#include "game/UIElements/Currency/ProfileBoosterCounter.h"

#include "game/Game.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/Gifts/BoosterInfoPopup.h"

REGISTER_COMPONENT(ProfileBoosterCounter)

void ProfileBoosterCounter::LeftSideClickAction() {
    if (auto* popup = Game::ScreenManager()->CreateScreen<BoosterInfoPopup>())
        popup->SetTime(Game::BoosterManager()->LastBoostHours(), true);
}
