#pragma once

#include "engine/Scene/Object.h"

class CardSwiper;
class CharacterChooserTabOnboarding;

/// Explains each special kind of card, and the card of each feature, when it is first on top.
class SpecialCharactersOnboarding : public Component {
    COMPONENT(SpecialCharactersOnboarding, Component, _shownLimit)

protected:
    void OnCreate() override;

private:
    void TryExplain();

    int _shownLimit = 1;  ///< for each kind of character
    Ref<CharacterChooserTabOnboarding> _onboarding;
    Ref<const CardSwiper> _explained;
};
