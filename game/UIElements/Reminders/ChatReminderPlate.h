/*
 * Declares a plate that plugs into its base class through the hooks for filling, enabling,
 * disabling and tapping, and adds a task that opens a chat for a given character.
 */
#pragma once

#include "game/UIElements/Reminders/ReminderPlate.h"

class CharacterNameField;
class CharacterTypeBackground;
class LoadableIcon;
class OnlineIndicator;
class TextLocalizer;

/// The reminder plate for an online character whose chat is closed. Its button opens the chat.
class ChatReminderPlate : public ReminderPlate {
    COMPONENT(ChatReminderPlate, ReminderPlate, _nameField, _messageField, _characterIcon, _background,
              _onlineIndicator)

protected:
    bool InitControls() override;
    void OnEnable() override;
    void OnDisable() override;
    void OnButtonClicked() override;

private:
    void CloseWithoutChat();
    // Static and given its own Ref, so the task doesn't depend on the plate, which is reused for
    // other reminders.
    static Task<> OpenChat(Ref<CharacterInfo> character);

    Ref<CharacterNameField> _nameField;
    Ref<TextLocalizer> _messageField;
    Ref<LoadableIcon> _characterIcon;
    Ref<CharacterTypeBackground> _background;
    Ref<OnlineIndicator> _onlineIndicator;
    Ref<CharacterInfo> _info;
};
