#pragma once

#include "game/Cheats/LiveText.h"

/// Lists which segment offers run, and what keeps the others from running.
class OffersCheatMenu : public LiveText {
    COMPONENT(OffersCheatMenu, LiveText)

protected:
    std::string Describe() const override;
};
