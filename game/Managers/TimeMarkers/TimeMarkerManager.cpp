/*
 * Sends one event when a marker starts and another when it finishes or is cancelled, the second
 * with the duration. Each start passes through Start, which numbers the marker, reads the clock
 * and stores it; each end passes through FinalizeMarker, which removes it again. Bundle requests
 * get their markers from status changes in ProcessRequest, which remembers the marker of each
 * request and looks for a running character or story marker as its parent.
 */
#include "game/Managers/TimeMarkers/TimeMarkerManager.h"

#include "engine/Core/Ascii.h"
#include "engine/Core/Clock.h"
#include "game/AssetBundles/BundlesManager.h"
#include "game/DataClasses/CharacterInfo/ISwipeableObject.h"
#include "game/Managers/ServiceInitializeAnnouncer.h"
#include "game/Utils/Guid.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

// A handler without a manager does nothing. StartMarkerForState returns such a handler for a state
// that has no name.
void TimeMarkerHandler::Finish() const {
    if (Manager) Manager->FinishMarker(Id);
}

void TimeMarkerHandler::Cancel() const {
    if (Manager) Manager->CancelMarker(Id);
}

TimeMarkerManager::TimeMarkerManager(AnalyticsController& analyticsController, ServiceInitializeAnnouncer& announcer)
    : _analyticsController(analyticsController), _randomSessionId(NewGuid()) {
    // Following requests needs the loader and the bundles manager, so the subscriptions wait for
    // the callbacks that receive them.
    announcer.AddEventListener(this, &TimeMarkerManager::FollowChecks);
    announcer.AddEventListener(this, &TimeMarkerManager::FollowLoads);
}

// An empty name means that no marker can be started for the state.
static const char* GetNameForGameState(GameState state) {
    switch (state) {
        case GameState::OnFirebaseInited:
            return "firebase_inited";
        case GameState::OnAppConfigLoaderPrepared:
            return "app_config_loader_prepared";
        case GameState::OnRemoteConfigLoaded:
            return "remote_config_loaded";
        case GameState::OnFirebaseLoaded:
            return "firebase_loaded";
        case GameState::OnStartSession:
            return "start_session";
        default:
            return "";
    }
}

TimeMarkerHandler TimeMarkerManager::StartMarkerForState(GameState state, const Parameters& parameters) {
    const std::string name = GetNameForGameState(state);
    if (!name.empty()) return StartMarker(name, parameters);
    Tirvo::LogError(fmt::format("Unexpected state to create marker at state change, state = {}", NameOf(state)));
    return {};
}

TimeMarkerHandler TimeMarkerManager::StartMarker(const std::string& name, const Parameters& parameters) {
    return Start({.Name = name, .Given = parameters});
}

TimeMarkerHandler TimeMarkerManager::StartMarkerAtChatOpen(const ISwipeableObject& character,
                                                           const std::string& source) {
    return StartFor(character, "open_chat", {{"source", source}});
}

TimeMarkerHandler TimeMarkerManager::StartMarkerAtGalleryOpen(const ISwipeableObject& character,
                                                              const std::string& source, const std::string& photoId) {
    return StartFor(character, "open_gallery", {{"source", source}, {"photo_id", photoId}});
}

TimeMarkerHandler TimeMarkerManager::StartMarkerAtCardSwiper(const ISwipeableObject& card) {
    return StartFor(card, "card_load", {});
}

TimeMarkerHandler TimeMarkerManager::StartMarkerAtProfileTab(const ISwipeableObject& character,
                                                             const std::string& tab) {
    return StartFor(character, "character_profile_screen_tab_load", {{"tab", tab}});
}

// The event carries the id as the object spells it, while the marker keeps lower-case copies for
// FindParent. An id "Anna" is sent as "Anna" but looked for as "anna".
TimeMarkerHandler TimeMarkerManager::StartFor(const ISwipeableObject& object, const std::string& name,
                                              Parameters parameters) {
    parameters.insert(parameters.begin(), {"character_id", object.Id});
    return Start({.Name = name,
                  .Given = std::move(parameters),
                  .CharacterId = Ascii::ToLower(object.Id),
                  .GroupId = Ascii::ToLower(object.GroupId)});
}

