#pragma once

#include "engine/Core/Ref.h"

#include <string>

class Achievement;
class CharacterInfo;
class Quest;

/// The plates that remind the player of something, as chats, quests and achievements know them. They aren't built yet,
/// so `Game::ReminderManager()` is null.
class ReminderManager : public Referable {
public:
    virtual void AddCharacterOnlineReminder(const CharacterInfo& character) = 0;
    virtual void AddChatInterruptedReminder(const CharacterInfo& character) = 0;
    virtual void RemoveAllRemindersForCharacter(const std::string& characterId) = 0;

    virtual void AddQuestCompletedReminder(const Quest&) {}
    virtual void CleanAllQuestReminders() {}
    virtual void AddAchievementCompletedReminder(const Achievement&) {}
    virtual void RemoveAllRemindersForAchievement(const std::string& /*achievementId*/) {}
};
