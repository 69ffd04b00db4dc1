#pragma once

#include "game/UIElements/CharacterIcons/LoadableIcon.h"

/// The small icon of a premium, epic or ultimate character. It is hidden for other characters.
class CharacterTypeIcon : public Component {
    COMPONENT(CharacterTypeIcon, Component, _loadableIcon, _typeIcon, _container)

public:
    /// Called automatically when the template sets a `LoadableIcon` to follow.
    void Show(ISwipeableObject& info);

protected:
    void OnCreate() override;

private:
    Object& Shown() const { return _container ? *_container : _typeIcon->GetObject(); }

    Ref<LoadableIcon> _loadableIcon;
    Ref<Image> _typeIcon;
    Ref<Object> _container;  ///< a plate around the icon, shown and hidden with it
};
