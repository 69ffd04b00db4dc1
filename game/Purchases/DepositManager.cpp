/*
 * Keeps the running deposits in one saved record and works out from it, the clock and the
 * configuration what can be started or collected. `TryStartDeposit` takes the gems and writes an
 * entry; `TryToFinishDeposit` removes a ready entry and adds the payout, called directly or by
 * `CountFilm` after the last rewarded video. `GetConfig` supplies the terms for these steps and
 * for the analytics, laying a running deposit's own length and interest over the configured ones.
 */
#include "game/Purchases/DepositManager.h"

#include "game/Ads/AdManager.h"
#include "game/Game.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Player/Player.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/StoreTab/StoreAndShowcaseItemNames.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

struct DepositManager::DepositData {
    bool isActive = false;  ///< not read by the game
    // Grows with each start and isn't lowered when a deposit is collected, so it yields a new
    // serial number each time, beginning with 1.
    int startedDepositsCount = 0;
    std::map<std::string, DepositElementData> activeDeposits;  ///< by the name of their kind
    RECORD(DepositData, isActive, startedDepositsCount, activeDeposits)
    SAVE_ITEM("DepositData")
};

// Leaves out `None`, so a configured element of that type never reaches the list from `GetKinds`.
static constexpr DepositType AllKinds[] = {DepositType::Day, DepositType::Week, DepositType::HalfMonth,
                                           DepositType::Month};

DepositManager::DepositManager(const DepositConfig& config, Storage& storage, const ITimeManager& time, Player& player)
    : _config(config), _storage(storage), _time(time), _player(player), _data(storage.GetOrNew<DepositData>()) {}

const char* DepositManager::StoreAndShowcaseItemName() const {
    return StoreAndShowcaseItemNames::DepositShowcasePlate;
}

bool DepositManager::IsDepositAvailableNow() const {
    return _config.maxDepositCountAvailable >= 1 &&
           _player.GetTimeSinceInstall() > TimeSpan::Minutes(_config.newUserTimeOutMinutes);
}

bool DepositManager::IsMaximumDepositActive() const {
    // Without the test for emptiness a limit of 0 would count as reached with nothing running,
    // since 0 >= 0.
    return !_data->activeDeposits.empty() && std::ssize(_data->activeDeposits) >= _config.maxDepositCountAvailable;
}

// Offered kinds come first, in the order of the configuration, then running ones that aren't
// listed yet. The running ones are added even when no new deposit can be started, so that they can
// still be collected.
std::vector<DepositType> DepositManager::GetKinds() const {
    std::vector<DepositType> kinds;
    const auto add = [&](DepositType type) {
        if (std::ranges::count(AllKinds, type) && !std::ranges::count(kinds, type)) kinds.push_back(type);
    };
    if (IsDepositAvailableNow())
        for (const DepositElementConfig& offered : _config.deposits)
            add(offered.type);
    for (const DepositType type : AllKinds)
        if (TryGetDepositIfExist(type)) add(type);
    return kinds;
}

DepositElementConfig DepositManager::GetConfig(DepositType type) const {
    const auto found = std::ranges::find(_config.deposits, type, &DepositElementConfig::type);
    // Stands in for a kind that is no longer configured. It asks for no adverts, so a running
    // deposit can still be collected, and its limits of 0 make `Accepts` refuse every amount.
    DepositElementConfig config{.type = type, .requiredAdViewsCountToReceive = 0};
    if (found != _config.deposits.end()) config = *found;
    if (const DepositElementData* deposit = TryGetDepositIfExist(type)) {
        config.depositPeriodDays = (deposit->endDateDateUTC - deposit->startDateUTC).DayPart();
        // A save without its own interest falls back to the configured one.
        config.percent = deposit->percent.value_or(config.percent);
    }
    return config;
}

const DepositElementData* DepositManager::TryGetDepositIfExist(DepositType type) const {
    const auto found = _data->activeDeposits.find(NameOf(type));
    return found == _data->activeDeposits.end() ? nullptr : &found->second;
}

bool DepositManager::IsDepositReady(DepositType type) const {
    // The first test is needed because `GetCompletionTime` gives zero for a missing deposit, which
    // would otherwise count as ready.
    return TryGetDepositIfExist(type) && GetCompletionTime(type) <= TimeSpan();
}

int DepositManager::GetCompletedDepositCount() const {
    return static_cast<int>(std::ranges::count_if(AllKinds, [this](DepositType type) { return IsDepositReady(type); }));
}

TimeSpan DepositManager::GetCompletionTime(DepositType type) const {
    const DepositElementData* deposit = TryGetDepositIfExist(type);
    return deposit ? deposit->endDateDateUTC - _time.UtcNow() : TimeSpan();
}

