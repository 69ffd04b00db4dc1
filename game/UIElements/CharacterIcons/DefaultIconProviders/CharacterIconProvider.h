#pragma once

#include "game/UIElements/CharacterIcons/DefaultIconProviders/DefaultIconProvider.h"

/// Provides the outline of a woman or a man until the picture is loaded.
class CharacterIconProvider : public DefaultIconProvider {
    COMPONENT(CharacterIconProvider, DefaultIconProvider, _maleIcon, _femaleIcon)

public:
    SpriteRef GetIcon(const ISwipeableObject& info) const override;

private:
    SpriteRef _maleIcon;
    SpriteRef _femaleIcon;
};
