/*
 * Registers the abstract base of the components that provide a wall's items.
 */
#include "game/Tabs/WallTab/Model/Providers/IWallItemModelProviderPart.h"

REGISTER_COMPONENT(IWallItemModelProviderPart)
