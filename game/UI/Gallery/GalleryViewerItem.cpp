/*
 * Asks a loader for one photo and mirrors its loading state in the picture, shade, spinner and
 * background. The loader's event brings the answer, so the loader has to be set before SetImage
 * for a request to be made.
 */
#include "game/UI/Gallery/GalleryViewerItem.h"

REGISTER_COMPONENT(GalleryViewerItem)

void GalleryViewerItem::SetPhotoAsyncLoader(PhotoLoader& loader) {
    // Without this, setting the same loader again would handle each event twice.
    if (_photoAsyncLoader) _photoAsyncLoader->OnAssetLoadingStateChanged.RemoveAllOf(this);
    _photoAsyncLoader = &loader;
    loader.OnAssetLoadingStateChanged.Add(this, &GalleryViewerItem::OnPhotoStateChanged);
}

void GalleryViewerItem::SetImage(const std::string& photoId, bool isBlurred) {
    _photoId = photoId;
    _isBlurred = isBlurred;
    // The id is stored first, so that even an immediate answer passes the check in
    // OnPhotoStateChanged.
    if (_photoAsyncLoader) _photoAsyncLoader->Request(photoId);
}

void GalleryViewerItem::OnPhotoStateChanged(const std::string& photoId, LoadingState state, const SpriteRef& photo) {
    // Drops answers for other photos, including one this item has asked for earlier.
    if (photoId != _photoId) return;
    // Ready without a sprite counts as not ready and hides the picture.
    const bool isReady = state == LoadingState::Ready && photo;
    if (isReady) {
        _photo->SetBlurred(_isBlurred);
        _photo->SetSourceSprite(photo);
        if (!_isBlurred) photo->Picture->Prepare().Forget();  // decoded ahead, because it may be the next photo
        const Vec2 size = photo->Size();
        // A photo of 800 by 1200 gives 1.5.
        _aspect = size.X > 0 ? size.Y / size.X : 0;
    }
    _photo->GetObject().SetActive(isReady);
    if (_blurShade) _blurShade->SetActive(isReady && _isBlurred);
    if (_spinner) _spinner->SetActive(state == LoadingState::Loading);
    if (_loadingBackground)
        _loadingBackground->SetActive(state == LoadingState::Loading || state == LoadingState::Error);
    // Raised last, so that listeners already read the new Aspect.
    OnStateChanged(state);
}
