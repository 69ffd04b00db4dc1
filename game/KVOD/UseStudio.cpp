#include "game/KVOD/UseStudio.h"

#include "engine/Core/Log.h"
#include "engine/Core/RecordJson.h"
#include "game/KVOD/StudioSignIn.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/RemoteConfig/FindMistake.h"
#include "game/Network/HalvoriaNetworkConfiguration.h"
#include "game/Network/Http.h"
#include "services/RemoteConfiguration.h"
#include "services/Services.h"

/// The game makes the best of a document with a mistake, and its player gets something else than was meant.
static void TellMistake(const std::string& key, const std::string& document) {
    const ConfigRecordBase* record = ConfigRecordBase::Find(key);
    const std::string mistake = record ? FindMistake(*record, ParseJson(document)) : "the game knows no such document";
    if (!mistake.empty()) Log::Error("Studio", "{}.json: {}", key, mistake);
}

/// Reads the studio's documents for the remote configuration, one for each key.
static Task<RemoteConfiguration::Values> ReadRemoteConfig(std::string studio) {
    const Task<HttpResponse> request = Http::Send({.Url = studio + "/remote-config"});
    const HttpResponse answer = co_await request;
    if (!answer.IsSuccess()) throw Error("the studio gave no configuration");
    const auto texts = ReadJson<std::map<std::string, std::string>>(answer.Body);
    for (const auto& [key, document] : texts)
        TellMistake(key, document);
    co_return RemoteConfiguration::Values(texts.begin(), texts.end());
}

void UseStudio(const std::string& studio, const std::string& data) {
    SignInAtStudio(studio);
    HalvoriaNetworkConfiguration::Instance().UseLocalStudio(studio);
    Services::Use<RemoteConfiguration>(std::make_shared<LocalRemoteConfiguration>(
        data + "/save/remote-config.json", [studio] { return ReadRemoteConfig(studio); }));
}
