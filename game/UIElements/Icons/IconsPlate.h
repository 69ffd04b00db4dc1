#pragma once

#include "game/UIElements/Icons/Icon.h"

class Plate;

/// A column of icons at the edge of the deck. While it is folded it has only the first of them; a button unfolds it. It
/// takes no room while there is none.
class IconsPlate : public Component {
    COMPONENT(IconsPlate, Component, _iconTemplates, _iconsRoot, _button, _background)

public:
    /// Nothing is seen before.
    void SetAllowed(bool isAllowed);
    void SetMaxIconsInCollapsedState(int count);
    void SetExpanded(bool isExpanded);
    bool IsAnyActiveIconInPlate() const { return _isAnyActiveIconInPlate; }
    void RefreshIcons();

    /// It has come or gone.
    Event<> OnActiveChanged;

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
