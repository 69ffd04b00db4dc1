#include "game/Managers/TimeMarkers/TimeMarkerManager.h"

#include <fmt/format.h>

#include "engine/Core/Clock.h"
#include "game/Utils/Guid.h"
#include "game/Utils/Tirvo.h"

void TimeMarkerHandler::Finish() const {
    if (Manager) Manager->FinishMarker(Id);
}

void TimeMarkerHandler::Cancel() const {
    if (Manager) Manager->CancelMarker(Id);
}

TimeMarkerManager::TimeMarkerManager(AnalyticsController& analyticsController)
    : _analyticsController(analyticsController), _randomSessionId(NewGuid()) {}

static const char* GetNameForGameState(GameState state) {
    switch (state) {
        case GameState::OnFirebaseInited: return "firebase_inited";
        case GameState::OnAppConfigLoaderPrepared: return "app_config_loader_prepared";
        case GameState::OnRemoteConfigLoaded: return "remote_config_loaded";
        case GameState::OnFirebaseLoaded: return "firebase_loaded";
        case GameState::OnStartSession: return "start_session";
        default: return "";
    }
}

TimeMarkerHandler TimeMarkerManager::StartMarkerForState(GameState state, const Parameters& parameters) {
    const std::string name = GetNameForGameState(state);
    if (!name.empty()) return StartMarker(name, parameters);
    Tirvo::LogError(fmt::format("Unexpected state to create marker at state change, state = {}", NameOf(state)));
    return {};
}

TimeMarkerHandler TimeMarkerManager::StartMarker(const std::string& name, const Parameters& parameters) {
    const TimeMarker marker{_id++, name, Clock::SinceStart(), parameters};
    _timeMarkerById.emplace(marker.Id, marker);
    _analyticsController.SendEvent("marker_start", Describe(marker));
    return {marker.Id, this};
}

static std::string Seconds(double seconds) { return fmt::format("{}", static_cast<float>(seconds)); }

TimeMarkerManager::Parameters TimeMarkerManager::Describe(const TimeMarker& marker) const {
    const int id = marker.ParentId == DefaultParentMarkerId ? marker.Id : marker.ParentId;
    Parameters parameters{{"time_marker_name", marker.Name},
                          {"time_marker_id", std::to_string(id)},
                          {"start_time_since_startup", Seconds(marker.StartTimeSinceStartup)},
                          {"time_marker_session_id", _randomSessionId}};
    parameters.insert(parameters.end(), marker.Given.begin(), marker.Given.end());
    return parameters;
}

void TimeMarkerManager::FinalizeMarker(int id, const char* event, const Parameters& parameters) {
    const auto found = _timeMarkerById.find(id);
    if (found == _timeMarkerById.end()) return;
    const TimeMarker marker = found->second;
    _timeMarkerById.erase(found);
    const double now = Clock::SinceStart();
    Parameters all = Describe(marker);
    all.insert(all.end(), parameters.begin(), parameters.end());
    all.emplace_back("stop_time_since_startup", Seconds(now));
    all.emplace_back("time_marker_duration", Seconds(now - marker.StartTimeSinceStartup));
    _analyticsController.SendEvent(event, all);
}
