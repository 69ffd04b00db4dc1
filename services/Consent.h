#pragma once

#include "engine/Core/Event.h"

#include <memory>
#include <string>

/// The keys are never to be logged.
struct KVODDidomiInitializeParameters {
    std::string ApiKey;
    std::string NoticeId;
    bool DisableDidomiRemoteConfig = false;
    bool AndroidTvEnabled = false;
};

/// Asks the player what may be noted and passed on, remembers the answer, and tells the other services of it. Its
/// events may come on any thread.
class KVODDidomi {
public:
    enum class Views { Purposes = 0, SensitivePersonalInformation = 1, Vendors = 2 };

    virtual ~KVODDidomi() = default;

    /// Whether the analytics service hears of the answer.
    virtual void EnableFirebaseConsentSetting(bool isEnabled) = 0;
    virtual void Setup(const KVODDidomiInitializeParameters& parameters) = 0;
    /// In place of `Setup`: nobody is going to be asked. An earlier answer still holds.
    virtual void Skip() = 0;
    virtual bool IsConsentRequired() const = 0;
    virtual bool HasAnswered() const = 0;
    virtual bool HasAcceptedAdvertising() const = 0;
    virtual bool HasAcceptedPersonalizedAdvertising() const = 0;
    /// Shows nothing to somebody who has answered.
    virtual void ShowNotice() = 0;
    virtual void ShowPreferences(Views view) = 0;

    /// The questions above can be answered now, or have new answers.
    Event<> OnReceiveConsentStatus;
    Event<> OnConsentChanged;
    Event<std::string> OnError;
    Event<> OnReady;
    Event<> OnShowNotice;
    Event<> OnHideNotice;
    Event<> OnShowPreferences;
    Event<> OnHidePreferences;
};

namespace Services {

KVODDidomi& Consent();
void Use(std::shared_ptr<KVODDidomi> service);

}  // namespace Services
