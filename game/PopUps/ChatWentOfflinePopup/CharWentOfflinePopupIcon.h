#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"

class CharacterInfo;
class LoadableIcon;

/// Somebody else to talk to. A match that has never been written to has a ring in the colours of the heart.
class CharWentOfflinePopupIcon : public Component {
    COMPONENT(CharWentOfflinePopupIcon, Component, _icon, _nameText, _newRing)

public:
    /// A tap does nothing while her face is still loading.
    void Setup(CharacterInfo& character, bool isPending, std::function<void()> toNewChat);

private:
    Ref<LoadableIcon> _icon;
    Ref<Label> _nameText;
    Ref<Object> _newRing;
};
