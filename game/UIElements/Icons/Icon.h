#pragma once

#include "engine/Scene/Object.h"

class Button;

/// A disc at the edge of the deck that leads to something that is going on.
class Icon : public Component {
    COMPONENT(Icon, Component, _button)

public:
    virtual bool IsAvailable() const = 0;
    /// Once a second while it can be seen.
    virtual void Refresh() {}

protected:
    void OnCreate() override;
    virtual void OnClick() {}

private:
    Ref<Button> _button;
};
