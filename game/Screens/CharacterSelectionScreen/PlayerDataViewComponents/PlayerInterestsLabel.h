#pragma once

#include "engine/Ui/Label.h"

/// What the player likes, as a row of little pictures.
class PlayerInterestsLabel : public Component {
    COMPONENT(PlayerInterestsLabel, Component, _targetLabel)

protected:
    void OnEnable() override;

private:
    Ref<Label> _targetLabel;
};
