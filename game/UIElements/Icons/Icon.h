#pragma once

#include "engine/Scene/Object.h"

class Button;

/// A round button at the edge of the deck that leads to a running offer or event.
class Icon : public Component {
    COMPONENT(Icon, Component, _button)

public:
    virtual bool IsAvailable() const = 0;
    /// Called once a second while the icon is shown.
    virtual void Refresh() {}

protected:
    void OnCreate() override;
    virtual void OnClick() {}

private:
    Ref<Button> _button;
};
