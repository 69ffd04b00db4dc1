#pragma once

#include "engine/Ui/Button.h"
#include "game/Managers/Deck/SwipesManager.h"

class CharacterNameField;
class LoadableIcon;
class LocalizedTimer;

/// One new match in the row above the chats, with the time left when it is limited.
class OpenMatchButton : public Component {
    COMPONENT(OpenMatchButton, Component, _icon, _nameField, _button, _timer, _hotIndicator, _blindCover)

public:
    Event<CharacterInfo&> OnClick;

    void SetupMatchButton(CharacterInfo& character, const SwipesManager::PendingMatch& pendingMatch);

protected:
    void OnCreate() override;
    void OnDisable() override;

private:
    Ref<LoadableIcon> _icon;
    Ref<CharacterNameField> _nameField;
    Ref<Button> _button;
    Ref<LocalizedTimer> _timer;
    Ref<Object> _hotIndicator;
    Ref<Object> _blindCover;  ///< hides the face of a blind date

    Ref<CharacterInfo> _info;
};
