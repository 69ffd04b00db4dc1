/*
 * Builds the platform name, the version text and the configuration addresses that contain both.
 * All of them rest on GetPlatform, so an unsupported platform makes each of these calls throw.
 */
#include "game/Protocol/ProtocolUtils.h"

#include "engine/Core/Ascii.h"
#include "services/Services.h"

#include <algorithm>

std::string ProtocolUtils::GetPlatform() {
    if (RunningPlatform == "Android") return "Android";
    if (RunningPlatform == "iPhone") return "iOS";
    throw Error("Unsupported platform " + RunningPlatform);
}

std::string ProtocolUtils::GetVersion() {
    return GetPlatform() + "|" + Services::Device().AppVersion();
}

std::vector<std::string> ProtocolUtils::GetConfigServerUrls(const INetworkConfiguration& configuration,
                                                            bool isCodeServer, std::string_view environment) {
    // The comparison respects case, so "prod" is refused.
    if (std::ranges::find(AvailableEnvironments, environment) == AvailableEnvironments.end())
        throw Error(fmt::format("Unknown environment {}", environment));
    const std::string platform = Ascii::ToUpper(GetPlatform());

    std::vector<std::string> urls;
    // The platform stands there twice, first in upper case: project "halvoria", version 1.4.2 on
    // an iPhone and PROD give base/halvoria/conf/IOS/iOS|1.4.2/PROD, or base/halvoria-code/... for
    // the code server.
    for (const std::string& base : configuration.baseConfigServerUrls())
        urls.push_back(fmt::format("{}/{}{}/conf/{}/{}/{}", base, configuration.project(), isCodeServer ? "-code" : "",
                                   platform, GetVersion(), environment));
    return urls;
}
