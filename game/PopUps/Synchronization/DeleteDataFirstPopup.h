#pragma once

#include "engine/Ui/Toggle.h"
#include "game/Screens/PopupScreen.h"

/// Asks whether the account is to be deleted. The button works only once the box is ticked.
class DeleteDataFirstPopup : public PopupScreen {
    COMPONENT(DeleteDataFirstPopup, PopupScreen, _proceedButton, _proceedButtonCanvasGroup, _confirmationToggle)

public:
    void SetProceedButtonActive(bool value);
    void OnProceedClick();

protected:
    void OnStart() override;

private:
    Ref<Button> _proceedButton;
    Ref<CanvasGroup> _proceedButtonCanvasGroup;
    Ref<Toggle> _confirmationToggle;
};
