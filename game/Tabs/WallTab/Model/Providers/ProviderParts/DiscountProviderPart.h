#pragma once

#include "game/Tabs/WallTab/Model/Providers/IWallItemModelProviderPart.h"

/// The plates of the two sales and of the VIP price, each only while there is somebody whom it makes cheaper.
class DiscountProviderPart : public IWallItemModelProviderPart {
    COMPONENT(DiscountProviderPart, IWallItemModelProviderPart)

public:
    void Init() override;
    void Fill(std::vector<WallItemModel>& items) override;
};
