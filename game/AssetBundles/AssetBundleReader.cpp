/*
 * Refuses a null bundle at construction, so the other methods use it unchecked. A missing text
 * raises an error, while an empty bundle only gives an empty name.
 */
#include "game/AssetBundles/AssetBundleReader.h"

#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

AssetBundleReader::AssetBundleReader(BundleRef bundle) : _assetBundle(std::move(bundle)) {
    if (!_assetBundle) throw Error("there is no bundle to read from");
}

std::string AssetBundleReader::TryToGetFirstAssetName() const {
    if (!AllAssetNames().empty()) return AllAssetNames().front();
    Tirvo::LogError("Asset bundle is empty: " + _assetBundle->Name(), "AssetBundleReader");
    return "";
}

// Returns a copy, so the text doesn't depend on the asset staying loaded.
std::string AssetBundleReader::TextOf(std::string_view name) const {
    const auto asset = _assetBundle->Load<TextAsset>(name);
    if (!asset) throw Error(fmt::format("the bundle {} has no text {}", _assetBundle->Name(), name));
    return asset->Text;
}
