#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/Managers/Deck/ISwipesCardManager.h"
#include "game/Managers/MiniGames/WheelOfFortuneConfig.h"

#include <memory>

class Game;
class IStorage;
class ITimeManager;
struct IBenefits;

/// The daily wheel: its sectors, its draw, and how often it may be turned today. The first turns of a day are free, and
/// the next ones cost gems. `WheelOfFortuneScreen` turns it and pays.
class WheelOfFortuneManager : public Referable, public ISwipesCardManager {
public:
    static constexpr const char* WheelOfFortuneId = "WHEEL_OF_FORTUNE";

    WheelOfFortuneManager(IStorage& storage, const ITimeManager& time, IBenefits& benefits,
                          const WheelOfFortuneConfig& config);
    /// A step of the start.
    static Task<> Build(Game& game);

    /// Without it there is neither card nor tile nor quest.
    bool IsEnabled() const { return _config.IsPlayable(); }
    bool IsFreeSpinAvailable();
    bool IsSpinAvailable();
    int GetSpinPrice() const { return _config.spinPrice; }
    /// What a sector pays; nothing beyond the last one.
    std::optional<Reward> GetReward(int index) const;

    /// The sector that wins the next turn. Ask before you count it: free and paid turns have other chances.
    int GetRewardIndex();
    void IncrementOneSpin();
    /// A film has been watched for a turn that hasn't begun yet: the next free one needs none.
    bool HasWatchedFilm = false;
    Event<> OnWheelOfFortuneUsed;

    /// In place of one that is open already.
    void OpenScreen();

    std::string GetSwipesCardManagerId() const override { return WheelOfFortuneId; }
    bool NeedToAddSwipeableCard() override;
    void SwipeableCardAdded() override;
    bool OnSwipeRightAndKeepOrRemoveCard() override;

private:
    struct WheelOfFortuneManagerData;

    void UpdateDailyLimit();
    void ResetDailyCountersIfNeed();
    bool IsNotDailyShownLimitAchieved();
    bool IsFirstShownTimerComplete() const;

    const ITimeManager& _time;
    const IBenefits& _benefits;
    const WheelOfFortuneConfig& _config;
    const std::shared_ptr<WheelOfFortuneManagerData> _data;
    int _freeSpinsLimit = 0;
    int _cardSessionShownCounter = 0;
};
