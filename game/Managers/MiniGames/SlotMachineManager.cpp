/*
 * Runs the slot machine's spins: it takes the stake in gems, draws a result, pays the prize and
 * keeps the day's count. `MakePaidSpin` and `MakeFreeSpin` both end in `MakeSpinWithStake`, inside
 * one combined save. A free spin isn't played at once but saved with its stake; until it is used
 * it blocks paid spins, and it outlasts the change of day. The count of paid spins starts anew
 * once `ResetSpinsIfNeeded` finds the saved day over.
 */
#include "game/Managers/MiniGames/SlotMachineManager.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Currencies/Amounts.h"
#include "game/Extensions/DateExtensions.h"
#include "game/Game.h"
#include "game/Helpers/AdditionalMath.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/MiniGames/SlotMachineInfoPopup.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Screens/MiniGames/SlotMachineScreen.h"
#include "game/Storage/Storage.h"

#include <fmt/format.h>

struct SlotMachineManager::SlotMachineData {
    bool hasSeenInfoWindow = false;
    Date spinsDate;  ///< the day of `spinsUsedToday`
    int spinsUsedToday = 0;
    bool hasFreeSpin = false;
    int freeSpinStake = 0;
    int previousWinGems = 0;

    RECORD(SlotMachineData, hasSeenInfoWindow, spinsDate, spinsUsedToday, hasFreeSpin, freeSpinStake, previousWinGems)
    SAVE_ITEM("SlotMachineData")
};

Task<> SlotMachineManager::Build(Game& game) {
    auto& manager = game.Build<SlotMachineManager>(
        *Game::GameBalance()->GetConfig<SlotMachineConfig>(SlotMachineConfig::Key), *Game::Storage(), *Game::Player(),
        *Game::TimeManager(), *Game::ScreenManager(), *Game::AnalyticsController());
    game.CallEverySecond(SlowUpdateStep::SlotMachine, manager, &SlotMachineManager::Update);
    Game::ShowcaseManager()->AddTimer(manager);
    co_return;
}

// `IsActive` is worked out from the time of construction. A delay of 0 skips the comparison with
// the install date.
SlotMachineManager::SlotMachineManager(const SlotMachineConfig& config, Storage& storage, Player& player,
                                       const ITimeManager& time, ScreenManager& screens, AnalyticsController& analytics)
    : Config(config),
      IsActive(config.delayAfterInstallHours == 0 ||
               time.UtcNow() - player.InstallDate() > TimeSpan::Hours(config.delayAfterInstallHours)),
      _storage(storage),
      _player(player),
      _time(time),
      _screens(screens),
      _analytics(analytics),
      _data(storage.GetOrNew<SlotMachineData>()) {
    ResetSpinsIfNeeded();
}

// The day's spins -----------------------------------------------------------------------------------------------------

void SlotMachineManager::ResetSpinsIfNeeded() {
    if (!IsDayOver(_data->spinsDate, _time.Now())) return;
    // The count and its day change together and are saved before `OnSpinsReset` is raised. A free
    // spin that was won stays.
    _data->spinsUsedToday = 0;
    _data->spinsDate = GetDayDate(_time.Now());
    _storage.Save();
    OnSpinsReset();
}

bool SlotMachineManager::HasFreeSpin() const {
    return _data->hasFreeSpin;
}

int SlotMachineManager::GetPaidSpinsLeft() const {
    // The studio may lower the limit below the spins already made.
    return std::max(0, Config.spinsPerDay - _data->spinsUsedToday);
}

int SlotMachineManager::GetPreviousWinGems() const {
    return _data->previousWinGems;
}

int SlotMachineManager::GetFreeSpinStake() const {
    return _data->freeSpinStake;
}

TimeSpan SlotMachineManager::GetResetTimer() const {
    // Six hours after `spinsDate` this gives 18 hours; once the day has passed it gives zero, not
    // a negative time.
    return std::max(TimeSpan(), _data->spinsDate + TimeSpan::Days(1) - _time.Now());
}

