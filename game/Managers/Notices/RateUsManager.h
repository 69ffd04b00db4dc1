#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Task.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Storage/IStorage.h"

class Game;

/// Asks whether the player likes the game: after a new level of closeness, once there has been enough of it, and twice
/// at most.
class RateUsManager : public Referable {
public:
    static constexpr const char* PopupConditionFulfilledEvent = "rate_game_condition_fulfilled";
    static constexpr const char* PopupResultEvent = "rate_game";
    static constexpr const char* PopupResultEventParameterName = "result";
    static constexpr const char* PopupResultStoreRating = "store_rating";
    static constexpr const char* PopupResultEmailFeedback = "email_feedback";
    static constexpr const char* PopupResultNotNow = "not_now";
    static constexpr const char* PopupResultClosed = "closed";

    struct Config : ConfigBase {
        bool isEnabled = false;
        bool showInGamePopup = false;  ///< off: the store's page opens unasked
        int relationshipLevelIncreasesReqired = 0;
        int paymentsRequired = 0;  ///< so many make up for missing levels; 0: none do
        float timeToFollowUpWindowDays = 0;
        RECORD_OF(Config, ConfigBase, isEnabled, showInGamePopup, relationshipLevelIncreasesReqired, paymentsRequired,
                  timeToFollowUpWindowDays)
    };
    struct RateUsData {
        int seenTimes = 0;
        bool isAppRated = false;  ///< in the store, or by a mail
        Date lastSeen;            ///< UTC
        RECORD(RateUsData, seenTimes, isAppRated, lastSeen)
        SAVE_ITEM("RateUsData")
    };

    RateUsManager(IStorage& storage, const Config& config);
    static Task<> Build(Game& game);

    void ShowWindowIfNeeded();
    bool ShouldShowReviewRequest() const;
    /// The game's page in the phone's store. False when nothing could open it.
    static bool ShowNativeRateUsWindow();

    // What the popups tell.
    void WindowSeen(bool appRated);
    void EmailFeedbackSent();
    static void SendRateUsResultAnalytics(const char* result);

private:
    IStorage& _storage;
    const Config& _config;
    std::shared_ptr<RateUsData> _data;
};
