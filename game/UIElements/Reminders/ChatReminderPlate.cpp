/*
 * Shows a reminder to talk to a character, and a tap opens the chat. `InitControls` hands the
 * character to the name, icon, background and dot, and `OnDisable` releases the parts that need
 * it. While enabled, the plate closes itself if the character no longer has a chat state. The
 * opening runs as a separate task that uses nothing of the plate.
 */
#include "game/UIElements/Reminders/ChatReminderPlate.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/MainScreen.h"
#include "game/Tabs/ChatsTab/ChatOpener.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"
#include "game/UIElements/People/CharacterNameField.h"
#include "game/UIElements/People/CharacterTypeBackground.h"
#include "game/UIElements/People/OnlineIndicator.h"
#include "game/UIElements/TextLocalizer.h"

REGISTER_COMPONENT(ChatReminderPlate)

bool ChatReminderPlate::InitControls() {
    const auto* character = Reminder().TryGetReminderObject<CharacterInfo>();
    // Only the id is taken from the reminder; the character itself is looked up again and may be
    // missing.
    _info = character ? ChatsManager::GetInfoById(character->Id) : nullptr;
    if (!_info) return false;
    const bool isBack = Reminder().Type == ReminderType::CharacterOnline;
    _messageField->Localize(isBack ? "reminder_is_back" : "reminder_keep_chatting");
    _nameField->Init(*_info);
    _characterIcon->SetupIcon(*_info);
    _background->UpdateState(*_info);
    _onlineIndicator->UpdateState(*_info);
    Game::AnalyticsController()->SendEvent("chat_reminder_show", "character_id", _info->Id);
    return true;
}

void ChatReminderPlate::OnEnable() {
    Game::ChatsManager()->OnChatStatusChanged.Add(this, &ChatReminderPlate::CloseWithoutChat);
}

void ChatReminderPlate::OnDisable() {
    Game::ChatsManager()->OnChatStatusChanged.RemoveAllOf(this);
    _characterIcon->Release();
    // Ends the subscription to the character's info that `Init` made in `InitControls`.
    _nameField->Release();
}

void ChatReminderPlate::CloseWithoutChat() {
    // The event does not say which chat has changed, so the state of this character is checked
    // each time.
    if (!_info || !Game::ChatsManager()->HasCharacterState(*_info)) Close();
}

void ChatReminderPlate::OnButtonClicked() {
    // The action gets its own `Ref` to the character and does not read `_info` from a plate that
    // may have closed.
    Lead([character = _info] {
        if (character && Game::ChatsManager()->HasCharacterState(*character)) OpenChat(character).Forget();
    });
}

/// Can end after the plate has closed.
Task<> ChatReminderPlate::OpenChat(Ref<CharacterInfo> character) {
    // Copied before the wait, so the event at the end does not depend on the character still
    // existing.
    const std::string id = character->Id;
    const auto toHub = []() -> MainScreen& {
        MainScreen& hub = *Ref(Game::ScreenManager()->CloseScreensExceptMain());
        hub.SetTopButtonsActive(true);
        return hub;
    };
    // The other screens are closed first, and the chat then opens from the main screen. After a
    // failure the player lands on the list of chats instead.
    const auto open = [toHub](const ChatOpening::Action& openChat) { toHub(), openChat(); };
    const Task<> opening = LoadAndOpenChat(
        character, {.Source = "ChatReminderPlate", .OnLoaded = open, .OnFailed = [toHub] { toHub().ToChats(); }});
    co_await opening;
    Game::AnalyticsController()->SendEvent("chat_reminder_press", "character_id", id);
}
