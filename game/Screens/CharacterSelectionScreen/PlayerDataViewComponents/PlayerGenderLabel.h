#pragma once

#include "engine/Ui/Label.h"

/// Shows the player's preferred gender.
class PlayerGenderLabel : public Component {
    COMPONENT(PlayerGenderLabel, Component, _genderLabel)

protected:
    void OnEnable() override;

private:
    Ref<Label> _genderLabel;
};
