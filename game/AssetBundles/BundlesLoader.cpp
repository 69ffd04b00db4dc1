/*
 * Turns bundle ids into opened bundles. GetLoadingOperations first asks the server for the newest
 * versions, then gives each id a load that takes the bundle from memory, joins a running load, or
 * chooses between download and disk. A downloaded bundle must pass its checks before it is written
 * to the cache. The stored hashes, the files and the server's answer together decide where the
 * next load gets its bundle.
 */
#include "game/AssetBundles/BundlesLoader.h"

#include "engine/Core/Clock.h"
#include "engine/Core/Files.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/AssetBundles/ContentExceptions.h"
#include "game/Managers/InternetConnection/InternetConnectionCheckManager.h"
#include "game/Network/Client.h"
#include "game/Protocol/BundlesRequests.h"
#include "game/Protocol/ProtocolUtils.h"
#include "game/Storage/LocalStorage.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>

namespace fs = std::filesystem;

static void CheckName(const Bundle& bundle, const std::string& bundleId) {
    if (bundle.Name() != bundleId) throw Error(fmt::format("the bundle {} calls itself {}", bundleId, bundle.Name()));
}

BundlesLoader::BundlesLoader(Client& client, LocalStorage& localStorage, const INetworkConnection& connection,
                             AnalyticsController& analytics, CancellationToken cancellationToken)
    : _client(client),
      _localStorage(localStorage),
      _connection(connection),
      _analytics(analytics),
      _cancellationToken(std::move(cancellationToken)),
      _cacheFolder(Services::Device().DataFolder() + "/_bundlesCache"),
      _bundleIdToHash(localStorage.GetOrNew<BundlesCache>()) {
    // Downloads waiting for a slot would otherwise notice the cancellation only when others
    // finish. The callback holds the throttle and not this loader, so it stays valid when the
    // loader is gone.
    _cancellationToken.OnCancel([throttle = _throttle] { throttle->ReleaseAll(); });
}

Task<BundlesLoader::Loads> BundlesLoader::GetLoadingOperations(int requestId, Ids bundleIds,
                                                               bool checkLatestOnlyOncePerSession) {
    Ids fresh;
    std::ranges::copy_if(bundleIds, std::back_inserter(fresh),
                         [this](const std::string& id) { return !_currLoading.contains(id); });
    // With checkLatestOnlyOncePerSession, the question is skipped when every id here was checked
    // in this session and still has a hash. One id that lost its hash, through Distrust or a
    // damaged file, makes the whole list be asked again.
    const bool areChecked = std::ranges::all_of(fresh, [this](const std::string& id) {
        return _bundlesCheckedForUpdateThisSession.contains(id) && _bundleIdToHash->contains(id);
    });
    PublishedBundles newest;
    if (!fresh.empty() && !(checkLatestOnlyOncePerSession && areChecked))
        newest = co_await GetChangedBundlesData(requestId, fresh);

    Loads loads;
    for (const std::string& id : bundleIds)
        loads.push_back(LoadIfNotAlreadyLoading(id, newest[id]));
    co_return loads;
}

Task<BundlesLoader::PublishedBundles> BundlesLoader::GetChangedBundlesData(int requestId, Ids bundleIds) {
    OnRequestChanged(requestId, RequestStatus::Start, bundleIds);
    _batchedBundles.insert(_batchedBundles.end(), bundleIds.begin(), bundleIds.end());
    // The first caller in a frame starts the request, and later ones await the same task. Their
    // ids still get in, because the batch is read one frame later.
    if (!_nextQuestion) _nextQuestion = SendBatchedBundlesInfoRequest();
    PublishedBundles newest;
    RequestStatus status = RequestStatus::Finish;
    try {
        const Answer answer = co_await _nextQuestion;
        for (const std::string& id : bundleIds)
            if (const auto found = answer->find(id); found != answer->end()) newest[id] = found->second;
    } catch (const std::exception&) {
        // Without an answer, the bundles on the disk are used.
        status = RequestStatus::Exception;
        Tirvo::LogError(fmt::format("Get changed bundles request failed for {}\n{}", fmt::join(bundleIds, ","),
                                    Describe(std::current_exception())),
                        LogChannel);
    }
    OnRequestChanged(requestId, status, bundleIds);
    co_return newest;
}

