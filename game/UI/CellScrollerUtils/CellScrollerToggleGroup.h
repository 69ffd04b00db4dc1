#pragma once

#include "engine/Ui/Toggle.h"
#include "game/UIElements/ISelectableItemsProvider.h"

#include <string>

/// A dot for each item of a list: it shows which one is chosen, and chooses another one.
class CellScrollerToggleGroup : public Component {
    COMPONENT(CellScrollerToggleGroup, Component, _toggleTemplate, _toggleGroup)

public:
    /// The provider has to live as long as this.
    void Init(ISelectableItemsProvider& provider);

private:
    void OnItemsChanged();
    void OnSelectedIndexChanged();
    void AddToggle();

    std::string _toggleTemplate = "UIElements/CarouselDot";
    Ref<ToggleGroup> _toggleGroup;
    std::vector<Ref<Toggle>> _toggles;
    ISelectableItemsProvider* _selectableItemsProvider = nullptr;
};
