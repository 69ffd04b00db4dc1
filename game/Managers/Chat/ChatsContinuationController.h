#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Ref.h"

class CharacterInfo;
class CharacterInfoDB;
class ChatsManager;

/// Stories are published chapter by chapter. This closes the chats that have nothing more to play, and opens them again
/// when there is more.
class ChatsContinuationController : public Referable {
public:
    static constexpr const char* LogChannel = "ChatsContinuationController";
    static constexpr int DefaultInactiveDurationMin = 120;

    /// Looks at all chats at once, and again whenever the catalogue has changed.
    ChatsContinuationController(ChatsManager& chatsManager, CharacterInfoDB& characterInfoDB);

    void ProcessPotentialContinuation();
    bool IsNextStoryChapterAvailable(const CharacterInfo& character) const;
    bool IsNextStoryChapterAvailableInEnglish(const CharacterInfo& character) const;
    bool IsLastStoryChapterCompleted(const CharacterInfo& character) const;
    int GetAvailableChaptersCount(const CharacterInfo& character) const;
    /// False, and a line in the log, for a dummy and for somebody who isn't in the catalogue.
    bool IsCharacterValid(const CharacterInfo& character) const;

private:
    void Continue(const CharacterInfo& character);
    void UpdateInactiveStatus(const CharacterInfo& character, Date onlineTime);
    void UpdateCharacterStatus(const CharacterInfo& character, Date onlineTime, bool isOffline);

    ChatsManager& _chatsManager;
    CharacterInfoDB& _characterInfoDB;
};
