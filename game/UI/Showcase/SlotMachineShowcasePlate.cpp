/*
 * Shows how many spins are left, or the time until the next ones, and opens the game's screen on a
 * click.
 */
#include "game/UI/Showcase/SlotMachineShowcasePlate.h"

#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/MiniGames/SlotMachineManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/MiniGames/SlotMachineScreen.h"

REGISTER_COMPONENT(SlotMachineShowcasePlate)

ShowcasePlate::Words SlotMachineShowcasePlate::GetWords() const {
    const SlotMachineManager& machine = *Game::SlotMachineManager();
    const int left = machine.GetTotalSpinsLeft();
    // With 3 spins left the text gives that number and the button is on. With 0 it gives the time
    // until the reset and the button is off; the time runs down because the words are asked for
    // again every second.
    return {.Title = Localize("luckyslots_title"),
            .Text = left > 0 ? Localize("luckyslots_spins_num", {{"num", std::to_string(left)}})
                             : Localize("luckyslots_plate_next", {{"time", WriteTime(machine.GetResetTimer())}}),
            .Button = Localize("luckyslots_plate_btn"),
            .IsButtonOn = left > 0};
}

void SlotMachineShowcasePlate::OnButtonClick() {
    Game::ScreenManager()->CreateScreen<SlotMachineScreen>();
}
