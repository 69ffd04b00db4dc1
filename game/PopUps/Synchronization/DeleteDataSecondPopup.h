#pragma once

#include "game/Screens/PopupScreen.h"
#include "game/UIElements/MinFillValueProgressBar.h"

/// The last confirmation before the account is deleted. It can be given only after a few seconds.
class DeleteDataSecondPopup : public PopupScreen {
    COMPONENT(DeleteDataSecondPopup, PopupScreen, _closeButton, _cancelButton, _confirmButton, _confirmationProgressBar,
              _confirmationButtonText, _delay)

public:
    void DeleteData();
    void CloseScreenAndSendCancelled();

protected:
    void OnStart() override;
    void OnUpdate() override;

private:
    Ref<Button> _closeButton;
    Ref<Button> _cancelButton;
    Ref<Button> _confirmButton;
    Ref<MinFillValueProgressBar> _confirmationProgressBar;  ///< shown instead of the button until then
    Ref<Label> _confirmationButtonText;
    float _delay = 5;  ///< seconds

    double _startTime = 0;
    bool _isAnswered = false;
};
