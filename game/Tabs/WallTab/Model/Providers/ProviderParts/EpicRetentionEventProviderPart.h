#pragma once

#include "game/Tabs/WallTab/Model/Providers/IWallItemModelProviderPart.h"

/// The retention event, while there is one.
class EpicRetentionEventProviderPart : public IWallItemModelProviderPart {
    COMPONENT(EpicRetentionEventProviderPart, IWallItemModelProviderPart)

public:
    void Init() override;
    void Fill(std::vector<WallItemModel>& items) override;
};
