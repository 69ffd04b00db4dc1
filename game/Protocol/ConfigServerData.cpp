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
    throw Error("Unknown endpoint");
}

bool ConfigServerData::hasUserMessage() const {
    return messageToClient && !messageToClient->type.empty() && !messageToClient->message.empty();
}
