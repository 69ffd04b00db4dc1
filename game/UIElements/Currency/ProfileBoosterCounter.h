#pragma once

#include "game/UIElements/Currency/CurrencyCounter.h"

/// The counter of the booster on the player's profile. A tap explains the booster.
class ProfileBoosterCounter : public CurrencyCounter {
    COMPONENT(ProfileBoosterCounter, CurrencyCounter)

protected:
    bool LeftActionIsAvailable() const override { return true; }
    bool RightActionIsAvailable() const override { return true; }
    void LeftSideClickAction() override;
    void RightSideClickAction() override { LeftSideClickAction(); }
};
