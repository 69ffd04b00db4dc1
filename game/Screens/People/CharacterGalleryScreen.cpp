/*
 * Shows a character's photos full screen, with a large viewer and a strip of previews that follow
 * each other. `Show` creates the screen, `Init` collects the photos and sets up both lists, and
 * `GrowFrom` plays the opening. `_photoIds` gives both lists their common order. The viewer
 * announces a change twice: `_selectedIndex` takes the new index when the move begins, and the
 * viewer's own index matches it on arrival, so comparing the two tells whether the viewer is at
 * rest. A vertical drag moves the whole gallery and closes it when pulled far enough.
 */
#include "game/Screens/People/CharacterGalleryScreen.h"

#include "engine/Ui/Arrival.h"
#include "engine/Ui/Fade.h"
#include "engine/Ui/Layout.h"
#include "game/Chat/ChatScreen.h"
#include "game/Game.h"
#include "game/Helpers/AssetAsyncLoad/PhotoAsyncLoader.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/People/ProfileScreen.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/ChatsTab/ChatOpener.h"
#include "game/UI/SelectablePreview.h"

REGISTER_COMPONENT(CharacterGalleryScreen)

namespace {

// Saved with the player's storage, so the zoom hint isn't shown anew each time the gallery opens.
struct CharacterPhotoGalleryData {
    int ZoomTutorialViewedCount = 0;
    RECORD(CharacterPhotoGalleryData, ZoomTutorialViewedCount)
    SAVE_ITEM("CharacterPhotoGalleryData")
};

constexpr double SlideBackSeconds = 0.2;
/// The part by which the background fades when the photo is dragged far enough to close.
constexpr float PulledFade = 0.8f;

// Another kind of screen on top is left alone, so this can be called without knowing where the
// gallery was opened from.
void CloseProfileOnTop() {
    BaseScreen* top = Game::ScreenManager()->GetTopScreen();
    if (top && top->GetClass().Is<ProfileScreen>()) top->CloseScreen();
}

}  // namespace

// Returns null when the screen couldn't be created. `Init` has to come before `GrowFrom`, since it
// rebuilds the layout from which the opening animation is measured.
CharacterGalleryScreen* CharacterGalleryScreen::Show(CharacterInfo& info, const std::string& photoId,
                                                     const PurchaseSourceInfo& purchaseSourceInfo,
                                                     const Object* photoTransform, CloseAction onClose) {
    auto* screen = Game::ScreenManager()->CreateScreen<CharacterGalleryScreen>();
    if (!screen) return nullptr;
    screen->Init(info, photoId, purchaseSourceInfo);
    screen->GrowFrom(photoTransform);
    if (onClose)
        screen->OnClose.Add(screen, [screen, onClose] {
            // Index 0 is the avatar, for which the caller gets an empty string; from index 1 on it
            // gets the id of the photo last viewed.
            onClose(screen->_viewer->CurrentIndex() > 0 ? screen->CurrentPhotoId() : "");
        });
    return screen;
}

void CharacterGalleryScreen::OnCreate() {
    Super::OnCreate();
    // Remembered before `GrowFrom` or a drag moves the container; both return it to this place.
    _restPosition = _galleryContainer->Place().Position();
    _closeButton->OnClick.Add(this, &CharacterGalleryScreen::CloseScreen);
    _retryButton->OnClick.Add(this, &CharacterGalleryScreen::Reload);
    _chatButton->OnClick.Add(this, &CharacterGalleryScreen::CloseAndOpenChat);
    // This button appears in place of the one that was just tapped, and would leave the photo before it was seen.
    _unblur->OnPhotoOpened.Add(this, [this] { Arrival::Begin(_chatButton->GetObject(), Arrival::SecondsToRead); });

    _viewer->OnCurrentIndexWillChanged.Add(this, &CharacterGalleryScreen::OnIndexWillChange);
    _viewer->OnCurrentIndexDidChanged.Add(this, &CharacterGalleryScreen::OnIndexDidChange);
    _viewer->OnLoadingStateChanged.Add(this, &CharacterGalleryScreen::ShowLoadingState);
    _viewer->OnZoomEntered.Add(this, [this] { SetUIHidden(true); });
    _viewer->OnZoomExited.Add(this, [this] { SetUIHidden(false); });
    _viewer->OnDragBegan.Add(_unblur.Get(), &GalleryUnblurPanel::Hide);
    _viewer->OnDragEnded.Add(this, &CharacterGalleryScreen::RefreshUnblur);
    // A tap shows or hides the buttons, but not during a drag or an animation, which control them
    // themselves.
    _viewer->OnClick.Add(this, [this] {
        if (!_isDragging && !_isAnimate) SetUIHidden(!_isUIHide);
    });
}

