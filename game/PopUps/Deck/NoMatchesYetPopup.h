#pragma once

#include "game/Screens/PopupScreen.h"

/// The popup that opens instead of the chats while the player has no match.
class NoMatchesYetPopup : public PopupScreen {
    COMPONENT(NoMatchesYetPopup, PopupScreen, _okButton)

protected:
    void OnEnable() override {
        Super::OnEnable();
        _okButton->OnClick.Add(this, &NoMatchesYetPopup::CloseScreen);
    }
    void OnDisable() override {
        Super::OnDisable();
        if (_okButton) _okButton->OnClick.Remove(this, &NoMatchesYetPopup::CloseScreen);
    }

private:
    Ref<Button> _okButton;
};