// Zero in `next` means that nothing has been found yet. Ready deposits are skipped, as their time
// is zero or negative: with -1, 5 and 2 hours left the result is 2 hours.
TimeSpan DepositManager::GetTimer() const {
    TimeSpan next;
    for (const DepositType type : AllKinds)
        if (const TimeSpan left = GetCompletionTime(type); left > TimeSpan() && (next == TimeSpan() || left < next))
            next = left;
    return next;
}

bool DepositManager::NeedsFilm(DepositType type) const {
    return GetConfig(type).requiredAdViewsCountToReceive >= 1 &&
           Game::AdManager()->IsPlacementReadyAndAvailable(AdPlacements::Deposit);
}

bool DepositManager::TryStartDeposit(DepositType type, int value, const PurchaseSourceInfo& info,
                                     const BaseScreen* screen) {
    const DepositElementConfig config = GetConfig(type);
    if (!IsDepositAvailableNow() || IsMaximumDepositActive() || TryGetDepositIfExist(type) || !config.Accepts(value))
        return false;

    bool isPaid = false;
    // Payment and entry belong in one save; apart, an interruption between them could keep the one
    // without the other. An unpaid attempt returns before it touches the deposits.
    _storage.SaveTogether([&] {
        isPaid = _player.TryPurchaseWithGems(value, GemsSpentReason::Deposit, info, screen);
        if (!isPaid) return;
        const Date now = _time.UtcNow();
        // Stores the end and the interest, so later changes of the configuration don't alter this
        // deposit. The advert count isn't named and starts at 0.
        _data->activeDeposits[NameOf(type)] = {.startDateUTC = now,
                                               .endDateDateUTC = now + TimeSpan::Days(config.depositPeriodDays),
                                               .depositValue = value,
                                               .serialNumber = ++_data->startedDepositsCount,
                                               .percent = config.percent};
    });
    if (isPaid) Report("deposit_started", "deposit_amount", value, type, _data->startedDepositsCount);
    return isPaid;
}

std::optional<int> DepositManager::TryToFinishDeposit(DepositType type) {
    const DepositElementData* deposit = TryGetDepositIfExist(type);
    if (!deposit) Tirvo::LogError(fmt::format("Attempt to close a non-existent deposit {}", NameOf(type)), LogChannel);
    if (!IsDepositReady(type)) return {};

    // Payout and report have to come before the erase: `deposit` points into the map, and
    // `GetConfig` reads the running entry too. A deposit of 200 at 0.15 pays 230.
    const int payout = GetConfig(type).GetPayout(deposit->depositValue);
    Report("deposit_profit_received", "deposit_return_amount", payout, type, deposit->serialNumber);
    _data->activeDeposits.erase(NameOf(type));
    _player.AddGems(payout, Source);
    OnAnyDepositFinished();
    Game::ShowcaseManager()->RequestReviewForShowcaseNewContent();
    return payout;
}

void DepositManager::TryToWatchAdAndFinishDeposit(DepositType type, Callback callback) {
    if (!IsDepositReady(type)) return callback({});
    // The serial number ties the video to this deposit. By the time it ends, the deposit may have
    // been collected and another of the same kind begun.
    const int serialNumber = TryGetDepositIfExist(type)->serialNumber;
    Game::AdManager()->ShowRewardedVideo(
        AdPlacements::Deposit, [self = Ref(this), type, serialNumber, callback](AdvertisementResult result) {
            // An unsuccessful video counts for nothing and gives the caller an empty result. If
            // the manager is gone, the callback isn't called.
            if (self)
                callback(result == AdvertisementResult::Success ? self->CountFilm(type, serialNumber) : std::nullopt);
        });
}

std::optional<int> DepositManager::CountFilm(DepositType type, int serialNumber) {
    const auto found = _data->activeDeposits.find(NameOf(type));
    if (found == _data->activeDeposits.end() || found->second.serialNumber != serialNumber) return {};
    // With 2 views required, the first makes the count 1 and returns empty; the second makes it 2
    // and goes on to the payout.
    if (++found->second.adViewsCount < GetConfig(type).requiredAdViewsCountToReceive) return {};
    return TryToFinishDeposit(type);
}

void DepositManager::Report(const char* eventName, const char* amountName, int amount, DepositType type,
                            int serialNumber) const {
    // Reads the terms of the running deposit, so the call has to come while its entry exists:
    // after the start, before the erase.
    const DepositElementConfig config = GetConfig(type);
    Game::AnalyticsController()->SendEvent(eventName, {{amountName, amount},
                                                       {"deposit_percent", config.percent},
                                                       {"deposit_period", config.depositPeriodDays},
                                                       {"deposit_number", serialNumber}});
}
