#pragma once

#include "engine/Ui/Button.h"

class IStoreItemsContainer;

/// The store's plate that opens the VIP page. It is removed when the player has VIP.
class VipShowcasePlate : public Component {
    COMPONENT(VipShowcasePlate, Component, _subscribeButton)

public:
    /// `container` is the one that holds this plate.
    void Init(IStoreItemsContainer& container);

private:
    Ref<Button> _subscribeButton;
};
