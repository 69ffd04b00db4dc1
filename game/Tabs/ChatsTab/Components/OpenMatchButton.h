#pragma once

#include "engine/Ui/Button.h"
#include "game/Managers/Deck/SwipesManager.h"

class CharacterNameField;
class LoadableIcon;
class LocalizedTimer;

/// A match to whom the player hasn't said anything yet, with the time that is left for it.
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
    Ref<Object> _blindCover;  ///< a blind date shows her face in the chat

    Ref<CharacterInfo> _info;
};