Task<BundlesLoader::Answer> BundlesLoader::SendBatchedBundlesInfoRequest() {
    co_await Tasks::NextFrame();
    // Cleared before sending, so that a call arriving while the request is on its way starts a new
    // one. Otherwise it would wait for an answer that doesn't cover its ids.
    _nextQuestion = {};
    GetChangedPublishedBundlesRequest request;
    for (const std::string& id : std::exchange(_batchedBundles, {}))
        request.clientBundles.bundles.push_back({ProtocolUtils::GetPlatform(), id, std::nullopt});
    const BmaDtoServer2ClientBundles answer = co_await request.SendAsync(_client);

    const auto published = std::make_shared<PublishedBundles>();
    for (const BmaDtoServer2ClientBundle& one : answer.bundleList)
        (*published)[one.id()] = {one.urlSuffix, one.bundle.hash.value_or("")};
    co_return published;
}

Task<BundleRef> BundlesLoader::LoadIfNotAlreadyLoading(std::string bundleId, PublishedBundle newest) {
    if (BundleRef loaded = GetLoaded(bundleId)) co_return loaded;
    if (const auto running = _currLoading.find(bundleId); running != _currLoading.end())
        co_return co_await running->second;

    const Task<BundleRef> load = LoadRemoteOrLocal(bundleId, std::move(newest));
    // Entered before the wait, so that a second call for the same id finds this load instead of
    // starting another.
    _currLoading[bundleId] = load;
    std::exception_ptr problem;
    BundleRef bundle;
    try {
        bundle = co_await load;
    } catch (...) {
        problem = std::current_exception();
    }
    // Removed after success and failure alike. A failed load left here would hand its old error to
    // later calls for this id.
    _currLoading.erase(bundleId);
    if (problem) std::rethrow_exception(problem);
    _loaded[bundleId] = bundle;
    co_return bundle;
}

BundleRef BundlesLoader::GetLoaded(const std::string& bundleId) const {
    const auto found = _loaded.find(bundleId);
    // The map holds only a weak reference, so a bundle is found just as long as someone else keeps
    // it and it hasn't been unloaded.
    const BundleRef bundle = found == _loaded.end() ? nullptr : found->second.lock();
    return bundle && bundle->IsLoaded() ? bundle : nullptr;
}

void BundlesLoader::Distrust(const std::string& bundleId) {
    _loaded.erase(bundleId);
    if (_bundleIdToHash->erase(bundleId)) _localStorage.Save();
}

void BundlesLoader::UnloadAll() {
    for (const auto& [id, loaded] : _loaded)
        if (const BundleRef bundle = loaded.lock()) bundle->Unload();
}

Task<BundleRef> BundlesLoader::LoadRemoteOrLocal(std::string bundleId, PublishedBundle newest) {
    if (_cancellationToken.IsCancelled()) co_return nullptr;
    const bool isPublished = !newest.UrlSuffix.empty();
    const bool isOnDisk = fs::exists(BundlePath(bundleId));
    // With hash a1 stored and b2 published, the download is tried first and the old file is the
    // fallback. With a1 published, the file is opened first and downloaded only if it can't be
    // used. A stored hash without its file doesn't count.
    const bool isNewer = isPublished && !(isOnDisk && IsNewestAlreadyDownloaded(bundleId, newest.Hash));

    std::exception_ptr problem;
    BundleRef bundle;
    if (isNewer) bundle = co_await TryDownloading(bundleId, newest, problem);
    if (!bundle) bundle = co_await LoadFromDiskAsync(bundleId);
    // The file is damaged, so download it again.
    if (!bundle && isPublished && !isNewer) bundle = co_await TryDownloading(bundleId, newest, problem);
    if (_cancellationToken.IsCancelled()) co_return nullptr;

    if (bundle) {
        if (!problem) _bundlesCheckedForUpdateThisSession.insert(bundleId);
        // A bundle together with a problem means that the download failed and the file on the disk
        // took its place. The mark is removed only when a published version was known, so a load
        // without an answer from the server leaves it as it was.
        if (problem) _outdated.insert(bundleId);
        if (!problem && isPublished) _outdated.erase(bundleId);
        BundleAnalyticsEvent("bundles_loading_finished", newest.UrlSuffix, bundleId);
        co_return bundle;
    }
    // A download error takes precedence. Without one, the connection decides whether the error is
    // about the internet or about the bundle.
    if (problem) std::rethrow_exception(problem);
    if (!_connection.IsInternetAvailable()) throw NetworkException(NetworkException::NoInternetDescription);
    throw MissingContentException("No content available on server bundle: " + bundleId);
}

bool BundlesLoader::IsNewestAlreadyDownloaded(const std::string& bundleId, const std::string& hash) const {
    const auto cached = _bundleIdToHash->find(bundleId);
    return cached != _bundleIdToHash->end() && cached->second == hash;
}

