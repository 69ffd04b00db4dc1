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

/// The daily reward calendar. A day's reward can be claimed on that day or the next one; a full week pays its Sunday's
/// rewards again. Days begin at local midnight.
class DailyCalendarManager : public Referable, public ISwipesCardManager {
public:
    static constexpr const char* LogChannel = "DailyCalendar";
    static constexpr const char* CardId = "DAILY_CALENDAR";

    enum class ClaimType { Free = 0, Ads = 1, Claimed = 2, Missed = 3, NotAvailableYet = 4 };

    DailyCalendarManager(Storage& storage, const ITimeManager& time, const DailyCalendarConfig& config);
    /// A step of the start.
    static Task<> Build(Game& game);

    /// False without configured weeks: then the calendar's card, tile and page are hidden.
    bool IsEnabled() const { return !_config.weeks.empty(); }
    Date Today() const;

    // Days and weeks.
    static Date GetMonday(Date day);
    static Date GetSunday(Date day) { return GetMonday(day) + TimeSpan::Days(6); }
    /// The first and the last day of this month's page. It has whole weeks and always includes the last day of the
    /// month before, which can still be claimed on the first.
    std::pair<Date, Date> GetDisplayDays() const;

    // The state of a day.
    ClaimType GetClaimType(Date day) const;
    bool IsDayRewardClaimed(Date day) const;
    /// Whether all other days of its week are claimed.
    bool CompletesWeek(Date day) const;
    /// Whether no day of its week was missed.
    bool IsStreakAvailable(Date day) const;
    static bool HasActivePass();
    /// For a claimed day, whether it was claimed with the pass; for others, whether the pass is active.
    bool HasPassForDay(Date day) const;

    // The rewards of a day.
    std::vector<Reward> GetRewards(Date day) const;
    /// Includes the bonus of a full week if claiming this day completes it.
    std::vector<Reward> GetPayment(Date day) const;
    int GetStreakMultiplier(Date day) const;
    int GetPassMultiplier() const { return _config.calendarPassMultiplier; }
    const std::string& GetSubscriptionSku(bool discount) const;

    /// Grants the rewards and returns them for the caller to animate; empty for a claimed day. The caller checks before
    /// whether the day can be claimed. A full week may open an offer of the pass.
    std::vector<Reward> ClaimReward(Date day, bool withAds);
    Event<Date> OnDayStateChanged;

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
