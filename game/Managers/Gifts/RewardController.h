#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "game/Managers/Gifts/BonusType.h"

#include <optional>

class ITimeManager;
struct RetentionBonusData;

/// Controls the free gifts: the daily and the night gift, each once a day within its hours, and the gems for a rewarded
/// video. It also grants the VIP's daily booster and finds the present after an absence.
class RewardController : public Referable {
public:
    struct Interval {
        int startHour;
        int endHour;
    };

    explicit RewardController(const ITimeManager& time) : _time(time) {}

    /// These three are updated once a second.
    bool IsDailyRewardReady() const { return _isDailyRewardReady; }
    bool IsNightyRewardReady() const { return _isNightRewardReady; }
    bool IsGemsAdVideoReady() const { return _isGemsAdVideoReady; }
    /// From 0 to 3, for the badge of the store.
    virtual int CountAvailableRewards() const;
    /// Called every second.
    void RefreshBonusesStatus();

    bool IsRewardReadyCheck(BonusType type) const;
    bool IsRewardCollectedToday(BonusType type) const;
    /// These two return nothing for a gift that isn't configured.
    static std::optional<Interval> GetAllowedInterval(BonusType type);
    /// The next local time at which the gift can be claimed.
    std::optional<Date> GetDailyBonusReadyTime(BonusType type) const;

    /// The gems for this player, and below those with or without VIP.
    static int GetBonusGems(BonusType type);
    static int GetBonusGems(BonusType type, bool isVip);
    /// Marks the gift as claimed and pays it, in one save. Returns the gems to fly, or nothing when it isn't ready.
    std::optional<int> TryCollect(BonusType type);
    /// Whether the player gets the larger gifts of VIP.
    static bool IsVip();

    /// Pays at the first start of a day. Returns the hours that were granted.
    std::optional<int> TryGrantVipDailyBooster();
    /// Must run early in the start, because every save sets the last activity to the current time.
    void NoteAbsence();
    /// The present for the absence that was noted, or null. The next call returns null.
    const RetentionBonusData* TakeRetentionLevel();
    /// Called in the save that pays the present. Until then, every start offers the present again.
    static void ForgetAbsence();

    Event<> OnGemsAdVideoStatusChange;
    Event<> OnDailyRewardStatusChange;
    Event<> OnNightRewardStatusChange;

private:
    const ITimeManager& _time;
    TimeSpan _absence;
    bool _isDailyRewardReady = false;
    bool _isNightRewardReady = false;
    bool _isGemsAdVideoReady = false;
};
