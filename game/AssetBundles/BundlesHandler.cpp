/*
 * Gathers bundle references and searches them front to back, so when two bundles hold the same
 * asset, the one added first supplies it. Asset loads go through the same search, and a failed
 * search gives null instead of an error.
 */
#include "game/AssetBundles/BundlesHandler.h"

#include "game/Utils/Tirvo.h"

#include <algorithm>
#include <fmt/format.h>

REGISTER_COMPONENT(BundlesHandler)

void BundlesHandler::FillBundlesList(const std::vector<BundleRef>& bundles) {
    // Null entries must stay out, because the searches below call methods on each entry without a
    // test.
    for (const BundleRef& bundle : bundles)
        if (bundle && std::ranges::find(_bundles, bundle) == _bundles.end()) _bundles.push_back(bundle);
}

BundleRef BundlesHandler::GetBundleWithBundleName(std::string_view text) const {
    // A full match wins over an earlier partial one: with "shop_big" added before "shop", the text
    // "shop" finds "shop".
    auto found = std::ranges::find(_bundles, text, [](const BundleRef& bundle) { return bundle->Name(); });
    if (found == _bundles.end())
        found = std::ranges::find_if(
            _bundles, [=](const BundleRef& bundle) { return bundle->Name().find(text) != std::string::npos; });
    return found == _bundles.end() ? nullptr : *found;
}

BundleRef BundlesHandler::GetBundleByAsset(std::string_view assetName) const {
    const auto found = std::ranges::find_if(_bundles, [=](const BundleRef& bundle) { return bundle->Has(assetName); });
    return found == _bundles.end() ? nullptr : *found;
}

SpriteRef BundlesHandler::TryLoadSprite(std::string_view name) const {
    try {
        if (!name.empty()) return LoadAsset<Sprite>(name);
    } catch (const std::exception& error) {
        Tirvo::LogError(fmt::format("Can't read the picture {}: {}", name, error.what()), LogChannel);
    }
    return nullptr;
}

void BundlesHandler::LogMissing(std::string_view assetName) {
    Tirvo::LogError(fmt::format("error loading asset from bundle with asset name: {}", assetName), LogChannel);
}
