#include "game/Tabs/ChatsTab/ChatsTab.h"

REGISTER_COMPONENT(ChatsTab)