TimeMarkerHandler TimeMarkerManager::Start(TimeMarker marker) {
    marker.Id = _id++;
    marker.StartTimeSinceStartup = Clock::SinceStart();
    // The argument has been moved into the map, so the event must be described from the stored
    // marker.
    const TimeMarker& running = _timeMarkerById.emplace(marker.Id, std::move(marker)).first->second;
    _analyticsController.SendEvent("marker_start", Describe(running));
    return {running.Id, this};
}

void TimeMarkerManager::FollowChecks(BundlesLoader& loader) {
    loader.OnRequestChanged.Add(this, [this](int request, RequestStatus status, const BundleIds& bundles) {
        ProcessRequest("changed_bundles_request", _changedBundlesRequestMarkers, request, status, bundles);
    });
}

void TimeMarkerManager::FollowLoads(BundlesManager& bundles) {
    bundles.OnRequestChanged.Add(this, [this](int request, RequestStatus status, const BundleIds& ids) {
        ProcessRequest("load_bundles", _loadRequestMarkers, request, status, ids);
    });
}

// Start opens a marker, Finish finishes it, and any other status cancels it. The end of a request
// whose start wasn't seen is ignored.
void TimeMarkerManager::ProcessRequest(const char* name, RequestMarkers& markers, int request, RequestStatus status,
                                       const BundleIds& bundles) {
    if (status == RequestStatus::Start) {
        const std::string ids = fmt::format("{}", fmt::join(bundles, ","));
        // The bundle marker is given no character or story id, so it can't become the parent of a
        // later request.
        markers[request] = Start({.Name = name, .Given = {{"bundles", ids}}, .ParentId = FindParent(ids)}).Id;
        return;
    }
    const auto found = markers.find(request);
    if (found == markers.end()) return;
    const int marker = found->second;
    // Forgotten before the marker ends, so a repeated end of the same request finds nothing.
    markers.erase(found);
    status == RequestStatus::Finish ? FinishMarker(marker) : CancelMarker(marker);
}

/// The marker of the story or character to which the bundles belong.
int TimeMarkerManager::FindParent(std::string_view bundles) const {
    // An empty id has to be ruled out, because an empty text is found in any text and would make
    // unrelated markers the parent.
    const auto isNamed = [bundles](const std::string& id) { return !id.empty() && bundles.find(id) != bundles.npos; };
    // The map is ordered by number, so the oldest match wins: if markers 4 and 7 both belong to
    // "anna", the bundles "anna_photos,common" go to 4.
    for (const auto& [id, marker] : _timeMarkerById)
        if (isNamed(marker.GroupId) || isNamed(marker.CharacterId)) return id;
    return DefaultParentMarkerId;
}

static std::string Seconds(double seconds) {
    // As a float the text stays short: 12.3456789 becomes "12.345679".
    return fmt::format("{}", static_cast<float>(seconds));
}

TimeMarkerManager::Parameters TimeMarkerManager::Describe(const TimeMarker& marker) const {
    // A marker with a parent is sent under the parent's number, which ties the two together:
    // marker 9 with parent 4 reports 4. Its own number isn't sent, so the name has to tell them
    // apart.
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
    // A marker that has already ended, or never existed, is ignored, which lets a handler be used
    // twice.
    if (found == _timeMarkerById.end()) return;
    // A copy, because erasing the entry destroys the stored marker.
    const TimeMarker marker = found->second;
    _timeMarkerById.erase(found);
    // Read once, so that stop time and duration agree: a start at 2.5 and a stop at 4 give 1.5.
    const double now = Clock::SinceStart();
    Parameters all = Describe(marker);
    all.insert(all.end(), parameters.begin(), parameters.end());
    all.emplace_back("stop_time_since_startup", Seconds(now));
    all.emplace_back("time_marker_duration", Seconds(now - marker.StartTimeSinceStartup));
    _analyticsController.SendEvent(event, all);
}
