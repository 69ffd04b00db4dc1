#pragma once

#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"

/// Shows the player's zodiac sign: the name, the icon, or both.
class PlayerZodiacView : public Component {
    COMPONENT(PlayerZodiacView, Component, _targetLabel, _targetImage)

protected:
    void OnEnable() override;

private:
    Ref<Label> _targetLabel;
    Ref<Image> _targetImage;
};
