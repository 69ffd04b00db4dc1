#pragma once

#include "game/Protocol/ConfigServerData.h"
#include "game/Protocol/INetworkConfiguration.h"

/// Requests to the configuration server, which has several addresses.
class ConfigServerUtils {
public:
    /// Asks at all addresses at once; the first usable answer counts.
    static Task<ConfigServerData> GetConfig(INetworkClient& client, const INetworkConfiguration& configuration,
                                            bool isCodeServer, std::string environment);
    /// Nothing when there is no usable answer at this address.
    static Task<std::optional<ConfigServerData>> TryGetConfig(INetworkClient& client, std::string url);
    /// An address that answers whenever the studio can be reached.
    static std::string GetPingUrl(const INetworkConfiguration& configuration);

private:
    /// Kept until the program ends.
    static inline std::string _lastReachedConfigServer;
};
