#include "game/KVOD/UseStudio.h"

#include "engine/Core/RecordJson.h"
#include "game/KVOD/StudioSignIn.h"
#include "game/Network/HalvoriaNetworkConfiguration.h"
#include "game/Network/Http.h"
#include "services/RemoteConfiguration.h"
#include "services/Services.h"

/// Reads the studio's documents for the remote configuration, one for each key.
static Task<RemoteConfiguration::Values> ReadRemoteConfig(std::string studio) {
    const Task<HttpResponse> request = Http::Send({.Url = studio + "/remote-config"});
    const HttpResponse answer = co_await request;
    if (!answer.IsSuccess()) throw Error("the studio gave no configuration");
    const auto texts = ReadJson<std::map<std::string, std::string>>(answer.Body);
    co_return RemoteConfiguration::Values(texts.begin(), texts.end());
}

void UseStudio(const std::string& studio, const std::string& data) {
    SignInAtStudio(studio);
    HalvoriaNetworkConfiguration::Instance().UseLocalStudio(studio);
    Services::Use<RemoteConfiguration>(std::make_shared<LocalRemoteConfiguration>(
        data + "/save/remote-config.json", [studio] { return ReadRemoteConfig(studio); }));
}
