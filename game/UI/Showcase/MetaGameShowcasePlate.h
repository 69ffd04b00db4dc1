#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/UI/Showcase/EventShowcasePlate.h"

/// The plate of a card game, which opens its lobby or an unfinished game.
class MetaGameShowcasePlate : public EventShowcasePlate {
    COMPONENT(MetaGameShowcasePlate, EventShowcasePlate, _token, _endKey)

protected:
    Words GetWords() const override;

private:
    CurrencyType _token = CurrencyType::LuckyToken;
    std::string _endKey;  ///< warns that an unfinished game ends with the event; empty when it doesn't
};
