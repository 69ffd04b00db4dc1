/*
 * Registers the placeholder provider that returns no sprite as a component.
 */
#include "game/UIElements/CharacterIcons/DefaultIconProviders/DefaultIconProvider.h"

REGISTER_COMPONENT(DefaultIconProvider)
