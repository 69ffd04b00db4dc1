/*
 * Writes the configured multipliers into the popup's labels when it is created.
 */
#include "game/PopUps/MiniGames/SlotMachineRewardsInfoPopup.h"

#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/MiniGames/SlotMachineManager.h"

#include <fmt/format.h>

REGISTER_COMPONENT(SlotMachineRewardsInfoPopup)

void SlotMachineRewardsInfoPopup::OnCreate() {
    Super::OnCreate();
    _okButton->OnClick.Add(this, &SlotMachineRewardsInfoPopup::CloseScreen);
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::Inherit);
    const auto& rewards = Game::SlotMachineManager()->Config.rewards;
    // Rewards and labels are paired by index up to the shorter list: with five rewards and four
    // labels, the fifth reward is not shown, and surplus labels keep their text.
    for (std::size_t i = 0; i < std::min(rewards.size(), _multipliers.size()); ++i)
        _multipliers[i]->SetText(fmt::format("×{}", rewards[i].multiplier));
}
