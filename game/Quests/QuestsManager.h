#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "game/Game.h"
#include "game/Quests/Quest.h"
#include "game/Quests/QuestsSettings.h"

class IStorage;
class ITimeManager;
struct QuestConfig;
struct QuestManagerData;
struct QuestsConfig;
struct QuestsFinalRewardData;

/// Chooses the quests of the day by the day of the week, replaces them at local midnight, and pays their rewards.
/// Rewards that aren't claimed by then are lost.
class QuestsManager : public Referable, public Disposable {
public:
    static constexpr const char* LogChannel = "QuestsManager";
    static constexpr const char* QuestsSettingsResourcesPath = "Settings/QuestsSettings";

    struct QuestsCount {
        int completed = 0;  ///< includes the claimed ones
        int claimed = 0;
        int total = 0;
    };

    QuestsManager(const QuestsConfig& config, const ITimeManager& time);
    /// Called once the managers exist whose events quests count. Before that, only the events may be used.
    void Init(IStorage& storage);
    /// Called every second.
    void Update();
    void Dispose() override;

    /// The list is valid until `OnQuestsActualized`. Keep a quest beyond that only by a `Ref`.
    const std::vector<Own<Quest>>& RegularQuests() const;
    Quest* TryGetQuestById(std::string_view id) const;
    const QuestConfig* TryGetQuestConfigById(std::string_view id) const;
    const QuestSettingsData* GetQuestSettingsById(const std::string& id) const;
    /// Logs an error and returns an empty text for a quest that isn't in today's list.
    std::string GetQuestLocalizedTitle(const std::string& id) const;
    /// Creates a quest for testers. It is never saved, can be claimed, and replaces the last one.
    const Quest& MakeCheatQuest(const Reward& reward, bool isCompleted);
    QuestsCount GetQuestsCount() const;
    virtual int CountCompletedNotClaimedQuests() const;
    /// The local midnight at which the day ends.
    Date ExpirationTimeForDaily() const;
    const QuestsFinalRewardData& FinalRewardData() const;
    bool IsFinalRewardReady() const;

    /// These two mark the reward as claimed, pay it and let it fly. They return false when there is nothing to claim.
    bool ClaimQuestReward(const std::string& id, std::string_view source = "quest_reward");
    bool ClaimFinalReward();

    /// Whether a completed quest shows a reminder. This is saved.
    bool CanShowNotifications() const;
    void SetCanShowNotifications(bool canShow);

    void NotifyOnFreeGemsCollected() { OnFreeGemsCollected(); }
    void NotifyOnDailyCompleted() { OnDailyCompleted(); }
    void NotifyOnNumOfCompletedQuestsChanged() { OnNumOfCompletedQuestsChanged(); }

    /// A quest was completed or claimed, or completed quests were dropped at midnight.
    Event<> OnNumOfCompletedQuestsChanged;
    /// A quest was completed by an action of the player.
    Event<> OnDailyCompleted;
    Event<> OnFreeGemsCollected;
    /// The list of the day was updated.
    Event<> OnQuestsActualized;

private:
    bool IsDayOver() const;
    int QuestDayOfWeek() const;
    void Actualize();
    void Deal(const QuestData& state);

    const QuestsConfig& _config;
    const ITimeManager& _time;
    const QuestsSettings _settings{QuestsSettingsResourcesPath};
    std::shared_ptr<QuestManagerData> _data;
    Own<Quest> _cheatQuest;
};
