#pragma once

#include "game/Tabs/WallTab/Model/Providers/IWallItemModelProviderPart.h"

/// Collects the items of a wall from the parts below it, in their order.
class WallItemModelProvider : public Component {
    COMPONENT(WallItemModelProvider, Component)

public:
    Event<> OnChange;

    void Init();
    /// Rebuilt when a part has changed, so callers must not keep the reference.
    const std::vector<WallItemModel>& Items();

private:
    std::vector<IWallItemModelProviderPart*> _parts;
    std::vector<WallItemModel> _items;
    bool _dirty = true;
};
