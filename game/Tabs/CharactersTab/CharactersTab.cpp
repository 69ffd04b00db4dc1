#include "game/Tabs/CharactersTab/CharactersTab.h"

REGISTER_COMPONENT(CharactersTab)
