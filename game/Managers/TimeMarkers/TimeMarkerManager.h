/*
 * Hands out a small handler for each measured load, holding the marker's number and a reference to
 * the manager through which it can be ended. The public start functions differ in the name and
 * parameters they give a marker, and finishing differs from cancelling only in the event that is
 * sent. Bundle requests are measured without a caller, through the private functions that follow
 * their status.
 */
#pragma once

#include "game/Analytics/AnalyticsController.h"
#include "game/GameState.h"

#include <map>
#include <string>
#include <string_view>
#include <vector>

class BundlesLoader;
class BundlesManager;
class ISwipeableObject;
class ServiceInitializeAnnouncer;
class TimeMarkerManager;
// Declared without its values, which works because a scoped enum is an int by default. Its
// definition must not name another type.
enum class RequestStatus;

/// Ends a marker. A second call does nothing.
struct TimeMarkerHandler {
    // No marker has this number, since they count up from 0.
    int Id = -1;
    Ref<TimeMarkerManager> Manager;

    void Finish() const;
    void Cancel() const;
};

/// Measures loading times, and sends an event when a marker begins and when it ends. Requests for a character's bundles
/// count as parts of that character's marker.
class TimeMarkerManager : public Referable {
public:
    static constexpr const char* LogChannel = "TimeMarkerManager";
    // Stands for no parent; such a marker is sent under its own number.
    static constexpr int DefaultParentMarkerId = -1;
    using Parameters = AnalyticsController::Parameters;

    TimeMarkerManager(AnalyticsController& analyticsController, ServiceInitializeAnnouncer& announcer);

    TimeMarkerHandler StartMarker(const std::string& name, const Parameters& parameters = {});
    // Only the states that have a marker name work here. Any other logs an error and returns a
    // handler without a manager.
    TimeMarkerHandler StartMarkerForState(GameState state, const Parameters& parameters = {});
    TimeMarkerHandler StartMarkerAtChatOpen(const ISwipeableObject& character, const std::string& source);
    TimeMarkerHandler StartMarkerAtGalleryOpen(const ISwipeableObject& character, const std::string& source,
                                               const std::string& photoId);
    TimeMarkerHandler StartMarkerAtCardSwiper(const ISwipeableObject& card);
    TimeMarkerHandler StartMarkerAtProfileTab(const ISwipeableObject& character, const std::string& tab);
    // The parameters are added to those given at the start, which are sent again with the end.
    void FinishMarker(int id, const Parameters& parameters = {}) { FinalizeMarker(id, "marker_finish", parameters); }
    void CancelMarker(int id, const Parameters& parameters = {}) { FinalizeMarker(id, "marker_cancel", parameters); }

private:
    struct TimeMarker {
        int Id = 0;
        std::string Name;
        double StartTimeSinceStartup = 0;
        Parameters Given{};
        // Set once at the start, so it keeps the parent's number even if the parent ends first.
        int ParentId = DefaultParentMarkerId;
        // This and the group id are in lower case, and empty for markers that belong to no
        // character.
        std::string CharacterId{};
        std::string GroupId{};
    };
    using BundleIds = std::vector<std::string>;
    using RequestMarkers = std::map<int, int>;  ///< the marker of each request

    TimeMarkerHandler Start(TimeMarker marker);
    TimeMarkerHandler StartFor(const ISwipeableObject& object, const std::string& name, Parameters parameters);
    void FollowChecks(BundlesLoader& loader);
    void FollowLoads(BundlesManager& bundles);
    void ProcessRequest(const char* name, RequestMarkers& markers, int request, RequestStatus status,
                        const BundleIds& bundles);
    int FindParent(std::string_view bundles) const;
    void FinalizeMarker(int id, const char* event, const Parameters& parameters);
    Parameters Describe(const TimeMarker& marker) const;

    AnalyticsController& _analyticsController;
    // Holds the running markers only. FindParent relies on the order by number.
    std::map<int, TimeMarker> _timeMarkerById;
    // Checks and loads have a map each, so equal request numbers from the two sources don't mix up
    // their markers.
    RequestMarkers _changedBundlesRequestMarkers;
    RequestMarkers _loadRequestMarkers;
    std::string _randomSessionId;
    int _id = 0;
};
