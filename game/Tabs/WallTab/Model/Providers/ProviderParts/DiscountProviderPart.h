#pragma once

#include "game/Tabs/WallTab/Model/Providers/IWallItemModelProviderPart.h"

/// The plates of the two sales and of the VIP discount, each only while it applies to a character.
class DiscountProviderPart : public IWallItemModelProviderPart {
    COMPONENT(DiscountProviderPart, IWallItemModelProviderPart)

public:
    void Init() override;
    void Fill(std::vector<WallItemModel>& items) override;
};
