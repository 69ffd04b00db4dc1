#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/Offers/IGetUpdaterForShowcase.h"
#include "game/Managers/Offers/ITimerHandler.h"
#include "game/Storage/IStorage.h"

class BaseEventPopup;
class EventManager;
class Storage;
enum class GemsSpentReason;

/// Gems that come home: who spends enough of them while this event runs gets some back when it is over, and a gift. How
/// many it takes depends on the player's cohort at its start. What has come back waits until it is collected.
class CashbackLiveOpsManager : public Referable, public ITimerHandler, public IGetUpdaterForShowcase {
public:
    /// Before the events are looked over for the first time, so that one that has ended meanwhile is paid.
    CashbackLiveOpsManager(EventManager& events, Storage& storage);
    ~CashbackLiveOpsManager() override;

    bool IsEventActive() const;
    int GemsSpent() const { return _data->gemsSpent; }
    int GetGemsGoal() const;
    bool IsGoalReached() const { return GemsSpent() >= GetGemsGoal(); }
    bool HasUnclaimedReward() const;
    /// Also in the moment between its end and the tick that brings the reward.
    bool ShouldDisplayPlate() const;

    struct Promise {
        int Gems = 0;
        std::vector<Reward> Others;  ///< in the gift
    };
    Promise GetRewardsForUI() const;
    /// What is still to be spent, or all of it.
    int GetGemsGoalForUI() const;
    /// All that waits, as it will be paid.
    std::vector<Reward> GetUnclaimedRewards() const;
    void ClaimReward();

    /// Once for each time that the event runs.
    void TrySendFirstShowAnalytics();
    /// Null when it has to wait for the topmost screen.
    BaseEventPopup* OpenPopup() const;

    TimeSpan GetTimer() const override;
    const char* StoreAndShowcaseItemName() const override;
    int GetUpdater() const override;
    std::vector<Event<>*> UpdateEvents() override { return {&OnAllRewardCollected}; }

    /// More gems count.
    Event<> OnProgress;
    Event<> OnAllRewardCollected;

private:
    struct CashbackLiveOpsData {
        int gemsSpent = 0;
        std::vector<Reward> unclaimedReward;
        std::vector<Reward> unclaimedAdditionalReward;
        bool firstShowAnalyticsSent = false;
        std::string cachedCohortId;
        int cachedGemsGoal = 0;  ///< for which the waiting rewards are

        RECORD(CashbackLiveOpsData, gemsSpent, unclaimedReward, unclaimedAdditionalReward, firstShowAnalyticsSent,
               cachedCohortId, cachedGemsGoal)
        SAVE_ITEM("CashbackLiveOpsData")
    };

    void OnLiveOpsEventStarted(const std::string& eventName);
    void OnLiveOpsEventEnded(const std::string& eventName);
    void OnGemsSpent(int gemsCount, GemsSpentReason reason);
    void Remind(int previousGemsCount);

    EventManager& _events;
    Storage& _storage;
    const std::shared_ptr<CashbackLiveOpsData> _data;
};
