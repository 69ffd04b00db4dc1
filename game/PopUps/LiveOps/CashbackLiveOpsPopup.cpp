/*
 * Shows either the promise of the cashback, with the gems spent and the prizes, or the reward that
 * waits to be claimed. `Refresh` chooses between them from the manager's state, each time the
 * popup is enabled and when the event ends with a reward left. Closing the popup is what claims
 * the reward. A second popup lists the prizes other than gems.
 */
#include "game/PopUps/LiveOps/CashbackLiveOpsPopup.h"

#include "engine/Ui/ProgressBar.h"
#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Managers/LiveOpsEvents/CashbackLiveOpsManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/UIElements/Animations/ShakeAnimation.h"
#include "game/UIElements/Currency/CurrenciesContainer.h"
#include "game/UIElements/TextLocalizer.h"
#include "game/Utils/Dice.h"

#include <fmt/format.h>

REGISTER_COMPONENT(CashbackLiveOpsPopup)
REGISTER_COMPONENT(CashbackLiveOpsRewardsPopup)

static constexpr double ShakeSeconds = 2;

static CashbackLiveOpsManager& Cashback() {
    return *Game::EventManager()->CashbackLiveOpsManager();
}

std::string CashbackLiveOpsPopup::EventId() const {
    return GameEventIds::CashbackLiveOps;
}

void CashbackLiveOpsPopup::OnCreate() {
    Super::OnCreate();
    _giftButton->OnClick.Add(this, &CashbackLiveOpsPopup::OpenOtherRewardsScreen);
}

void CashbackLiveOpsPopup::OnStart() {
    Super::OnStart();
    Game::EventManager()->OnEventEnded.Add(this, &CashbackLiveOpsPopup::OnEventEnded);
}

void CashbackLiveOpsPopup::OnScreenShowed() {
    Super::OnScreenShowed();
    Cashback().TrySendFirstShowAnalytics();
}

void CashbackLiveOpsPopup::CloseScreen() {
    Super::CloseScreen();
    // The OK button, too, claims only by closing, so an override that skips this call would leave
    // the reward unclaimed.
    Cashback().ClaimReward();
}

// The base class passes the time of opening. It is replaced by the current time, that of closing
// or of using the switch.
void CashbackLiveOpsPopup::RememberView(Date) const {
    Super::RememberView(Game::TimeManager()->Now());
}

void CashbackLiveOpsPopup::OnEventEnded(const std::string& eventId) {
    if (eventId != EventId()) return;
    // A waiting reward keeps the popup open after the end, redrawn so that it can be claimed.
    // Without one there is nothing more to show.
    if (Cashback().HasUnclaimedReward()) {
        Refresh();
    } else {
        CloseScreen();
    }
}

void CashbackLiveOpsPopup::ShowAsRunning() {
    // Has to come before `Refresh`: it hides the OK button and shows the switch, and `Refresh`
    // then corrects both for the state of the event.
    Super::ShowAsRunning();
    Refresh();
}

// The view ------------------------------------------------------------------------------------------------------------

void CashbackLiveOpsPopup::Refresh() {
    const CashbackLiveOpsManager& cashback = Cashback();
    const bool isRunning = cashback.IsEventActive(), isWaiting = cashback.HasUnclaimedReward();
    _title->Localize(isWaiting ? "cashback_title_home" : "cashback_title");
    const std::string gems = "<b>" + Amounts::WriteGems(cashback.GetGemsGoalForUI()) + "</b>";
    _description->Localize(SelectDescription(), {{"num", gems}});
    // Used only while a reward waits: one caption while the event still runs, another after its
    // end.
    const char* ok = isRunning ? "cashback_button_awesome" : "daily_claim";
    _okButtonText->Localize(isWaiting ? ok : "popup_OK_button");
    // With the goal reached and no reward waiting, a running event has no OK button.
    _okButton->GetObject().SetActive(isWaiting || (isRunning && !cashback.IsGoalReached()));
    _timerContainer->SetActive(isRunning && !isWaiting);
    // This also changes the occasion to a request, so the switch is hidden again at the next
    // enabling and closing doesn't record a view.
    if (isWaiting) HideRemindToggle();

    _promise->SetActive(!isWaiting);
    for (const auto& part : _returned)
        part->SetActive(isWaiting);
    isWaiting ? ShowReturned() : ShowPromise();
}

