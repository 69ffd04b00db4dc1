/*
 * Runs a photo message from its loading to its purchase and on into the gallery. SetPhoto
 * subscribes the view and requests the picture; the loader's answers and the chat's events lead to
 * UpdatePhotoView, which draws the state anew from IsBlurred. The three ways to open a photo, by
 * gems, by tickets or free, meet in BuyPhoto. While its animation runs, `_unblurring` is set, and
 * both UpdatePhotoView and OpenGallery hold back. OnRelease ends the animation and forgets the
 * photo, so that the pooled view can take the next one.
 */
#include "game/Chat/ChatObjects/ChatPhoto.h"

#include "engine/Ui/Fade.h"
#include "game/Chat/ChatObjects/MediaBuyButtons.h"
#include "game/Chat/ChatObjects/MediaLoadingView.h"
#include "game/Chat/StoryScreen.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/ComponentExtensions.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/Player.h"
#include "game/Screens/Chat/DialogRewardScreen.h"
#include "game/Screens/People/CharacterGalleryScreen.h"
#include "game/Storage/Storage.h"
#include "game/UIElements/BlurImage.h"
#include "game/UIElements/SoundPlayer.h"

REGISTER_COMPONENT(ChatPhoto)

namespace {

constexpr double SharpenSeconds = 0.66;
constexpr double ShadeAwaySeconds = 0.25;
constexpr double FlashInSeconds = 0.08;
constexpr double FlashHeldSeconds = 0.18;
constexpr double FlashOutSeconds = 0.6;

}  // namespace

void ChatPhoto::OnCreate() {
    Super::OnCreate();
    _photoAddBlend->GetMaterial().Mode = Blend::Add;
    _buttonGallery->OnClick.Add(this, &ChatPhoto::OpenGallery);
    _buyButtons->OnGems.Add(this, &ChatPhoto::TryBuyingWithGems);
    _buyButtons->OnTickets.Add(this, &ChatPhoto::TryBuyingWithTickets);
    _buyButtons->OnFree.Add(this, &ChatPhoto::OpenPhotoFree);
    // Reads `_photoId` at the time of the tap, so a reused view retries its current photo.
    _loading->OnReload().Add(this, [this] { _photoAsyncLoader->Request(_photoId); });
}

void ChatPhoto::SetPhoto(const std::string& imageId, const PhotoManager& photoManager, StoryScreen& storyScreen,
                         IAssetLoader<SpriteRef>& photoAsyncLoader) {
    _photoId = imageId;
    _photoManager = &photoManager;
    _storyScreen = &storyScreen;
    _photoAsyncLoader = &photoAsyncLoader;
    GetObject().SetName(imageId);

    Game::ChatsManager()->OnDataStateUpdated.Add(this, [this](ChatDataType type) {
        if (type == ChatDataType::Photo) UpdatePhotoView();
    });
    Game::ChatsManager()->OnGoldenTicketChanged.Add(this, [this](const std::string&) { UpdatePhotoView(); });
    // The view listens before it requests, so an answer given at once is not missed.
    photoAsyncLoader.OnAssetLoadingStateChanged.Add(this, &ChatPhoto::OnPhotoStateChanged);
    photoAsyncLoader.Request(imageId);
}

void ChatPhoto::OnRelease() {
    Game::ChatsManager()->OnDataStateUpdated.RemoveAllOf(this);
    Game::ChatsManager()->OnGoldenTicketChanged.RemoveAllOf(this);
    if (_photoAsyncLoader) _photoAsyncLoader->OnAssetLoadingStateChanged.RemoveAllOf(this);
    // Left running, the animation would call OnUnblurred on a view that may show another photo by
    // then. The completion callback still runs, since whoever was told of the purchase may be
    // waiting for the end.
    if (const TweenRef cutShort = std::exchange(_unblurring, nullptr)) {
        cutShort->Kill();
        if (OnUnblurAnimationCompleted) OnUnblurAnimationCompleted();
    }
    for (const Ref<Particles>& burst : {_heartBurst, _photoTicketsBurst, _hotPhotoTicketsBurst})
        burst->Clear();
    // An empty id also stops a gallery that OpenGalleryAfterRewards has put off: its saved id no
    // longer matches.
    _photoId.clear();
    BuyPhotoCallback = nullptr;
    OnUnblurAnimationCompleted = nullptr;
    Super::OnRelease();
}

