#pragma once

#include "game/DataClasses/Reminders/ReminderData.h"

#include <vector>

/// Decides whether a reminder of one type can be queued, and whether it can be shown.
class IReminderValidator {
public:
    virtual ~IReminderValidator() = default;
    /// Asked before the reminder is added to the queue.
    virtual bool CanBeAdded(const ReminderData& reminder, const std::vector<ReminderData>& queue) const = 0;
    /// Asked when the reminder is due.
    virtual bool CanBeShowed(const ReminderData& reminder) const = 0;
};

/// The character must be online and no chat or date open. Each character has one reminder at most.
class CharacterReminderValidator : public IReminderValidator {
public:
    bool CanBeAdded(const ReminderData& reminder, const std::vector<ReminderData>& queue) const override;
    bool CanBeShowed(const ReminderData& reminder) const override;
};

/// The quest must not be claimed, and the activities page not be on top.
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

/// Not over the popup of the gifts, and only if there are gifts to compare.
class SubscriptionReminderValidator : public IReminderValidator {
public:
    bool CanBeAdded(const ReminderData& reminder, const std::vector<ReminderData>& queue) const override;
    bool CanBeShowed(const ReminderData& reminder) const override;
};

/// The event must still run, or its reward wait. Only one reminder of the event is queued.
class CashbackLiveOpsReminderValidator : public IReminderValidator {
public:
    bool CanBeAdded(const ReminderData& reminder, const std::vector<ReminderData>& queue) const override;
    bool CanBeShowed(const ReminderData& reminder) const override;
};

/// The reward must be reached and not claimed, whether the pass is bought or not.
class DatingPassReminderValidator : public IReminderValidator {
public:
    bool CanBeAdded(const ReminderData& reminder, const std::vector<ReminderData>& queue) const override;
    bool CanBeShowed(const ReminderData& reminder) const override;
};
