/*
 * Connects the consent module with the game: its events block input and show the notice, and its
 * status becomes one yes or no about personalised adverts. `Init` subscribes and starts the setup,
 * `OnReady` then asks for the notice, and `OnReceiveConsentStatus` stores each result through
 * `SetHasAcceptedPersonalizedAds`, which tells the listeners. Errors of the module are logged and
 * don't leave this class, except in the plain queries.
 */
#include "game/Ads/Didomi/DidomiController.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/KVOD/AppEnvironment.h"
#include "game/UI/UiBlocker.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

void DidomiController::Init() {
    // The flag is set within the condition, so a second call returns here and doesn't add the
    // listeners again.
    if (!_isEnabled || std::exchange(_isInitialized, true)) return;
    _didomiEventListener.Ready.Add(this, &DidomiController::OnReady);
    _didomiEventListener.ShowNotice.Add(this, &DidomiController::BlockInput);
    _didomiEventListener.ShowPreferences.Add(this, &DidomiController::BlockInput);
    _didomiEventListener.HideNotice.Add(this, &DidomiController::UnblockInput);
    _didomiEventListener.HidePreferences.Add(this, &DidomiController::UnblockInput);
    _didomiEventListener.Error.Add(this, &DidomiController::OnError);
    try {
        KVODDidomi& module = Services::Consent();
        module.SetDelegate(this);
        module.AddEventListener(&_didomiEventListener);
        const EnvironmentBase& environment = AppEnvironment::GetEnvironment();
        module.Setup({.ApiKey = environment.ConsentApiKey, .NoticeId = environment.ConsentNoticeId});
    } catch (const std::exception& error) {
        _isInitialized = false;
        Tirvo::LogError(fmt::format("Error initialize Didomi TCF: {}", error.what()), LogChannel);
        // A failed setup counts as a refusal, so those who wait for the first answer still get
        // one.
        SetHasAcceptedPersonalizedAds(false);
    }
}

bool DidomiController::HasAcceptedPersonalizedAds() const {
    return !_isEnabled || _hasAcceptedPersonalizedAds.value_or(false);
}

bool DidomiController::IsConsentRequired() const {
    // While there is no answer this is true without asking the module. Afterwards the module
    // decides.
    return (_isEnabled && !_hasAcceptedPersonalizedAds) || Services::Consent().IsConsentRequired();
}

void DidomiController::ShowPreferences(const std::string& placementId) {
    if (!_isReady) return;
    try {
        Services::Consent().ShowPreferences(KVODDidomi::Views::Purposes);
        Game::AnalyticsController()->SendEvent("didomi_show_preferences", "placement", placementId);
    } catch (const std::exception& error) {
        Tirvo::LogError(error.what(), LogChannel);
    }
}

void DidomiController::OnReady() {
    _isReady = true;
    // The flag is cleared at the first ready event, so a repeated one doesn't ask for the notice
    // again.
    if (!std::exchange(_needToShowNoticeOnStart, false)) return;
    try {
        Services::Consent().ShowNotice();
    } catch (const std::exception& error) {
        Tirvo::LogError(fmt::format("Error while try to ShowNotice, Exception: {}", error.what()), LogChannel);
    }
}

void DidomiController::OnReceiveConsentStatus() {
    const KVODDidomi& module = Services::Consent();
    // Where no consent is required, personalised adverts are allowed. Otherwise both answers must
    // be yes: adverts accepted but personalised ones refused gives false.
    SetHasAcceptedPersonalizedAds(!module.IsConsentRequired() ||
                                  (module.HasAcceptedAdvertising() && module.HasAcceptedPersonalizedAdvertising()));
}

void DidomiController::OnError(std::string message) {
    Tirvo::LogError("Event listener on Error: " + message, LogChannel);
}

void DidomiController::BlockInput() {
    if (Game::UIBlocker()) Game::UIBlocker()->Block(*this);
}

void DidomiController::UnblockInput() {
    if (Game::UIBlocker()) Game::UIBlocker()->Unblock(*this);
}

void DidomiController::SetHasAcceptedPersonalizedAds(bool hasAccepted) {
    // The old value is an optional, and an empty one equals neither true nor false. So empty to
    // false goes on as the first answer, false to false returns here, and false to true goes on
    // again.
    if (std::exchange(_hasAcceptedPersonalizedAds, hasAccepted) == hasAccepted) return;
    OnConsentPersonalizedAdsChanged(hasAccepted);
    // The listeners have been told by now, so they get the change even when there are no
    // analytics.
    if (!Game::AnalyticsController()) return;
    try {
        const KVODDidomi& module = Services::Consent();
        Game::AnalyticsController()->SendEvent(
            "didomi_consent_status_recieved",
            {{"didomi_has_accepted_ads", module.HasAcceptedAdvertising()},
             {"didomi_has_accepted_personalized_ads", module.HasAcceptedPersonalizedAdvertising()}});
    } catch (const std::exception& error) {
        // A module whose setup has failed may not answer either. The game starts without it.
        Tirvo::LogError(error.what(), LogChannel);
    }
}
