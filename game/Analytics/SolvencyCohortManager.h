#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "game/Analytics/SolvencyCohortConfig.h"

class AnalyticsController;
class IStorage;
class ITimeManager;
struct ProductsConfig;
struct PurchaseData;

/// Assigns the player to a cohort by the money spent in the last period. The cohort decides which events are available,
/// and changes only when a period begins. Without a cohort all events are available.
class SolvencyCohortManager : public Referable {
public:
    static constexpr const char* LogChannel = "SolvencyCohortManager";
    using Cohort = SolvencyCohortConfig::SolvencyCohort;

    struct SolvencyCohortManagerData {
        std::string solvencyRateId;
        int passedScoringPeriodsCount = 0;
        Date lastEndScoringPeriodDate;  ///< of the period for which the cohort was given
        double spentMoneyInScoringPeriod = 0;

        RECORD(SolvencyCohortManagerData, solvencyRateId, passedScoringPeriodsCount, lastEndScoringPeriodDate,
               spentMoneyInScoringPeriod)
        static constexpr const char* SaveName = "SolvencyCohortManagerData";
    };

    SolvencyCohortManager(const SolvencyCohortConfig& config, const ProductsConfig& products, IStorage& storage,
                          const ITimeManager& time, AnalyticsController& analytics);
    void Init(Event<const PurchaseData&>& onPurchaseSuccessReceived);
    /// Called every second.
    void DefineCohort();

    const SolvencyCohortManagerData& Data() const { return *_data; }
    /// Empty without a cohort.
    std::string CurrentSolvencyRateId() const { return _data->solvencyRateId; }
    /// The cohort that the money of this period would give.
    std::string GetPreliminaryIdForNextPeriod() const;
    bool IsGameEventAvailable(const std::string& gameEventId, bool isNeedToUpdateCohort);

    /// These return nothing when the event isn't available to the player's cohort.
    const Cohort* TryGetCurrentCohort(const std::string& eventId);
    std::optional<std::vector<std::string>> TryGetDoubleOffers(const std::string& gameEventId);
    std::optional<std::vector<SkuWithCashbackPeriod>> TryGetCashbackOffer();
    std::optional<std::string> TryGetProlongedOffers();

    /// Raised with the first cohort, and once for any number of periods that have passed.
    Event<> OnScoringPeriodChanged;

private:
    bool Validate();
    void Assign(const Cohort& cohort, int passedPeriods);
    void OnPurchaseSuccessReceived(const PurchaseData& purchase);

    const SolvencyCohortConfig& _solvencyCohortConfig;
    const ProductsConfig& _products;
    const ITimeManager& _time;
    AnalyticsController& _analytics;
    std::shared_ptr<SolvencyCohortManagerData> _data;
    Date _startScoringPeriodDate;
    Date _endScoringPeriodDate;
    bool _isInitialized = false;
    bool _isValid = false;
};
