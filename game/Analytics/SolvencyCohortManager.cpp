/*
 * Keeps the player's cohort in step with scoring periods of equal length that follow each other.
 * `Init` checks the config, defines the cohort and then listens to purchases, whose prices add up
 * in the stored data. Once a new period has begun, `DefineCohort` turns that sum into a cohort,
 * starts again from zero and lets `Assign` store the result and tell listeners. The queries look
 * the cohort up by its stored id, and some of them call `DefineCohort` first.
 */
#include "game/Analytics/SolvencyCohortManager.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Extensions/DateExtensions.h"
#include "game/KVOD/Bank/ProductsConfig.h"
#include "game/KVOD/Bank/PurchaseData.h"
#include "game/Managers/ITimeManager.h"
#include "game/Storage/IStorage.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

SolvencyCohortManager::SolvencyCohortManager(const SolvencyCohortConfig& config, const ProductsConfig& products,
                                             IStorage& storage, const ITimeManager& time,
                                             AnalyticsController& analytics)
    : _solvencyCohortConfig(config),
      _products(products),
      _time(time),
      _analytics(analytics),
      _data(storage.GetOrNew<SolvencyCohortManagerData>()) {
    // The lambda shares ownership of the data, so it stays usable even if it's called after this
    // object is gone.
    analytics.SetSource(StandardParameter::SolvencyRate, [data = _data] {
        return data->solvencyRateId.empty() ? std::string("not_defined") : data->solvencyRateId;
    });
}

void SolvencyCohortManager::Init(Event<const PurchaseData&>& onPurchaseSuccessReceived) {
    // A second subscription would count each purchase twice. The flag is set even if the
    // validation below fails, so `Init` can't be repeated.
    if (std::exchange(_isInitialized, true))
        return Tirvo::LogError("SolvencyCohortManager is already initialized!", LogChannel);
    _isValid = _solvencyCohortConfig.isEnabled && Validate();
    if (!_isValid) return;
    DefineCohort();
    onPurchaseSuccessReceived.Add(this, &SolvencyCohortManager::OnPurchaseSuccessReceived);
}

bool SolvencyCohortManager::Validate() {
    const auto refuse = [](std::string_view reason) {
        Tirvo::LogError(fmt::format("{} Can't init SolvencyCohortManager.", reason), LogChannel);
        return false;
    };
    const auto start = TryParseToDate(_solvencyCohortConfig.startScoringPeriodDate);
    const auto end = TryParseToDate(_solvencyCohortConfig.endScoringPeriodDate);
    if (_solvencyCohortConfig.solvencyCohorts.empty()) return refuse("List of solvency cohorts is null or empty!");
    if (!start) return refuse("Incorrect startScoringPeriodDate of SolvencyCohortConfig!");
    if (!end) return refuse("Incorrect endScoringPeriodDate of SolvencyCohortConfig!");
    if (*end <= *start) return refuse("endScoringPeriodDate can't be less than or equal to startScoringPeriodDate!");
    // Stored only after all checks have passed, so the period length in `DefineCohort` is at least
    // one day.
    _startScoringPeriodDate = *start;
    _endScoringPeriodDate = *end;
    return true;
}

void SolvencyCohortManager::DefineCohort() {
    if (!_isValid) return;
    const Date now = _time.Now();
    // The end is the last minute of a day: from 01.03 0:00 to 07.03 23:59 there are 6 whole days,
    // and one more gives 7.
    const int daysInPeriod = (_endScoringPeriodDate - _startScoringPeriodDate).DayPart() + 1;
    // Jumps over all missed periods at once. With 7 days and an end on 07.03 23:59, at noon on
    // 20.03 12 whole days have passed: 12 / 7 + 1 = 2 periods, so the new end is 21.03 23:59.
    if (now >= _endScoringPeriodDate) {
        const TimeSpan leap =
            TimeSpan::Days(((now - _endScoringPeriodDate).DayPart() / daysInPeriod + 1) * daysInPeriod);
        _startScoringPeriodDate = _startScoringPeriodDate + leap;
        _endScoringPeriodDate = _endScoringPeriodDate + leap;
    }
    // True before the very first period, and in the last minute between an end at 23:59 and the
    // next start at 0:00. The stored cohort stays as it is.
    if (now < _startScoringPeriodDate) return;
    if (_data->passedScoringPeriodsCount <= 0) {
        _data->passedScoringPeriodsCount = 0;
        // `GetCohort` can't return null here, since `_isValid` requires an enabled config with
        // cohorts.
        return Assign(*_solvencyCohortConfig.GetCohort(0.), 1);
    }
    // An id that is no longer in the config gets a new cohort at once, even in the middle of a
    // period.
    const bool isKnown = _solvencyCohortConfig.GetCohort(_data->solvencyRateId);
    if (isKnown && _endScoringPeriodDate <= _data->lastEndScoringPeriodDate) return;

    // 1 when the next period follows directly, 2 or more when at least one whole period was
    // missed. It's 0 or negative when only an unknown id led here, and then no period is counted.
    const int periods = (_endScoringPeriodDate - _data->lastEndScoringPeriodDate).DayPart() / daysInPeriod;
    const double money = std::exchange(_data->spentMoneyInScoringPeriod, 0);
    // Money that was spent before a whole period of absence doesn't count.
    const Cohort& cohort = *_solvencyCohortConfig.GetCohort(periods < 2 ? money : 0);
    Assign(cohort, std::max(periods, 0));
    if (cohort.spendingThreshold > 0)
        _analytics.SendEvent("solvency_rate_received", "valid_till", _endScoringPeriodDate);
}

