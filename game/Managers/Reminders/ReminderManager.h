#pragma once

#include "engine/Core/Task.h"
#include "game/DataClasses/Reminders/ReminderData.h"
#include "game/Screens/BaseScreen.h"

#include <map>
#include <memory>
#include <string>
#include <vector>

class Game;
class IReminderValidator;
class ReminderRoot;
class SubscriptionReminderManager;

/// Queues reminders of what has just happened, and shows each as a plate over the current screen. A validator checks a
/// reminder when it is added and again when it is due; one that isn't valid any more is dropped. Plates come one at a
/// time, and only after the greetings.
class ReminderManager : public Referable {
public:
    static constexpr const char* LogChannel = "ReminderManager";

    /// Without a root no plate is shown.
    explicit ReminderManager(ReminderRoot* root = nullptr);
    ~ReminderManager() override;
    static Task<> Build(Game& game);
    /// Called every second.
    void Update();
    /// After the account was deleted, shows no more plates.
    void StopForGood();

    virtual void AddCharacterOnlineReminder(const CharacterInfo& character);
    virtual void AddChatInterruptedReminder(const CharacterInfo& character);
    virtual void AddQuestCompletedReminder(const Quest& quest);
    virtual void AddAchievementCompletedReminder(const Achievement& achievement);
    virtual void AddVipSubscriptionReminder();
    virtual void AddCashbackLiveOpsProgressReminder(const CashbackLiveOpsProgressReminderData& progress);
    virtual void AddCashbackLiveOpsCompleteReminder();
    /// `passType` is a `DatingPassManager::PassType`.
    virtual void AddDatingPassReminder(int passType, int rewardIndex);

    // These remove queued reminders. A plate on the screen stays.
    virtual void RemoveAllRemindersForCharacter(const std::string& characterId);
    virtual void RemoveAllRemindersForAchievement(const std::string& achievementId);
    virtual void CleanAllQuestReminders();
    virtual void CleanCashbackLiveOpsReminders();

    /// The strictest value of all open screens.
    static BaseScreen::Reminders AllowedReminders();
    /// Null in a manager that wasn't made by `Build`.
    ::SubscriptionReminderManager* SubscriptionReminderManager() const { return _subscriptionReminderManager.Get(); }

private:
    void AddReminder(ReminderType type, ReminderData::Subject about = {});
    bool CanShowReminder(const ReminderData& reminder) const;
    void FollowClock(Date now);
    void OnCharactersListChanged();

    Ref<ReminderRoot> _reminderRoot;
    std::vector<ReminderData> _reminderQueue;  ///< ordered by date
    std::map<ReminderType, std::shared_ptr<const IReminderValidator>> _validators;
    Date _nextReminderShowTimeStamp;
    Date _lastUpdate;
    Own<::SubscriptionReminderManager> _subscriptionReminderManager;
};
