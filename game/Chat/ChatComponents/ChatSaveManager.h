#pragma once

#include "engine/Core/Ref.h"

#include <optional>
#include <string>

class CharacterInfo;
class ChatHistoryManager;
class IChatStoryController;

/// Puts the last message and the state of the story of an open chat into their records.
class ChatSaveManager : public Referable {
public:
    /// In debug mode it does nothing.
    ChatSaveManager(const CharacterInfo& character, ChatHistoryManager& history,
                    const IChatStoryController& storyController, bool isDebugMode)
        : _character(character), _history(history), _storyController(storyController), _isDebugMode(isDebugMode) {}

    void SaveData(bool synchronizeImmediately);
    void SaveDataAndSynchronize() { SaveData(true); }
    /// Off during a date, whose place in the story isn't kept.
    void SetAutoSaveEnabled(bool isEnabled) { _isAutoSaveEnabled = isEnabled; }
    /// The chat's record has both at once: a game that is killed doesn't get to close its chat.
    void SetLastMessageRead(bool isRead);
    void SetLastMessageText(std::string text);

private:
    const CharacterInfo& _character;
    ChatHistoryManager& _history;
    const IChatStoryController& _storyController;
    bool _isDebugMode;
    bool _isAutoSaveEnabled = true;
    std::optional<std::string> _lastMessageText;  ///< nothing while nothing new was said
    bool _isLastMessageRead = true;
};
