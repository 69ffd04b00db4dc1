#pragma once

#include "engine/Scene/Component.h"
#include "game/AssetBundles/AssetBundleReader.h"

/// Keeps the bundles that a screen was opened with until the screen goes, and finds assets in all of them.
class BundlesHandler : public Component {
    COMPONENT(BundlesHandler, Component)

public:
    static constexpr const char* LogChannel = "BundlesHandler";

    void FillBundlesList(const std::vector<BundleRef>& bundles);
    /// In the order in which they came.
    const std::vector<BundleRef>& Bundles() const { return _bundles; }

    /// The one called so, or else the first one whose name contains the text; null when there is none.
    BundleRef GetBundleWithBundleName(std::string_view text) const;
    /// The first one that has such an asset, or null.
    BundleRef GetBundleByAsset(std::string_view assetName) const;
    /// Null, and a line in the log, when none of them has it.
    template <class T>
    std::shared_ptr<const T> LoadAsset(std::string_view assetName) const {
        const BundleRef bundle = GetBundleByAsset(assetName);
        if (!bundle) LogMissing(assetName);
        return bundle ? bundle->Load<T>(assetName) : nullptr;
    }

    /// The same for a picture, also when it can't be decoded. No name has none.
    SpriteRef TryLoadSprite(std::string_view name) const;

protected:
    void OnDestroy() override { _bundles.clear(); }

private:
    static void LogMissing(std::string_view assetName);

    std::vector<BundleRef> _bundles;
};
