/*
 * Holds the preview and read flag of the last message and passes them to the chats manager, while
 * SaveData also saves the story state. In debug mode the fields still change, but nothing is
 * passed on.
 */
#include "game/Chat/ChatComponents/ChatSaveManager.h"

#include "engine/Story/Story.h"
#include "game/Chat/IChatStoryController.h"
#include "game/Chat/InkSave/ChatHistoryManager.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"

void ChatSaveManager::SetLastMessageRead(bool isRead) {
    _isLastMessageRead = isRead;
    if (!_isDebugMode) Game::ChatsManager()->SetNewLastMessage(_character, std::nullopt, isRead);
}

void ChatSaveManager::SetLastMessageText(std::string text) {
    _lastMessageText = std::move(text);
    if (!_isDebugMode) Game::ChatsManager()->SetNewLastMessage(_character, _lastMessageText, _isLastMessageRead);
}

void ChatSaveManager::SaveData(bool synchronizeImmediately) {
    if (_isDebugMode) return;
    Game::ChatsManager()->SetNewLastMessage(_character, _lastMessageText, _isLastMessageRead);
    // With autosave off, the preview above is still updated but the story's position isn't.
    if (_isAutoSaveEnabled) _history.SaveInkState(_storyController.Story().SaveState(), synchronizeImmediately);
}
