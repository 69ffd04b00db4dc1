#pragma once

#include "game/Screens/PopupScreen.h"

/// Asks whether the player likes the game. Yes opens the phone's store, no asks for feedback.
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

/// Offers to send feedback by mail.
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
