#pragma once

#include "engine/Ui/RecyclingList.h"
#include "game/Chat/PhotoManager.h"
#include "game/Screens/People/BaseCharacterScreen.h"
#include "game/Screens/People/GalleryUnblurPanel.h"
#include "game/UI/Gallery/HorizontalGalleryViewer.h"

class PhotoAsyncLoader;

/// The full-screen gallery of a character: the portrait, then the photos. It opens from the tapped picture. A tap hides
/// the controls, and dragging the photo up or down closes the gallery.
///
///     CharacterGalleryScreen::Show(character, photoId, sourceInfo, &photo.GetObject());
class CharacterGalleryScreen : public BaseCharacterScreen, public DragListener, private ListSource {
    COMPONENT(CharacterGalleryScreen, BaseCharacterScreen, _fadeGroup, _fadeUIGroup, _overlayGroups, _fadeDuration,
              _shiftForHide, _counterText, _counterCurrencyIcon, _galleryContainer, _viewer, _unblur, _previewScroller,
              _selectablePreviewPrefab, _previewPrefabWidth, _zoomTutorial, _errorRoot, _retryButton, _closeButton,
              _chatButton)

public:
    static constexpr const char* LogChannel = "CharacterGalleryScreen";
    /// Receives the id of the photo that was shown last; empty for the portrait.
    using CloseAction = std::function<void(const std::string&)>;

    /// An unknown photo id opens the portrait. Null when the screen manager queues the gallery.
    static CharacterGalleryScreen* Show(CharacterInfo& info, const std::string& photoId,
                                        const PurchaseSourceInfo& purchaseSourceInfo,
                                        const Object* photoTransform = nullptr, CloseAction onClose = nullptr);

    void SelectPreview(const std::string& photoId);
    std::optional<int> TryGetPhotoIndexById(std::string_view photoId) const;
    void CloseAndOpenChat();

    bool IsMultiTouch() const override { return true; }
    bool IsFullscreenOpaqueInitialValue() const override { return false; }

    void OnBeginDrag(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override;
    void OnEndDrag(PointerEvent& event) override;

protected:
    void OnCreate() override;
    void OnInfoUpdated() override;
    /// Empty, because `GrowFrom` plays the opening animation.
    void Appear() override {}

private:
    void Init(CharacterInfo& info, const std::string& focusId, const PurchaseSourceInfo& sourceInfo);
    void GrowFrom(const Object* picture);
    void SetAnimating(bool isAnimating);
    const std::string& CurrentPhotoId() const;

    void SetupItem(int index, GalleryViewerItem& item);
    void ShowLoadingState(LoadingState state);
    void OnIndexWillChange(int index);
    void OnIndexDidChange(int index);
    void OnChatDataChanged(ChatDataType dataType);
    void Reload();
    void RefreshUnblur();
    void SetUIHidden(bool isHidden);

    void Shift(float by);
    float Intensity(float shift) const;

    int CellCount() override { return static_cast<int>(_photoIds.size()); }
    float CellSize(int) override { return _previewPrefabWidth; }
    Object& MakeCell(RecyclingList& list, int index) override;
    void FillCell(Object& cell, int index);

    Ref<CanvasGroup> _fadeGroup;                   ///< the background behind the photo
    Ref<CanvasGroup> _fadeUIGroup;                 ///< the controls above and below the photo
    std::vector<Ref<CanvasGroup>> _overlayGroups;  ///< visible only while the photo is loaded
    double _fadeDuration = 0.3;
    float _shiftForHide = 250;
    Ref<Label> _counterText;
    Ref<Object> _counterCurrencyIcon;  ///< shown for a hot photo
    Ref<Object> _galleryContainer;
    Ref<HorizontalGalleryViewer> _viewer;
    Ref<GalleryUnblurPanel> _unblur;
    Ref<RecyclingList> _previewScroller;
    std::string _selectablePreviewPrefab = "UI/SelectablePreview";
    float _previewPrefabWidth = 136;
    Ref<Object> _zoomTutorial;
    Ref<Object> _errorRoot;
    Ref<Button> _retryButton;
    Ref<Button> _closeButton;
    Ref<Button> _chatButton;

    std::vector<std::string> _photoIds;  ///< the portrait, then the photos
    PhotoManager _photoManager;
    std::shared_ptr<PhotoAsyncLoader> _photoAsyncLoader;
    int _selectedIndex = -1;
    Vec2 _restPosition;  ///< the position of the container without a drag
    bool _isAnimate = false;
    bool _isUIHide = false;
    bool _isDragging = false;
};
