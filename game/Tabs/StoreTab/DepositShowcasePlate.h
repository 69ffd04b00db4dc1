#pragma once

#include "game/Tabs/StoreTab/DepositElementView.h"

/// The plate with all kinds of deposits, one below the other.
class DepositShowcasePlate : public Component {
    COMPONENT(DepositShowcasePlate, Component, _depositContainer)

protected:
    void OnStart() override;

private:
    void UpdateDepositViews();

    Ref<Object> _depositContainer;
    std::vector<Ref<DepositElementView>> _depositViews;
};
