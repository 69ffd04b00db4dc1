#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Ref.h"
#include "game/DataClasses/Reminders/ReminderType.h"

#include <variant>

class Achievement;
class CharacterInfo;
class Quest;

/// Gems spent in the cashback event before and after the latest spending, and the event's goal.
struct CashbackLiveOpsProgressReminderData {
    int previousGemsCount = 0;
    int currentGemsCount = 0;
    int gemsGoal = 0;
};

/// A reward of a dating pass that was reached. `passType` is a `DatingPassManager::PassType`.
struct DatingPassReminderData {
    int passType = 0;
    int rewardIndex = 0;
};

/// A reminder in the queue or on the screen.
struct ReminderData {
    /// The subject, if the type needs one. Characters, quests and achievements can be destroyed meanwhile.
    using Subject = std::variant<std::monostate, Ref<const CharacterInfo>, Ref<const Quest>, Ref<const Achievement>,
                                 CashbackLiveOpsProgressReminderData, DatingPassReminderData>;

    ReminderType Type = ReminderType::QuestCompleted;
    Subject About;
    Date FireDateTime;                    ///< UTC; earliest time to show it
    double ExtendDisplayTimeSeconds = 0;  ///< added to the time that all plates stay

    /// Null when the subject has another type or no longer exists.
    template <class T>
    const T* TryGetReminderObject() const {
        constexpr bool isReference =
            std::same_as<T, CharacterInfo> || std::same_as<T, Quest> || std::same_as<T, Achievement>;
        if constexpr (isReference) {
            const auto* subject = std::get_if<Ref<const T>>(&About);
            return subject ? subject->Get() : nullptr;
        } else {
            return std::get_if<T>(&About);
        }
    }

    bool IsCharacterReminder() const {
        return Type == ReminderType::CharacterOnline || Type == ReminderType::ChatInterrupted;
    }
    bool IsCashbackLiveOpsReminder() const {
        return Type == ReminderType::CashbackLiveOpsProgress || Type == ReminderType::CashbackLiveOpsCompleted;
    }
};
