#pragma once

#include <map>
#include <string>

#include "game/Analytics/AnalyticsController.h"
#include "game/GameState.h"

class TimeMarkerManager;

/// Ends a marker that somebody has begun; a second time nothing happens.
struct TimeMarkerHandler {
    int Id = -1;
    Ref<TimeMarkerManager> Manager;

    void Finish() const;
    void Cancel() const;
};

/// Measures how long loading takes, and tells it as events: one when a marker begins, one when it ends.
class TimeMarkerManager : public Referable {
public:
    static constexpr const char* LogChannel = "TimeMarkerManager";
    static constexpr int DefaultParentMarkerId = -1;
    using Parameters = AnalyticsController::Parameters;

    explicit TimeMarkerManager(AnalyticsController& analyticsController);

    TimeMarkerHandler StartMarker(const std::string& name, const Parameters& parameters = {});
    TimeMarkerHandler StartMarkerForState(GameState state, const Parameters& parameters = {});
    void FinishMarker(int id, const Parameters& parameters = {}) { FinalizeMarker(id, "marker_finish", parameters); }
    void CancelMarker(int id, const Parameters& parameters = {}) { FinalizeMarker(id, "marker_cancel", parameters); }

private:
    struct TimeMarker {
        int Id;
        std::string Name;
        double StartTimeSinceStartup;
        Parameters Given;
        int ParentId = DefaultParentMarkerId;
    };

    void FinalizeMarker(int id, const char* event, const Parameters& parameters);
    Parameters Describe(const TimeMarker& marker) const;

    AnalyticsController& _analyticsController;
    std::map<int, TimeMarker> _timeMarkerById;
    std::string _randomSessionId;
    int _id = 0;
};
