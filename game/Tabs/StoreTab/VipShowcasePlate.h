#pragma once

#include "engine/Ui/Button.h"

class IStoreItemsContainer;

/// The store's way to the VIP page. It goes when the player has become one.
class VipShowcasePlate : public Component {
    COMPONENT(VipShowcasePlate, Component, _subscribeButton)

public:
    /// The container is the one that it stands in.
    void Init(IStoreItemsContainer& container);

private:
    Ref<Button> _subscribeButton;
};
