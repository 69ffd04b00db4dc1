#pragma once

#include "engine/Ui/Button.h"

class CharacterInfo;
class CharacterNameField;
class LoadableIcon;

/// One of the characters in the went-offline popup whom the player can write to instead. A pending match has a coloured
/// ring.
class CharWentOfflinePopupIcon : public Component {
    COMPONENT(CharWentOfflinePopupIcon, Component, _icon, _nameField, _newRing, _blindCover)

public:
    /// A tap does nothing while the icon is loading.
    void Setup(CharacterInfo& character, bool isPending, std::function<void()> toNewChat);

private:
    Ref<LoadableIcon> _icon;
    Ref<CharacterNameField> _nameField;
    Ref<Object> _newRing;
    Ref<Object> _blindCover;  ///< hides the face of a blind date
};
