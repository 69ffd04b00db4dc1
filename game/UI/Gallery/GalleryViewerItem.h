#pragma once

#include "game/Helpers/AssetAsyncLoad/IAssetLoader.h"
#include "game/UIElements/BlurImage.h"

/// One photo of the gallery with its loading state. A locked photo is shown as a small blurred copy.
class GalleryViewerItem : public Component {
    COMPONENT(GalleryViewerItem, Component, _photo, _loadingBackground, _spinner, _blurShade)

public:
    using PhotoLoader = IAssetLoader<SpriteRef>;

    Event<LoadingState> OnStateChanged;

    void SetPhotoAsyncLoader(PhotoLoader& loader);
    void SetImage(const std::string& photoId, bool isBlurred);
    /// Height divided by width; 1 until the photo is loaded.
    float Aspect() const { return _aspect; }

private:
    void OnPhotoStateChanged(const std::string& photoId, LoadingState state, const SpriteRef& photo);

    Ref<BlurImage> _photo;
    Ref<Object> _loadingBackground;
    Ref<Object> _spinner;
    Ref<Object> _blurShade;  ///< darkens a locked photo

    float _aspect = 1;
    Ref<PhotoLoader> _photoAsyncLoader;
    std::string _photoId;
    bool _isBlurred = false;
};
