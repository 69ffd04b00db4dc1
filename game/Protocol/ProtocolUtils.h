#pragma once

#include "engine/Core/Gzip.h"
#include "game/Protocol/ClientRequest.h"
#include "game/Protocol/INetworkConfiguration.h"

#include <array>

/// How the studio's games name their platform, version and addresses in requests.
class ProtocolUtils {
public:
    static constexpr std::array<std::string_view, 4> AvailableEnvironments{"DEV", "TEST", "RC", "PROD"};

    /// The platform of this build: "Android" or "iPhone".
    static inline std::string RunningPlatform = "Android";
    /// The studio's name for it: "Android" or "iOS".
    static std::string GetPlatform();
    /// "Android|1.4.2"
    static std::string GetVersion();
    /// One address for each base, in their order.
    static std::vector<std::string> GetConfigServerUrls(const INetworkConfiguration& configuration, bool isCodeServer,
                                                        std::string_view environment);

    /// JSON, packed.
    template <class T>
    static Binary ToBinary(const T& value) {
        return {Gzip::Compress(WriteJson(value))};
    }
};
