/*
 * Answers a request from memory where it can and passes the remaining ids to the loader. It then
 * waits for all their loads and puts the results into the gaps, so the bundles come back in the
 * order of the ids. Listeners hear of the start and the outcome under one request id.
 */
#include "game/AssetBundles/BundlesManager.h"

#include "game/Managers/ServiceInitializeAnnouncer.h"

#include <algorithm>

BundlesManager::BundlesManager(Client& client, LocalStorage& localStorage, const INetworkConnection& connection,
                               AnalyticsController& analytics, ServiceInitializeAnnouncer& announcer,
                               CancellationToken cancellationToken)
    : _bundlesLoader(MakeOwn<BundlesLoader>(client, localStorage, connection, analytics, cancellationToken)),
      _cancellationToken(std::move(cancellationToken)) {
    announcer.NotifyOnInitialize(*_bundlesLoader);
    announcer.NotifyOnInitialize(*this);
}

// A failed load still throws. Null stands for the empty list that Load returns after a
// cancellation.
Task<BundleRef> BundlesManager::LoadAndReturnBundleOrNull(std::string bundleId, bool checkLatestOnlyOncePerSession) {
    const std::vector<BundleRef> bundles = co_await Load(Ids(1, bundleId), checkLatestOnlyOncePerSession);
    co_return bundles.empty() ? nullptr : bundles.front();
}

Task<std::vector<BundleRef>> BundlesManager::Load(Ids bundleIds, bool checkLatestOnlyOncePerSession) {
    std::vector<BundleRef> bundles;  // the references keep them in memory
    Ids missing;
    // A bundle that isn't in memory leaves a null in its place. For {a, b, c} with only b loaded,
    // the list is {null, b, null} and a and c are missing.
    for (const std::string& id : bundleIds)
        if (!bundles.emplace_back(TryGetLoadedBundle(id))) missing.push_back(id);
    if (missing.empty()) co_return bundles;

    const int requestId = _id++;
    std::vector<BundleRef> loaded;
    try {
        BundlesLoader::Loads loads =
            co_await _bundlesLoader->GetLoadingOperations(requestId, missing, checkLatestOnlyOncePerSession);
        OnRequestChanged(requestId, RequestStatus::Start, bundleIds);
        loaded = co_await AwaitLoadingOperations(std::move(loads));
    } catch (...) {
        OnRequestChanged(requestId, RequestStatus::Exception, bundleIds);
        throw;
    }
    // Cancelled loads end with null instead of an error, so this test must come before the gaps
    // are filled.
    if (_cancellationToken.IsCancelled()) co_return std::vector<BundleRef>();

    // There is one result for each gap, in the same order, because a failed load would have thrown
    // above.
    auto next = loaded.begin();
    for (BundleRef& bundle : bundles)
        if (!bundle) bundle = *next++;
    OnRequestChanged(requestId, RequestStatus::Finish, bundleIds);
    co_return bundles;
}

/// Waits for all of them, also when one has failed. The error contains that of the last failed load.
Task<std::vector<BundleRef>> BundlesManager::AwaitLoadingOperations(BundlesLoader::Loads loads) {
    std::vector<BundleRef> bundles;
    std::string message;
    std::exception_ptr problem;
    for (const Task<BundleRef>& load : loads) {
        try {
            bundles.push_back(co_await load);
        } catch (const std::exception& error) {
            message += error.what() + std::string(" || ");
            problem = std::current_exception();
        }
    }
    if (!problem) co_return bundles;
    // Rethrown so that it is the current exception, which throw_with_nested attaches to the joined
    // message.
    try {
        std::rethrow_exception(problem);
    } catch (...) {
        std::throw_with_nested(Error(message));
    }
}
