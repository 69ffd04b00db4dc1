#pragma once

#include "engine/Ui/Toggle.h"
#include "game/UIElements/ISelectableItemsProvider.h"

#include <string>

/// The dots below a list. They show the selected item, and a tap on a dot selects another one.
class CellScrollerToggleGroup : public Component {
    COMPONENT(CellScrollerToggleGroup, Component, _toggleTemplate, _toggleGroup)

public:
    /// The provider must live as long as this object.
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
