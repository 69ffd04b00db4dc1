/*
 * Leads from the introduction to the slot machine: the button closes this popup first and then
 * creates the game's screen.
 */
#include "game/PopUps/MiniGames/SlotMachineInfoPopup.h"

#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/MiniGames/SlotMachineScreen.h"

REGISTER_COMPONENT(SlotMachineInfoPopup)

void SlotMachineInfoPopup::OnCreate() {
    Super::OnCreate();
    _spinButton->OnClick.Add(this, [this] {
        CloseImmediately();
        Game::ScreenManager()->CreateScreen<SlotMachineScreen>();
    });
}
