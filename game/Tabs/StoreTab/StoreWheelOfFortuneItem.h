#pragma once

#include "engine/Ui/Button.h"

/// The store's way to the wheel of fortune.
class StoreWheelOfFortuneItem : public Component {
    COMPONENT(StoreWheelOfFortuneItem, Component, _spinButton)

protected:
    void OnCreate() override;

private:
    Ref<Button> _spinButton;
};
