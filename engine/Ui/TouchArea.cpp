/*
 * Registers the graphic whose `Draw` is empty, so it never shows.
 */
#include "engine/Ui/TouchArea.h"

REGISTER_COMPONENT(TouchArea)
