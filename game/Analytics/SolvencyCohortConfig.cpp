/*
 * Finds a cohort by spent money or by id. `Initialize` has to sort the cohorts first, because the
 * search by money is binary and an index is a rank from the lowest threshold.
 */
#include "game/Analytics/SolvencyCohortConfig.h"

#include "engine/Core/Ascii.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"

#include <algorithm>

static const ConfigRecord<SolvencyCohortConfig> solvencyCohortRecord("solvency_cohort_config", "Settings/BalanceConfig",
                                                                     "SolvencyCohortConfig");

// An empty list opens no event.
bool SolvencyCohortConfig::SolvencyCohort::IsOpenTo(std::string_view gameEventId) const {
    return std::ranges::any_of(availableGameEventIds, [&](const std::string& id) {
        return Ascii::IsSameWithoutCase(id, "All") || Ascii::IsSameWithoutCase(id, gameEventId);
    });
}

void SolvencyCohortConfig::Initialize() {
    // Stable, so cohorts with equal thresholds keep the order of the config, and the search by
    // money gives the later one.
    std::ranges::stable_sort(solvencyCohorts, {}, &SolvencyCohort::spendingThreshold);
}

const SolvencyCohortConfig::SolvencyCohort* SolvencyCohortConfig::GetCohort(double spentMoney) const {
    if (!isEnabled || solvencyCohorts.empty()) return nullptr;
    // Prices that add up to a threshold may miss it in their last digit.
    const auto above =
        std::ranges::upper_bound(solvencyCohorts, spentMoney + 1e-9, {}, &SolvencyCohort::spendingThreshold);
    // `above` is the first cohort that is still out of reach, so the one before it is the highest
    // reached. With thresholds 0, 10 and 50, an amount of 20 gives the cohort of 10.
    return &*(above == solvencyCohorts.begin() ? above : above - 1);
}

std::optional<int> SolvencyCohortConfig::TryGetSolvencyCohortIndex(std::string_view solvencyRateId) const {
    if (!isEnabled || solvencyRateId.empty()) return {};
    // Searched from the top, so a repeated id means its highest cohort.
    for (int index = static_cast<int>(solvencyCohorts.size()) - 1; index >= 0; --index)
        if (Ascii::IsSameWithoutCase(solvencyCohorts[index].solvencyRateId, solvencyRateId)) return index;
    return {};
}

const SolvencyCohortConfig::SolvencyCohort* SolvencyCohortConfig::GetCohort(std::string_view solvencyRateId) const {
    const auto index = TryGetSolvencyCohortIndex(solvencyRateId);
    return index ? &solvencyCohorts[*index] : nullptr;
}

const SolvencyCohortConfig::CashbackLiveOpsConfigItem& SolvencyCohortConfig::GetCashbackLiveOpsConfig(
    std::string_view solvencyRateId) const {
    // Static, because a reference is returned. It serves unknown ids and cohorts without an item
    // of their own.
    static const CashbackLiveOpsConfigItem defaultItem{400, {{CurrencyType::Gems, 80}}, {}};
    const SolvencyCohort* cohort = GetCohort(solvencyRateId);
    return cohort && cohort->cashbackLiveOpsConfigItem ? *cohort->cashbackLiveOpsConfigItem : defaultItem;
}
