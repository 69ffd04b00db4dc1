#pragma once

#include "game/UIElements/CharacterIcons/LoadableIcon.h"

/// The small sign of a premium, epic or ultimate person beside her face. Everybody else has none.
class CharacterTypeIcon : public Component {
    COMPONENT(CharacterTypeIcon, Component, _loadableIcon, _typeIcon, _container)

public:
    /// Happens by itself where the template names a face to follow.
    void Show(ISwipeableObject& info);

protected:
    void OnCreate() override;

private:
    Object& Shown() const { return _container ? *_container : _typeIcon->GetObject(); }

    Ref<LoadableIcon> _loadableIcon;
    Ref<Image> _typeIcon;
    Ref<Object> _container;  ///< a plate around the sign, which comes and goes with it
};
