#pragma once

#include "engine/Assets/Sprites.h"
#include "engine/Scene/Component.h"

class ISwipeableObject;

/// Says what stands for somebody whose picture hasn't come yet. This one says: nothing.
class DefaultIconProvider : public Component {
    COMPONENT(DefaultIconProvider, Component)

public:
    virtual SpriteRef GetIcon(const ISwipeableObject&) const { return nullptr; }
};
