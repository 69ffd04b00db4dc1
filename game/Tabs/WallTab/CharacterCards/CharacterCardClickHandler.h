#pragma once

#include "engine/Scene/Object.h"

/// Opens the offer for the character of a wall's card. It needs the card and a `Button` on the same object.
class CharacterCardClickHandler : public Component {
    COMPONENT(CharacterCardClickHandler, Component)

protected:
    void OnCreate() override;

private:
    void Open();
};
