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

/// Reminds of what has just happened, with a plate over whatever is open. Each reminder is looked at twice, when it is
/// added and when it is due; what isn't worth a plate any more is dropped. Nothing comes before the greetings are over,
/// and then one plate at a time.
class ReminderManager : public Referable {
public:
    static constexpr const char* LogChannel = "ReminderManager";

    /// Without a root nothing is ever shown.
    explicit ReminderManager(ReminderRoot* root = nullptr);
    ~ReminderManager() override;
    static Task<> Build(Game& game);
    /// Every second.
    void Update();
    /// The account has been deleted: nothing leads back into a game that keeps nothing.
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

    // These take back what waits. A plate that is seen stays.
    virtual void RemoveAllRemindersForCharacter(const std::string& characterId);
    virtual void RemoveAllRemindersForAchievement(const std::string& achievementId);
    virtual void CleanAllQuestReminders();
    virtual void CleanCashbackLiveOpsReminders();

    /// The strictest answer of all open screens.
    static BaseScreen::Reminders AllowedReminders();
    /// What the gifts have brought; null in a manager that was never built.
    ::SubscriptionReminderManager* SubscriptionReminderManager() const { return _subscriptionReminderManager.Get(); }

private:
    void AddReminder(ReminderType type, ReminderData::Subject about = {});
    bool CanShowReminder(const ReminderData& reminder) const;
    void FollowClock(Date now);
    void OnCharactersListChanged();

    Ref<ReminderRoot> _reminderRoot;
    std::vector<ReminderData> _reminderQueue;  ///< the earliest first
    std::map<ReminderType, std::shared_ptr<const IReminderValidator>> _validators;
    Date _nextReminderShowTimeStamp;
    Date _lastUpdate;
    Own<::SubscriptionReminderManager> _subscriptionReminderManager;
};
