/*
 * Draws the current month as week panels and, with them, the one reward that is open to claim. The
 * days, rewards and claim rules stay with the calendar manager, and each refresh asks it again.
 * BuildPage gives the panels their dates and scrolls to this week, while UpdateAll redraws the
 * panels' state, the pass banner and the gift without moving any date. A change of a day's state
 * or of the benefits leads to UpdateAll, and a new day runs both.
 */
#include "game/Screens/MiniGames/DailyCalendarScreen.h"

#include "engine/Ui/Arrival.h"
#include "engine/Ui/Fade.h"
#include "game/Ads/AdManager.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/Extensions/TransformExtensions.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Localization/LocalDates.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/UIElements/Animations/UITransitionCircle.h"

REGISTER_COMPONENT(DailyCalendarScreen)

static constexpr const char* WeekTemplate = "Prefabs/MiniGames/CalendarWeek";
static constexpr int DaysInAWeek = DailyCalendarConfig::DaysInAWeek;

void DailyCalendarScreen::OnCreate() {
    Super::OnCreate();
    _manager = Game::DailyCalendarManager().Get();
    _closeButton->OnClick.Add(this, &DailyCalendarScreen::CloseScreen);
    for (const auto& button : {_inactivePassBanner, _activePassBanner, _buyPassButton})
        button->OnClick.Add(this, &DailyCalendarScreen::ShowPass);
    for (const auto& button : {_takeButton, _watchButton})
        button->OnClick.Add(this, [this] {
            // Look the day up at the tap, not when the button was drawn: another claim or a new
            // day may have changed which day is open, and with none open the tap does nothing.
            if (const auto day = FindOpenDay()) DailyCalenradDayPanel::Claim(*day);
        });
}

void DailyCalendarScreen::OnStart() {
    for (const auto& text : _passMultiplierTexts)
        text->SetText(fmt::format("×{}", _manager->GetPassMultiplier()));
    BuildPage();
    UpdateBanner();
    UpdateGift();
    _manager->OnDayStateChanged.Add(this, [this](Date) { UpdateAll(); });
    Game::BenefitsManager()->OnBenefitsChanged.Add(this, &DailyCalendarScreen::UpdateAll);
    Game::TimeManager()->OnDayInRuntimeChanged.Add(this, &DailyCalendarScreen::FollowDay);
    LocalizationManager::OnLocalized.Add(this, &DailyCalendarScreen::BuildPage);
    // An advert may be loaded only now. The button then says so, since a tap would start it.
    Game::Instance()->OnSlowUpdate.Add(this, [this] {
        // With the take button hidden, either the advert is already offered or no day is open, so
        // there is nothing to switch.
        if (!_takeButton->GetObject().IsActive()) return;
        UpdateGift();
        if (_watchButton->GetObject().IsActive()) Arrival::Begin(_watchButton->GetObject());
    });
    Super::OnStart();
}

void DailyCalendarScreen::OnScreenFocusEnter() {
    Super::OnScreenFocusEnter();
    if (_weeksParent->ChildCount() > 0) UpdateAll();
    SlideMonth(true);
}

void DailyCalendarScreen::Appear() {
    constexpr double seconds = 0.5;
    _uiTransitionCircle->FadeOut(seconds);
    Arrival::Begin(GetObject(), seconds);
}

void DailyCalendarScreen::ShowPass() {
    // Touches stop first, so that a second tap during the slide can't open the pass twice.
    Group().SetCatchesTouches(false);
    SlideMonth(false)->OnComplete([this] { _manager->OpenMonthlyPassScreen(); });
}

TweenRef DailyCalendarScreen::SlideMonth(bool isShown) {
    constexpr double seconds = 0.2;
    const Ease ease = isShown ? Ease::Curve::OutQuad : Ease::Curve::InQuad;
    const float y = isShown ? 0 : -Place().Size().Y;
    // Both tweens have the month's group as their target, the move by way of SetTarget, so this
    // one call stops a slide that still runs in the other direction.
    Tweens::KillOf(*_month);
    Fade(*_month, isShown ? 1 : 0, seconds)->SetEase(ease);
    return Tweens::MoveY(_month->GetObject(), y, seconds)->SetEase(ease)->SetTarget(*_month);
}

// The page ------------------------------------------------------------------------------------------------------------

