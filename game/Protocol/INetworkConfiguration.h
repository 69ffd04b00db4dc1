#pragma once

#include <string>
#include <vector>

/// The game's name and the addresses of the configuration server.
class INetworkConfiguration {
public:
    virtual ~INetworkConfiguration() = default;
    /// The game's name in addresses.
    virtual std::string project() const = 0;
    /// The preferred one first, without a slash at the end.
    virtual std::vector<std::string> baseConfigServerUrls() const = 0;
};