std::string_view CashbackLiveOpsPopup::SelectDescription() const {
    // The order matters: an ended event comes before a waiting reward, and that before the
    // progress. With 30 of 100 gems spent and no reward waiting, the last line gives the second
    // subtitle.
    const CashbackLiveOpsManager& cashback = Cashback();
    if (!cashback.IsEventActive()) return "cashback_subtitle3";
    if (cashback.HasUnclaimedReward()) return "cashback_popup_subtitle4";
    if (cashback.GemsSpent() == 0) return "cashback_popup_subtitle1";
    return cashback.IsGoalReached() ? "cashback_popup_subtitle3" : "cashback_popup_subtitle2";
}

void CashbackLiveOpsPopup::ShowPromise() {
    const CashbackLiveOpsManager& cashback = Cashback();
    // Spending beyond the goal is cut off: 120 of 100 is written as 100 / 100 and fills the bar.
    const int goal = cashback.GetGemsGoal(), spent = std::min(cashback.GemsSpent(), goal);
    // A goal of 0 gives a full bar instead of a division by zero.
    _progressBar->SetValue(goal > 0 ? static_cast<float>(spent) / static_cast<float>(goal) : 1);
    _progressText->SetText(fmt::format("{}<alpha=#8C> / {}", Amounts::Write(spent), Amounts::Write(goal)));

    const auto [gems, others] = cashback.GetRewardsForUI();
    _gemsIcon->SetActive(gems > 0);
    _gemsCounter->SetText(Amounts::Write(gems));
    // The plus sign joins the two kinds of prizes, so it needs both.
    _plusSign->SetActive(gems > 0 && !others.empty());
    _giftButton->GetObject().SetActive(!others.empty());
    const bool isOpen = cashback.IsGoalReached();
    _closedGift->GetObject().SetActive(!isOpen);
    _openedGift->SetActive(isOpen);
    // `Refresh` can run while the gift is already shaking. A second routine would shake it at the
    // same time, so a new one starts only after the last has ended.
    if (!isOpen && !others.empty() && !(_shaking && _shaking->IsRunning())) _shaking = Run(ShakeGift());
}

void CashbackLiveOpsPopup::ShowReturned() {
    _rewards->SetUp(Cashback().GetUnclaimedRewards(), BoosterUnits::Hours);
}

Routine CashbackLiveOpsPopup::ShakeGift() {
    // Checked once per round, so after the gift opens the routine still waits out its current
    // pause before it ends.
    while (_closedGift->GetObject().IsActive()) {
        _closedGift->ShakePosition(ShakeSeconds);
        const float rest = std::lerp(_minShakeTimeoutSeconds, _maxShakeTimeoutSeconds, Dice::Fraction());
        // The shake isn't awaited, so its 2 seconds are added to the pause. Limits of 3 and 5 with
        // a fraction of 0.5 give a rest of 4, and the next shake starts after 6 seconds.
        co_await Wait::Seconds(ShakeSeconds + rest);
    }
}

void CashbackLiveOpsPopup::OpenOtherRewardsScreen() {
    const std::vector<Reward> others = Cashback().GetRewardsForUI().Others;
    auto* popup = Game::ScreenManager()->CreateScreen<CashbackLiveOpsRewardsPopup>();
    // The screen may not be created, and then nothing opens.
    if (popup) popup->Init(others, Cashback().IsGoalReached());
}

// ---------------------------------------------------------------------------------------------------------------------

void CashbackLiveOpsRewardsPopup::OnCreate() {
    Super::OnCreate();
    _okButton->OnClick.Add(this, &CashbackLiveOpsRewardsPopup::CloseScreen);
}

void CashbackLiveOpsRewardsPopup::Init(const std::vector<Reward>& rewards, bool isRewardReady) {
    // The caller passes whether the goal is reached, so the header shows the same open or closed
    // gift as the popup behind it.
    _headerImage->SetSprite(isRewardReady ? _openedGiftSprite : _closedGiftSprite);
    _rewardContainer->SetUp(rewards, BoosterUnits::Hours);
}