// The order matters: the chat's media are filled in before `_photoManager` reads them, and the
// photo list is complete before the preview list and the viewer ask for its size.
void CharacterGalleryScreen::Init(CharacterInfo& info, const std::string& focusId,
                                  const PurchaseSourceInfo& sourceInfo) {
    ChatsManager& chats = *Game::ChatsManager();
    Setup(info);
    chats.FillKnownMedia(info);
    _photoManager.Init(info);
    _photoAsyncLoader = Game::PhotoAsyncLoaderCache()->Get(info);
    _unblur->Init(info, _photoManager, sourceInfo);
    // Photos that the chat doesn't know are left out, because their blur state is unknown.
    _photoIds = {CharacterInfo::AvatarId};
    for (const std::string& id : info.photoIds)
        if (_photoManager.GetPhotoIndex(id) >= 0) _photoIds.push_back(id);

    chats.OnDataStateUpdated.Add(this, &CharacterGalleryScreen::OnChatDataChanged);
    chats.OnGoldenTicketChanged.Add(this, [this](const std::string&) { RefreshUnblur(); });

    // The scroller's width is read right below, so the layout has to be up to date.
    Layout::RebuildNow(GetObject());
    // Padding on both sides lets even the first and last previews stand in the middle. With a
    // scroller 1000 wide and previews of 120, it is (1000 - 120) / 2 = 440, so the first preview's
    // centre lies at 440 + 60 = 500.
    const float toMiddle = (_previewScroller->Place().Size().X - _previewPrefabWidth) / 2;
    _previewScroller->SetPadding({toMiddle, 0, toMiddle, 0});
    ShowLoadingState(LoadingState::None);
    _previewScroller->SetSource(this);
    // If the wanted photo isn't in the list, the gallery opens at index 0, the avatar.
    _viewer->Setup(
        *_photoAsyncLoader, [this](int index, GalleryViewerItem& item) { SetupItem(index, item); },
        [this] { return CellCount(); }, TryGetPhotoIndexById(focusId).value_or(0));

    Game::AnalyticsController()->SendEvent(
        "view_photo",
        {{"character_id", info.Id}, {"session_number", chats.GetCurrentSessionNumber(info)}, {"photo_id", focusId}});
}

// First runs from within `Setup`, before `Init` has fetched the loader, hence the check for it.
void CharacterGalleryScreen::OnInfoUpdated() {
    _chatButton->SetText(Localize("gallery_write", {{"name", Character()->CharNameShort}}));
    // The portrait is loaded together with the texts.
    if (_photoAsyncLoader) _photoAsyncLoader->Request(CharacterInfo::AvatarId);
}

// Starts the container at the place and size of the tapped picture and lets it grow to its own.
// Without a picture it only fades in.
void CharacterGalleryScreen::GrowFrom(const Object* picture) {
    Placement& container = _galleryContainer->Place();
    if (picture) {
        const Box from = picture->Place().WorldBox();
        const Box to = container.WorldBox();
        // A picture 100 wide and a container 400 wide give a scale of 0.25. Both boxes are
        // measured before this line, as scaling would change the second one.
        container.SetScale(from.Width() / to.Width());
        container.SetPosition(_restPosition + from.Centre() - to.Centre());
    }
    SetAnimating(true);
    _fadeGroup->SetAlpha(0);
    _fadeUIGroup->SetAlpha(0);
    Fade(*_fadeGroup, 1, _fadeDuration)->SetEase(Ease::Curve::Linear);
    Fade(*_fadeUIGroup, 1, _fadeDuration)->SetEase(Ease::Curve::Linear);
    Tweens::Scale(*_galleryContainer, 1, _fadeDuration)->SetEase(Ease::Curve::Linear);
    // Only when the fade is complete does the screen count as opaque; until then what lies behind
    // it still shows through.
    Tweens::Move(*_galleryContainer, _restPosition, _fadeDuration)->SetEase(Ease::Curve::Linear)->OnComplete([this] {
        SetAnimating(false);
        SetFullscreenOpaque(true);
    });
}

// The flag stops drags and taps handled by this screen, and the viewer is blocked separately
// because it takes its own input.
void CharacterGalleryScreen::SetAnimating(bool isAnimating) {
    _isAnimate = isAnimating;
    _viewer->SetInteractable(!isAnimating);
}

// --- Photos ----------------------------------------------------------------------------------------------------------

const std::string& CharacterGalleryScreen::CurrentPhotoId() const {
    return _photoIds.at(static_cast<std::size_t>(_viewer->CurrentIndex()));
}

