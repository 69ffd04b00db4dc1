/*
 * Loads photos through the base class by their bundle path, but takes the avatar from the
 * character info.
 */
#include "game/Helpers/AssetAsyncLoad/PhotoAsyncLoader.h"

#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"

std::string PhotoAsyncLoader::GetAssetBundlePath(const std::string& assetId) const {
    return BundlePathConstructor::GetCharacterPhotoPath(_characterInfo->Id, assetId);
}

Task<SpriteRef> PhotoAsyncLoader::LoadAsset(std::string assetId) {
    return assetId == CharacterInfo::AvatarId ? LoadAvatar() : AssetAsyncLoader::LoadAsset(std::move(assetId));
}

Task<SpriteRef> PhotoAsyncLoader::LoadAvatar() {
    // The avatar is read only after this wait; if it is null, the base class stores the state
    // `Error`.
    co_await _characterInfo->PrepareAvatar();
    co_return _characterInfo->TryGetAvatar();
}
