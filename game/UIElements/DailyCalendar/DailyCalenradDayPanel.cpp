/*
 * Shows one day of the calendar and lets the player claim its rewards. `UpdateState` asks the
 * calendar manager for the day's claim type and derives everything from it: which background is
 * active, the ink colour, the rewards and the status line. A click goes through `Claim`, which
 * checks the type again and may show an advert first, and ends in `ClaimRewards`. The panel stores
 * no claim state of its own, so it has to be updated after the calendar changes.
 */
#include "game/UIElements/DailyCalendar/DailyCalenradDayPanel.h"

#include "engine/Motion/Tween.h"
#include "game/Ads/AdManager.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/PopUps/MiniGames/DailyCalendarStreakInfoPopup.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(DailyCalenradDayPanel)

using ClaimType = DailyCalendarManager::ClaimType;

static constexpr float FarAlpha = 0.5f;
static constexpr float PastAlpha = 0.35f;
static constexpr float SwingDegrees = 15;
static constexpr double SwingSeconds = 0.9;
static constexpr double SecondsBeforeSwing = 2;

// The types for which a click leads to a claim; `Ads` may need an advert first.
static bool CanBeTaken(ClaimType type) {
    return type == ClaimType::Free || type == ClaimType::Ads;
}

void DailyCalenradDayPanel::OnCreate() {
    // `_day` is read at the click, so the handler stays right when `SetDay` gives the panel
    // another date.
    _claimButton->OnClick.Add(this, [this] { Claim(_day); });
    _streakButton->OnClick.Add(this, [this] {
        // The swing draws attention to the explanation, which is being opened now.
        Tweens::KillOf(_gift->GetObject(), true);
        Game::ScreenManager()->CreateScreen<DailyCalendarStreakInfoPopup>();
    });
}

void DailyCalenradDayPanel::SetDay(Date day) {
    _day = day;
    UpdateState();
}

void DailyCalenradDayPanel::UpdateState() {
    const DailyCalendarManager& calendar = *Game::DailyCalendarManager();
    const ClaimType type = calendar.GetClaimType(_day);
    const Date today = calendar.Today();
    // The first three types decide the look alone. What remains can be claimed, and there the date
    // decides: today has its own look, and any other day gets `_yesterday`.
    const Object* look = type == ClaimType::Claimed           ? _claimed.Get()
                         : type == ClaimType::Missed          ? _missed.Get()
                         : type == ClaimType::NotAvailableYet ? _later.Get()
                         : _day == today                      ? _today.Get()
                                                              : _yesterday.Get();
    for (const auto& one : {_claimed, _missed, _today, _yesterday, _later})
        one->SetActive(one == look);

    // Days that can be claimed and tomorrow stand out; later ones are drawn in a quieter ink and
    // with a paler gift.
    const bool isNear = CanBeTaken(type) || IsTomorrow();
    const Color ink = Style::FindColor(type == ClaimType::Claimed  ? "Pine"
                                       : type == ClaimType::Missed ? "OffText"
                                       : look == _today            ? "White"
                                       : isNear                    ? "Ink"
                                                                   : "Quiet");
    _dayText->SetText(std::to_string(_day.Day()));
    // One ink for all texts and icons keeps them readable on the background chosen above.
    for (const auto& text : {_dayText, _amountText, _statusText, _streakText})
        text->SetColor(ink);
    for (const auto& reward : _rewards)
        reward->SetInk(ink);
    _adsIcon->SetColor(ink);
    _timerIcon->SetColor(ink);
    const bool isPast = type == ClaimType::Claimed || type == ClaimType::Missed;
    // The past is checked first: a claimed or missed day gets 0.35, a near one 1 and a distant one
    // 0.5.
    _gift->SetAlpha(isPast ? PastAlpha : isNear ? 1 : FarAlpha);
    ShowRewards(type);
    ShowStatus(type);
}

bool DailyCalenradDayPanel::IsTomorrow() const {
    return _day == Game::DailyCalendarManager()->Today() + TimeSpan::Days(1);
}

