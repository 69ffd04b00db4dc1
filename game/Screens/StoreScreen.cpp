/*
 * Registers the screen as a component; its methods are inline in the header.
 */
#include "game/Screens/StoreScreen.h"

REGISTER_COMPONENT(StoreScreen)
