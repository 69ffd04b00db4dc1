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

/// A reward of a dating pass that can be collected: `passType` is a `DatingPassManager::PassType`.
struct DatingPassReminderData {
    int passType = 0;
    int rewardIndex = 0;
};

/// One reminder that waits for its moment, or is being shown.
struct ReminderData {
    /// What it is about; nothing where its type says it all. People, quests and achievements may go meanwhile.
    using Subject = std::variant<std::monostate, Ref<const CharacterInfo>, Ref<const Quest>, Ref<const Achievement>,
                                 CashbackLiveOpsProgressReminderData, DatingPassReminderData>;

    ReminderType Type = ReminderType::QuestCompleted;
    Subject About;
    Date FireDateTime;                    ///< UTC; not shown before
    double ExtendDisplayTimeSeconds = 0;  ///< beyond what all plates stay

    /// Null when it is about something else, or about somebody who has gone.
    template <class T>
    const T* TryGetReminderObject() const {
        constexpr bool isSomebodys =
            std::same_as<T, CharacterInfo> || std::same_as<T, Quest> || std::same_as<T, Achievement>;
        if constexpr (isSomebodys) {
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
