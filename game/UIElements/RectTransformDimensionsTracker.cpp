/*
 * Registers the component, which passes size changes on to its `OnChange` event.
 */
#include "game/UIElements/RectTransformDimensionsTracker.h"

REGISTER_COMPONENT(RectTransformDimensionsTracker)
