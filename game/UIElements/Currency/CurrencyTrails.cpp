/*
 * Registers each trail class that the `CURRENCY_TRAILS` list declares.
 */
#include "game/UIElements/Currency/CurrencyTrails.h"

#define REGISTER_TRAIL(Class, flyer, picture) REGISTER_COMPONENT(Class)
CURRENCY_TRAILS(REGISTER_TRAIL)
