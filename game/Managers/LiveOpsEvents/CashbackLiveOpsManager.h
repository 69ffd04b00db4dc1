#pragma once

#include "game/Analytics/SolvencyCohortConfig.h"
#include "game/Managers/Offers/IGetUpdaterForShowcase.h"
#include "game/Managers/Offers/ITimerHandler.h"
#include "game/Storage/IStorage.h"

class BaseEventPopup;
class EventManager;
class Storage;
enum class GemsSpentReason;

/// The cashback event: a player who spends enough gems while it runs gets some of them back when it ends, and a gift.
/// The goal and the reward depend on the player's payer cohort at its start. The reward waits until it is collected.
class CashbackLiveOpsManager : public Referable, public ITimerHandler, public IGetUpdaterForShowcase {
public:
    /// Must be built before the first update of the running events, so that it notices an event that ended while the
    /// game was closed.
    CashbackLiveOpsManager(EventManager& events, Storage& storage);
    ~CashbackLiveOpsManager() override;

    bool IsEventActive() const;
    int GemsSpent() const { return _data->gemsSpent; }
    int GetGemsGoal() const;
    bool IsGoalReached() const { return GemsSpent() >= GetGemsGoal(); }
    bool HasUnclaimedReward() const;
    /// Stays true between the end of the event and the tick that grants the reward.
    bool ShouldDisplayPlate() const;

    struct Promise {
        int Gems = 0;
        std::vector<Reward> Others;  ///< the gift
    };
    Promise GetRewardsForUI() const;
    /// The gems that are still to be spent; the whole goal when it is reached or the event doesn't run.
    int GetGemsGoalForUI() const;
    /// All uncollected rewards, as they will be paid.
    std::vector<Reward> GetUnclaimedRewards() const;
    void ClaimReward();

    /// Sent once in each run of the event.
    void TrySendFirstShowAnalytics();
    /// Null when the topmost screen doesn't allow it yet.
    BaseEventPopup* OpenPopup() const;

    TimeSpan GetTimer() const override;
    const char* StoreAndShowcaseItemName() const override;
    int GetUpdater() const override;
    std::vector<Event<>*> UpdateEvents() override { return {&OnAllRewardCollected}; }

    /// More gems were counted.
    Event<> OnProgress;
    Event<> OnAllRewardCollected;

private:
    using Plan = SolvencyCohortConfig::CashbackLiveOpsConfigItem;

    struct CashbackLiveOpsData {
        int gemsSpent = 0;
        std::vector<Reward> unclaimedReward;
        std::vector<Reward> unclaimedAdditionalReward;
        bool firstShowAnalyticsSent = false;
        std::string cachedCohortId;
        int cachedGemsGoal = 0;    ///< the goal that earned the waiting rewards
        std::optional<Plan> plan;  ///< as published when the event began; empty in old saves
        Date eventStart;           ///< as published; another one means another event

        RECORD(CashbackLiveOpsData, gemsSpent, unclaimedReward, unclaimedAdditionalReward, firstShowAnalyticsSent,
               cachedCohortId, cachedGemsGoal, plan, eventStart)
        SAVE_ITEM("CashbackLiveOpsData")
    };

    const Plan& GetPlan() const;
    void OnLiveOpsEventStarted(const std::string& eventName);
    void OnLiveOpsEventEnded(const std::string& eventName);
    void OnGemsSpent(int gemsCount, GemsSpentReason reason);
    void Remind(int previousGemsCount);

    EventManager& _events;
    Storage& _storage;
    const std::shared_ptr<CashbackLiveOpsData> _data;
};