// Gives nothing for an id that isn't in the list, such as a photo the chat doesn't know.
std::optional<int> CharacterGalleryScreen::TryGetPhotoIndexById(std::string_view photoId) const {
    const auto found = std::ranges::find(_photoIds, photoId);
    if (found == _photoIds.end()) return std::nullopt;
    return static_cast<int>(found - _photoIds.begin());
}

void CharacterGalleryScreen::SelectPreview(const std::string& photoId) {
    if (const std::optional<int> index = TryGetPhotoIndexById(photoId)) _viewer->MoveTo(*index, false);
}

void CharacterGalleryScreen::SetupItem(int index, GalleryViewerItem& item) {
    const std::string& id = _photoIds.at(static_cast<std::size_t>(index));
    const bool isBlurred = _photoManager.GetPhotoData(id).IsBlurred();
    item.SetImage(id, isBlurred);
    // A reference into the stored record, so the increment below changes the saved count.
    int& hintsSeen = Game::Storage()->GetOrNew<CharacterPhotoGalleryData>()->ZoomTutorialViewedCount;
    // A blurred photo doesn't use up the hint: if the first photo is blurred, the hint waits for
    // the first clear one.
    if (isBlurred || hintsSeen > 0) return;
    ++hintsSeen;
    _zoomTutorial->SetActive(true);
}

// The overlays can be seen and touched only in `Ready`. In any other state they are hidden, and
// the error with its retry button appears only in `Error`.
void CharacterGalleryScreen::ShowLoadingState(LoadingState state) {
    const bool isReady = state == LoadingState::Ready;
    for (const Ref<CanvasGroup>& group : _overlayGroups) {
        group->SetAlpha(isReady ? 1.f : 0.f);
        group->SetInteractable(isReady);
    }
    _errorRoot->SetActive(state == LoadingState::Error);
}

void CharacterGalleryScreen::OnIndexWillChange(int index) {
    _unblur->Hide();
    // A negative index means that nothing was selected yet. The strip then jumps to its place
    // without an animation.
    const bool isFirst = _selectedIndex < 0;
    // The hint would cover the buttons that open a blurred photo.
    if (_photoManager.GetPhotoData(_photoIds.at(static_cast<std::size_t>(index))).IsBlurred())
        _zoomTutorial->SetActive(false);
    _selectedIndex = index;
    // Tells each existing cell how far it is from the selected one: with index 3 selected, cell 1
    // gets -2. Cells that the list doesn't hold at the moment are skipped and get their distance
    // in `FillCell`.
    for (int one = 0; one < CellCount(); ++one)
        if (Object* cell = _previewScroller->FindCell(one))
            cell->Get<SelectablePreview>()->SetDistance(one - index, isFirst);
    _previewScroller->JumpTo(
        index, {.ViewOffset = 0.5f, .CellOffset = 0.5f, .Seconds = isFirst ? 0 : _fadeDuration, .Curve = Ease::Out});
}

void CharacterGalleryScreen::OnIndexDidChange(int index) {
    // Indices start at 0 and the counter at 1, so the first of five photos reads "1/5".
    _counterText->SetText(fmt::format("{}/{}", index + 1, CellCount()));
    _counterCurrencyIcon->SetActive(_photoManager.IsHot(CurrentPhotoId()));
    RefreshUnblur();
}

void CharacterGalleryScreen::OnChatDataChanged(ChatDataType dataType) {
    if (dataType != ChatDataType::Photo) return;
    // The photo data must be fresh before `Reload` fills the cells and the viewer from it.
    _photoManager.Refresh();
    Reload();
}

// Serves both the retry button and changed chat data: it asks for missing assets again and refills
// the previews in place, without changing the selected photo.
void CharacterGalleryScreen::Reload() {
    LoadMissing();
    for (int index = 0; index < CellCount(); ++index)
        if (Object* cell = _previewScroller->FindCell(index)) FillCell(*cell, index);
    // While the viewer still moves, the next photo is set up when it arrives.
    if (_viewer->CurrentIndex() == _selectedIndex) _viewer->Refresh();
}

void CharacterGalleryScreen::RefreshUnblur() {
    // While the viewer is still moving, its current photo isn't the selected one, and the panel
    // would be shown for the wrong photo. `OnIndexDidChange` calls this again on arrival.
    if (_viewer->CurrentIndex() != _selectedIndex) return;
    const bool isBlurred = _photoManager.GetPhotoData(CurrentPhotoId()).IsBlurred();
    // A blurred photo can't be enlarged and offers no way to the chat; the unblur panel is told
    // about the current photo in either case.
    _viewer->SetCanZoom(!isBlurred);
    _chatButton->GetObject().SetActive(!isBlurred);
    _unblur->Show(CurrentPhotoId());
}

