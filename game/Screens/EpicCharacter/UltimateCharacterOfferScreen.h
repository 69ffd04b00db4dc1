#pragma once

#include "game/Screens/EpicCharacter/EpicCharacterOfferScreen.h"

/// The offer of an ultimate character.
class UltimateCharacterOfferScreen : public EpicCharacterOfferScreen {
    COMPONENT(UltimateCharacterOfferScreen, EpicCharacterOfferScreen)
};
