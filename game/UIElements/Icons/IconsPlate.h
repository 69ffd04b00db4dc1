#pragma once

#include "game/UIElements/Icons/Icon.h"

class Plate;

/// The column of icons at the edge of the deck. Collapsed, it shows only the first ones; a button expands it. It is
/// inactive when no icon is available.
class IconsPlate : public Component {
    COMPONENT(IconsPlate, Component, _iconTemplates, _iconsRoot, _button, _background)

public:
    /// The plate stays inactive until this was called with true.
    void SetAllowed(bool isAllowed);
    void SetMaxIconsInCollapsedState(int count);
    void SetExpanded(bool isExpanded);
    bool IsAnyActiveIconInPlate() const { return _isAnyActiveIconInPlate; }
    void RefreshIcons();

    /// The plate was shown or hidden.
    Event<> OnActiveChanged;
    /// The player has expanded or collapsed the plate. True when it is collapsed now.
    Event<bool> onExpandChanged;

protected:
    void OnCreate() override;

private:
    std::vector<std::string> _iconTemplates;
    Ref<Object> _iconsRoot;
    Ref<Button> _button;
    Ref<Plate> _background;

    std::vector<Ref<Icon>> _icons;
    int _maxIconsInCollapsedState = 1;
    bool _isExpanded = true;
    bool _isAllowed = false;
    bool _isAnyActiveIconInPlate = false;
};
