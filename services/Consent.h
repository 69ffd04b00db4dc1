#pragma once

#include "engine/Core/Event.h"
#include "services/Delegate.h"
#include "services/Slot.h"

#include <memory>
#include <optional>
#include <string>

/// The keys must never be logged.
struct KVODDidomiInitializeParameters {
    std::string ApiKey;
    std::optional<std::string> LocalConfigurationPath;
    std::optional<std::string> RemoteConfigurationUrl;
    std::optional<std::string> ProviderId;
    bool DisableDidomiRemoteConfig = false;
    std::optional<std::string> LanguageCode;
    std::string NoticeId;
    std::optional<std::string> TvNoticeId;
    bool AndroidTvEnabled = false;
};

/// Its events are raised on the main thread, soon after the module has called these methods on its own thread.
class KVODDidomiEventListener : public Referable {
public:
    Event<> ConsentChanged;
    Event<std::string> Error;
    Event<> Ready;
    Event<> HideNotice;
    Event<> ShowNotice;
    Event<> HidePreferences;
    Event<> ShowPreferences;

    void OnConsentChanged();
    void OnError(std::string message);
    void OnReady();
    void OnHideNotice();
    void OnShowNotice();
    void OnHidePreferences();
    void OnShowPreferences();

private:
    template <class... Args>
    void Raise(Event<Args...> KVODDidomiEventListener::* event, Args... args);
};

/// Asks the player which data may be recorded and shared, remembers the answer, and passes it to the other services.
class KVODDidomi {
public:
    enum class Views { Purposes = 0, SensitivePersonalInformation = 1, Vendors = 2 };
    class IDelegate {
    public:
        virtual ~IDelegate() = default;
        /// The questions below can be answered now, or have new answers.
        virtual void OnReceiveConsentStatus() = 0;
    };

    virtual ~KVODDidomi() = default;

    virtual void SetDelegate(Delegate<IDelegate> delegate) = 0;
    /// Whether the analytics service gets the answer.
    virtual void EnableFirebaseConsentSetting(bool isEnabled) = 0;
    virtual bool IsConsentRequired() const = 0;
    virtual bool HasAcceptedAdvertising() const = 0;
    virtual bool HasAcceptedPersonalizedAdvertising() const = 0;
    /// Adds each listener once, however often it is called.
    virtual void AddEventListener(KVODDidomiEventListener* listener) = 0;
    virtual void Setup(const KVODDidomiInitializeParameters& parameters) = 0;
    /// Opens the consent page, unless it has been answered already.
    virtual void ShowNotice() = 0;
    virtual void ShowPreferences(Views view) = 0;
};

namespace Services {

inline KVODDidomi& Consent() {
    return Get<KVODDidomi>();
}

}  // namespace Services