TimeSpan SlotMachineManager::GetTimer() const {
    return IsActive && !HasSpinsAvailable() ? GetResetTimer() : TimeSpan();
}

BaseScreen* SlotMachineManager::ShowInfoPopupIfNeeded() {
    if (!IsActive || _data->hasSeenInfoWindow || !HasSpinsAvailable()) return nullptr;
    _data->hasSeenInfoWindow = true;
    return _screens.CreateScreen<SlotMachineInfoPopup>();
}

// A spin --------------------------------------------------------------------------------------------------------------

int SlotMachineManager::GetInitialStake() const {
    constexpr int step = 5;
    const int gems = _player.Gems();
    // With fewer than 5 gems the whole amount is staked, as a full step of 5 would cost more than
    // the player has. Zero gems give a stake of 0, which `CanMakePaidSpin` refuses.
    if (gems < step) return gems;
    // Capped before rounding, so that a huge balance still fits an int. 150 gems at a share of 0.1
    // give 15, or 10 if `maxInitialStake` is 10.
    const float part = std::min(static_cast<float>(gems) * Config.initialStakePercent, 1e6F);
    return std::min(Config.maxInitialStake, AdditionalMath::RoundToMultiplesOf(part, step));
}

bool SlotMachineManager::CanMakePaidSpin(int stake) const {
    // A free spin has to be used first, so a paid one can't overwrite its stake. The balance isn't
    // checked here but by `TryPurchaseWithGems`.
    return stake >= 1 && !HasFreeSpin() && GetPaidSpinsLeft() > 0;
}

/// Saves the price, the count and the prize together, so that a crash can't take the stake without its result.
std::optional<int> SlotMachineManager::MakePaidSpin(int stake) {
    PurchaseSourceInfo info;
    info.Type = PurchaseSourceInfoType;
    std::optional<int> result;
    _storage.SaveTogether([&] {
        // A refused purchase leaves only the lambda: nothing is counted and the result stays
        // empty, which differs from a lost spin's -1.
        if (!_player.TryPurchaseWithGems(stake, GemsSpentReason::SlotMachine, info,
                                         _screens.FindScreen<SlotMachineScreen>()))
            return;
        ++_data->spinsUsedToday;
        result = MakeSpinWithStake(stake, false);
    });
    return result;
}

int SlotMachineManager::MakeFreeSpin() {
    int result = SlotMachineConfig::Result::Loss;
    if (!HasFreeSpin()) return result;
    _storage.SaveTogether([&] {
        // Cleared before the draw, which may win another free spin and set it again.
        _data->hasFreeSpin = false;
        result = MakeSpinWithStake(_data->freeSpinStake, true);
    });
    return result;
}

int SlotMachineManager::MakeSpinWithStake(int stake, bool isFreeSpin) {
    const SlotMachineConfig::Result drawn = Config.GetRandomReward();
    std::string result = "lost";
    int won = 0;
    if (drawn.isFreeSpin) {
        _data->hasFreeSpin = true;
        _data->freeSpinStake = stake;
        result = "free_spin";
    } else if (drawn.multiplier >= 1) {
        // Multiplied in 64 bits: a stake of 1,000,000 times 5,000 is more than an int holds.
        won = Amounts::Clamp(std::int64_t{stake} * drawn.multiplier);
        _data->previousWinGems = won;
        _player.AddGems(won, PurchaseSourceInfoType);
        result = fmt::format("x{}", drawn.multiplier);
    }
    _analytics.SendEvent("slot_machine_for_hard_currency_result",
                         {{"is_free_spin", isFreeSpin ? 1 : 0}, {"bet", stake}, {"result", result}, {"reward", won}});
    // Tells where the drums stop, not the gems won: 0 is a free spin, -1 a loss, and from 1 on it
    // is the prize's place.
    return drawn.resultIndex;
}