void DailyCalenradDayPanel::ShowRewards(ClaimType type) {
    const DailyCalendarManager& calendar = *Game::DailyCalendarManager();
    // Day 0 is Sunday, the last day of the row, and the only one on which a streak multiplies the
    // rewards.
    const bool isSunday = _day.DayOfWeek() == 0;
    const bool isFullWeek = isSunday && calendar.IsStreakAvailable(_day);
    const int times = isFullWeek ? calendar.GetStreakMultiplier(_day) : 1;
    const std::vector<Reward> rewards = calendar.GetRewards(_day);
    // Rewards beyond the available slots are logged and left out; the loops below stay within both
    // lists.
    if (rewards.size() > _rewards.size())
        Tirvo::LogError(fmt::format("Can't display rewards for day {}", _day.ToText()));
    // A single reward has a larger picture.
    const bool isAlone = rewards.size() == 1;
    _rewardImage->GetObject().SetActive(isAlone);
    _amountText->GetObject().SetActive(isAlone);
    _tick->SetActive(isAlone && type == ClaimType::Claimed);
    for (std::size_t i = 0; i < _rewards.size(); ++i)
        _rewards[i]->GetObject().SetActive(!isAlone && i < rewards.size());
    // Each pass fills a slot and also the large picture. With a single reward only the large one
    // is visible; with several it is overwritten each time, but hidden.
    for (std::size_t i = 0; i < std::min(rewards.size(), _rewards.size()); ++i) {
        const CurrencySettings& settings = CurrenciesSettings::Get(rewards[i].currency);
        const SpriteRef sprite =
            Sprites::Find(calendar.HasPassForDay(_day) ? settings.calendarTrippleSprite : settings.calendarSprite);
        // Shows what will be paid, with the streak included: 50 with a multiplier of 2 appears as
        // 100. The product is made in 64 bits and clamped afterwards.
        const Reward paid{rewards[i].currency, Amounts::Clamp(std::int64_t{rewards[i].amount} * times)};
        const std::string amount = paid.GetFormattedReward();
        _rewards[i]->SetIcon(sprite);
        _rewards[i]->SetText(amount);
        _rewardImage->SetSprite(sprite);
        _amountText->SetText(amount);
    }

    const bool isThisWeek = DailyCalendarManager::GetSunday(calendar.Today()) == _day;
    // A Sunday after this week's shows no multiplier, though its amounts above already include it.
    const bool isLaterWeek = _day > DailyCalendarManager::GetSunday(calendar.Today());
    const bool showsStreak = isFullWeek && !isLaterWeek;
    _streakText->SetText(showsStreak ? fmt::format("×{}", times) : "");
    // While the day can be claimed, the streak button is off and leaves the click to the claim.
    _streakButton->GetObject().SetActive(showsStreak && !CanBeTaken(type));
    // Only this week's Sunday swings, and only until the manager reports the explanation as seen.
    if (isThisWeek && showsStreak && !calendar.HasSeenStreakInfo()) SwingGift();
}

void DailyCalenradDayPanel::ShowStatus(ClaimType type) {
    const bool isCountingDown = type == ClaimType::NotAvailableYet && IsTomorrow();
    _timerIcon->GetObject().SetActive(isCountingDown);
    _adsIcon->GetObject().SetActive(type == ClaimType::Ads);
    _countdown->GetObject().SetActive(isCountingDown);
    _statusText->GetObject().SetActive(!isCountingDown);
    // The time left is computed anew from the captured day: three hours before that day begins, it
    // yields three hours. The return leaves the status text alone, which is hidden during a
    // countdown.
    if (isCountingDown) return _countdown->Launch([day = _day] { return day - Game::TimeManager()->Now(); });
    // A day that isn't available yet has no status text, except a Sunday, which announces its
    // prize. Tomorrow doesn't get here, as it shows the countdown.
    const char* key = CanBeTaken(type)             ? "calendar_collect"
                      : type == ClaimType::Claimed ? "calendar_claimed"
                      : type == ClaimType::Missed  ? "calendar_skipped"
                      : _day.DayOfWeek() == 0      ? "calendar_super_prize"
                                                   : nullptr;
    _statusText->SetText(key ? Localize(key) : "");
}

/// The gift swings twice on each opened page, until the player has opened its explanation.
void DailyCalenradDayPanel::SwingGift() {
    // `UpdateState` can run many times; the flag keeps later calls from scheduling more swings.
    if (std::exchange(_hasSwung, true)) return;
    // The swings start after 2 and 6 seconds. Each lasts 0.9 seconds, so the first is over long
    // before the second.
    for (const double start : {SecondsBeforeSwing, 3 * SecondsBeforeSwing})
        Tweens::Shake(_gift->GetObject(), SwingDegrees, SwingSeconds, 3)->SetDelay(start);
}

void DailyCalenradDayPanel::Claim(Date day) {
    // The type is asked for again, because the panel may still show an older state at the click.
    const ClaimType type = Game::DailyCalendarManager()->GetClaimType(day);
    if (!CanBeTaken(type)) return;
    AdManager& ads = *Game::AdManager();
    // An advert day is claimed directly when no advert is ready, so a lack of adverts doesn't
    // block it. The rewards are then claimed with `withAds` false.
    if (type == ClaimType::Free || !ads.IsPlacementReadyAndAvailable(AdPlacements::DailyCalendar))
        return ClaimRewards(day, false);
    // Capture only the day: the calendar may be closed when the advert ends.
    ads.ShowRewardedVideo(AdPlacements::DailyCalendar, [day](AdvertisementResult result) {
        // The day may have been claimed while the advert ran, and a second claim must not follow.
        // An advert that didn't end in success claims nothing.
        const bool isOpen = !Game::DailyCalendarManager()->IsDayRewardClaimed(day);
        if (result == AdvertisementResult::Success && isOpen) ClaimRewards(day, true);
    });
}

void DailyCalenradDayPanel::ClaimRewards(Date day, bool withAds) {
    // The manager makes the claim and returns the rewards; here each one only gets its trail to
    // the counter.
    for (const Reward& reward : Game::DailyCalendarManager()->ClaimReward(day, withAds))
        Game::CountersManager()->AnimateTrail(reward);
}
