#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "game/Analytics/SolvencyCohortConfig.h"

class AnalyticsController;
class IStorage;
class ITimeManager;
struct ProductsConfig;
struct PurchaseData;

/// Sorts players by what they have spent in the last period, and opens offers to them by that. The cohort changes only
/// when a period begins. While the player is in none, every gate is open.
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
    /// Every second.
    void DefineCohort();

    const SolvencyCohortManagerData& Data() const { return *_data; }
    /// Empty while there is none.
    std::string CurrentSolvencyRateId() const { return _data->solvencyRateId; }
    /// What the money of this period would earn.
    std::string GetPreliminaryIdForNextPeriod() const;
    bool IsGameEventAvailable(const std::string& gameEventId, bool isNeedToUpdateCohort);

    /// These have nothing where the feature is closed to the player's cohort.
    const Cohort* TryGetCurrentCohort(const std::string& eventId);
    std::optional<std::vector<std::string>> TryGetDoubleOffers(const std::string& gameEventId);
    std::optional<std::vector<SkuWithCashbackPeriod>> TryGetCashbackOffer();
    std::optional<std::string> TryGetProlongedOffers();

    /// With the first cohort, and once for any number of periods that have passed.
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
