/*
 * Registers the tile type with the engine; its behaviour is inline.
 */
#include "game/MiniGames/SlidePuzzle/SlidePuzzleTile.h"

REGISTER_COMPONENT(SlidePuzzleTile)
