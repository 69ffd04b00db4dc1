/*
 * Moves a date between offered, completed and reset by changing its time stamps.
 */
#include "game/Cutscene/CutsceneData.h"

#include "game/Game.h"
#include "game/Managers/TimeManager.h"

void CutsceneData::SetCompleteUtcTime(Date utc) {
    completeUtcDate = utc;
    resetUtcDate = {};
    // Written once, so completing the date again keeps the first time.
    if (!IsFirstTimeComplete()) firstCompleteUtcDate = utc;
}

void CutsceneData::PassBy() {
    if (IsOnOffer()) Reset();
}

void CutsceneData::Reset() {
    resetUtcDate = Game::TimeManager()->UtcNow();
    // Has to come before the completion time is cleared, or that time would be lost.
    if (!IsFirstTimeComplete()) firstCompleteUtcDate = completeUtcDate;
    completeUtcDate = {};
}
