/*
 * Counts the gems a player spends while the cashback event runs and, if the goal is reached by its
 * end, moves the promised rewards into saved lists that wait to be collected. The start handler
 * fixes the plan and clears the counter, the spending handler adds to it, the end handler copies
 * the rewards, and `ClaimReward` pays them. All of them share one saved record, so the spending,
 * the end and the collecting may happen in different sessions.
 */
#include "game/Managers/LiveOpsEvents/CashbackLiveOpsManager.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Analytics/SolvencyCohortManager.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Currencies/RewardExtensions.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/StoreTab/StoreAndShowcaseItemNames.h"

static constexpr const char* EventName = GameEventIds::CashbackLiveOps;

// Adds in 64 bits and clamps once at the end, so that several large rewards can't overflow an
// `int` on the way.
static int SumOfGems(const std::vector<Reward>& rewards) {
    std::int64_t sum = 0;
    for (const Reward& reward : rewards)
        if (reward.currency == CurrencyType::Gems) sum += reward.amount;
    return Amounts::Clamp(sum);
}

/// Both lists as one, with swipes converted to gems when the player has unlimited swipes.
static std::vector<Reward> Join(std::vector<Reward> rewards, const std::vector<Reward>& others) {
    rewards.insert(rewards.end(), others.begin(), others.end());
    return RewardExtensions::ProcessConversion(rewards);
}

CashbackLiveOpsManager::CashbackLiveOpsManager(EventManager& events, Storage& storage)
    : _events(events), _storage(storage), _data(storage.GetOrNew<CashbackLiveOpsData>()) {
    events.OnEventStarted.Add(this, &CashbackLiveOpsManager::OnLiveOpsEventStarted);
    events.OnEventEnded.Add(this, &CashbackLiveOpsManager::OnLiveOpsEventEnded);
    Game::Player()->OnGemsSpent.Add(this, &CashbackLiveOpsManager::OnGemsSpent);
}

CashbackLiveOpsManager::~CashbackLiveOpsManager() = default;

bool CashbackLiveOpsManager::IsEventActive() const {
    return _events.IsEventActualNow(EventName);
}

// The saved copy comes first, so a configuration that is changed during the run doesn't move the
// goal. Without a copy the plan is looked up by the saved cohort, which is also how the start
// handler gets its new copy.
const CashbackLiveOpsManager::Plan& CashbackLiveOpsManager::GetPlan() const {
    if (_data->plan) return *_data->plan;
    return Game::GameBalance()->SolvencyCohortConfig()->GetCashbackLiveOpsConfig(_data->cachedCohortId);
}

int CashbackLiveOpsManager::GetGemsGoal() const {
    return GetPlan().gemsGoal;
}

// The event -----------------------------------------------------------------------------------------------------------

void CashbackLiveOpsManager::OnLiveOpsEventStarted(const std::string& eventName) {
    if (eventName != EventName) return;
    // An event that was prolonged late has ended here at its former end, and goes on now. A reached goal was paid then.
    const Date start = _events.GetStartDate(EventName);
    // The exchange stores the new start even when the method returns here. With a goal of 500 and
    // the same start, 300 spent gems are kept and counting goes on, while 500 spent gems lead to a
    // new round from zero.
    if (std::exchange(_data->eventStart, start) == start && !IsGoalReached()) return;
    _data->cachedCohortId = Game::SolvencyCohortManager()->CurrentSolvencyRateId();
    // The cohort must be set and the former copy dropped before `GetPlan` is called, or it would
    // return the plan of the former event.
    _data->plan.reset();
    _data->plan = GetPlan();
    _data->gemsSpent = 0;
}

void CashbackLiveOpsManager::OnLiveOpsEventEnded(const std::string& eventName) {
    if (eventName != EventName) return;
    _data->firstShowAnalyticsSent = false;
    // The counter isn't cleared when the goal was missed, so that a prolonged run can go on from
    // it.
    if (!IsGoalReached()) return;
    const Plan& plan = GetPlan();
    // Appended, not assigned, because the reward of an earlier run may still be waiting. The
    // cached goal is replaced, so it belongs to the latest of them.
    std::ranges::copy(plan.reward, std::back_inserter(_data->unclaimedReward));
    std::ranges::copy(plan.additionalReward, std::back_inserter(_data->unclaimedAdditionalReward));
    _data->cachedGemsGoal = plan.gemsGoal;
}

