/*
 * Runs the event wheels: it counts the spins used in a run, picks the next kind of spin, takes the
 * price and grants the rewards. The saved counters and the payer cohort are kept for each wheel
 * and start anew when the end date of its event changes. Questions about spins go through
 * GetKinds, which joins the limits of the cohort's group with those counters. TakeSpin is the way
 * to spend a spin: it first buys it if it costs gems, then TryAddingSpinReward raises the counter
 * and draws the rewards.
 */
#include "game/Managers/LiveOpsEvents/LiveOpsWheelOfFortuneManager.h"

#include "game/Ads/AdPlacements.h"
#include "game/Analytics/SolvencyCohortManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Extensions/DateExtensions.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/LiveOps/LiveOpsWheelOfFortuneInfoPopup.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Screens/WheelOfFortune/LiveOpsWheelOfFortuneScreen.h"
#include "game/Storage/Storage.h"
#include "game/Utils/Tirvo.h"

static constexpr const char* Photo = GameEventIds::WheelOfFortunePhoto;
static constexpr const char* Voice = GameEventIds::WheelOfFortuneVoice;

Task<> LiveOpsWheelOfFortuneManager::Build(Game& game) {
    // The services are dereferenced here, so the steps that build them must come before this one.
    game.Build<LiveOpsWheelOfFortuneManager>(*Game::GameBalance(), *Game::Storage(), *Game::EventManager(),
                                             *Game::SolvencyCohortManager());
    co_return;
}

// The collections are keyed by event id, so a new wheel needs an entry in each of them. The
// configuration names must be the same as those of the records in LiveOpsWheelOfFortuneConfig.cpp.
LiveOpsWheelOfFortuneManager::LiveOpsWheelOfFortuneManager(GameBalance& balance, Storage& storage, EventManager& events,
                                                           const SolvencyCohortManager& cohorts)
    : _storage(storage),
      _events(events),
      _cohorts(cohorts),
      _data(storage.GetOrNew<LiveOpsWheelsOfFortuneData>()),
      _configs("firebase configs",
               {{Photo, balance.GetConfig<LiveOpsWheelOfFortuneConfig>("live_ops_wheel_of_fortune_photo_config")},
                {Voice, balance.GetConfig<LiveOpsWheelOfFortuneConfig>("live_ops_wheel_of_fortune_voice_config")}}),
      _infoPopups({{Photo, &LiveOpsWheelOfFortunePhotoInfoPopup::Info()},
                   {Voice, &LiveOpsWheelOfFortuneVoiceInfoPopup::Info()}}),
      _mainScreens(
          {{Photo, &LiveOpsWheelOfFortunePhotoScreen::Info()}, {Voice, &LiveOpsWheelOfFortuneVoiceScreen::Info()}}),
      _adPlacements("ad placements",
                    {{Photo, AdPlacements::WheelOfFortunePhoto}, {Voice, AdPlacements::WheelOfFortuneVoice}}),
      _purchaseSources("purchase sources", {{Photo, "WheelOfFortunePhoto"}, {Voice, "WheelOfFortuneVoice"}}) {
    Init({&_configs, &_infoPopups, &_mainScreens, &_adPlacements, &_purchaseSources});
    // The subscription covers runs that start later; the direct call after it covers a run that is
    // already on when the manager is built.
    events.OnEventStarted.Add(this, &LiveOpsWheelOfFortuneManager::OnEventStarted);
    ResetLiveOpsDataIfNeeded();
}

// A run of the event --------------------------------------------------------------------------------------------------

void LiveOpsWheelOfFortuneManager::OnEventStarted(const std::string& eventId) {
    if (HasId(eventId)) ResetLiveOpsDataIfNeeded();
}

std::string LiveOpsWheelOfFortuneManager::WriteEndDate(const std::string& id) const {
    return ToShortDateStringCultureIndependent(_events.GetEndDate(id));
}

// A run is recognised by its written end date. If the saved text differs from the current one, the
// counters go back to 0 and the present cohort is noted; if it is the same, as after a restart in
// the middle of a run, nothing changes. A change of the end date during a run therefore also
// counts as a new run.
void LiveOpsWheelOfFortuneManager::ResetLiveOpsDataIfNeeded() {
    bool isAnyNew = false;
    for (const std::string& id : GetIds()) {
        if (!_events.IsEventActualNow(id) || GetData(id).liveOpsEndDate == WriteEndDate(id)) continue;
        GetData(id) = {.solvencyCohortOnStart = _cohorts.CurrentSolvencyRateId(), .liveOpsEndDate = WriteEndDate(id)};
        isAnyNew = true;
    }
    if (isAnyNew) _storage.Save();
}

