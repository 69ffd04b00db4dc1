#pragma once

#include "engine/Core/Ref.h"

#include <optional>
#include <string>

class CharacterInfo;
class ChatHistoryManager;
class IChatStoryController;

/// Saves the last message and the story state of an open chat.
class ChatSaveManager : public Referable {
public:
    /// In debug mode it does nothing.
    ChatSaveManager(const CharacterInfo& character, ChatHistoryManager& history,
                    const IChatStoryController& storyController, bool isDebugMode)
        : _character(character), _history(history), _storyController(storyController), _isDebugMode(isDebugMode) {}

    void SaveData(bool synchronizeImmediately);
    void SaveDataAndSynchronize() { SaveData(true); }
    /// Off during a date, because a date that is interrupted begins again.
    void SetAutoSaveEnabled(bool isEnabled) { _isAutoSaveEnabled = isEnabled; }
    /// Both are written to the chat's record at once, because a killed game doesn't close its chat.
    void SetLastMessageRead(bool isRead);
    void SetLastMessageText(std::string text);

private:
    const CharacterInfo& _character;
    ChatHistoryManager& _history;
    const IChatStoryController& _storyController;
    bool _isDebugMode;
    bool _isAutoSaveEnabled = true;
    std::optional<std::string> _lastMessageText;  ///< empty while there is no new message
    bool _isLastMessageRead = true;
};
