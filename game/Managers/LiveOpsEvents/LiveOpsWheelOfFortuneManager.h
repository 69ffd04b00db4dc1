#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Task.h"
#include "game/Managers/LiveOpsEvents/LiveOpsWheelOfFortuneConfig.h"
#include "game/Storage/IStorage.h"
#include "game/Utils/GameMechanicsGroup/GameMechanicsGroupComponents.h"

#include <map>

class BaseEventPopup;
class EventManager;
class Game;
class GameBalance;
class SolvencyCohortManager;
class Storage;

/// The two event wheels of fortune, for photo tickets and for voice tickets. Each run of the event has some free spins,
/// then some for watching a rewarded video, then some for gems. A wheel's id is the id of its event; all operations
/// need one of `GetIds`.
class LiveOpsWheelOfFortuneManager : public GameMechanicsGroup {
public:
    static constexpr const char* LogChannel = "Live ops wheel of fortune";
    using SpinsGroup = LiveOpsWheelOfFortuneConfig::SpinsGroup;
    using SpinInfo = LiveOpsWheelOfFortuneConfig::SpinInfo;

    /// In the order in which they are offered.
    enum class SpinType { Free = 0, Ads = 1, Gems = 2 };
    DESCRIBE_NESTED_ENUM(SpinType, Free, Ads, Gems)
    static constexpr int Unlimited = -1;
    struct AvailableSpin {
        SpinType type = SpinType::Free;
        int left = 0;  ///< spins of this type; 0 when no spin of any type is left
    };

    LiveOpsWheelOfFortuneManager(GameBalance& balance, Storage& storage, EventManager& events,
                                 const SolvencyCohortManager& cohorts);
    /// A step of the start.
    static Task<> Build(Game& game);

    /// The next spin. When none is left, the last type that the wheel has.
    AvailableSpin GetAvailableSpinType(const std::string& id);
    bool HasSpinsAvailable(const std::string& id) { return GetAvailableSpinType(id).left != 0; }
    const std::vector<RewardWithProbability>& GetRewardsWithProbability(const std::string& id, SpinType type);
    bool NeedToShowMultipleSpinsButton(const std::string& id);
    int GetSpinPrice(const std::string& id, bool single);
    int GetMultipleSpinsAmount(const std::string& id) const { return _configs.Get(id)->multipleSpinsAmount; }
    /// False for a wheel with unlimited spins.
    bool NeedsToShowSpinsLeft(const std::string& id);
    /// The sum of all types.
    int GetSpinsLeftDisplayValue(const std::string& id);
    const std::string& GetAdPlacement(const std::string& id) const { return _adPlacements.Get(id); }

    /// The wheel whose rewarded video was watched, but which wasn't spun yet. Its next spin needs no video.
    std::string FilmWatchedFor;

    BaseScreen& OpenSpinScreen(const std::string& id) const { return _mainScreens.CreateScreen(id); }
    /// Null when the running event has no spin left.
    BaseEventPopup* TryShowingInfoPopupIfNeeded(const std::string& id);

    /// Spends the next spin, or several that cost gems, pays the price, and grants the rewards. Empty when no spin is
    /// left or the player has too few gems. A rewarded video must have been watched before.
    std::vector<RewardWithIndex> TakeSpin(const std::string& id, bool single, const BaseScreen& screen);

private:
    struct LiveOpsWheelOfFortuneData {
        int freeSpinsClaimed = 0;
        int adsSpinsClaimed = 0;
        int paidSpinsClaimed = 0;
        std::string solvencyCohortOnStart;
        std::string liveOpsEndDate;  ///< identifies the run of the event

        RECORD(LiveOpsWheelOfFortuneData, freeSpinsClaimed, adsSpinsClaimed, paidSpinsClaimed, solvencyCohortOnStart,
               liveOpsEndDate)
    };
    struct LiveOpsWheelsOfFortuneData {
        std::map<std::string, LiveOpsWheelOfFortuneData> wheelsData;

        RECORD(LiveOpsWheelsOfFortuneData, wheelsData)
        SAVE_ITEM("LiveOpsWheelsOfFortuneData")
    };
    /// One type of spin: its configuration, and how many are used.
    struct Kind {
        SpinType type;
        const SpinInfo& info;
        int& claimed;
        int Left() const { return info.spinsLimit < 0 ? Unlimited : std::max(0, info.spinsLimit - claimed); }
    };

    LiveOpsWheelOfFortuneData& GetData(const std::string& id) { return _data->wheelsData[id]; }
    const SpinsGroup& GetConfigForSolvency(const std::string& id);
    std::array<Kind, 3> GetKinds(const std::string& id);
    std::string WriteEndDate(const std::string& id) const;
    void OnEventStarted(const std::string& eventId);
    void ResetLiveOpsDataIfNeeded();

    bool TryBuyingSpin(const std::string& id, bool single, const BaseScreen& screen);
    std::vector<RewardWithIndex> TryAddingSpinReward(const std::string& id, bool single);

    Storage& _storage;
    EventManager& _events;
    const SolvencyCohortManager& _cohorts;
    const std::shared_ptr<LiveOpsWheelsOfFortuneData> _data;
    const GameMechanicsGroupSimpleCollection<const LiveOpsWheelOfFortuneConfig*> _configs;
    const GameMechanicsGroupScreens _infoPopups;
    const GameMechanicsGroupScreens _mainScreens;
    const GameMechanicsGroupSimpleCollection<std::string> _adPlacements;
    const GameMechanicsGroupSimpleCollection<std::string> _purchaseSources;
};
