/*
 * Registers the ultimate offer as its own component; its behaviour is inherited.
 */
#include "game/Screens/EpicCharacter/UltimateCharacterOfferScreen.h"

REGISTER_COMPONENT(UltimateCharacterOfferScreen)
