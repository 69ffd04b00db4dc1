#pragma once

#include "game/Helpers/AssetAsyncLoad/AssetAsyncLoader.h"
#include "game/Helpers/AssetAsyncLoad/AssetAsyncLoaderCache.h"

/// Loads the photos of a character. `CharacterInfo::AvatarId` is the avatar, once the photo list is loaded.
class PhotoAsyncLoader : public AssetAsyncLoader<Sprite> {
public:
    using AssetAsyncLoader::AssetAsyncLoader;

protected:
    std::string GetAssetBundlePath(const std::string& assetId) const override;
    Task<SpriteRef> LoadAsset(std::string assetId) override;

private:
    Task<SpriteRef> LoadAvatar();
};

///     _photos = Game::PhotoAsyncLoaderCache()->Get(character);         // a std::shared_ptr<PhotoAsyncLoader>
///     _photos->OnAssetLoadingStateChanged.Add(this, &PhotoCell::ShowPhoto);
///     _photos->Request(photoId);
class PhotoAsyncLoaderCache : public AssetAsyncLoaderCache<PhotoAsyncLoader> {
public:
    using AssetAsyncLoaderCache::AssetAsyncLoaderCache;
};
