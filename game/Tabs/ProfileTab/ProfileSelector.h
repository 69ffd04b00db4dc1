#pragma once

#include "engine/Ui/Button.h"

class ProfileTab;

/// A page of the player's profile, which stands in for the tab until it is closed.
class ProfileSelector : public Component {
    COMPONENT(ProfileSelector, Component, _backButton)

public:
    /// Whatever hasn't been handed to the player by now is dropped.
    void Close();

protected:
    void OnEnable() override;
    /// When it is first shown: most visits of the tab open no page.
    virtual void Init() {}

    ProfileTab& Tab() const;

private:
    Ref<Button> _backButton;
    bool _isInitialized = false;
};
