/*
 * Asks all configuration addresses at the same time and takes the first usable answer.
 * TryGetConfig turns a failed address into an empty result, so GetConfig can drop it and wait for
 * the others. The base that answered is remembered in a static field, which GetPingUrl reads
 * later.
 */
#include "game/Protocol/ConfigServerUtils.h"

#include "engine/Core/Log.h"
#include "game/Protocol/ProtocolUtils.h"

#include <algorithm>

Task<ConfigServerData> ConfigServerUtils::GetConfig(INetworkClient& client, const INetworkConfiguration& configuration,
                                                    bool isCodeServer, std::string environment) {
    // Runs parallel to `fetches`: there is one address for each base in the same order, so one
    // index fits both lists.
    std::vector<std::string> bases = configuration.baseConfigServerUrls();
    std::vector<Task<std::optional<ConfigServerData>>> fetches;
    for (const std::string& url : ProtocolUtils::GetConfigServerUrls(configuration, isCodeServer, environment))
        fetches.push_back(TryGetConfig(client, url));

    while (!fetches.empty()) {
        const std::size_t first = co_await Tasks::WhenAny(fetches);
        if (auto answer = fetches[first].Get()) {
            _lastReachedConfigServer = bases[first];
            co_return std::move(*answer);
        }
        // Both lists lose the same entry to stay aligned. If the second of three bases fails,
        // index 1 means the third one from then on.
        fetches.erase(fetches.begin() + static_cast<std::ptrdiff_t>(first));
        bases.erase(bases.begin() + static_cast<std::ptrdiff_t>(first));
    }
    throw Error("Couldn't load config from all available uris");
}

// The address is taken by value, because the coroutine can outlive the list that the caller loops
// over.
Task<std::optional<ConfigServerData>> ConfigServerUtils::TryGetConfig(INetworkClient& client, std::string url) {
    try {
        const auto answer = ReadJson<ConfigServerData>(co_await client.GetStringAsync(url));
        // Thrown inside the try, so an unusable answer is logged and dropped like a failed
        // request.
        if (!answer.IsUsable()) throw Error("the answer lacks the time or an address");
        co_return answer;
    } catch (const Error&) {
        Log::Warning("Network", "Caught exception while trying to get server config from url {}\n{}", url,
                     Describe(std::current_exception()));
    }
    co_return std::nullopt;
}

std::string ConfigServerUtils::GetPingUrl(const INetworkConfiguration& configuration) {
    const std::vector<std::string> bases = configuration.baseConfigServerUrls();
    // Nothing is found before the first success; then the first base is used, and `at` throws if
    // there is none.
    const auto reached = std::ranges::find(bases, _lastReachedConfigServer);
    return (reached == bases.end() ? bases.at(0) : *reached) + "/" + configuration.project() + "/ping";
}