/// A player whose cohort changes while the event runs keeps the spins with which it began.
const LiveOpsWheelOfFortuneManager::SpinsGroup& LiveOpsWheelOfFortuneManager::GetConfigForSolvency(
    const std::string& id) {
    // Its limits are all 0, so a wheel without groups has no spins to offer. It is static because
    // callers keep references into it.
    static const SpinsGroup none;
    const std::vector<SpinsGroup>& groups = _configs.Get(id)->spinsForSolvency;
    if (groups.empty()) return none;
    // A reference into the saved data: the assignment at the end of this method changes the cohort
    // noted for the run.
    std::string& cohort = GetData(id).solvencyCohortOnStart;
    const auto find = [&](const std::string& name) {
        return std::ranges::find(groups, name, &SpinsGroup::solvencyCohortId);
    };
    if (const auto group = find(cohort); group != groups.end()) return *group;
    const std::string& current = _cohorts.CurrentSolvencyRateId();
    const auto group = find(current);
    const bool isFound = group != groups.end();
    // No cohort is saved before the first run of the event.
    if (!cohort.empty())
        Tirvo::LogError("Config for solvency id " + cohort + " isn't found. " +
                            (isFound ? "Setting solvency to current: " + current : "Using the first one as fallback") +
                            ". Check configs.",
                        LogChannel);
    // The fallback group isn't noted as the player's cohort, so the next call looks for the cohort
    // again.
    if (!isFound) return groups.front();
    cohort = current;
    return *group;
}

// The spins that are left ---------------------------------------------------------------------------------------------

std::array<LiveOpsWheelOfFortuneManager::Kind, 3> LiveOpsWheelOfFortuneManager::GetKinds(const std::string& id) {
    // The kinds refer to the configuration and to the saved counters and copy neither, so a change
    // of claimed goes straight into the data. Their order must match the values of SpinType, which
    // are used as positions in this array.
    const SpinsGroup& group = GetConfigForSolvency(id);
    LiveOpsWheelOfFortuneData& data = GetData(id);
    return {{{SpinType::Free, group.freeSpins, data.freeSpinsClaimed},
             {SpinType::Ads, group.adsSpins, data.adsSpinsClaimed},
             {SpinType::Gems, group.paidSpins, data.paidSpinsClaimed}}};
}

LiveOpsWheelOfFortuneManager::AvailableSpin LiveOpsWheelOfFortuneManager::GetAvailableSpinType(const std::string& id) {
    AvailableSpin none;
    for (const Kind& kind : GetKinds(id)) {
        // Left is -1 for unlimited spins, hence the comparison with 0 and not a test for a
        // positive number. With limits of 1, 2 and -1 and the first two used up, the result is
        // Gems with -1 left.
        if (kind.Left() != 0) return {kind.type, kind.Left()};
        // Remembers the last kind that has spins at all. With limits of 1, 2 and 0, all used, the
        // result is Ads with 0 left.
        if (kind.info.spinsLimit != 0) none.type = kind.type;
    }
    return none;
}

const std::vector<RewardWithProbability>& LiveOpsWheelOfFortuneManager::GetRewardsWithProbability(const std::string& id,
                                                                                                  SpinType type) {
    return GetKinds(id).at(static_cast<std::size_t>(type)).info.rewards;
}

bool LiveOpsWheelOfFortuneManager::NeedToShowMultipleSpinsButton(const std::string& id) {
    const auto [type, left] = GetAvailableSpinType(id);
    const int together = GetMultipleSpinsAmount(id);
    // Spins are sold together only if all of them are left: with 3 together, 2 left isn't enough,
    // but Unlimited is.
    return together > 1 && type == SpinType::Gems && (left == Unlimited || left >= together);
}

int LiveOpsWheelOfFortuneManager::GetSpinPrice(const std::string& id, bool single) {
    const SpinsGroup& group = GetConfigForSolvency(id);
    return single ? group.paidSpinSinglePrice : group.paidSpinMultiplePrice;
}

