#include "game/Currencies/BoosterCounterManager.h"

#include "game/Game.h"
#include "game/Helpers/General.h"
#include "game/Managers/Gifts/BoosterManager.h"

void BoosterCounterManager::ShowAmount(bool, std::function<void()> onCompleted) {
    TimeSpan time = TimeSpan::Minutes(static_cast<double>(SumOfModifications()));
    if (Game::BoosterManager()) time = time + Game::BoosterManager()->TryGetTimeLeft().value_or(TimeSpan());
    // What is held back stays the same while the booster runs down.
    SetDisplayValue(General::GetLocalizedTimer(std::max(time, TimeSpan()), TimerMode::Short, 2, 2));
    if (onCompleted) onCompleted();
}
