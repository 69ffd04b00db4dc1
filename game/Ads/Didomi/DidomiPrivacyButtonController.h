#pragma once

#include "engine/Ui/Button.h"

/// The way back to the question about data, for those who were asked.
class DidomiPrivacyButtonController : public Component {
    COMPONENT(DidomiPrivacyButtonController, Component, _privacyButton)

protected:
    void OnCreate() override;
    void OnEnable() override;

private:
    Ref<Button> _privacyButton;
};
