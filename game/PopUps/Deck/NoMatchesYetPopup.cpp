/*
 * Registers the popup, whose button is wired in its class.
 */
#include "game/PopUps/Deck/NoMatchesYetPopup.h"

REGISTER_COMPONENT(NoMatchesYetPopup)
