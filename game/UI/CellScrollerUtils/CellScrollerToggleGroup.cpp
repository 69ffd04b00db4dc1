/*
 * Keeps one dot per item and ties both directions together: the provider's events update the dots,
 * and a dot that is switched on selects its item. Init only subscribes; the dots are made when the
 * provider raises OnItemsChanged.
 */
#include "game/UI/CellScrollerUtils/CellScrollerToggleGroup.h"

#include "engine/Scene/Template.h"

REGISTER_COMPONENT(CellScrollerToggleGroup)

void CellScrollerToggleGroup::Init(ISelectableItemsProvider& provider) {
    _selectableItemsProvider = &provider;
    provider.OnItemsChanged.Add(this, &CellScrollerToggleGroup::OnItemsChanged);
    provider.OnSelectedIndexChanged.Add(this, &CellScrollerToggleGroup::OnSelectedIndexChanged);
}

void CellScrollerToggleGroup::OnItemsChanged() {
    const auto count = static_cast<std::size_t>(_selectableItemsProvider->Count());
    while (_toggles.size() < count)
        AddToggle();
    // Surplus dots are hidden and reused: going from five items to three switches off dots 3 and
    // 4.
    for (std::size_t i = 0; i < _toggles.size(); ++i)
        _toggles[i]->GetObject().SetActive(i < count);
    OnSelectedIndexChanged();
}

void CellScrollerToggleGroup::OnSelectedIndexChanged() {
    // Set silently, since the listener would otherwise send the selection back to the provider.
    for (std::size_t i = 0; i < _toggles.size(); ++i)
        _toggles[i]->SetOnSilently(static_cast<int>(i) == _selectableItemsProvider->SelectedIndex());
}

void CellScrollerToggleGroup::AddToggle() {
    // Taken before the dot is appended, so it equals the dot's place in the list.
    const int index = static_cast<int>(_toggles.size());
    Toggle& toggle = Template::Create<Toggle>(_toggleTemplate, &_toggleGroup->GetObject());
    toggle.SetGroup(_toggleGroup.Get());
    toggle.OnChanged.Add(this, [this, index](bool isOn) {
        if (isOn) _selectableItemsProvider->SelectItem(index);
    });
    _toggles.emplace_back(&toggle);
}
