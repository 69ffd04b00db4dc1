#pragma once

#include "game/Tabs/BaseTab.h"

/// Holds the deck.
class CharactersTab : public BaseTab {
    COMPONENT(CharactersTab, BaseTab)
};
