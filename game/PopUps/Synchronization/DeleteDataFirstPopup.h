#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/Toggle.h"
#include "game/Screens/PopupScreen.h"

/// Shows what deleting the account would cost, and goes on only for a player who has ticked the box.
class DeleteDataFirstPopup : public PopupScreen {
    COMPONENT(DeleteDataFirstPopup, PopupScreen, _proceedButton, _proceedButtonCanvasGroup, _confirmationToggle,
              _storiesText, _gemsText, _ticketsText)

public:
    void SetProceedButtonActive(bool value);
    void OnProceedClick();

protected:
    void OnStart() override;

private:
    void ShowBelongings();

    Ref<Button> _proceedButton;
    Ref<CanvasGroup> _proceedButtonCanvasGroup;
    Ref<Toggle> _confirmationToggle;
    Ref<Label> _storiesText, _gemsText, _ticketsText;
};