bool LiveOpsWheelOfFortuneManager::NeedsToShowSpinsLeft(const std::string& id) {
    return std::ranges::none_of(GetKinds(id), [](const Kind& kind) { return kind.Left() == Unlimited; });
}

int LiveOpsWheelOfFortuneManager::GetSpinsLeftDisplayValue(const std::string& id) {
    int left = 0;
    // An unlimited kind is -1 and must not lower the sum: 1 free, 2 ads and unlimited paid spins
    // give 3.
    for (const Kind& kind : GetKinds(id))
        left += std::max(0, kind.Left());
    return left;
}

BaseEventPopup* LiveOpsWheelOfFortuneManager::TryShowingInfoPopupIfNeeded(const std::string& id) {
    // An announced run begins with new spins; the counters are still those of the last one.
    const bool isRunning = _events.IsEventActualNow(id);
    const auto hasSpins = [&](const Kind& kind) { return (isRunning ? kind.Left() : kind.info.spinsLimit) != 0; };
    if (std::ranges::none_of(GetKinds(id), hasSpins)) return nullptr;
    // The cast isn't checked at run time, so the popups in _infoPopups must derive from
    // BaseEventPopup.
    return static_cast<BaseEventPopup*>(&_infoPopups.CreateScreen(id));
}

// Spinning ------------------------------------------------------------------------------------------------------------

/// The price, the counter and the rewards are saved together, so that a crash can't take the gems without a reward.
std::vector<RewardWithIndex> LiveOpsWheelOfFortuneManager::TakeSpin(const std::string& id, bool single,
                                                                    const BaseScreen& screen) {
    std::vector<RewardWithIndex> rewards;
    _storage.SaveTogether([&] {
        // Free and ads spins skip the purchase. When nothing is left the type can still be Gems;
        // TryBuyingSpin then refuses before any gems are taken, and the result stays empty.
        const bool isPaid = GetAvailableSpinType(id).type == SpinType::Gems;
        if (!isPaid || TryBuyingSpin(id, single, screen)) rewards = TryAddingSpinReward(id, single);
    });
    return rewards;
}

bool LiveOpsWheelOfFortuneManager::TryBuyingSpin(const std::string& id, bool single, const BaseScreen& screen) {
    // Checked before the payment, since TryAddingSpinReward doesn't compare the number of spins
    // bought together with the number left.
    if (single ? !HasSpinsAvailable(id) : !NeedToShowMultipleSpinsButton(id)) return false;
    PurchaseSourceInfo info;
    info.Type = _purchaseSources.Get(id);
    return Game::Player()->TryPurchaseWithGems(GetSpinPrice(id, single), GemsSpentReason::WheelOfFortuneSpin, info,
                                               &screen);
}

std::vector<RewardWithIndex> LiveOpsWheelOfFortuneManager::TryAddingSpinReward(const std::string& id, bool single) {
    const auto [type, left] = GetAvailableSpinType(id);
    if (left == 0) {
        Tirvo::LogError("You're trying to add reward when there are no spins available. Id = " + id, LogChannel);
        return {};
    }
    // Only paid spins can be taken together. For another type the request shrinks to one spin, so
    // the counter rises by 1 and not by the whole amount.
    if (!single && type != SpinType::Gems) {
        Tirvo::LogError(fmt::format("You're trying to add multiple rewards for {} spin type. This is not allowed. "
                                    "Single reward will be added",
                                    NameOf(type)),
                        LogChannel);
        single = true;
    }
    const Kind kind = GetKinds(id).at(static_cast<std::size_t>(type));
    std::vector<RewardWithIndex> rewards(static_cast<std::size_t>(single ? 1 : GetMultipleSpinsAmount(id)));
    // The size of the list is the number of spins, so the counter and the rewards can't differ:
    // three spins together add 3 to the counter and make three draws.
    kind.claimed += static_cast<int>(rewards.size());
    // The watched video is used up by this spin, so the next ads spin needs another one.
    FilmWatchedFor.clear();
    for (auto& [reward, index] : rewards) {
        // Converted before it is granted, so that the returned reward is the one the player got.
        reward = RewardWithProbabilityExtensions::GetRandomReward(kind.info.rewards, index).ConvertIfNeeded();
        Game::CurrenciesManager()->AddCurrency(reward, _purchaseSources.Get(id));
    }
    return rewards;
}