bool ChatPhoto::IsBlurred() const {
    return Game::ChatsManager()->IsChatPhotoBlurred(_storyScreen->CharacterInfo(), _photoId);
}

bool ChatPhoto::HasGoldenTicket() const {
    return Game::ChatsManager()->IsGoldenTicketPurchased(_storyScreen->CharacterInfo());
}

PurchaseSourceInfo ChatPhoto::Source() const {
    PurchaseSourceInfo source = _storyScreen->SourceInfo();
    source.Type = "unlock_photo_chat";
    source.CopyCharacterInfo(_storyScreen->CharacterInfo());
    return source;
}

// --- What it shows ---------------------------------------------------------------------------------------------------

void ChatPhoto::OnPhotoStateChanged(const std::string& photoId, LoadingState state, const SpriteRef& photo) {
    if (photoId != _photoId) return;
    _loading->Show(state);
    // The sprite is set first, as UpdatePhotoView takes the source of the blur from
    // `_photoUnblurred`.
    _photoUnblurred->SetSprite(photo);
    _photoAddBlend->SetSprite(photo);
    UpdatePhotoView();
}

void ChatPhoto::UpdatePhotoView() {
    // A redraw now would reset the alphas that the tweens are moving. OnUnblurred catches up on
    // what was skipped.
    if (_unblurring) return;
    const bool isBlurred = IsBlurred();
    _photoBlurred->SetSourceSprite(isBlurred ? _photoUnblurred->GetSprite() : nullptr);
    SetActive(_photoUnblurred, !isBlurred);
    _photoUnblurred->SetAlpha(1);
    SetActive(_photoAddBlend, false);
    SetActive(_unblurCanvasGroup, isBlurred);
    // BuyPhoto has faded this group out and let touches through it, so both are restored for the
    // next blurred photo.
    _unblurCanvasGroup->SetAlpha(1);
    _unblurCanvasGroup->SetCatchesTouches(true);
    _hotFrame->SetActive(IsHot());
    SetEmojiShown(!isBlurred);
    if (isBlurred) ShowWaysToOpen();
}

void ChatPhoto::ShowWaysToOpen() {
    // A golden ticket makes a photo free here, whatever its price. A hot photo shows only the hot
    // sign; the free and lock signs divide the rest.
    const bool isFree = Price().IsFree() || HasGoldenTicket();
    _hotSign->SetActive(IsHot());
    _freeSign->SetActive(!IsHot() && isFree);
    _lockSign->SetActive(!IsHot() && !isFree);
    _caption->SetText(Localize(IsHot() ? "gallery_locked_hot" : "gallery_locked"));
    _buyButtons->Show(Price(), HasGoldenTicket());
}

// --- Opening it ------------------------------------------------------------------------------------------------------

void ChatPhoto::TryBuyingWithGems() {
    if (!IsBlurred()) return;
    // Payment and opening run inside one SaveTogether call, and BuyPhoto is reached only if the
    // purchase succeeded.
    Game::Storage()->SaveTogether([this] {
        if (!Game::Player()->TryPurchaseWithGems(Price().Gems, GemsSpentReason::ChatPhotoUnblur, Source(),
                                                 _storyScreen.Get(),
                                                 {{"photo_id", _photoId}, {"is_hot", IsHot() ? 1 : 0}}))
            return;
        BuyPhoto(*_heartBurst);
    });
}

