#pragma once

#include "engine/Ui/Button.h"
#include "game/Helpers/AssetAsyncLoad/IAssetLoader.h"
#include "game/UIElements/BlurImage.h"

class PhotoManager;

/// The square preview of a photo: loading, failed, locked or open. It can be tapped in every state.
class ProfilePhoto : public Component {
    COMPONENT(ProfilePhoto, Component, _button, _blurImage, _root, _lock, _hot, _spinner, _errorIcon)

public:
    using PhotoLoader = IAssetLoader<SpriteRef>;
    using ClickAction = std::function<void(const std::string& photoId)>;

    void Init(const std::string& photoId, const PhotoManager& manager, PhotoLoader& loader, ClickAction onClickAction);
    const std::string& PhotoId() const { return _photoId; }

protected:
    void OnCreate() override;

private:
    void OnPhotoStateChanged(const std::string& photoId, LoadingState state, const SpriteRef& photo);

    Ref<Button> _button;
    Ref<BlurImage> _blurImage;
    Ref<Object> _root;  ///< visible when the photo is loaded
    Ref<Object> _lock;
    Ref<Object> _hot;
    Ref<Object> _spinner;
    Ref<Object> _errorIcon;

    Ref<PhotoLoader> _photoAsyncLoader;
    std::string _photoId;
    ClickAction _clickAction;
};
