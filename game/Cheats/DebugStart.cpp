/*
 * Registers the component; its one setting is read through ChoosesEnvironment().
 */
#include "game/Cheats/DebugStart.h"

REGISTER_COMPONENT(DebugStart)
