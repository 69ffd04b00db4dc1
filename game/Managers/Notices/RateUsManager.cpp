/*
 * Decides when to ask for a rating and remembers what came of it. A request needs the config
 * switched on, no rating so far, and either enough payments or enough closeness levels. It goes
 * through the game's popup or straight to the store, and `WindowSeen` stores the count and date on
 * which the next check relies.
 */
#include "game/Managers/Notices/RateUsManager.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/ForceGameUpdate/UpdateGame.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/Notices/RateUsPopup.h"
#include "game/Storage/Storage.h"

static const ConfigRecord<RateUsManager::Config> rateUsRecord("rate_us_config", "Settings/BalanceConfig",
                                                              "RateUsConfig");

RateUsManager::RateUsManager(IStorage& storage, const Config& config)
    : _storage(storage), _config(config), _data(storage.GetOrNew<RateUsData>()) {}

Task<> RateUsManager::Build(Game& game) {
    // The manager holds a reference, so this default has to outlive it. Its `isEnabled` is false,
    // so without a config no request is made.
    static const Config never;
    const Config* config = Game::GameBalance()->RateUsConfig();
    game.Build<RateUsManager>(*Game::Storage(), config ? *config : never);
    co_return;
}

bool RateUsManager::ShouldShowReviewRequest() const {
    if (_data->isAppRated || !_config.isEnabled) return false;
    // Without the test for 1, a requirement of 0 would be met by players who have never paid.
    const bool hasPaid = _config.paymentsRequired >= 1 && Game::Player()->HasPaidTimes() >= _config.paymentsRequired;
    if (!hasPaid && Game::ChatsManager()->GetCharProgressLevelUpsSumm() < _config.relationshipLevelIncreasesReqired)
        return false;
    // The second request waits for the whole window: with 7 days and a first request on the 1st,
    // it can come from the 8th on, at the same hour. After two requests neither case matches.
    const Date next = _data->lastSeen + TimeSpan::Days(_config.timeToFollowUpWindowDays);
    return _data->seenTimes == 0 || (_data->seenTimes == 1 && next <= Game::TimeManager()->UtcNow());
}

void RateUsManager::ShowWindowIfNeeded() {
    if (!ShouldShowReviewRequest()) return;
    Game::AnalyticsController()->SendEvent(PopupConditionFulfilledEvent);
    if (_config.showInGamePopup) {
        Game::ScreenManager()->CreateScreen<RateUsPopup>();
    } else {
        ShowNativeRateUsWindow();
        // No popup reports back on this path, so the request is counted at once, as not rated.
        WindowSeen(false);
    }
}

void RateUsManager::ShowNativeRateUsWindow() {
    UpdateGame::OpenStorePage();
}

void RateUsManager::WindowSeen(bool appRated) {
    // A rating is kept: a later call with false can't undo it.
    _data->isAppRated |= appRated;
    ++_data->seenTimes;
    _data->lastSeen = Game::TimeManager()->UtcNow();
    _storage.Save();
}

void RateUsManager::EmailFeedbackSent() {
    // Feedback by mail ends the requests just as a rating does, but doesn't count as another view.
    _data->isAppRated = true;
    _storage.Save();
}

void RateUsManager::SendRateUsResultAnalytics(const char* result) {
    Game::AnalyticsController()->SendEvent(PopupResultEvent, PopupResultEventParameterName, std::string(result));
}
