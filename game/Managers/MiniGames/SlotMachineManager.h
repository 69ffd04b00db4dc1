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

/// "Three alike": a few turns a day for a stake of gems. It draws, pays and saves at once; `SlotMachineScreen` only
/// plays that back.
class SlotMachineManager : public Referable, public ITimerHandler {
public:
    static constexpr const char* PurchaseSourceInfoType = "slot_machine_for_hard_currency";

    SlotMachineManager(const SlotMachineConfig& config, Storage& storage, Player& player, const ITimeManager& time,
                       ScreenManager& screens, AnalyticsController& analytics);
    /// A step of the start.
    static Task<> Build(Game& game);

    const SlotMachineConfig& Config;
    /// Some time after the first start of all; it doesn't begin while somebody plays.
    const bool IsActive;

    void Update() { ResetSpinsIfNeeded(); }
    /// A new day has come.
    Event<> OnSpinsReset;

    bool HasFreeSpin() const;
    int GetPaidSpinsLeft() const;
    int GetTotalSpinsLeft() const { return GetPaidSpinsLeft() + (HasFreeSpin() ? 1 : 0); }
    bool HasSpinsAvailable() const { return GetTotalSpinsLeft() > 0; }
    /// 0 until the first win.
    int GetPreviousWinGems() const;
    int GetFreeSpinStake() const;
    TimeSpan GetResetTimer() const;
    /// Until there are turns again.
    TimeSpan GetTimer() const override;

    /// For the greetings: once.
    BaseScreen* ShowInfoPopupIfNeeded();

    int GetInitialStake() const;
    bool CanSpin(int stake) const { return HasFreeSpin() || CanMakePaidSpin(stake); }
    bool CanMakePaidSpin(int stake) const;
    /// The result's index; nothing when there are too few gems, and then a store has opened.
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
