#pragma once

#include "engine/Ui/Image.h"
#include "game/Player/Gender.h"

/// Shows an icon for the player's preferred gender and follows its changes.
class GenderImageSwitcher : public Component {
    COMPONENT(GenderImageSwitcher, Component, _image, _everyoneIcon, _maleIcon, _femaleIcon, _needSetNativeSize)

public:
    void SetGenderIcons(SpriteRef everyoneIcon, SpriteRef maleIcon, SpriteRef femaleIcon);

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    void Refresh(Gender gender);

    Ref<Image> _image;
    SpriteRef _everyoneIcon;
    SpriteRef _maleIcon;
    SpriteRef _femaleIcon;
    bool _needSetNativeSize = false;
};
