#pragma once

#include "game/Screens/PopupScreen.h"

/// Who likes the game may say so in the phone's store; everybody else is asked what is missing.
class RateUsPopup : public PopupScreen {
    COMPONENT(RateUsPopup, PopupScreen, _acceptButton, _denyButton, _closeButton)

protected:
    void OnStart() override;

private:
    void Accept();
    void Deny();
    void Close();

    Ref<Button> _acceptButton;
    Ref<Button> _denyButton;
    Ref<Button> _closeButton;
};

/// Offers to write a mail.
class RateUsFeedbackPopup : public PopupScreen {
    COMPONENT(RateUsFeedbackPopup, PopupScreen, _emailButton, _notNowButton, _closeButton)

protected:
    void OnStart() override;

private:
    void Write();
    void Leave();

    Ref<Button> _emailButton;
    Ref<Button> _notNowButton;
    Ref<Button> _closeButton;
};
