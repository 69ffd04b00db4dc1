/*
 * Registers NoMatchesYetPopup as a component and adds no behaviour of its own.
 */
#include "game/PopUps/NoMatchesYetPopup.h"

REGISTER_COMPONENT(NoMatchesYetPopup)
