/*
 * Gives the rest of the game one interface for bundles and leaves memory, disk and downloads to a
 * loader that it owns. Single-bundle calls are passed straight on, while requests for several
 * bundles are put together here.
 */
#pragma once

#include "game/AssetBundles/BundlesLoader.h"
#include "game/AssetBundles/IBundlesManager.h"

class ServiceInitializeAnnouncer;

/// Loads the bundles of a request: all of them, or an error that names the missing ones.
class BundlesManager : public Referable, public IBundlesManager {
public:
    using Ids = BundlesLoader::Ids;

    /// Announces itself and its loader.
    BundlesManager(Client& client, LocalStorage& localStorage, const INetworkConnection& connection,
                   AnalyticsController& analytics, ServiceInitializeAnnouncer& announcer,
                   CancellationToken cancellationToken);

    BundleRef TryGetLoadedBundle(const std::string& bundleId) const override {
        return _bundlesLoader->GetLoaded(bundleId);
    }
    Task<BundleRef> LoadFromDiskAsync(std::string bundleId) override {
        return _bundlesLoader->LoadFromDiskAsync(bundleId);
    }
    // Returns one bundle for each id, in the same order, or an empty list after a cancellation.
    // The caller must hold the result, since the loader keeps only weak references.
    Task<std::vector<BundleRef>> Load(Ids bundleIds, bool checkLatestOnlyOncePerSession = false) override;
    Task<BundleRef> LoadAndReturnBundleOrNull(std::string bundleId,
                                              bool checkLatestOnlyOncePerSession = false) override;
    bool IsOutdated(const std::string& bundleId) const override { return _bundlesLoader->IsOutdated(bundleId); }
    void Distrust(const std::string& bundleId) override { _bundlesLoader->Distrust(bundleId); }
    void SetCheck(std::string bundleId, BundleCheck check) override {
        _bundlesLoader->SetCheck(std::move(bundleId), std::move(check));
    }
    void UnloadAll() override { _bundlesLoader->UnloadAll(); }

    /// Raised only for requests that had to load something.
    Event<int, RequestStatus, const Ids&> OnRequestChanged;

private:
    static Task<std::vector<BundleRef>> AwaitLoadingOperations(BundlesLoader::Loads loads);

    // Must stay declared before the token: the constructor copies the token for the loader and
    // then moves it into the field below. In the other order, the loader would get a token that
    // was already moved from.
    Own<BundlesLoader> _bundlesLoader;
    CancellationToken _cancellationToken;
    int _id = 0;
};
