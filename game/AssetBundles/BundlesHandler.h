#pragma once

#include "engine/Scene/Component.h"
#include "game/AssetBundles/AssetBundleReader.h"

/// Keeps the bundles of a screen in memory until the screen is destroyed, and finds assets in them.
class BundlesHandler : public Component {
    COMPONENT(BundlesHandler, Component)

public:
    static constexpr const char* LogChannel = "BundlesHandler";

    void FillBundlesList(const std::vector<BundleRef>& bundles);
    /// In the order in which they were added.
    const std::vector<BundleRef>& Bundles() const { return _bundles; }

    /// The bundle with this name, else the first one whose name contains the text; null when there is none.
    BundleRef GetBundleWithBundleName(std::string_view text) const;
    /// The first bundle that contains the asset, or null.
    BundleRef GetBundleByAsset(std::string_view assetName) const;
    /// Null, with a line in the log, when no bundle contains the asset.
    template <class T>
    std::shared_ptr<const T> LoadAsset(std::string_view assetName) const {
        const BundleRef bundle = GetBundleByAsset(assetName);
        if (!bundle) LogMissing(assetName);
        return bundle ? bundle->Load<T>(assetName) : nullptr;
    }

    /// The same for a picture. Also null when it can't be decoded, and for an empty name.
    SpriteRef TryLoadSprite(std::string_view name) const;

protected:
    void OnDestroy() override { _bundles.clear(); }

private:
    static void LogMissing(std::string_view assetName);

    std::vector<BundleRef> _bundles;
};