// A missing file gives null quietly, an unreadable one gives null with a report. The bundle isn't
// entered in _loaded here but in LoadIfNotAlreadyLoading, so GetLoaded doesn't find a bundle that
// was opened by a direct call.
Task<BundleRef> BundlesLoader::LoadFromDiskAsync(std::string bundleId) {
    const std::string path = BundlePath(bundleId);
    if (!fs::exists(path)) co_return nullptr;
    std::string reason;
    try {
        BundleRef bundle = co_await Bundle::OpenAsync(path);
        CheckName(*bundle, bundleId);
        co_return bundle;
    } catch (const std::exception&) {
        reason = Describe(std::current_exception());
    }
    // Without its hash, the bundle is downloaded again next time.
    if (_bundleIdToHash->erase(bundleId)) _localStorage.Save();
    BundleAnalyticsEvent("bundles_loading_error", path, bundleId, reason);
    Tirvo::LogError(fmt::format("local bundle loading error bundleId:{}, message{}", bundleId, reason), LogChannel);
    co_return nullptr;
}

// Null without a problem means that loading was cancelled. The problem refers to a variable of the
// awaiting coroutine, so this task must end before that one does.
Task<BundleRef> BundlesLoader::TryDownloading(std::string bundleId, PublishedBundle newest,
                                              std::exception_ptr& problem) {
    BundleAnalyticsEvent("bundles_loading_started", newest.UrlSuffix, bundleId);
    try {
        co_return co_await DownloadRepeating(bundleId, newest);
    } catch (const std::exception& error) {
        problem = std::current_exception();
        BundleAnalyticsEvent("bundles_loading_error", newest.UrlSuffix, bundleId, error.what());
        Tirvo::LogError(
            fmt::format("bundles_loading_error from sever urlsSuffix:{} bundleId:{}", newest.UrlSuffix, bundleId),
            LogChannel);
    }
    co_return nullptr;
}

Task<BundleRef> BundlesLoader::DownloadRepeating(std::string bundleId, PublishedBundle newest) {
    for (int tries = 1; !_cancellationToken.IsCancelled(); ++tries) {
        try {
            co_return co_await Download(bundleId, newest);
        } catch (const std::exception&) {
            Tirvo::LogError(fmt::format("Error while download bundle: {} exception:{}", bundleId,
                                        Describe(std::current_exception())),
                            LogChannel);
            if (tries == DownloadBundleRepeatCount) throw;
        }
        co_await Tasks::Delay(SecondsBetweenDownloads);
    }
    co_return nullptr;
}

Task<BundleRef> BundlesLoader::Download(std::string bundleId, PublishedBundle newest) {
    // The slot lives as long as this coroutine or the save step holds it. If an error comes before
    // Finish, the slot's destructor reports size 0, which the throttle takes as a failure.
    const DownloadThrottle::SlotRef slot = co_await _throttle->Start();
    if (_cancellationToken.IsCancelled()) co_return nullptr;
    const Client::SaveStep save = [=, this](const BundleRef& bundle, std::string_view bytes, std::size_t received) {
        // Both checks come before the write, so a bundle that fails one can't replace the cached
        // file.
        CheckName(*bundle, bundleId);
        if (const auto check = _checks.find(bundleId); check != _checks.end()) check->second(bundle);
        // Freed before the file is written, so that a slow disk neither delays waiting downloads
        // nor enters the speed measurement.
        slot->Finish(received);
        return SaveBundleFile(bundleId, newest.Hash, std::string(bytes));
    };
    co_return co_await _client.DownloadAndSaveAssetBundle(newest.UrlSuffix, save);
}

/// If the file can't be written, the bundle is used from memory and downloaded again next time.
Task<> BundlesLoader::SaveBundleFile(std::string bundleId, std::string hash, std::string bytes) {
    const std::string path = BundlePath(bundleId);
    const Task<> writing = Tasks::OnWorker([path, bytes = std::move(bytes)] { Files::Write(path, bytes); });
    try {
        co_await writing;
    } catch (const std::exception& error) {
        Services::Crashes().RecordError(
            fmt::format("SavingBundleException: Exception: {}. When saving the file: {}", error.what(), path), "");
        co_return;
    }
    (*_bundleIdToHash)[bundleId] = hash;
    _localStorage.Save();
}

std::string BundlesLoader::BundlePath(const std::string& bundleId) const {
    if (!Files::StaysInside(bundleId))
        throw MissingContentException("There can't be a bundle called \"" + bundleId + "\"");
    return _cacheFolder + "/" + bundleId;
}

void BundlesLoader::BundleAnalyticsEvent(const char* name, const std::string& source, const std::string& bundleId,
                                         const std::string& errorMessage) {
    AnalyticsController::Parameters parameters{
        {"bundleId", bundleId}, {"source", source}, {"timeUtc", Clock::UtcNow()}};
    if (!errorMessage.empty()) parameters.emplace_back("errorMessage", errorMessage);
    _analytics.SendEvent(name, parameters);
}