void SolvencyCohortManager::Assign(const Cohort& cohort, int passedPeriods) {
    _data->solvencyRateId = cohort.solvencyRateId;
    // Together with the id, this date makes a nested `DefineCohort` return early instead of
    // assigning the period again.
    _data->lastEndScoringPeriodDate = _endScoringPeriodDate;
    _data->passedScoringPeriodsCount += passedPeriods;
    // Last, because listeners call `IsGameEventAvailable`, which can lead here again.
    if (passedPeriods > 0) OnScoringPeriodChanged();
}

void SolvencyCohortManager::OnPurchaseSuccessReceived(const PurchaseData& purchase) {
    // Before the first cohort is given, purchases don't count.
    if (_data->solvencyRateId.empty()) return;
    const ProductsConfig::Product* product = _products.GetProduct(purchase.ProductID);
    if (!product)
        return Tirvo::LogError(fmt::format("Can't get product from config by productID: {}! It's impossible to take "
                                           "into account this purchase.",
                                           purchase.ProductID),
                               LogChannel);
    _data->spentMoneyInScoringPeriod += product->ActualPrice();
}

// Changes nothing, and gives "" when cohorts are switched off or absent.
std::string SolvencyCohortManager::GetPreliminaryIdForNextPeriod() const {
    const Cohort* cohort = _solvencyCohortConfig.GetCohort(_data->spentMoneyInScoringPeriod);
    return cohort ? cohort->solvencyRateId : "";
}

// The answer is yes when the config is invalid or the stored id is unknown. With
// `isNeedToUpdateCohort` the call may change the cohort and raise `OnScoringPeriodChanged`.
bool SolvencyCohortManager::IsGameEventAvailable(const std::string& gameEventId, bool isNeedToUpdateCohort) {
    if (!_isValid) return true;
    if (isNeedToUpdateCohort) DefineCohort();
    const Cohort* cohort = _solvencyCohortConfig.GetCohort(_data->solvencyRateId);
    return !cohort || cohort->IsOpenTo(gameEventId);
}

const SolvencyCohortManager::Cohort* SolvencyCohortManager::TryGetCurrentCohort(const std::string& eventId) {
    // The lookup comes after the update, so it uses the new id. It can still give null for an
    // available event when there is no cohort, so callers check for it.
    return IsGameEventAvailable(eventId, true) ? _solvencyCohortConfig.GetCohort(_data->solvencyRateId) : nullptr;
}

std::optional<std::vector<std::string>> SolvencyCohortManager::TryGetDoubleOffers(const std::string& gameEventId) {
    const Cohort* cohort = TryGetCurrentCohort(gameEventId);
    return cohort ? cohort->doubleOfferItemsSku : std::nullopt;
}

std::optional<std::vector<SkuWithCashbackPeriod>> SolvencyCohortManager::TryGetCashbackOffer() {
    const Cohort* cohort = TryGetCurrentCohort("cashback_offer");
    return cohort ? cohort->cashbackOfferItemsSku : std::nullopt;
}

std::optional<std::string> SolvencyCohortManager::TryGetProlongedOffers() {
    const Cohort* cohort = _solvencyCohortConfig.GetCohort(_data->solvencyRateId);
    // `false` matters: an update here could change the id after `cohort` was looked up.
    return cohort && IsGameEventAvailable("prolonged_offer", false) ? cohort->prolongedOfferItemSku : std::nullopt;
}
