#pragma once

#include "engine/Ui/Button.h"

/// A row of a list that leads to the store's tickets.
class BenefitBanner : public Component {
    COMPONENT(BenefitBanner, Component, _goToButton)

public:
    /// Nothing happens without the hub.
    void GoToStore();

protected:
    void OnCreate() override;

private:
    Ref<Button> _goToButton;
};
