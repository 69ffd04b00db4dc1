#pragma once

#include "game/Helpers/AssetAsyncLoad/AssetAsyncLoader.h"
#include "game/Helpers/AssetAsyncLoad/AssetAsyncLoaderCache.h"

/// Loads the voice messages of a character in the player's language.
class AudioAsyncLoader : public AssetAsyncLoader<Clip> {
public:
    using AssetAsyncLoader::AssetAsyncLoader;

protected:
    std::string GetAssetBundlePath(const std::string& assetId) const override;
    Task<Asset> LoadAsset(std::string assetId) override;
};

class AudioAsyncLoaderCache : public AssetAsyncLoaderCache<AudioAsyncLoader> {
public:
    using AssetAsyncLoaderCache::AssetAsyncLoaderCache;
};
