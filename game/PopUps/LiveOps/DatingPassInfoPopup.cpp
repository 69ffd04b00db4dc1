/*
 * Shows a countdown taken from the dating pass manager and leads to the dating pass screen. The
 * click closes this popup immediately, and only then creates the screen.
 */
#include "game/PopUps/LiveOps/DatingPassInfoPopup.h"

#include "game/Game.h"
#include "game/Managers/DatingPass/DatingPassManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/LiveOps/DatingPassScreen.h"
#include "game/UIElements/LocalizedTimer.h"

REGISTER_COMPONENT(DatingPassInfoPopup)

void DatingPassInfoPopup::OnStart() {
    Super::OnStart();
    _timer->Launch([] { return Game::DatingPassManager()->GetTimer(); });
    _letsGoButton->OnClick.Add(this, &DatingPassInfoPopup::OnLetsGoClick);
}

void DatingPassInfoPopup::OnLetsGoClick() {
    CloseImmediately();
    Game::ScreenManager()->CreateScreen<DatingPassScreen>();
}
