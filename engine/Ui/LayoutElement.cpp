/*
 * Registers the component; its methods are defined in the header.
 */
#include "engine/Ui/LayoutElement.h"

REGISTER_COMPONENT(LayoutElement)
