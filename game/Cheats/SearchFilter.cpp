/*
 * Registers the component; its methods are defined in the header.
 */
#include "game/Cheats/SearchFilter.h"

REGISTER_COMPONENT(SearchFilter)
