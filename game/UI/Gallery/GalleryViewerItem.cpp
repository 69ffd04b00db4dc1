#include "game/UI/Gallery/GalleryViewerItem.h"

#include "engine/Draw/Renderer.h"

#include <cmath>

/// So small that nothing can be made out, and smooth when it is drawn large.
static SpriteRef Blurred(const SpriteRef& photo) {
    constexpr int width = 32;
    Renderer* renderer = Renderer::Current();
    if (!renderer || photo->Size().X <= 0) return nullptr;
    const int height = static_cast<int>(std::lround(width * photo->Size().Y / photo->Size().X));
    return Sprites::Make(photo->Name + " blurred", renderer->Blur(*photo, width, height, 8));
}

void GalleryViewerItem::SetPhotoAsyncLoader(PhotoLoader& loader) {
    if (_photoAsyncLoader) _photoAsyncLoader->OnAssetLoadingStateChanged.RemoveAllOf(this);
    _photoAsyncLoader = &loader;
    loader.OnAssetLoadingStateChanged.Add(this, &GalleryViewerItem::OnPhotoStateChanged);
}

void GalleryViewerItem::OnDestroy() {
    if (_photoAsyncLoader) _photoAsyncLoader->OnAssetLoadingStateChanged.RemoveAllOf(this);
}

void GalleryViewerItem::SetImage(const std::string& photoId, bool isBlurred) {
    _photoId = photoId;
    _isBlurred = isBlurred;
    if (_photoAsyncLoader) _photoAsyncLoader->Request(photoId);
}

void GalleryViewerItem::OnPhotoStateChanged(const std::string& photoId, LoadingState state, const SpriteRef& photo) {
    if (photoId != _photoId) return;
    const bool isReady = state == LoadingState::Ready && photo;
    if (isReady) {
        _image->SetSprite(_isBlurred ? Blurred(photo) : photo);
        const Vec2 size = photo->Size();
        _aspect = size.X > 0 ? size.Y / size.X : 0;
    }
    _image->SetAlpha(isReady ? 1 : 0);
    if (_blurShade) _blurShade->SetActive(isReady && _isBlurred);
    if (_spinner) _spinner->SetActive(state == LoadingState::Loading);
    if (_loadingBackground)
        _loadingBackground->SetActive(state == LoadingState::Loading || state == LoadingState::Error);
    OnStateChanged(state);
}
