#pragma once

#include "game/Tabs/WallTab/Model/Providers/IWallItemModelProviderPart.h"

/// The VIP widget and, for players who have VIP, the note that all premium characters are unlocked.
class SubscriptionProviderPart : public IWallItemModelProviderPart {
    COMPONENT(SubscriptionProviderPart, IWallItemModelProviderPart)

public:
    void Init() override;
    void Fill(std::vector<WallItemModel>& items) override;
};
