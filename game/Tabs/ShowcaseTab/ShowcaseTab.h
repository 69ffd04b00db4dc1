#pragma once

#include "game/Tabs/BaseFactoryTab.h"
#include "game/Tabs/StoreTab/ItemFactory.h"

/// One page of the showcase. Plates with a countdown come first, sorted by their remaining time.
class ShowcaseTab : public BaseFactoryTab {
    COMPONENT(ShowcaseTab, BaseFactoryTab)

public:
    static constexpr const char* LogChannel = "ShowcaseTab";

    void Init(const std::string& showcaseTabId, const PurchaseSourceInfo& sourceInfo);
    const std::string& TabId() const { return _tabId; }
    /// Removes the plates that aren't available any more, and updates the others.
    void Refresh();

protected:
    void CreateItems() override;
    void OnEnable() override;

private:
    struct Plate : ManualItemFactory::Item {
        std::string Name;
    };

    Routine KeepFresh();

    std::string _tabId;
    std::vector<Plate> _plates;  ///< from the top down
};
