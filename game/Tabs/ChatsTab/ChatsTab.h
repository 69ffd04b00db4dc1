#pragma once

#include "game/Tabs/BaseTab.h"

/// The place of the chat list, which is still to be built: it says so.
class ChatsTab : public BaseTab {
    COMPONENT(ChatsTab, BaseTab)
};
