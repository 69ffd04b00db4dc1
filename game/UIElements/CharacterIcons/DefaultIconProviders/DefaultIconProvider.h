#pragma once

#include "engine/Assets/Sprites.h"
#include "engine/Scene/Component.h"

class ISwipeableObject;

/// Provides the placeholder for a picture that isn't loaded yet. This base class provides none.
class DefaultIconProvider : public Component {
    COMPONENT(DefaultIconProvider, Component)

public:
    virtual SpriteRef GetIcon(const ISwipeableObject&) const { return nullptr; }
};
