#pragma once

#include "services/Consent.h"

#include <optional>
#include <string>

/// The places from which the player opens the preferences.
namespace ConsentPlacement {
inline constexpr const char* PrivacyButtonOnClick = "privacy_button_on_click";
}

/// Shows the consent notice, and knows whether personalised adverts are allowed. There is one for the whole process.
class DidomiController : public Referable, public KVODDidomi::IDelegate {
public:
    static constexpr const char* LogChannel = "DidomiController";

    explicit DidomiController(bool isEnabled) : _isEnabled(isEnabled) {}
    void Init();

    /// Without it the player isn't asked.
    bool IsEnabled() const { return _isEnabled; }
    /// False until there is an answer; true when the feature is off.
    bool HasAcceptedPersonalizedAds() const;
    bool IsConsentRequired() const;
    /// Does nothing until the module is ready.
    void ShowPreferences(const std::string& placementId);

    /// Also raised with the first answer.
    Event<bool> OnConsentPersonalizedAdsChanged;

    void OnReceiveConsentStatus() override;

private:
    void OnReady();
    void OnError(std::string message);
    void BlockInput();
    void UnblockInput();
    void SetHasAcceptedPersonalizedAds(bool hasAccepted);

    KVODDidomiEventListener _didomiEventListener;
    const bool _isEnabled;
    std::optional<bool> _hasAcceptedPersonalizedAds;
    bool _needToShowNoticeOnStart = true;
    bool _isInitialized = false;
    bool _isReady = false;
};
