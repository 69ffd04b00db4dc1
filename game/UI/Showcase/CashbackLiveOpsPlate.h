#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

/// How far the gems are that will come home; and once they have, the way to collect them.
class CashbackLiveOpsPlate : public ShowcasePlate {
    COMPONENT(CashbackLiveOpsPlate, ShowcasePlate, _openedGift)

protected:
    Words GetWords() const override;
    void OnButtonClick() override;

private:
    SpriteRef _openedGift;  ///< in place of its picture, when enough was spent
};
