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

/// Deals the quests of the day by the day of the week, replaces them at the player's midnight, and pays for them. What
/// isn't claimed by then is gone.
class QuestsManager : public Referable, public Disposable {
public:
    static constexpr const char* LogChannel = "QuestsManager";
    static constexpr const char* QuestsSettingsResourcesPath = "Settings/QuestsSettings";

    struct QuestsCount {
        int completed = 0;  ///< with those that are claimed
        int claimed = 0;
        int total = 0;
    };

    QuestsManager(const QuestsConfig& config, const ITimeManager& time);
    /// After all managers to whose events quests listen have been built. Until then only the events may be used.
    void Init(IStorage& storage);
    /// Every second.
    void Update();
    void Dispose() override;

    /// Don't keep them beyond `OnQuestsActualized`, unless by a `Ref`.
    const std::vector<Own<Quest>>& RegularQuests() const;
    Quest* TryGetQuestById(std::string_view id) const;
    const QuestConfig* TryGetQuestConfigById(std::string_view id) const;
    const QuestSettingsData* GetQuestSettingsById(const std::string& id) const;
    /// "", and a line in the log, for one that isn't among today's.
    std::string GetQuestLocalizedTitle(const std::string& id) const;
    /// For testers: belongs to no day and is never saved, but can be claimed. It takes the place of the last one.
    const Quest& MakeCheatQuest(const Reward& reward, bool isCompleted);
    QuestsCount GetQuestsCount() const;
    virtual int CountCompletedNotClaimedQuests() const;
    /// The local midnight at which the day ends.
    Date ExpirationTimeForDaily() const;
    const QuestsFinalRewardData& FinalRewardData() const;
    bool IsFinalRewardReady() const;

    /// These two mark, pay and let the reward fly. False when there was nothing to claim, or not any more.
    bool ClaimQuestReward(const std::string& id, std::string_view source = "quest_reward");
    bool ClaimFinalReward();

    /// Whether a finished quest announces itself. Saved.
    bool CanShowNotifications() const;
    void SetCanShowNotifications(bool canShow);

    void NotifyOnFreeGemsCollected() { OnFreeGemsCollected(); }
    void NotifyOnDailyCompleted() { OnDailyCompleted(); }
    void NotifyOnNumOfCompletedQuestsChanged() { OnNumOfCompletedQuestsChanged(); }

    /// One was completed or claimed, or those that waited for their claim went with the day.
    Event<> OnNumOfCompletedQuestsChanged;
    /// Only by something that the player has just done.
    Event<> OnDailyCompleted;
    Event<> OnFreeGemsCollected;
    /// The day's list has been dealt.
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
