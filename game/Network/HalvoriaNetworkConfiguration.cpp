/*
 * Reads the network settings when `Instance` is first called, and copies two of them into global
 * switches. `UseLocalStudio` later replaces the addresses of the configuration servers.
 */
#include "game/Network/HalvoriaNetworkConfiguration.h"

#include "engine/Assets/Resources.h"
#include "engine/Core/RecordJson.h"
#include "game/Network/Http.h"
#include "game/Protocol/ProtocolUtils.h"

HalvoriaNetworkConfiguration::HalvoriaNetworkConfiguration()
    : _settings(ReadJson<Settings>(Resources::ReadText("Settings/Network"))) {
    ProtocolUtils::RunningPlatform = _settings.platform;
    Http::AllowsPlainHttp = _settings.allowsPlainHttp;
}

HalvoriaNetworkConfiguration& HalvoriaNetworkConfiguration::Instance() {
    static HalvoriaNetworkConfiguration instance;
    return instance;
}

void HalvoriaNetworkConfiguration::UseLocalStudio(const std::string& address) {
    _settings.baseConfigServerUrls = {address + "/a", address + "/b", address + "/c"};
    // A local "http" address would otherwise be refused by `Http::Send`.
    Http::AllowsPlainHttp = true;
    _localStudio = address;
}
