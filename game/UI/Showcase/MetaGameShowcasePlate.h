#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/UI/Showcase/EventShowcasePlate.h"

/// Leads to a card game, or back to the one that waits on the table.
class MetaGameShowcasePlate : public EventShowcasePlate {
    COMPONENT(MetaGameShowcasePlate, EventShowcasePlate, _token, _endKey)

protected:
    Words GetWords() const override;

private:
    CurrencyType _token = CurrencyType::LuckyToken;
    std::string _endKey;  ///< what happens to an unfinished game "${till}" the event ends; "" where it goes on
};
