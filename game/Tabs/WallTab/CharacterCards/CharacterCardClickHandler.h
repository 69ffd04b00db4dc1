#pragma once

#include "engine/Scene/Object.h"

/// Stands beside a wall's card and its button, and opens the page on which she can be met.
class CharacterCardClickHandler : public Component {
    COMPONENT(CharacterCardClickHandler, Component)

protected:
    void OnCreate() override;

private:
    void Open();
};
