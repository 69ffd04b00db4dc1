#pragma once

#include "engine/Assets/Bundle.h"
#include "engine/Core/Event.h"
#include "game/AssetBundles/DownloadThrottle.h"
#include "game/AssetBundles/IBundlesManager.h"
#include "game/Storage/IStorage.h"

#include <map>
#include <set>

class AnalyticsController;
class Client;
class INetworkConnection;
class LocalStorage;

enum class RequestStatus { Start = 0, Finish = 1, Exception = 2 };
DESCRIBE_ENUM(RequestStatus, Start, Finish, Exception)

/// The hash of each bundle in the disk cache, by the bundle's id.
struct BundlesCache : std::map<std::string, std::string> {
    SAVE_ITEM("BundlesCache")
};
template <>
struct JsonForm<BundlesCache> : JsonMapForm<BundlesCache> {};

/// Loads bundles: changed ones from the studio, all others from the disk cache. A working file is replaced only by a
/// working one.
class BundlesLoader : public Referable {
public:
    static constexpr const char* LogChannel = "BundlesLoader";
    static constexpr int DownloadBundleRepeatCount = 3;
    static constexpr double SecondsBetweenDownloads = 1;

    using Ids = std::vector<std::string>;
    using Loads = std::vector<Task<BundleRef>>;

    BundlesLoader(Client& client, LocalStorage& localStorage, const INetworkConnection& connection,
                  AnalyticsController& analytics, CancellationToken cancellationToken);

    /// Asks the studio for the newest versions first, and returns a running load for each id. All calls of one frame
    /// share one request.
    Task<Loads> GetLoadingOperations(int requestId, Ids bundleIds, bool checkLatestOnlyOncePerSession);
    /// The bundle from the disk cache, or null.
    Task<BundleRef> LoadFromDiskAsync(std::string bundleId);
    /// The bundle that is in memory now, or null.
    BundleRef GetLoaded(const std::string& bundleId) const;
    /// Whether the last load had to use an earlier version because the newest couldn't be downloaded.
    bool IsOutdated(const std::string& bundleId) const { return _outdated.contains(bundleId); }
    /// The next load downloads the bundle again. Until then the file stays.
    void Distrust(const std::string& bundleId);
    void UnloadAll();
    void SetCheck(std::string bundleId, BundleCheck check) { _checks[std::move(bundleId)] = std::move(check); }

    /// The state of a request for the newest versions, with the request's id and its bundles.
    Event<int, RequestStatus, const Ids&> OnRequestChanged;

private:
    struct PublishedBundle {
        std::string UrlSuffix;  ///< "" when the studio has no such bundle
        std::string Hash;
    };
    using PublishedBundles = std::map<std::string, PublishedBundle>;
    using Answer = std::shared_ptr<const PublishedBundles>;

    Task<PublishedBundles> GetChangedBundlesData(int requestId, Ids bundleIds);
    Task<Answer> SendBatchedBundlesInfoRequest();

    Task<BundleRef> LoadIfNotAlreadyLoading(std::string bundleId, PublishedBundle newest);
    Task<BundleRef> LoadRemoteOrLocal(std::string bundleId, PublishedBundle newest);
    bool IsNewestAlreadyDownloaded(const std::string& bundleId, const std::string& hash) const;
    Task<BundleRef> TryDownloading(std::string bundleId, PublishedBundle newest, std::exception_ptr& problem);
    Task<BundleRef> DownloadRepeating(std::string bundleId, PublishedBundle newest);
    Task<BundleRef> Download(std::string bundleId, PublishedBundle newest);
    Task<> SaveBundleFile(std::string bundleId, std::string hash, std::string bytes);

    /// Raises an error for an id that points outside the folder.
    std::string BundlePath(const std::string& bundleId) const;
    void BundleAnalyticsEvent(const char* name, const std::string& source, const std::string& bundleId,
                              const std::string& errorMessage = "");

    Client& _client;
    LocalStorage& _localStorage;
    const INetworkConnection& _connection;
    AnalyticsController& _analytics;
    CancellationToken _cancellationToken;
    std::string _cacheFolder;
    std::shared_ptr<BundlesCache> _bundleIdToHash;
    /// Static, so that a reload of the scene keeps it.
    static inline std::set<std::string> _bundlesCheckedForUpdateThisSession;

    std::map<std::string, BundleCheck> _checks;
    std::map<std::string, Task<BundleRef>> _currLoading;
    std::map<std::string, std::weak_ptr<Bundle>> _loaded;
    std::set<std::string> _outdated;
    std::shared_ptr<DownloadThrottle> _throttle = std::make_shared<DownloadThrottle>();

    Ids _batchedBundles;
    Task<Answer> _nextQuestion;  ///< sent in the next frame
};