void CharacterGalleryScreen::SetUIHidden(bool isHidden) {
    // Repeated calls with the same value stop here, so they don't restart the fade.
    if (std::exchange(_isUIHide, isHidden) == isHidden) return;
    _zoomTutorial->SetActive(false);
    // The buttons take no touches while they fade. The earlier fade is stopped so that two of them
    // don't pull the alpha in different directions.
    _fadeUIGroup->SetCatchesTouches(false);
    Tweens::KillOf(*_fadeUIGroup);
    Fade(*_fadeUIGroup, isHidden ? 0.f : 1.f, _fadeDuration)->SetEase(Ease::Curve::Linear)->OnComplete([this] {
        _fadeUIGroup->SetCatchesTouches(!_isUIHide);
    });
}

Object& CharacterGalleryScreen::MakeCell(RecyclingList& list, int index) {
    Object& cell = list.TakeCell(_selectablePreviewPrefab);
    FillCell(cell, index);
    return cell;
}

// Used both for new cells and for refilling old ones, so it sets everything that depends on the
// index, including the distance from the selected photo.
void CharacterGalleryScreen::FillCell(Object& cell, int index) {
    auto& preview = *cell.Get<SelectablePreview>();
    preview.Init(_photoIds.at(static_cast<std::size_t>(index)), _photoManager, *_photoAsyncLoader,
                 [this](const std::string& id) { SelectPreview(id); });
    preview.SetDistance(index - _selectedIndex);
}

// --- Leaving ---------------------------------------------------------------------------------------------------------

void CharacterGalleryScreen::OnBeginDrag(PointerEvent& event) {
    if (_isAnimate || !event.IsPrimary) return;
    _isDragging = true;
    _viewer->SetInteractable(false);
    SetUIHidden(true);
}

void CharacterGalleryScreen::OnDrag(PointerEvent& event) {
    if (_isDragging && event.IsPrimary) Shift(event.Position.Y - event.Pressed.Y);
}

void CharacterGalleryScreen::OnEndDrag(PointerEvent& event) {
    // The flag is cleared in the same step, so an end without a begun drag is ignored and a drag
    // can't end twice.
    if (!event.IsPrimary || !std::exchange(_isDragging, false)) return;
    const float shift = event.Position.Y - event.Pressed.Y;
    // With `_shiftForHide` at 300, a pull of 300 up or down closes the gallery, and a pull of 150
    // lets it slide back.
    if (Intensity(shift) >= 1) return CloseScreen();
    // Blocks new drags and the viewer until the gallery is back in place; the end of the slide
    // releases both.
    SetAnimating(true);
    SetUIHidden(false);
    // Runs the shift back to 0 through `Shift`, so the position and the fade return together. It
    // is bound to this screen because the callbacks use it.
    Tweens::Value<float>(shift, 0, SlideBackSeconds, [this](float now) { Shift(now); })
        ->SetEase(Ease::Curve::Linear)
        ->BindTo(*this)
        ->OnComplete([this] { SetAnimating(false); });
}

// Gives 0 at rest and 1 from `_shiftForHide` on, in both directions. If that distance isn't
// positive the result stays 0, which avoids the division and means that dragging never closes the
// gallery.
float CharacterGalleryScreen::Intensity(float shift) const {
    return _shiftForHide > 0 ? Clamp01(std::abs(shift) / _shiftForHide) : 0;
}

void CharacterGalleryScreen::Shift(float by) {
    _galleryContainer->Place().SetPosition(_restPosition + Vec2{0, by});
    // Half the closing distance gives 1 - 0.8 * 0.5 = 0.6, and the full distance leaves an alpha
    // of 0.2.
    _fadeGroup->SetAlpha(1 - PulledFade * Intensity(by));
    // As soon as the gallery is dragged, the screen behind it shows through, so this one stops
    // counting as opaque until the alpha is back at 1.
    SetFullscreenOpaque(_fadeGroup->GetAlpha() >= 1);
}

void CharacterGalleryScreen::CloseAndOpenChat() {
    // The gallery may be gone by the time the chat has loaded, so it is held by a checked `Ref`.
    // It closes first, since the profile can be recognised only when it is on top.
    const auto close = [self = Ref(this)] {
        if (self) self->CloseScreen();
        CloseProfileOnTop();
    };
    // A chat screen that already exists needs no loading; closing the gallery and the profile is
    // enough.
    if (Game::ScreenManager()->HasScreen<ChatScreen>()) return close();
    // The screens close only when the chat is ready to open, so the player keeps seeing the photo
    // while it loads.
    const auto onLoaded = [close](const ChatOpening::Action& open) { close(), open(); };
    LoadAndOpenChat(Character(), {.Source = LogChannel, .OnLoaded = onLoaded}).Forget();
}
