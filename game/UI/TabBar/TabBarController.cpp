/*
 * Creates toggles from a template and keeps a list of those that still exist. The first enabling
 * raises `OnReady` before `Refresh`, so toggles that listeners add are already in the list when
 * `Refresh` compares it with `_tabData`.
 */
#include "game/UI/TabBar/TabBarController.h"

#include "engine/Scene/Template.h"

REGISTER_COMPONENT(TabBarController)

void TabBarController::OnEnable() {
    if (!std::exchange(_isReady, true)) OnReady();
    Refresh();
}

TabToggle& TabBarController::CreateItem(const TabToggleData& data, bool isOn, bool isRequiredToggleGroup,
                                        std::function<void()> onBecameActive, std::string_view replacement) {
    if (!_toggleGroup) _toggleGroup = &GetObject().GetOrAdd<ToggleGroup>();
    auto& toggle = Template::Create<TabToggle>(replacement.empty() ? std::string_view(_tabToggleTemplate) : replacement,
                                               &GetObject());
    toggle.Init(data, isRequiredToggleGroup ? _toggleGroup.Get() : nullptr);
    // The state is set before the callback is added, so the callback isn't called for the initial
    // state.
    toggle.Toggle().SetOn(isOn);
    toggle.OnTabDestroyed.Add(this, &TabBarController::OnTabToggleDestroyed);
    toggle.AddOnToggleBecameActiveListener(std::move(onBecameActive));
    _tabInstances.emplace_back(&toggle);
    return toggle;
}

void TabBarController::Refresh() {
    // Toggles that were destroyed leave the list first, because the loop uses its entries without
    // a check.
    OnTabToggleDestroyed();
    // Only a bar that starts from an empty list switches its first toggle on; toggles that are
    // created later start off and leave the selection alone.
    const bool isFirstTime = _tabInstances.empty();
    for (std::size_t i = 0; i < _tabData.size(); ++i) {
        if (i < _tabInstances.size()) {
            _tabInstances[i]->Refresh();
        } else {
            CreateItem(_tabData[i], isFirstTime && i == 0, true);
        }
    }
}

void TabBarController::OnTabToggleDestroyed() {
    std::erase_if(_tabInstances, [](const Ref<TabToggle>& toggle) { return !toggle; });
}
