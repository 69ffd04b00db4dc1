#include "game/Currencies/BoosterCounterManager.h"

#include "game/Game.h"
#include "game/Helpers/General.h"
#include "game/Managers/Gifts/BoosterManager.h"

void BoosterCounterManager::ShowAmount(bool, std::function<void()> onCompleted) {
    TimeSpan time = TimeSpan::Minutes(static_cast<double>(SumOfModifications()));
    if (Game::BoosterManager()) time = time + Game::BoosterManager()->TryGetTimeLeft().value_or(TimeSpan());
    // The modifications are added to the time left, so a part that is held back doesn't run down.
    SetDisplayValue(General::GetLocalizedTimer(std::max(time, TimeSpan()), TimerMode::Short, 2, 2));
    if (onCompleted) onCompleted();
}
