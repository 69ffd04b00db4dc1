#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

/// The plate of the cashback event: shows how many gems are left to spend, or that the reward can be collected, and
/// opens the event's popup.
class CashbackLiveOpsPlate : public ShowcasePlate {
    COMPONENT(CashbackLiveOpsPlate, ShowcasePlate, _openedGift)

protected:
    Words GetWords() const override;
    void OnButtonClick() override;

private:
    SpriteRef _openedGift;  ///< the picture when the goal is reached
};
