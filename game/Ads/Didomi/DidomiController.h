#pragma once

#include "services/Consent.h"

#include <optional>
#include <string>

/// From where the player opens the preferences.
namespace ConsentPlacement {
inline constexpr const char* PrivacyButtonOnClick = "privacy_button_on_click";
}

/// Has the player asked what may be noted and passed on, and knows whether adverts may be chosen to fit. There is one
/// for the whole process.
class DidomiController : public Referable, public KVODDidomi::IDelegate {
public:
    static constexpr const char* LogChannel = "DidomiController";

    explicit DidomiController(bool isEnabled) : _isEnabled(isEnabled) {}
    void Init();

    /// Otherwise the player isn't asked.
    bool IsEnabled() const { return _isEnabled; }
    /// No, until there is an answer. Yes where the player isn't asked.
    bool HasAcceptedPersonalizedAds() const;
    bool IsConsentRequired() const;
    /// Does nothing until the module is ready.
    void ShowPreferences(const std::string& placementId);

    /// Also with the first answer.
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
