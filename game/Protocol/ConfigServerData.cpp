/*
 * Finds the address for an endpoint in the configuration server's answer, and judges whether that
 * answer can be used.
 */
#include "game/Protocol/ConfigServerData.h"

const std::string& ConfigServerData::GetEndpointURL(Endpoint endpoint) const {
    switch (endpoint) {
        case Endpoint::Broadcasts:
            return broApiServer;
        case Endpoint::Bundles:
            return bundleApiServer;
        case Endpoint::Promocodes:
            return promoApiServer;
        case Endpoint::Synchronization:
            return syncApiServer;
        case Endpoint::TesterLogs:
            return testerLogServer;
    }
    // Reached only by a value outside the enumeration, as each named endpoint returns above.
    throw Error("Unknown endpoint");
}

bool ConfigServerData::hasUserMessage() const {
    return messageToClient && !messageToClient->type.empty() && !messageToClient->message.empty();
}

bool ConfigServerData::IsUsable() const {
    const auto isAddress = [](const std::string& url) { return url.starts_with("http"); };
    // A timestamp of 0, the field's default, is refused. The addresses for promo codes, broadcasts
    // and tester logs aren't checked, so GetEndpointURL may return an empty text for them.
    return timestamp > 0 && timestamp <= Date::Of(9999, 1, 1).ToUnixMilliseconds() && isAddress(syncApiServer) &&
           isAddress(bundleApiServer) && isAddress(bundleCloudRoot);
}
