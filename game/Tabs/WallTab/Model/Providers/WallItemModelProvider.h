#pragma once

#include "game/Tabs/WallTab/Model/Providers/IWallItemModelProviderPart.h"

/// What a wall shows: the lines of the parts below it, in their order.
class WallItemModelProvider : public Component {
    COMPONENT(WallItemModelProvider, Component)

public:
    Event<> OnChange;

    void Init();
    /// Put together anew when a part has changed; don't keep it.
    const std::vector<WallItemModel>& Items();

private:
    std::vector<IWallItemModelProviderPart*> _parts;
    std::vector<WallItemModel> _items;
    bool _dirty = true;
};
