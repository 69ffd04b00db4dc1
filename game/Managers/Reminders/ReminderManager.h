#pragma once

#include "engine/Core/Ref.h"

#include <string>

class CharacterInfo;

/// The plates that remind the player of something, as the chats know them. They aren't built yet, so
/// `Game::ReminderManager()` is null.
class ReminderManager : public Referable {
public:
    virtual void AddCharacterOnlineReminder(const CharacterInfo& character) = 0;
    virtual void AddChatInterruptedReminder(const CharacterInfo& character) = 0;
    virtual void RemoveAllRemindersForCharacter(const std::string& characterId) = 0;
};
