#include "game/Helpers/AssetAsyncLoad/AudioAsyncLoader.h"

#include "game/AssetBundles/BundlesManager.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/Game.h"

std::string AudioAsyncLoader::GetAssetBundlePath(const std::string& assetId) const {
    return BundlePathConstructor::GetAudioMessagePath(_characterInfo->GroupId, assetId);
}

/// A damaged file is loaded as silence, which must not be sold as a voice message.
Task<AudioAsyncLoader::Asset> AudioAsyncLoader::LoadAsset(std::string assetId) {
    const Asset clip = co_await AssetAsyncLoader::LoadAsset(assetId);
    if (!clip || !clip->IsStandIn()) co_return clip;
    // Otherwise the next try would load the same damaged file.
    if (_characterInfo) Game::BundlesManager()->Distrust(GetAssetBundlePath(assetId));
    co_return nullptr;
}
