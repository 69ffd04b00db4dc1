#pragma once

#include "engine/Assets/Bundle.h"
#include "game/Managers/TimeManager.h"
#include "game/Protocol/ConfigServerData.h"
#include "game/Protocol/INetworkConfiguration.h"
#include "game/Protocol/NetworkException.h"

#include <functional>

struct HttpResponse;

/// The game's way to its studio: first to the server that knows where everything is, then to all others.
class Client : public Referable, public INetworkClient, public IServerTime {
public:
    /// How many more downloads must have failed at the main address than at the other one to change over.
    static constexpr int AltCdnModeErrorsDelta = 3;
    static constexpr int DefaultMainCDNRequestsTimeoutSec = 20;

    explicit Client(const INetworkConfiguration& configuration);

    /// Asked once; an answer stays until the scene ends. Who asks meanwhile waits for the same one.
    Task<ConfigServerData> GetConfigServerData();
    Task<std::int64_t> GetServerTime() override;

    /// Sent again when it takes too long, but not when it is refused.
    Task<std::string> SendRequest(Endpoint endpoint, std::string method, RequestFields fields) override;
    Task<std::string> GetStringAsync(std::string url) override;

    /// Keeps the bytes of a bundle; they are there until its task is done.
    using SaveStep = std::function<Task<>(const BundleRef& bundle, std::string_view bytes)>;
    /// Tries once. Bytes that are no bundle are a failure and are never given to be saved.
    Task<BundleRef> DownloadAndSaveAssetBundle(std::string urlSuffix, SaveStep processResponse);
    Task<std::string> BundlesCloudUrl(std::string suffix);
    Task<std::string> BundlesCloudUrlAlt(std::string suffix);
    double MainCDNRequestsTimeout() const;

private:
    Task<HttpResponse> MakeRequestGen(std::string url, bool altCdn);
    NetworkException CountFailure(bool altCdn, std::string description);

    const INetworkConfiguration& _configuration;
    Task<ConfigServerData> _configServerData;
    int _defaultCdnErrors = 0;
    int _altCdnErrors = 0;
};
