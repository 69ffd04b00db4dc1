#pragma once

#include "game/Protocol/ConfigServerData.h"
#include "game/Protocol/INetworkConfiguration.h"

/// Asks the configuration server, which has several addresses.
class ConfigServerUtils {
public:
    /// Asks at all addresses at once; the first usable answer counts.
    static Task<ConfigServerData> GetConfig(INetworkClient& client, const INetworkConfiguration& configuration,
                                            bool isCodeServer, std::string environment);
    /// Nothing when there is no usable answer at this address.
    static Task<std::optional<ConfigServerData>> TryGetConfig(INetworkClient& client, std::string url);
    /// Answers whenever the studio can be reached.
    static std::string GetPingUrl(const INetworkConfiguration& configuration);

private:
    /// Stays for as long as the program runs.
    static inline std::string _lastReachedConfigServer;
};
