/*
 * Takes the player from the tick box to the next question: each toggle change goes to
 * SetProceedButtonActive, and a press on proceed replaces this popup with DeleteDataSecondPopup.
 */
#include "game/PopUps/Synchronization/DeleteDataFirstPopup.h"

#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/Synchronization/DeleteDataSecondPopup.h"

REGISTER_COMPONENT(DeleteDataFirstPopup)

void DeleteDataFirstPopup::OnStart() {
    Super::OnStart();
    _proceedButton->OnClick.Add(this, &DeleteDataFirstPopup::OnProceedClick);
    _confirmationToggle->OnChanged.Add(this, &DeleteDataFirstPopup::SetProceedButtonActive);
    // The toggle reports changes only, so the locked look has to be set by hand here.
    SetProceedButtonActive(false);
}

void DeleteDataFirstPopup::SetProceedButtonActive(bool value) {
    _proceedButtonCanvasGroup->SetCatchesTouches(value);
    _proceedButtonCanvasGroup->SetAlpha(value ? 1 : 0.5f);
}

void DeleteDataFirstPopup::OnProceedClick() {
    CloseScreen();
    Game::ScreenManager()->CreateScreen<DeleteDataSecondPopup>();
}