void ChatPhoto::TryBuyingWithTickets() {
    if (!IsBlurred()) return;
    // Price, source and parameters are gathered before the spending. The lambda below holds
    // references to them, so it must run before this method returns.
    const MediaPrice price = Price();
    const PurchaseSourceInfo source = Source();
    const auto parameters = AnalyticsController::CreateCharacterEventParameters(
        _storyScreen->CharacterInfo(), {{"type", IsHot() ? "hot" : "base"},
                                        {"price", price.Tickets},
                                        {"purchased_session_number", _storyScreen->CurrentSessionNumber()},
                                        {"photo_id", _photoId}});
    Game::Storage()->SaveTogether([&] {
        if (Game::CurrenciesManager()->TrySpend(price.TicketsType, price.Tickets, source.Source, parameters, true,
                                                source))
            BuyPhoto(IsHot() ? *_hotPhotoTicketsBurst : *_photoTicketsBurst);
    });
}

void ChatPhoto::OpenPhotoFree() {
    // Relies on MediaBuyButtons, which shows the free button only for a free price or a golden
    // ticket.
    if (!IsBlurred()) return;
    Game::Storage()->SaveTogether([this] { BuyPhoto(*_photoTicketsBurst); });
    Game::AnalyticsController()->SendEvent(
        HasGoldenTicket() ? "open_photo_golden_ticket" : "open_photo_free",
        {{"character_id", _storyScreen->CharacterInfo().Id}, {"photo_id", _photoId}, {"is_hot", IsHot() ? 1 : 0}});
}

void ChatPhoto::BuyPhoto(Particles& burst) {
    burst.Play();
    SoundPlayer::Play(SoundEffectEnum::PhotoUnblur);
    // Both images start active at alpha 0, so that the tweens below can fade them in.
    for (const Ref<Image>& image : {_photoUnblurred, _photoAddBlend}) {
        SetActive(image, true);
        image->SetAlpha(0);
    }
    _unblurCanvasGroup->SetCatchesTouches(false);
    // The shade is gone at 0.25 s and the photo is sharp at 0.66 s. The flash is full at 0.08 s,
    // holds until 0.26 s and is gone at 0.86 s, so the callback below gets 0.86.
    _unblurring = Tweens::MakeSequence()
                      ->Insert(0, Fade(*_photoUnblurred, 1, SharpenSeconds))
                      ->Insert(0, Fade(*_unblurCanvasGroup, 0, ShadeAwaySeconds))
                      ->Insert(0, Fade(*_photoAddBlend, 1, FlashInSeconds))
                      ->Insert(FlashInSeconds + FlashHeldSeconds, Fade(*_photoAddBlend, 0, FlashOutSeconds))
                      ->BindTo(*this)
                      ->OnComplete([this] { OnUnblurred(); });

    if (BuyPhotoCallback) BuyPhotoCallback(static_cast<float>(_unblurring->Duration()));
    Game::ChatsManager()->RegisterChatAction(IsHot() ? ChatActionType::HotPhotoRevealed
                                                     : ChatActionType::PhotoRevealed);
    // Comes after `_unblurring` is set, so that an update raised by this call leaves the animation
    // alone.
    Game::ChatsManager()->OpenBlurredPhoto(_storyScreen->CharacterInfo(), _photoId);
}

void ChatPhoto::OnUnblurred() {
    // Cleared first, because UpdatePhotoView and OpenGallery do nothing while it is set.
    _unblurring = nullptr;
    UpdatePhotoView();
    OpenGalleryAfterRewards();
    if (OnUnblurAnimationCompleted) OnUnblurAnimationCompleted();
}

void ChatPhoto::OpenGalleryAfterRewards() {
    auto* reward = dynamic_cast<DialogRewardScreen*>(Game::ScreenManager()->GetTopScreen());
    if (!reward) return OpenGallery();
    // By then this view may show another photo.
    reward->OnRewardingAnimationDone().Add(this, [this, bought = _photoId] {
        if (bought == _photoId) OpenGallery();
    });
}

void ChatPhoto::OpenGallery() {
    // A tap on a photo that is still blurred or turning sharp does nothing, nor does one while the
    // screen sleeps.
    if (_unblurring || IsBlurred() || _storyScreen->IsSleeping()) return;
    CharacterGalleryScreen::Show(_storyScreen->CharacterInfo(), _photoId, _storyScreen->SourceInfo(),
                                 &_buttonGallery->GetObject());
}
