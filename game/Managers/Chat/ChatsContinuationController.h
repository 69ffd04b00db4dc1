#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Ref.h"

class CharacterInfo;
class CharacterInfoDB;
class ChatsManager;

/// Stories are published chapter by chapter. Sets chats without further chapters offline, and reopens them when a new
/// chapter is published.
class ChatsContinuationController : public Referable {
public:
    static constexpr const char* LogChannel = "ChatsContinuationController";
    static constexpr int DefaultInactiveDurationMin = 120;

    /// Checks all chats now, and again whenever the catalogue has changed.
    ChatsContinuationController(ChatsManager& chatsManager, CharacterInfoDB& characterInfoDB);

    void ProcessPotentialContinuation();
    bool IsNextStoryChapterAvailable(const CharacterInfo& character) const;
    bool IsNextStoryChapterAvailableInEnglish(const CharacterInfo& character) const;
    bool IsLastStoryChapterCompleted(const CharacterInfo& character) const;
    int GetAvailableChaptersCount(const CharacterInfo& character) const;
    /// False for a dummy and for a character who isn't in the catalogue; both are logged.
    bool IsCharacterValid(const CharacterInfo& character) const;

private:
    void Continue(const CharacterInfo& character);
    void UpdateInactiveStatus(const CharacterInfo& character, Date onlineTime);
    void UpdateCharacterStatus(const CharacterInfo& character, Date onlineTime, bool isOffline);

    ChatsManager& _chatsManager;
    CharacterInfoDB& _characterInfoDB;
};
