/*
 * A card with a character's icon, an optional name plate and one of two gradient frames.
 */
#pragma once

#include "engine/Ui/Plate.h"

class CharacterInfo;
class CharacterText;
class LoadableIcon;

/// The small card of one character in a pack.
class WallMiniCard : public Component {
    COMPONENT(WallMiniCard, Component, _loadableIcon, _namePlate, _characterNameText, _ultimateFrame, _epicFrame)

public:
    // Needs a `Plate` and a `Button` on the same object. A later call replaces the click handler,
    // and an empty one disables the button.
    void Init(CharacterInfo& character, bool isNameShown, std::function<void()> onClick = {});

private:
    Ref<LoadableIcon> _loadableIcon;
    Ref<Object> _namePlate;
    Ref<CharacterText> _characterNameText;
    GradientRef _ultimateFrame;
    GradientRef _epicFrame;
};
