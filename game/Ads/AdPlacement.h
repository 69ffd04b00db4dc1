#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Record.h"

#include <memory>
#include <string>
#include <vector>

class ITimeManager;

/// What a player has to have done before a placement opens.
namespace AdPlacementLockTypes {
inline constexpr const char* DailyBonusCollected = "daily_bonus";
inline constexpr const char* SecondChatStarted = "second_chat";
}  // namespace AdPlacementLockTypes

/// One place for adverts: how often it may show one, what that pays, and how often it has. Its days are those of UTC.
class AdPlacement {
public:
    struct PlacementConfig {
        static constexpr int Unlimited = -1;

        std::string Name;
        int MaxPerDay = Unlimited;  ///< 0 switches it off
        int CooldownMinutes = 0;
        std::vector<int> Rewards;  ///< for the views of a day, round and round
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

    /// Switched off, until it gets a row.
    AdPlacement(const ITimeManager& time, std::shared_ptr<PlacementState> state)
        : _time(time), _state(std::move(state)) {}

    static bool HasAnyViewsLeftToday(const PlacementState& state, int maxPerDay, Date currentDate);
    static void SetStateViewed(PlacementState& state, Date currentDate);
    /// A new day begins at nought.
    static void RefreshStateViewed(PlacementState& state, Date currentDate);

    PlacementState& State() const { return *_state; }
    void SetConfig(PlacementConfig config) { _config = std::move(config); }
    const std::string& GetName() const { return _config.Name; }
    int MaxPerDay() const { return _config.MaxPerDay; }
    const std::string& GetLockType() const { return _config.LockType; }

    int ViewsToday() const;
    void SetViewed();
    void RefreshViewed();
    /// Negative once it is over.
    TimeSpan GetCooldownRemainingTime() const;
    bool IsReady() const { return _config.Enabled() && GetCooldownRemainingTime() <= TimeSpan{}; }
    /// For the next view.
    int GetReward() const;

private:
    const ITimeManager& _time;
    PlacementConfig _config = PlacementConfig::Disabled("");
    std::shared_ptr<PlacementState> _state;
};
