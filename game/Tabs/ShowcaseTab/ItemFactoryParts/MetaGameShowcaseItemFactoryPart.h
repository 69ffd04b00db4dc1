#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/Tabs/ShowcaseTab/ItemFactoryParts/LiveOpsShowcaseItemFactoryPart.h"

/// A card game, while its event runs and it isn't switched off.
class MetaGameShowcaseItemFactoryPart : public LiveOpsShowcaseItemFactoryPart {
    COMPONENT(MetaGameShowcaseItemFactoryPart, LiveOpsShowcaseItemFactoryPart, _token)

public:
    bool IsAvailable() const override;

private:
    CurrencyType _token = CurrencyType::LuckyToken;
};
