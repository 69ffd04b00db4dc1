#pragma once

#include "engine/Core/Ref.h"
#include "game/Analytics/AnalyticsForUA/AnalyticsForUaConfig.h"

class AnalyticsForUaController;
class Player;

/// Reports the minutes that were played, in total and in the very first session.
class TimeAnalytics : public Referable {
public:
    TimeAnalytics(const Player& player, AnalyticsForUaController& controller);

private:
    void OnSlowUpdate();

    AnalyticsForUaController& _uaController;
    std::vector<AnalyticsForUaEventConfig> _timeEventConfigs;
};
