#pragma once

#include "engine/Scene/Object.h"

class CardSwiper;
class CharacterChooserTabOnboarding;

/// Explains each rare kind of card, and the card of each feature, when it first comes on top.
class SpecialCharactersOnboarding : public Component {
    COMPONENT(SpecialCharactersOnboarding, Component, _shownLimit)

protected:
    void OnCreate() override;

private:
    void TryExplain();

    int _shownLimit = 1;  ///< for each kind of person
    Ref<CharacterChooserTabOnboarding> _onboarding;
    Ref<const CardSwiper> _explained;
};
