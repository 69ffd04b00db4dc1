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

/// Draws the sectors of the daily wheel and counts today's spins. The first spins of a day are free, the next ones cost
/// gems. `WheelOfFortuneScreen` turns the wheel and grants the rewards.
class WheelOfFortuneManager : public Referable, public ISwipesCardManager {
public:
    static constexpr const char* WheelOfFortuneId = "WHEEL_OF_FORTUNE";

    WheelOfFortuneManager(IStorage& storage, const ITimeManager& time, IBenefits& benefits,
                          const WheelOfFortuneConfig& config);
    /// A step of the start.
    static Task<> Build(Game& game);

    /// When false, the deck's card, the store's tile and the quest of the wheel are hidden, too.
    bool IsEnabled() const { return _config.isWheelOfFortuneEnabled; }
    bool IsFreeSpinAvailable();
    bool IsSpinAvailable();
    int GetSpinPrice() const { return _config.spinPrice; }
    /// The reward of a sector; empty for an index without a sector.
    std::optional<Reward> GetReward(int index) const;

    /// Draws the sector for the next spin. Call it before `IncrementOneSpin`: free and paid spins have different
    /// chances.
    int GetRewardIndex();
    void IncrementOneSpin();
    /// An advert was watched for a spin that hasn't started yet: the next free spin needs no advert.
    bool HasWatchedFilm = false;
    Event<> OnWheelOfFortuneUsed;

    /// Replaces a wheel screen that is already open.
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
