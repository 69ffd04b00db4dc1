#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/Managers/Deck/ISwipesCardManager.h"
#include "game/Managers/MiniGames/DailyCalendarConfig.h"

#include <map>
#include <memory>

class Game;
class ITimeManager;
class Storage;

/// A present for each day, to be taken on that day or on the next one. Seven in a week pay its Sunday once more. Days
/// are those of the player's own clock, at midnight.
class DailyCalendarManager : public Referable, public ISwipesCardManager {
public:
    static constexpr const char* LogChannel = "DailyCalendar";
    static constexpr const char* CardId = "DAILY_CALENDAR";

    enum class ClaimType { Free = 0, Ads = 1, Claimed = 2, Missed = 3, NotAvailableYet = 4 };

    DailyCalendarManager(Storage& storage, const ITimeManager& time, const DailyCalendarConfig& config);
    /// A step of the start.
    static Task<> Build(Game& game);

    /// Without weeks there is neither card nor tile nor page.
    bool IsEnabled() const { return !_config.weeks.empty(); }
    Date Today() const;

    // Days and weeks.
    static Date GetMonday(Date day);
    static Date GetSunday(Date day) { return GetMonday(day) + TimeSpan::Days(6); }
    /// The first and the last day of this month's page: whole weeks, and always the last day of the month before, which
    /// can still be taken on the first.
    std::pair<Date, Date> GetDisplayDays() const;

    // What can be done with a day.
    ClaimType GetClaimType(Date day) const;
    bool IsDayRewardClaimed(Date day) const;
    /// Whether the rest of its week is taken.
    bool CompletesWeek(Date day) const;
    /// No day of its week has been missed.
    bool IsStreakAvailable(Date day) const;
    static bool HasActivePass();
    /// What was taken keeps what it was taken with.
    bool HasPassForDay(Date day) const;

    // What it pays.
    std::vector<Reward> GetRewards(Date day) const;
    /// With what a full week adds, if taking this day completes it.
    std::vector<Reward> GetPayment(Date day) const;
    int GetStreakMultiplier(Date day) const;
    int GetPassMultiplier() const { return _config.calendarPassMultiplier; }
    const std::string& GetSubscriptionSku(bool discount) const;

    /// Gives what has been paid, for the caller to fly; nothing for a day that was taken before. The caller has asked
    /// whether it can be taken.
    std::vector<Reward> ClaimReward(Date day, bool withAds);
    Event<Date> OnDayStateChanged;
    /// A full week may bring an offer, which waits until its presents have flown.
    bool IsOfferDue() const;
    void OpenOfferIfDue();

    bool HasSeenStreakInfo() const;
    void SetHasSeenStreakInfo();

    void OpenScreen();
    void OpenMonthlyPassScreen(bool hasDiscount = false);

    std::string GetSwipesCardManagerId() const override { return CardId; }
    bool NeedToAddSwipeableCard() override;
    void SwipeableCardAdded() override;
    bool OnSwipeRightAndKeepOrRemoveCard() override;

private:
    struct DailyCalendarData;
    using DayMasks = std::map<std::string, std::uint32_t>;

    static bool HasBitForDay(const DayMasks& masks, Date day);
    static void SetBitForDay(DayMasks& masks, Date day);
    const DailyCalendarConfig::WeekRewards& WeekOf(Date day) const;
    void SetDayRewardClaimed(Date day);
    bool IsTimeForOffer(Date sunday) const;

    Storage& _storage;
    const ITimeManager& _time;
    const DailyCalendarConfig& _config;
    const std::shared_ptr<DailyCalendarData> _data;
    int _swipeableCardShownThisSession = 0;
};
