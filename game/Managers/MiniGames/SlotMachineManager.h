#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/Managers/MiniGames/SlotMachineConfig.h"
#include "game/Managers/Offers/ITimerHandler.h"

#include <memory>

class AnalyticsController;
class BaseScreen;
class Game;
class ITimeManager;
class Player;
class ScreenManager;
class Storage;

/// Runs "Three alike": a few spins a day for a stake of gems. The result is drawn, paid and saved at once;
/// `SlotMachineScreen` only shows it.
class SlotMachineManager : public Referable, public ITimerHandler {
public:
    static constexpr const char* PurchaseSourceInfoType = "slot_machine_for_hard_currency";

    SlotMachineManager(const SlotMachineConfig& config, Storage& storage, Player& player, const ITimeManager& time,
                       ScreenManager& screens, AnalyticsController& analytics);
    /// A step of the start.
    static Task<> Build(Game& game);

    const SlotMachineConfig& Config;
    /// True some time after the installation. Decided once a start, so it never changes during play.
    const bool IsActive;

    void Update() { ResetSpinsIfNeeded(); }
    /// The day's spins are available again.
    Event<> OnSpinsReset;

    bool HasFreeSpin() const;
    int GetPaidSpinsLeft() const;
    int GetTotalSpinsLeft() const { return GetPaidSpinsLeft() + (HasFreeSpin() ? 1 : 0); }
    bool HasSpinsAvailable() const { return GetTotalSpinsLeft() > 0; }
    /// The gems of the last win; 0 until the first one.
    int GetPreviousWinGems() const;
    int GetFreeSpinStake() const;
    TimeSpan GetResetTimer() const;
    /// Counts down only while no spins are left.
    TimeSpan GetTimer() const override;

    /// For the greetings. Opens the popup once.
    BaseScreen* ShowInfoPopupIfNeeded();

    int GetInitialStake() const;
    bool CanSpin(int stake) const { return HasFreeSpin() || CanMakePaidSpin(stake); }
    bool CanMakePaidSpin(int stake) const;
    /// The result's index. Empty when there are too few gems: then the mini store has opened.
    std::optional<int> MakePaidSpin(int stake);
    int MakeFreeSpin();

private:
    struct SlotMachineData;

    void ResetSpinsIfNeeded();
    int MakeSpinWithStake(int stake, bool isFreeSpin);

    Storage& _storage;
    Player& _player;
    const ITimeManager& _time;
    ScreenManager& _screens;
    AnalyticsController& _analytics;
    const std::shared_ptr<SlotMachineData> _data;
};
