#pragma once

#include "engine/Core/Ref.h"

#include <string>

class Achievement;
class CharacterInfo;
class Quest;

/// Gems spent in the cashback event before and after the latest spending, and the event's goal.
struct CashbackLiveOpsProgressReminderData : Referable {
    CashbackLiveOpsProgressReminderData(int previous, int current, int goal)
        : previousGemsCount(previous), currentGemsCount(current), gemsGoal(goal) {}

    int previousGemsCount;
    int currentGemsCount;
    int gemsGoal;
};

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

    virtual void AddCashbackLiveOpsProgressReminder(Ref<CashbackLiveOpsProgressReminderData>) {}
    virtual void AddCashbackLiveOpsCompleteReminder() {}
    virtual void CleanCashbackLiveOpsReminders() {}

    /// A reward of a dating pass can be collected: `passType` is a `DatingPassManager::PassType`.
    virtual void AddDatingPassReminder(int /*passType*/, int /*rewardIndex*/) {}
};
