#pragma once

#include "engine/Ui/Button.h"

/// A row that leads to the tickets in the store.
class BenefitBanner : public Component {
    COMPONENT(BenefitBanner, Component, _goToButton)

public:
    /// Does nothing when the hub isn't open.
    void GoToStore();

protected:
    void OnCreate() override;

private:
    Ref<Button> _goToButton;
};
