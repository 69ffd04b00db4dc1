#pragma once

#include "game/UIElements/Currency/CurrencyCounter.h"

/// The booster's counter on the player's own page. A tap tells what a booster does.
class ProfileBoosterCounter : public CurrencyCounter {
    COMPONENT(ProfileBoosterCounter, CurrencyCounter)

protected:
    bool LeftActionIsAvailable() const override { return true; }
    bool RightActionIsAvailable() const override { return true; }
    void LeftSideClickAction() override;
    void RightSideClickAction() override { LeftSideClickAction(); }
};
