#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/Tabs/ShowcaseTab/ItemFactoryParts/LiveOpsShowcaseItemFactoryPart.h"

/// Creates the plate of a card game while its event runs and the game is switched on.
class MetaGameShowcaseItemFactoryPart : public LiveOpsShowcaseItemFactoryPart {
    COMPONENT(MetaGameShowcaseItemFactoryPart, LiveOpsShowcaseItemFactoryPart, _token)

public:
    bool IsAvailable() const override;

private:
    CurrencyType _token = CurrencyType::LuckyToken;
};
