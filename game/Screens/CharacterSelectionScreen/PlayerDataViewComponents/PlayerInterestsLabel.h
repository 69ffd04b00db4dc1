#pragma once

#include "engine/Ui/Label.h"

/// Shows the emoji of the player's interests.
class PlayerInterestsLabel : public Component {
    COMPONENT(PlayerInterestsLabel, Component, _targetLabel)

protected:
    void OnEnable() override;

private:
    Ref<Label> _targetLabel;
};