void DailyCalendarScreen::BuildPage() {
    const Date today = _manager->Today();
    _monthTitleText->SetText(LocalDates::MonthAndYear(today));
    for (int i = 0; i < DaysInAWeek; ++i) {
        const Date day = DailyCalendarManager::GetMonday(today) + TimeSpan::Days(i);
        _weekdayTexts[static_cast<std::size_t>(i)]->SetText(LocalDates::ShortWeekday(day));
        _weekdayTexts[static_cast<std::size_t>(i)]->SetColor(Style::FindColor(day == today ? "Wine" : "Quiet"));
    }

    const auto [first, last] = _manager->GetDisplayDays();
    // Both ends count, hence the added 1: with seven-day weeks, a last day 34 days after the first
    // gives 35 days and 5 panels. The range must start on a Monday, or no panel will match this
    // week below.
    const int count = ((last - first).DayPart() + 1) / DaysInAWeek;
    Ref<Object> thisWeek;
    Date monday = first;
    int number = 0;
    for (auto* week : EnsureEnoughItems<DailyCalendarWeekPanel>(*_weeksParent, count, WeekTemplate)) {
        week->SetFirstDay(monday);
        week->SetHeaderText(fmt::format("{} {}", Localize("gift_streak"), ++number));
        week->GetObject().SetActive(true);
        if (monday == DailyCalendarManager::GetMonday(today)) thisWeek = &week->GetObject();
        monday = monday + TimeSpan::Days(DaysInAWeek);
    }
    // The scroll position is worked out from the laid-out sizes, so the new panels need their
    // layout first.
    Layout::RebuildNow(GetObject());
    if (thisWeek) _weeksScrollRect->SetNormalizedPosition(_weeksScrollRect->PositionOf(*thisWeek));
}

void DailyCalendarScreen::FollowDay() {
    BuildPage();
    UpdateAll();
}

void DailyCalendarScreen::UpdateAll() {
    for (DailyCalendarWeekPanel* week : _weeksParent->FindAllBelow<DailyCalendarWeekPanel>())
        week->UpdateState();
    UpdateBanner();
    UpdateGift();
}

void DailyCalendarScreen::UpdateBanner() {
    const bool hasPass = DailyCalendarManager::HasActivePass();
    const auto price = Game::BankController()->GetPriceText(_manager->GetSubscriptionSku(false));
    _activePassBanner->GetObject().SetActive(hasPass);
    _inactivePassBanner->GetObject().SetActive(!hasPass);
    // The buy button depends on the price alone: while the bank has none, the button is hidden
    // instead of standing there empty.
    _buyPassButton->GetObject().SetActive(price.has_value());
    _buyPassButton->SetText(price.value_or(""));
}

// The reward that can be claimed --------------------------------------------------------------------------------------

/// The day whose reward can be claimed: today first, then yesterday.
std::optional<Date> DailyCalendarScreen::FindOpenDay() const {
    using enum DailyCalendarManager::ClaimType;
    const Date today = _manager->Today();
    for (const Date day : {today, today - TimeSpan::Days(1)})
        if (const auto type = _manager->GetClaimType(day); type == Free || type == Ads) return day;
    return {};
}

void DailyCalendarScreen::UpdateGift() {
    const std::optional<Date> day = FindOpenDay();
    _giftBlock->SetActive(day.has_value());
    _nextGiftBlock->SetActive(!day);
    // An advert day whose advert isn't ready falls to the take button, so exactly one of the two
    // buttons shows while a day is open.
    const bool needsAdvert = day && _manager->GetClaimType(*day) == DailyCalendarManager::ClaimType::Ads &&
                             Game::AdManager()->IsPlacementReadyAndAvailable(AdPlacements::DailyCalendar);
    _watchButton->GetObject().SetActive(needsAdvert);
    _takeButton->GetObject().SetActive(day && !needsAdvert);
    if (day) return ShowGift(*day);
    const Date tomorrow = _manager->Today() + TimeSpan::Days(1);
    // The midnight is captured by value, so once it has passed the timer stands at zero until
    // UpdateGift launches it again.
    _nextGiftTimer->Launch([tomorrow] { return std::max(TimeSpan(), tomorrow - Game::TimeManager()->Now()); });
}

void DailyCalendarScreen::ShowGift(Date day) {
    const bool isToday = day == _manager->Today();
    _giftTitle->Localize(isToday ? "calendar_today" : "calendar_yesterday");
    const std::vector<Reward> rewards = _manager->GetPayment(day);
    // The slots set the limit: with 3 slots and 2 rewards the third is hidden, and rewards beyond
    // the last slot aren't shown.
    for (std::size_t i = 0; i < _giftRewards.size(); ++i) {
        _giftRewards[i]->GetObject().SetActive(i < rewards.size());
        if (i >= rewards.size()) continue;
        _giftRewards[i]->SetIcon(Sprites::Find(CurrenciesSettings::Get(rewards[i].currency).defaultSprite));
        _giftRewards[i]->SetText(rewards[i].GetFormattedReward());
    }
    // An unclaimed yesterday outranks the full-week note when both apply. If neither does, the
    // note is hidden below and keeps its old text.
    const bool isAnotherOpen = isToday && !_manager->IsDayRewardClaimed(day - TimeSpan::Days(1));
    if (isAnotherOpen) {
        _giftNote->Localize("calendar_yesterday_too");
    } else if (_manager->IsStreakAvailable(day)) {
        _giftNote->Localize("calendar_full_week", {{"num", _manager->GetStreakMultiplier(day)}});
    }
    _giftNote->GetObject().SetActive(isAnotherOpen || _manager->IsStreakAvailable(day));
}
