#pragma once

#include "game/UI/TabBar/TabToggle.h"

/// A bar of toggles. Those that its template describes come by themselves; a screen may add its own as soon as the bar
/// is ready, which is after the screen's creation hook and before anybody gets the screen:
///
///     _tabBar->OnReady.Add(this, &StoreScreen::CreateToggles);
///     _gems = &_tabBar->CreateItem(_gemsData, false, true, [this] { ToGems(); });
class TabBarController : public Component {
    COMPONENT(TabBarController, Component, _tabToggleTemplate, _toggleGroup, _tabData)

public:
    /// Once.
    Event<> OnReady;

    /// The toggles in their order, as long as they exist.
    const std::vector<Ref<TabToggle>>& TabInstances() const { return _tabInstances; }

    /// Of the toggles with `isRequiredToggleGroup` only one is on. The callback hears each time this one becomes
    /// active, but not that it begins so. `replacement` is the path of a template for this one alone.
    TabToggle& CreateItem(const TabToggleData& data, bool isOn, bool isRequiredToggleGroup,
                          std::function<void()> onBecameActive = nullptr, std::string_view replacement = "");
    void Refresh();

protected:
    void OnEnable() override;

private:
    void OnTabToggleDestroyed();

    std::string _tabToggleTemplate = "UI/TabBar/TabToggle";
    Ref<ToggleGroup> _toggleGroup;  ///< its own object's, unless the template names one
    std::vector<TabToggleData> _tabData;
    std::vector<Ref<TabToggle>> _tabInstances;
    bool _isReady = false;
};
