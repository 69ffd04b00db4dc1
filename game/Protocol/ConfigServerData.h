#pragma once

#include "engine/Core/RecordJson.h"
#include "game/Protocol/INetworkClient.h"

#include <optional>

struct ConfigServerUserMessage {
    std::string type;
    std::string message;
    RECORD(ConfigServerUserMessage, type, message)
};

/// The answer of the configuration server: the addresses of the other servers, and the time.
struct ConfigServerData {
    std::string bundleApiServer;
    std::string bundleCloudRoot;
    std::string bundleCloudRootAlt;
    std::string promoApiServer;
    std::string syncApiServer;
    std::string broApiServer;
    std::string testerLogServer;
    std::int32_t syncApiServerPeriodSec = 10;
    std::int64_t timestamp = 0;  ///< milliseconds since 1970, UTC
    std::optional<ConfigServerUserMessage> messageToClient;
    std::string countryCode;
    std::int32_t switchAltTimeoutSec = 20;
    RECORD(ConfigServerData, bundleApiServer, bundleCloudRoot, bundleCloudRootAlt, promoApiServer, syncApiServer,
           broApiServer, testerLogServer, syncApiServerPeriodSec, timestamp, messageToClient, countryCode,
           switchAltTimeoutSec)

    const std::string& GetEndpointURL(Endpoint endpoint) const;
    bool hasUserMessage() const;
    /// It has the time, and the addresses without which the game doesn't start.
    bool IsUsable() const;
    std::string ToString() const { return ToJson(*this).dump(2); }
};
