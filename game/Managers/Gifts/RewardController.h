#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "game/Managers/Gifts/BonusType.h"

#include <optional>

class ITimeManager;
struct RetentionBonusData;

/// What is free in the store: the gifts of the day and of the night, each once a day within its hours, and gems for a
/// film. It also knows what else is due when a session begins.
class RewardController : public Referable {
public:
    struct Interval {
        int startHour;
        int endHour;
    };

    explicit RewardController(const ITimeManager& time) : _time(time) {}

    /// As it was at the last refresh, at most a second ago.
    bool IsDailyRewardReady() const { return _isDailyRewardReady; }
    bool IsNightyRewardReady() const { return _isNightRewardReady; }
    bool IsGemsAdVideoReady() const { return _isGemsAdVideoReady; }
    /// 0 to 3.
    virtual int CountAvailableRewards() const;
    /// Every second.
    void RefreshBonusesStatus();

    bool IsRewardReadyCheck(BonusType type) const;
    bool IsRewardCollectedToday(BonusType type) const;
    /// These two say nothing of a gift that isn't configured.
    static std::optional<Interval> GetAllowedInterval(BonusType type);
    /// The next local time at which its hours begin.
    std::optional<Date> GetDailyBonusReadyTime(BonusType type) const;

    /// What it pays this player, and what it would pay with or without VIP.
    static int GetBonusGems(BonusType type);
    static int GetBonusGems(BonusType type, bool isVip);
    /// Marks it as taken and pays it, in one save. Gives the gems for the caller to fly; nothing when it isn't ready.
    std::optional<int> TryCollect(BonusType type);
    /// Whether the gifts are the larger ones.
    static bool IsVip();

    /// At the first start of a day. Gives the hours when there were any.
    std::optional<int> TryGrantVipDailyBooster();
    /// Early in the start: every save moves the player's last activity to now.
    void NoteAbsence();
    /// The present that this absence has earned, once; or null.
    const RetentionBonusData* TakeRetentionLevel();
    /// In the save that pays the present. Until then every start offers it again.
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
