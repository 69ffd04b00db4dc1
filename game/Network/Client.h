#pragma once

#include "engine/Assets/Bundle.h"
#include "game/Managers/TimeManager.h"
#include "game/Protocol/ConfigServerData.h"
#include "game/Protocol/INetworkConfiguration.h"
#include "game/Protocol/NetworkException.h"

#include <functional>
#include <map>

struct HttpResponse;

/// Sends the game's requests to the studio. The configuration server tells it the addresses of all other servers.
class Client : public Referable, public INetworkClient, public IServerTime {
public:
    /// How many more downloads must have failed at the main address than at the other one to change over.
    static constexpr int AltCdnModeErrorsDelta = 3;
    static constexpr int DefaultMainCDNRequestsTimeoutSec = 20;

    explicit Client(const INetworkConfiguration& configuration);

    /// Requested once; an answer is kept until the scene ends. Calls during the request wait for the same answer.
    Task<ConfigServerData> GetConfigServerData();
    Task<std::int64_t> GetServerTime() override;

    /// Repeats the request after a time-out, but not after a refusal.
    Task<std::string> SendRequest(Endpoint endpoint, std::string method, RequestFields fields) override;
    Task<std::string> GetStringAsync(std::string url) override;

    /// Saves the bytes of a bundle. They stay valid until the returned task is done. `received` is how many of them
    /// came with the last try.
    using SaveStep = std::function<Task<>(const BundleRef& bundle, std::string_view bytes, std::size_t received)>;
    /// Tries once. Bytes that aren't a bundle are a failure, and aren't saved.
    Task<BundleRef> DownloadAndSaveAssetBundle(std::string urlSuffix, SaveStep processResponse);
    Task<std::string> BundlesCloudUrl(std::string suffix);
    Task<std::string> BundlesCloudUrlAlt(std::string suffix);
    double MainCDNRequestsTimeout() const;

private:
    Task<HttpResponse> MakeRequestGen(std::string url, bool altCdn, std::string urlSuffix);
    NetworkException CountFailure(bool altCdn, std::string description);

    const INetworkConfiguration& _configuration;
    Task<ConfigServerData> _configServerData;
    int _defaultCdnErrors = 0;
    int _altCdnErrors = 0;
    /// What has arrived of downloads that ended too soon. On a slow line, a large one needs several tries.
    std::map<std::string, std::string> _beginnings;
};
