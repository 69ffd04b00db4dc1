#pragma once

#include "engine/Assets/Bundle.h"

/// Raises an error when the bundle can't be used.
using BundleCheck = std::function<void(const BundleRef& bundle)>;

/// Loads content bundles: characters, stories, pictures and voices. A bundle stays in memory while a reference to it
/// exists, and all callers share it. To release it, drop the reference:
///
///     const BundleRef bundle = co_await Game::BundlesManager()->LoadAndReturnBundleOrNull(id);
///     const auto photo = bundle->Load<Sprite>("beach");     // the picture may outlive the bundle
///
/// A finished task also holds references to its bundles.
class IBundlesManager {
public:
    virtual ~IBundlesManager() = default;

    /// Null when the bundle isn't in memory.
    virtual BundleRef TryGetLoadedBundle(const std::string& bundleId) const = 0;
    /// The version on the phone's disk, without asking the studio; null when there is none.
    virtual Task<BundleRef> LoadFromDiskAsync(std::string bundleId) = 0;
    /// The newest versions, in the order of the ids, or those on the disk when the studio can't be reached. Raises an
    /// error when one of them can't be loaded. The list is empty when the game is about to end.
    virtual Task<std::vector<BundleRef>> Load(std::vector<std::string> bundleIds,
                                              bool checkLatestOnlyOncePerSession = false) = 0;
    /// The same for one bundle.
    virtual Task<BundleRef> LoadAndReturnBundleOrNull(std::string bundleId,
                                                      bool checkLatestOnlyOncePerSession = false) = 0;
    /// The studio has a newer version that couldn't be downloaded.
    virtual bool IsOutdated(const std::string& bundleId) const = 0;
    /// The bundle's content is invalid: the next load downloads it again, also when its version is the same.
    virtual void Distrust(const std::string& bundleId) = 0;
    /// A new version that fails the check counts as a failed download, and the earlier one stays on the disk.
    virtual void SetCheck(std::string bundleId, BundleCheck check) = 0;
    /// Unloads all bundles, also those in use, before the game restarts.
    virtual void UnloadAll() = 0;
};
