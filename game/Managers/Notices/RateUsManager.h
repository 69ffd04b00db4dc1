#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Task.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Storage/IStorage.h"

class Game;

/// Asks the player to rate the game, after a new level of closeness, once enough levels are reached. Asks twice at
/// most.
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
        bool showInGamePopup = false;  ///< when false, the store's page opens without a question
        int relationshipLevelIncreasesReqired = 0;
        int paymentsRequired = 0;  ///< so many payments replace the levels; 0: they never do
        float timeToFollowUpWindowDays = 0;
        RECORD_OF(Config, ConfigBase, isEnabled, showInGamePopup, relationshipLevelIncreasesReqired, paymentsRequired,
                  timeToFollowUpWindowDays)
    };
    struct RateUsData {
        int seenTimes = 0;
        bool isAppRated = false;  ///< in the store or by mail
        Date lastSeen;            ///< UTC
        RECORD(RateUsData, seenTimes, isAppRated, lastSeen)
        SAVE_ITEM("RateUsData")
    };

    RateUsManager(IStorage& storage, const Config& config);
    static Task<> Build(Game& game);

    void ShowWindowIfNeeded();
    bool ShouldShowReviewRequest() const;
    /// Opens the game's page in the phone's store.
    static void ShowNativeRateUsWindow();

    // Called by the popups.
    void WindowSeen(bool appRated);
    void EmailFeedbackSent();
    static void SendRateUsResultAnalytics(const char* result);

private:
    IStorage& _storage;
    const Config& _config;
    std::shared_ptr<RateUsData> _data;
};
