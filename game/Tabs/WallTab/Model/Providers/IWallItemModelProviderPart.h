#pragma once

#include "engine/Scene/Object.h"
#include "game/Tabs/WallTab/Model/WallItemModel.h"

/// Provides some of the items of a wall, and tells when they have changed.
class IWallItemModelProviderPart : public Component {
    COMPONENT(IWallItemModelProviderPart, Component)

public:
    Event<> OnChange;

    /// Called once, when the wall starts.
    virtual void Init() = 0;
    virtual void Fill(std::vector<WallItemModel>& items) = 0;

protected:
    template <class... Args>
    void Follow(Event<Args...>& event) {
        event.Add(this, [this](Args...) { OnChange(); });
    }
};
