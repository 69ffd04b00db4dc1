#pragma once

#include "engine/Ui/Button.h"

class ProfileTab;

/// A page that edits one part of the player's profile. It is shown instead of the tab until it is closed.
class ProfileSelector : public Component {
    COMPONENT(ProfileSelector, Component, _backButton)

public:
    /// Changes that weren't stored yet are dropped.
    void Close();

protected:
    void OnEnable() override;
    /// Called when the page is shown for the first time, because most visits of the tab open no page.
    virtual void Init() {}

    ProfileTab& Tab() const;

private:
    Ref<Button> _backButton;
    bool _isInitialized = false;
};
