#pragma once

#include "game/UIElements/CharacterIcons/DefaultIconProviders/DefaultIconProvider.h"

/// The outline of a woman or of a man, until the picture has come.
class CharacterIconProvider : public DefaultIconProvider {
    COMPONENT(CharacterIconProvider, DefaultIconProvider, _maleIcon, _femaleIcon)

public:
    SpriteRef GetIcon(const ISwipeableObject& info) const override;

private:
    SpriteRef _maleIcon;
    SpriteRef _femaleIcon;
};
