/*
 * Shows the popup about a lost connection and calls the given action once when the player taps to
 * continue.
 */
#include "game/PopUps/Notices/LostConnectionPopup.h"

#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"

REGISTER_COMPONENT(LostConnectionPopup)

LostConnectionPopup* LostConnectionPopup::Show(std::function<void()> onRetry) {
    auto* popup = Game::ScreenManager()->CreateScreen<LostConnectionPopup>();
    if (popup) popup->_onRetry = std::move(onRetry);
    return popup;
}

void LostConnectionPopup::OnCreate() {
    Super::OnCreate();
    _continueButton->OnClick.Add(this, &LostConnectionPopup::OnRetry);
}

void LostConnectionPopup::OnRetry() {
    CloseScreen();
    // The member is emptied before the call, so a second tap can't retry twice. An empty action is
    // skipped.
    if (const auto retry = std::exchange(_onRetry, {})) retry();
}