/// Gems put into a deposit don't count as spent.
void CashbackLiveOpsManager::OnGemsSpent(int gemsCount, GemsSpentReason reason) {
    if (gemsCount < 1 || reason == GemsSpentReason::Deposit || !IsEventActive()) return;
    // Taken before the gems are added, so the spending that reaches the goal still updates the
    // reminder and later spending doesn't. With a goal of 100, going from 90 to 110 sets the
    // complete reminder, and going from 110 to 120 changes nothing.
    const bool wasReached = IsGoalReached();
    const int before = _data->gemsSpent;
    _data->gemsSpent = Amounts::Clamp(std::int64_t{before} + gemsCount);
    OnProgress();
    if (!wasReached) Remind(before);
}

void CashbackLiveOpsManager::Remind(int previousGemsCount) {
    ReminderManager& reminders = *Game::ReminderManager();
    reminders.CleanCashbackLiveOpsReminders();
    if (IsGoalReached()) return reminders.AddCashbackLiveOpsCompleteReminder();
    reminders.AddCashbackLiveOpsProgressReminder({previousGemsCount, GemsSpent(), GetGemsGoal()});
}

// The reward ----------------------------------------------------------------------------------------------------------

bool CashbackLiveOpsManager::HasUnclaimedReward() const {
    return !_data->unclaimedReward.empty() || !_data->unclaimedAdditionalReward.empty();
}

std::vector<Reward> CashbackLiveOpsManager::GetUnclaimedRewards() const {
    return Join(_data->unclaimedReward, _data->unclaimedAdditionalReward);
}

bool CashbackLiveOpsManager::ShouldDisplayPlate() const {
    return HasUnclaimedReward() || std::ranges::count(_events.ActualEvents(), EventName, &EventConfig::EventName);
}

// Waiting rewards hide the promise of a newer run until they are collected. The gem number comes
// from the main list alone; the additional list is returned as it is after conversion.
CashbackLiveOpsManager::Promise CashbackLiveOpsManager::GetRewardsForUI() const {
    if (HasUnclaimedReward()) return {SumOfGems(_data->unclaimedReward), Join({}, _data->unclaimedAdditionalReward)};
    const Plan& plan = GetPlan();
    return {SumOfGems(plan.reward), Join({}, plan.additionalReward)};
}

int CashbackLiveOpsManager::GetGemsGoalForUI() const {
    if (HasUnclaimedReward()) return _data->cachedGemsGoal;
    // With a goal of 500 and 120 gems spent this gives 380. At 500 spent it gives 500 again, not
    // zero.
    return !IsEventActive() || IsGoalReached() ? GetGemsGoal() : GetGemsGoal() - GemsSpent();
}

void CashbackLiveOpsManager::ClaimReward() {
    if (!HasUnclaimedReward()) return;
    // Must be copied before the lists are cleared. The same converted copy is paid and then
    // animated, so both show the same amounts.
    const std::vector<Reward> rewards = GetUnclaimedRewards();
    // Clearing and paying belong to one save, so that a reward is neither lost nor paid twice if
    // the game stops in between.
    _storage.SaveTogether([&] {
        _data->unclaimedReward.clear();
        _data->unclaimedAdditionalReward.clear();
        Game::CurrenciesManager()->AddRewards(rewards, "cashback", BoosterUnits::Hours);
    });
    for (const Reward& reward : rewards)
        Game::CountersManager()->AnimateTrail(reward, {}, BoosterUnits::Hours);
    OnAllRewardCollected();
}

// The popup and the showcase ------------------------------------------------------------------------------------------

void CashbackLiveOpsManager::TrySendFirstShowAnalytics() {
    // The flag is set only while the event is active, because the exchange isn't evaluated
    // otherwise. A call before the start therefore doesn't use up the one report of the run.
    if (!IsEventActive() || std::exchange(_data->firstShowAnalyticsSent, true)) return;
    const Plan& plan = GetPlan();
    Game::AnalyticsController()->SendEvent("cashback_offered",
                                           {{"cashback_duration_hours", _events.GetTimer(EventName).TotalHours()},
                                            {"cashback_required_sum", plan.gemsGoal},
                                            {"cashback_reward", SumOfGems(Join(plan.reward, plan.additionalReward))}});
}

BaseEventPopup* CashbackLiveOpsManager::OpenPopup() const {
    return _events.OpenEventPopup(EventName);
}

TimeSpan CashbackLiveOpsManager::GetTimer() const {
    return IsEventActive() && !HasUnclaimedReward() ? _events.GetTimer(EventName) : TimeSpan();
}

const char* CashbackLiveOpsManager::StoreAndShowcaseItemName() const {
    return StoreAndShowcaseItemNames::CashbackLiveOpsPlate;
}

// Counts reward entries, not amounts: one main and two additional entries give 3. It is back at
// zero when `OnAllRewardCollected` is raised.
int CashbackLiveOpsManager::GetUpdater() const {
    return static_cast<int>(_data->unclaimedReward.size() + _data->unclaimedAdditionalReward.size());
}
