/*
 * Declares the Android side of the consent service, with one Java module instance and the event
 * listeners registered with it.
 */
#pragma once

#include "services/Consent.h"
#include "services/Java/Java.h"

#include <mutex>
#include <vector>

class KVODDidomiAndroid : public KVODDidomi {
public:
    KVODDidomiAndroid();

    void SetDelegate(Delegate<IDelegate> delegate) override;
    void EnableFirebaseConsentSetting(bool isEnabled) override;
    bool IsConsentRequired() const override;
    bool HasAcceptedAdvertising() const override;
    bool HasAcceptedPersonalizedAdvertising() const override;
    void AddEventListener(KVODDidomiEventListener* listener) override;
    void Setup(const KVODDidomiInitializeParameters& parameters) override;
    void ShowNotice() override;
    void ShowPreferences(Views view) override;

private:
    Java::Object _nativeInstance;
    /* Guards _listeners. */
    std::mutex _lock;
    /* The listeners already given to the module, kept so that AddEventListener can recognise a
       repeat. */
    std::vector<Ref<KVODDidomiEventListener>> _listeners;
};
