#include "game/Helpers/AssetAsyncLoad/AudioAsyncLoader.h"

#include "game/AssetBundles/BundlesManager.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/Game.h"

std::string AudioAsyncLoader::GetAssetBundlePath(const std::string& assetId) const {
    return BundlePathConstructor::GetAudioMessagePath(_characterInfo->GroupId, assetId);
}

/// The silence that stands in for a damaged file is nothing to sell.
Task<AudioAsyncLoader::Asset> AudioAsyncLoader::LoadAsset(std::string assetId) {
    const Asset clip = co_await AssetAsyncLoader::LoadAsset(assetId);
    if (!clip || !clip->IsStandIn()) co_return clip;
    // Otherwise every further try would find the same file.
    if (_characterInfo) Game::BundlesManager()->Distrust(GetAssetBundlePath(assetId));
    co_return nullptr;
}
