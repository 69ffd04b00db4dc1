#pragma once

#include "game/Tabs/WallTab/Model/Providers/IWallItemModelProviderPart.h"

/// The VIP plate, and for a VIP the word that everybody here is open to them.
class SubscriptionProviderPart : public IWallItemModelProviderPart {
    COMPONENT(SubscriptionProviderPart, IWallItemModelProviderPart)

public:
    void Init() override;
    void Fill(std::vector<WallItemModel>& items) override;
};
