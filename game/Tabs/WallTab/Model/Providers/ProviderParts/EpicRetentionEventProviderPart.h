#pragma once

#include "game/Tabs/WallTab/Model/Providers/IWallItemModelProviderPart.h"

/// The widget of the retention event, while that is active.
class EpicRetentionEventProviderPart : public IWallItemModelProviderPart {
    COMPONENT(EpicRetentionEventProviderPart, IWallItemModelProviderPart)

public:
    void Init() override;
    void Fill(std::vector<WallItemModel>& items) override;
};
