#pragma once

#include "game/Screens/PopupScreen.h"

/// Opens in place of the chats while there is nobody to chat with.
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
