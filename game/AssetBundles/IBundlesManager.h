#pragma once

#include "engine/Assets/Bundle.h"

/// Raises an error when the bundle can't be used.
using BundleCheck = std::function<void(const BundleRef& bundle)>;

/// Has everybody's content: people, stories, pictures, voices. A bundle stays in memory for as long as somebody holds
/// it, and everybody who asks meanwhile gets the same one. Letting go of it is all that giving it back takes:
///
///     const BundleRef bundle = co_await Game::BundlesManager()->LoadAndReturnBundleOrNull(id);
///     const auto photo = bundle->Load<Sprite>("beach");     // the picture may outlive the bundle
///
/// A finished task that somebody keeps also keeps its bundles.
class IBundlesManager {
public:
    virtual ~IBundlesManager() = default;

    /// Null when it isn't in memory now.
    virtual BundleRef TryGetLoadedBundle(const std::string& bundleId) const = 0;
    /// The version that the phone has already, without asking the studio; null when there is none.
    virtual Task<BundleRef> LoadFromDiskAsync(std::string bundleId) = 0;
    /// The newest versions, in the order of their ids; the phone's own where the studio can't be reached. Raises what
    /// went wrong when one of them can't be had. Nothing comes back once the game is about to end.
    virtual Task<std::vector<BundleRef>> Load(std::vector<std::string> bundleIds,
                                              bool checkLatestOnlyOncePerSession = false) = 0;
    /// The same for one bundle.
    virtual Task<BundleRef> LoadAndReturnBundleOrNull(std::string bundleId,
                                                      bool checkLatestOnlyOncePerSession = false) = 0;
    /// The studio has a newer version, which couldn't be had.
    virtual bool IsOutdated(const std::string& bundleId) const = 0;
    /// What it holds makes no sense: the next load asks the studio for it, also when its version is the same.
    virtual void Distrust(const std::string& bundleId) = 0;
    /// A new version that doesn't pass counts as one that can't be had, and the earlier one stays on the disk.
    virtual void SetCheck(std::string bundleId, BundleCheck check) = 0;
    /// Empties all bundles for everybody, before the game begins again.
    virtual void UnloadAll() = 0;
};
