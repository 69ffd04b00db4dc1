/*
 * Leaves the claiming to the subscribers of OnLeave, which are called before the popup closes;
 * continuing just closes it.
 */
#include "game/PopUps/MiniGames/LuckyHandClaimAndLeavePopup.h"

REGISTER_COMPONENT(LuckyHandClaimAndLeavePopup)

void LuckyHandClaimAndLeavePopup::OnCreate() {
    Super::OnCreate();
    _continueButton->OnClick.Add(this, &LuckyHandClaimAndLeavePopup::CloseScreen);
    _leaveButton->OnClick.Add(this, [this] {
        OnLeave();
        CloseImmediately();
    });
}
