#pragma once

#include "services/InstallTracker.h"
#include "services/Showcase.h"

/// Starts the publisher's services, once a process, and keeps what they know of where the player came from.
class KVODController : public Referable, public IKVODAppsFlyerDelegate, public IKVODShowcaseDelegate {
public:
    using ConversionData = InstallAttribution::Parameters;
    using Callback = std::function<void(const ConversionData&)>;

    void InitOnStart();
    void SetUserId(const std::string& userId);
    /// At once when it is there. Of several who wait for it, only the last one is called.
    void GetConversionData(Callback callback);

    void OnConversionDataSuccess(ConversionData info) override;
    /// No link leads to a certain page.
    void OnAppOpenAttribution(ConversionData) override {}
    void OnReceiveNewShowcaseContent(int) override {}

private:
    std::optional<ConversionData> _conversionData;
    Callback _onConversionDataReceived;
};
