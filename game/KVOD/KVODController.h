#pragma once

#include "services/InstallTracker.h"
#include "services/Showcase.h"

/// Starts the publisher's services, once a process, and keeps their data about the source of the installation.
class KVODController : public Referable, public IKVODAppsFlyerDelegate, public IKVODShowcaseDelegate {
public:
    using ConversionData = InstallAttribution::Parameters;
    using Callback = std::function<void(const ConversionData&)>;

    void InitOnStart();
    void SetUserId(const std::string& userId);
    /// Calls back at once when the data are there. Of several callbacks that wait, only the last one is called.
    void GetConversionData(Callback callback);

    void OnConversionDataSuccess(ConversionData info) override;
    /// The game has no links that open a certain page.
    void OnAppOpenAttribution(ConversionData) override {}
    void OnReceiveNewShowcaseContent(int) override {}

private:
    std::optional<ConversionData> _conversionData;
    Callback _onConversionDataReceived;
};
