#pragma once

#include <string>
#include <vector>

/// Where a game of the studio asks for everything else.
class INetworkConfiguration {
public:
    virtual ~INetworkConfiguration() = default;
    /// The game's name in addresses.
    virtual std::string project() const = 0;
    /// The preferred one first, without a slash at the end.
    virtual std::vector<std::string> baseConfigServerUrls() const = 0;
};
