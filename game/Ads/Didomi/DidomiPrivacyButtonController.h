#pragma once

#include "engine/Ui/Button.h"

/// The button that opens the consent preferences.
class DidomiPrivacyButtonController : public Component {
    COMPONENT(DidomiPrivacyButtonController, Component, _privacyButton)

protected:
    void OnCreate() override;
    void OnEnable() override;

private:
    Ref<Button> _privacyButton;
};
