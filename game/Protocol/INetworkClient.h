#pragma once

#include "engine/Core/Task.h"

#include <string>
#include <utility>
#include <vector>

/// The services of the studio.
enum class Endpoint { Broadcasts = 0, Bundles = 1, Promocodes = 2, Synchronization = 3, TesterLogs = 4 };

/// The content of a request: texts in their order, followed by files.
struct RequestFields {
    using Field = std::pair<std::string, std::string>;
    std::vector<Field> Texts;
    std::vector<Field> Binaries;
};

/// Sends requests to the studio. Failures are raised as a `NetworkException`.
class INetworkClient {
public:
    virtual ~INetworkClient() = default;
    /// The text of the answer.
    virtual Task<std::string> SendRequest(Endpoint endpoint, std::string method, RequestFields fields) = 0;
    virtual Task<std::string> GetStringAsync(std::string url) = 0;
};
