#pragma once

#include "engine/Core/Ref.h"
#include "game/Analytics/AnalyticsForUA/AnalyticsForUaConfig.h"

#include <map>

class AnalyticsForUaController;
class Player;
struct PurchaseSourceInfo;

/// Reports the value of the currencies that are spent on characters, by kind of character.
class CharacterSpendingStatistics : public Referable {
public:
    static constexpr const char* LogChannel = "CharacterSpendingStatistics";
    /// The most events of one kind that a single purchase sends.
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
