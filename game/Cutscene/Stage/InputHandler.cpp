/*
 * Registers the component, whose tap handling is written inline in its class.
 */
#include "game/Cutscene/Stage/InputHandler.h"

REGISTER_COMPONENT(InputHandler)
