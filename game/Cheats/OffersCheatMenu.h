#pragma once

#include "game/Cheats/LiveText.h"

/// Which of the offers for certain players run, and what keeps the others back.
class OffersCheatMenu : public LiveText {
    COMPONENT(OffersCheatMenu, LiveText)

protected:
    std::string Describe() const override;
};
