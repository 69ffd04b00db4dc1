#pragma once

#include "game/Tabs/BaseTab.h"

/// The place of the deck, which is still to be built: it says so.
class CharactersTab : public BaseTab {
    COMPONENT(CharactersTab, BaseTab)
};
