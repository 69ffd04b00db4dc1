#include "game/Helpers/AssetAsyncLoad/AudioAsyncLoader.h"

#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"

std::string AudioAsyncLoader::GetAssetBundlePath(const std::string& assetId) const {
    return BundlePathConstructor::GetAudioMessagePath(_characterInfo->GroupId, assetId);
}
