#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/Particles.h"
#include "game/Chat/ChatObjects/ChatObject.h"
#include "game/Chat/MediaPrice.h"
#include "game/Helpers/AssetAsyncLoad/IAssetLoader.h"

class BlurImage;
class MediaBuyButtons;
class MediaLoadingView;
class StoryScreen;
struct PurchaseSourceInfo;

/// A photo message. It is blurred until the player opens it; after that, a tap shows it in the character's gallery.
class ChatPhoto : public ChatObject {
    COMPONENT(ChatPhoto, ChatObject, _loading, _buttonGallery, _photoBlurred, _photoUnblurred, _photoAddBlend,
              _unblurCanvasGroup, _buyButtons, _lockSign, _freeSign, _hotSign, _caption, _hotFrame, _heartBurst,
              _photoTicketsBurst, _hotPhotoTicketsBurst)

public:
    /// Called when the photo is bought, with the seconds until it is sharp, and when that animation has ended or was
    /// cut short.
    std::function<void(float)> BuyPhotoCallback;
    std::function<void()> OnUnblurAnimationCompleted;

    /// The character is that of the screen. The manager must live as long as this view.
    void SetPhoto(const std::string& imageId, const PhotoManager& photoManager, StoryScreen& storyScreen,
                  IAssetLoader<SpriteRef>& photoAsyncLoader);
    void OpenGallery();
    void OnRelease() override;

protected:
    void OnCreate() override;

private:
    bool IsBlurred() const;
    bool IsHot() const { return _photoManager->IsHot(_photoId); }
    bool HasGoldenTicket() const;
    MediaPrice Price() const { return MediaPrice::Of(_photoManager->GetPhotoParams(_photoId)); }
    PurchaseSourceInfo Source() const;

    void OnPhotoStateChanged(const std::string& photoId, LoadingState state, const SpriteRef& photo);
    void UpdatePhotoView();
    void ShowWaysToOpen();

    void TryBuyingWithGems();
    void TryBuyingWithTickets();
    void OpenPhotoFree();
    void BuyPhoto(Particles& burst);
    void OnUnblurred();
    void OpenGalleryAfterRewards();

    Ref<MediaLoadingView> _loading;
    Ref<Button> _buttonGallery;
    Ref<BlurImage> _photoBlurred;
    Ref<Image> _photoUnblurred;
    Ref<Image> _photoAddBlend;            ///< flashes over it while it turns sharp
    Ref<CanvasGroup> _unblurCanvasGroup;  ///< the shade with the buttons that open the photo
    Ref<MediaBuyButtons> _buyButtons;
    Ref<Object> _lockSign;
    Ref<Object> _freeSign;
    Ref<Object> _hotSign;
    Ref<Label> _caption;
    Ref<Object> _hotFrame;
    Ref<Particles> _heartBurst;
    Ref<Particles> _photoTicketsBurst;
    Ref<Particles> _hotPhotoTicketsBurst;

    std::string _photoId;
    const PhotoManager* _photoManager = nullptr;
    Ref<StoryScreen> _storyScreen;
    Ref<IAssetLoader<SpriteRef>> _photoAsyncLoader;
    TweenRef _unblurring;
};
