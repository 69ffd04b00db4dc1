/*
 * Binds the preview to one photo at a time. `Init` leaves the previous loader, sets the marks that
 * depend on the photo's data and requests the picture. The loader's event then delivers it and
 * switches between picture, spinner and error icon.
 */
#include "game/UIElements/People/ProfilePhoto.h"

#include "game/Chat/PhotoManager.h"

REGISTER_COMPONENT(ProfilePhoto)

void ProfilePhoto::OnCreate() {
    _button->OnClick.Add(this, [this] {
        // Copied, because the action may call `Init` and replace the action and the id.
        if (const ClickAction action = _clickAction) action(std::string(_photoId));
    });
}

void ProfilePhoto::Init(const std::string& photoId, const PhotoManager& manager, PhotoLoader& loader,
                        ClickAction onClickAction) {
    // Must come before the loader is replaced, or the old one would keep reporting to this
    // preview.
    if (_photoAsyncLoader) _photoAsyncLoader->OnAssetLoadingStateChanged.RemoveAllOf(this);
    // A different photo must not show the previous picture while it loads. The same photo keeps
    // its picture.
    if (_photoId != photoId) _blurImage->SetSourceSprite(nullptr);
    _photoAsyncLoader = &loader;
    _photoId = photoId;
    _clickAction = std::move(onClickAction);
    GetObject().SetName(photoId);

    const bool isBlurred = manager.GetPhotoData(photoId).IsBlurred();
    _blurImage->SetBlurred(isBlurred);
    _lock->SetActive(isBlurred);
    _hot->SetActive(manager.IsHot(photoId));
    // Subscribed before the request, so that an answer given during the call is not missed.
    loader.OnAssetLoadingStateChanged.Add(this, &ProfilePhoto::OnPhotoStateChanged);
    loader.Request(photoId);
}

void ProfilePhoto::OnPhotoStateChanged(const std::string& photoId, LoadingState state, const SpriteRef& photo) {
    if (photoId != _photoId) return;
    _blurImage->SetSourceSprite(photo);
    // Shows the upper part of a tall photo, where faces usually are.
    if (photo && photo->Size().Y > photo->Size().X) {
        // A photo of 600 by 800 gives 0.75. Of the remaining quarter, a third (about 0.083) is cut
        // off above the square and the rest below it.
        const float square = photo->Size().X / photo->Size().Y;
        _blurImage->Get<Image>()->SetPart({0, (1 - square) / 3, 1, square});
    } else {
        _blurImage->Get<Image>()->SetPart({0, 0, 1, 1});
    }
    _root->SetActive(state == LoadingState::Ready);
    _spinner->SetActive(state == LoadingState::Loading);
    _errorIcon->SetActive(state == LoadingState::Error);
}
