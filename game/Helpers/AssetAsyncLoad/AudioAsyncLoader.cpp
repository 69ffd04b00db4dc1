#include "game/Helpers/AssetAsyncLoad/AudioAsyncLoader.h"

#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"

std::string AudioAsyncLoader::GetAssetBundlePath(const std::string& assetId) const {
    return BundlePathConstructor::GetAudioMessagePath(_characterInfo->GroupId, assetId);
}

/// The silence that stands in for a damaged file is nothing to sell.
Task<AudioAsyncLoader::Asset> AudioAsyncLoader::LoadAsset(std::string assetId) {
    const Asset clip = co_await AssetAsyncLoader::LoadAsset(std::move(assetId));
    co_return clip && !clip->IsStandIn() ? clip : nullptr;
}
