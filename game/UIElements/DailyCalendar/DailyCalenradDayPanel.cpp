#include "game/UIElements/DailyCalendar/DailyCalenradDayPanel.h"

#include "engine/Motion/Tween.h"
#include "game/Ads/AdManager.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/MiniGames/DailyCalendarStreakInfoPopup.h"

REGISTER_COMPONENT(DailyCalenradDayPanel)

using ClaimType = DailyCalendarManager::ClaimType;

static constexpr float FarAlpha = 0.5f;
static constexpr float SwingDegrees = 15;
static constexpr double SwingSeconds = 0.9;
static constexpr double SecondsBeforeSwing = 2;

static bool CanBeTaken(ClaimType type) {
    return type == ClaimType::Free || type == ClaimType::Ads;
}

void DailyCalenradDayPanel::OnCreate() {
    _claimButton->OnClick.Add(this, [this] {
        const bool isComing = Game::DailyCalendarManager()->GetClaimType(_day) == ClaimType::NotAvailableYet;
        if (isComing && _day.DayOfWeek() == 0) {
            Tweens::KillOf(_rewardImage->GetObject(), true);
            Game::ScreenManager()->CreateScreen<DailyCalendarStreakInfoPopup>();
        } else {
            Claim(_day);
        }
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
    const Object* look = type == ClaimType::Claimed           ? _claimed.Get()
                         : type == ClaimType::Missed          ? _missed.Get()
                         : type == ClaimType::NotAvailableYet ? _later.Get()
                         : _day == today                      ? _today.Get()
                                                              : _yesterday.Get();
    for (const auto& one : {_claimed, _missed, _today, _yesterday, _later})
        one->SetActive(one == look);
    _missedSign->SetActive(_day >= Game::Player()->InstallDate().ToLocal().Midnight());

    const bool isNear = CanBeTaken(type) || _day == today + TimeSpan::Days(1);
    const Color ink = Style::FindColor(type == ClaimType::Claimed  ? "Pine"
                                       : type == ClaimType::Missed ? "OffText"
                                       : look == _today            ? "White"
                                       : isNear                    ? "Ink"
                                                                   : "Quiet");
    _dayText->SetText(std::to_string(_day.Day()));
    _dayText->SetColor(ink);
    _amountText->SetColor(ink);
    _rewardImage->SetAlpha(isNear ? 1 : FarAlpha);
    ShowReward(type);
}

void DailyCalenradDayPanel::ShowReward(ClaimType type) {
    const DailyCalendarManager& calendar = *Game::DailyCalendarManager();
    const bool isPast = type == ClaimType::Claimed || type == ClaimType::Missed;
    _rewardImage->GetObject().SetActive(!isPast);
    _amountText->GetObject().SetActive(!isPast);
    if (isPast) return;
    if (_day.DayOfWeek() == 0) {
        _rewardImage->SetSprite(Sprites::Find("Items/gift"));
        const bool isFull = calendar.IsStreakAvailable(_day);
        _amountText->SetText(isFull ? fmt::format("×{}", calendar.GetStreakMultiplier(_day)) : "");
        const bool isThisWeek = DailyCalendarManager::GetSunday(calendar.Today()) == _day;
        if (isThisWeek && !calendar.HasSeenStreakInfo()) SwingGift();
        return;
    }
    const Reward reward = calendar.GetRewards(_day).at(0);
    const CurrencySettings& settings = CurrenciesSettings::Get(reward.currency);
    _rewardImage->SetSprite(
        Sprites::Find(calendar.HasPassForDay(_day) ? settings.calendarTrippleSprite : settings.calendarSprite));
    _amountText->SetText(reward.GetFormattedReward());
}

/// Twice, until somebody has looked what it is about.
void DailyCalenradDayPanel::SwingGift() {
    if (std::exchange(_hasSwung, true)) return;
    for (const double start : {SecondsBeforeSwing, 3 * SecondsBeforeSwing})
        Tweens::Shake(_rewardImage->GetObject(), SwingDegrees, SwingSeconds, 3)->SetDelay(start);
}

void DailyCalenradDayPanel::Claim(Date day) {
    const ClaimType type = Game::DailyCalendarManager()->GetClaimType(day);
    if (!CanBeTaken(type)) return;
    AdManager& ads = *Game::AdManager();
    if (type == ClaimType::Free || !ads.IsPlacementReadyAndAvailable(AdPlacements::DailyCalendar))
        return ClaimRewards(day, false);
    // It is paid as well when the calendar has been closed meanwhile.
    ads.ShowRewardedVideo(AdPlacements::DailyCalendar, [day](AdvertisementResult result) {
        const bool isOpen = !Game::DailyCalendarManager()->IsDayRewardClaimed(day);
        if (result == AdvertisementResult::Success && isOpen) ClaimRewards(day, true);
    });
}

void DailyCalenradDayPanel::ClaimRewards(Date day, bool withAds) {
    DailyCalendarManager& calendar = *Game::DailyCalendarManager();
    const std::vector<Reward> rewards = calendar.ClaimReward(day, withAds);
    bool isFlying = false;
    const auto offer = [] { Game::DailyCalendarManager()->OpenOfferIfDue(); };
    for (const Reward& reward : rewards) {
        const bool isLast = &reward == &rewards.back();
        isFlying = Game::CountersManager()->AnimateTrail(
            reward, isLast && calendar.IsOfferDue() ? std::function<void()>(offer) : nullptr);
    }
    if (!isFlying) offer();
}
