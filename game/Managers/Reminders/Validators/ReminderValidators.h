#pragma once

#include "game/DataClasses/Reminders/ReminderData.h"

#include <vector>

/// Knows when one kind of reminder is worth a plate.
class IReminderValidator {
public:
    virtual ~IReminderValidator() = default;
    /// Asked when it is about to wait behind those in the queue.
    virtual bool CanBeAdded(const ReminderData& reminder, const std::vector<ReminderData>& queue) const = 0;
    /// Asked when it is due.
    virtual bool CanBeShowed(const ReminderData& reminder) const = 0;
};

/// A person is online, and the player isn't in a chat: one reminder for each person.
class CharacterReminderValidator : public IReminderValidator {
public:
    bool CanBeAdded(const ReminderData& reminder, const std::vector<ReminderData>& queue) const override;
    bool CanBeShowed(const ReminderData& reminder) const override;
};

/// Its reward still waits, and the list of quests isn't what the player looks at.
class QuestReminderValidator : public IReminderValidator {
public:
    bool CanBeAdded(const ReminderData& reminder, const std::vector<ReminderData>& queue) const override;
    bool CanBeShowed(const ReminderData& reminder) const override;
};

class AchievementReminderValidator : public IReminderValidator {
public:
    bool CanBeAdded(const ReminderData& reminder, const std::vector<ReminderData>& queue) const override;
    bool CanBeShowed(const ReminderData& reminder) const override;
};

/// Not beside the gifts themselves, and not while there are none to compare.
class SubscriptionReminderValidator : public IReminderValidator {
public:
    bool CanBeAdded(const ReminderData& reminder, const std::vector<ReminderData>& queue) const override;
    bool CanBeShowed(const ReminderData& reminder) const override;
};

/// How far the gems are on their way home, and that they come. Only the latest news of it wait.
class CashbackLiveOpsReminderValidator : public IReminderValidator {
public:
    bool CanBeAdded(const ReminderData& reminder, const std::vector<ReminderData>& queue) const override;
    bool CanBeShowed(const ReminderData& reminder) const override;
};

/// Its reward is reached and not taken yet, whether the pass is bought or not.
class DatingPassReminderValidator : public IReminderValidator {
public:
    bool CanBeAdded(const ReminderData& reminder, const std::vector<ReminderData>& queue) const override;
    bool CanBeShowed(const ReminderData& reminder) const override;
};
