#pragma once

#include "game/Tabs/BaseFactoryTab.h"
#include "game/Tabs/StoreTab/ItemFactory.h"

/// One page of the showcase. What ends first stands on top; what has no end follows.
class ShowcaseTab : public BaseFactoryTab {
    COMPONENT(ShowcaseTab, BaseFactoryTab)

public:
    static constexpr const char* LogChannel = "ShowcaseTab";

    void Init(const std::string& showcaseTabId, const PurchaseSourceInfo& sourceInfo);
    const std::string& TabId() const { return _tabId; }
    /// Takes away what has ended.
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
    std::vector<Plate> _plates;  ///< in their order on the page
};
