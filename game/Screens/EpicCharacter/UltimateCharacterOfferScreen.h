#pragma once

#include "game/Screens/EpicCharacter/EpicCharacterOfferScreen.h"

/// The same offer for an ultimate person.
class UltimateCharacterOfferScreen : public EpicCharacterOfferScreen {
    COMPONENT(UltimateCharacterOfferScreen, EpicCharacterOfferScreen)
};
