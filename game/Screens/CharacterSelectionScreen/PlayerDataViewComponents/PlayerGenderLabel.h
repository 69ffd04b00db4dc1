#pragma once

#include "engine/Ui/Label.h"

/// Whom the player wants to meet.
class PlayerGenderLabel : public Component {
    COMPONENT(PlayerGenderLabel, Component, _genderLabel)

protected:
    void OnEnable() override;

private:
    Ref<Label> _genderLabel;
};
