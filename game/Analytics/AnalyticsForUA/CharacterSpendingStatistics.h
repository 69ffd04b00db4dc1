#pragma once

#include "engine/Core/Ref.h"
#include "game/Analytics/AnalyticsForUA/AnalyticsForUaConfig.h"

#include <map>

class AnalyticsForUaController;
class Player;
struct PurchaseSourceInfo;

/// What is spent because of somebody, by the kind of person, and in what it is worth.
class CharacterSpendingStatistics : public Referable {
public:
    static constexpr const char* LogChannel = "CharacterSpendingStatistics";
    /// Of one kind for one purchase.
    static constexpr int MostEvents = 100;

    CharacterSpendingStatistics(Player& player, AnalyticsForUaController& controller);

private:
    bool ReadConfigs();
    void OnSpent(CurrencyType currency, int amount, const PurchaseSourceInfo& source);
    void ReportCategory(const std::string& eventId, int threshold, float& sum);

    AnalyticsForUaController& _analyticsForUaController;
    std::map<CurrencyType, float> _costByCurrency;
    std::map<std::string, AnalyticsForUaEventConfig> _configByEventId;
};
