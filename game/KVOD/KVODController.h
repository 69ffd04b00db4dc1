#pragma once

#include "engine/Core/Task.h"

#include <map>
#include <string>

/// Starts the publisher's services, once a process, and keeps what they know of where the player came from.
class KVODController : public Referable {
public:
    using ConversionData = std::map<std::string, std::string>;
    using Callback = std::function<void(const ConversionData&)>;

    void InitOnStart();
    void SetUserId(const std::string& userId);
    /// At once when it is there. Of several who wait for it, only the last one is called.
    void GetConversionData(Callback callback);
    void OnConversionDataSuccess(ConversionData info);

private:
    Task<> AwaitConversionData();

    std::optional<ConversionData> _conversionData;
    Callback _onConversionDataReceived;
};
