/*
 * Registers the component, whose behaviour is defined inline in the header.
 */
#include "game/Tabs/StoreTab/StoreItemFactoryParts/AdditionalStoreItemFactoryPart.h"

REGISTER_COMPONENT(AdditionalStoreItemFactoryPart)
