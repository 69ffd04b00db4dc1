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

/// The wheels of fortune that turn while their event runs: for photos and for voices. Each time there are a few free
/// turns, then some for an advert, then some for gems. Their ids are those of the events; ask only for one of
/// `GetIds`.
class LiveOpsWheelOfFortuneManager : public GameMechanicsGroup {
public:
    static constexpr const char* LogChannel = "Live ops wheel of fortune";
    using SpinsGroup = LiveOpsWheelOfFortuneConfig::SpinsGroup;
    using SpinInfo = LiveOpsWheelOfFortuneConfig::SpinInfo;

    /// In the order in which they are offered.
    enum class SpinType { Free = 0, Ads = 1, Gems = 2 };
    static constexpr int Unlimited = -1;
    struct AvailableSpin {
        SpinType type = SpinType::Free;
        int left = 0;  ///< of its kind; 0 when there is none of any kind
    };

    LiveOpsWheelOfFortuneManager(GameBalance& balance, Storage& storage, EventManager& events,
                                 const SolvencyCohortManager& cohorts);
    /// A step of the start.
    static Task<> Build(Game& game);

    /// The next turn. When all are used up, the kind that came last.
    AvailableSpin GetAvailableSpinType(const std::string& id);
    bool HasSpinsAvailable(const std::string& id) { return GetAvailableSpinType(id).left != 0; }
    const std::vector<RewardWithProbability>& GetRewardsWithProbability(const std::string& id, SpinType type);
    bool NeedToShowMultipleSpinsButton(const std::string& id);
    int GetSpinPrice(const std::string& id, bool single);
    int GetMultipleSpinsAmount(const std::string& id) const { return _configs.Get(id)->multipleSpinsAmount; }
    /// A wheel that never rests shows no count.
    bool NeedsToShowSpinsLeft(const std::string& id);
    /// Of all kinds together.
    int GetSpinsLeftDisplayValue(const std::string& id);
    /// "7 turns left"
    std::string WriteSpinsLeft(const std::string& id);
    const std::string& GetAdPlacement(const std::string& id) const { return _adPlacements.Get(id); }

    /// The wheel for which an advert has been watched, but not turned yet: its next turn needs none.
    std::string FilmWatchedFor;

    BaseScreen& OpenSpinScreen(const std::string& id) const { return _mainScreens.CreateScreen(id); }
    /// Null while there is nothing to turn for.
    BaseEventPopup* TryShowingInfoPopupIfNeeded(const std::string& id);

    /// Takes the next turn, or several for gems, and pays what it brings; the price, too. Empty when there is none, or
    /// too few gems. An advert must have been watched before.
    std::vector<RewardWithIndex> TakeSpin(const std::string& id, bool single, const BaseScreen& screen);

private:
    struct LiveOpsWheelOfFortuneData {
        int freeSpinsClaimed = 0;
        int adsSpinsClaimed = 0;
        int paidSpinsClaimed = 0;
        std::string solvencyCohortOnStart;
        std::string liveOpsEndDate;  ///< tells one time from the next

        RECORD(LiveOpsWheelOfFortuneData, freeSpinsClaimed, adsSpinsClaimed, paidSpinsClaimed, solvencyCohortOnStart,
               liveOpsEndDate)
    };
    struct LiveOpsWheelsOfFortuneData {
        std::map<std::string, LiveOpsWheelOfFortuneData> wheelsData;

        RECORD(LiveOpsWheelsOfFortuneData, wheelsData)
        SAVE_ITEM("LiveOpsWheelsOfFortuneData")
    };
    /// One kind of turns: what the record says of it, and how many are taken.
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
