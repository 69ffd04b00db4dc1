#pragma once

#include "game/UI/TabBar/TabToggle.h"

/// A bar of toggles. It creates the toggles of its template. A screen can add others as soon as the bar is ready, which
/// is after the screen's `OnCreate`:
///
///     _tabBar->OnReady.Add(this, &StoreScreen::CreateToggles);
///     _gems = &_tabBar->CreateItem(_gemsData, false, true, [this] { ToGems(); });
class TabBarController : public Component {
    COMPONENT(TabBarController, Component, _tabToggleTemplate, _toggleGroup, _tabData)

public:
    /// Raised once.
    Event<> OnReady;

    /// The existing toggles in their order.
    const std::vector<Ref<TabToggle>>& TabInstances() const { return _tabInstances; }

    /// Only one of the toggles with `isRequiredToggleGroup` can be on. The callback is called each time this toggle
    /// becomes active, but not for `isOn`. `replacement` is the path of another template for this toggle.
    TabToggle& CreateItem(const TabToggleData& data, bool isOn, bool isRequiredToggleGroup,
                          std::function<void()> onBecameActive = nullptr, std::string_view replacement = "");
    void Refresh();

protected:
    void OnEnable() override;

private:
    void OnTabToggleDestroyed();

    std::string _tabToggleTemplate = "UI/TabBar/TabToggle";
    Ref<ToggleGroup> _toggleGroup;  ///< the one on the same object, unless the template names another
    std::vector<TabToggleData> _tabData;
    std::vector<Ref<TabToggle>> _tabInstances;
    bool _isReady = false;
};
