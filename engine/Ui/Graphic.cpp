/*
 * Only registers the component; derived classes do the drawing.
 */
#include "engine/Ui/Graphic.h"

REGISTER_COMPONENT(Graphic)
