#pragma once

#include "engine/Ui/Button.h"

/// The store's tile that opens the wheel of fortune.
class StoreWheelOfFortuneItem : public Component {
    COMPONENT(StoreWheelOfFortuneItem, Component, _spinButton)

protected:
    void OnCreate() override;

private:
    Ref<Button> _spinButton;
};
