#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Record.h"

#include <memory>
#include <string>
#include <vector>

class ITimeManager;

/// The conditions that open a locked placement.
namespace AdPlacementLockTypes {
inline constexpr const char* DailyBonusCollected = "daily_bonus";
inline constexpr const char* SecondChatStarted = "second_chat";
}  // namespace AdPlacementLockTypes

/// A placement for adverts with its daily limit, cooldown and rewards. Its days are UTC days.
class AdPlacement {
public:
    struct PlacementConfig {
        static constexpr int Unlimited = -1;

        std::string Name;
        int MaxPerDay = Unlimited;  ///< 0 disables the placement
        int CooldownMinutes = 0;
        std::vector<int> Rewards;  ///< for the views of one day; starts again after the last one
        std::string LockType;

        static PlacementConfig Disabled(std::string name) { return {std::move(name), 0, 0, {}, ""}; }
        bool Enabled() const { return MaxPerDay != 0; }
        TimeSpan GetCooldown() const { return TimeSpan::Minutes(CooldownMinutes); }

        RECORD(PlacementConfig, Name, MaxPerDay, CooldownMinutes, Rewards, LockType)
    };
    struct PlacementState {
        int ViewedCount = 0;  ///< on the day of the last view
        Date LastViewed;
        int TryToShowPerSessionCount = 0;
        int ViewedPerSessionCount = 0;

        void Reset() { *this = {}; }

        RECORD(PlacementState, ViewedCount, LastViewed)
        static constexpr const char* SaveName = "PlacementState";
    };

    /// Disabled until it gets a configuration.
    AdPlacement(const ITimeManager& time, std::shared_ptr<PlacementState> state)
        : _time(time), _state(std::move(state)) {}

    static bool HasAnyViewsLeftToday(const PlacementState& state, int maxPerDay, Date currentDate);
    static void SetStateViewed(PlacementState& state, Date currentDate);
    /// Resets the daily counters on a new day.
    static void RefreshStateViewed(PlacementState& state, Date currentDate);

    PlacementState& State() const { return *_state; }
    void SetConfig(PlacementConfig config) { _config = std::move(config); }
    const std::string& GetName() const { return _config.Name; }
    int MaxPerDay() const { return _config.MaxPerDay; }
    const std::string& GetLockType() const { return _config.LockType; }

    int ViewsToday() const;
    void SetViewed();
    void RefreshViewed();
    /// Negative once the cooldown is over.
    TimeSpan GetCooldownRemainingTime() const;
    bool IsReady() const { return _config.Enabled() && GetCooldownRemainingTime() <= TimeSpan{}; }
    /// The reward of the next view.
    int GetReward() const;

private:
    const ITimeManager& _time;
    PlacementConfig _config = PlacementConfig::Disabled("");
    std::shared_ptr<PlacementState> _state;
};
