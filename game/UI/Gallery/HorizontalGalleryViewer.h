#pragma once

#include "engine/Motion/Ease.h"
#include "engine/Ui/Pointer.h"
#include "game/UI/Gallery/GalleryViewerItem.h"

#include <functional>
#include <map>

/// Shows photos one by one over the whole screen. The player can swipe to the next one, zoom with a pinch, the wheel or
/// a double tap, and move the enlarged photo. It holds at most two photos, the current one and the next.
///
///     const auto fill = [this](int i, GalleryViewerItem& item) { item.SetImage(_photos[i].Id, _photos[i].IsLocked); };
///     _viewer->Setup(loader, fill, [this] { return _photos.size(); }, 0);
class HorizontalGalleryViewer : public Component, public PressListener, public DragListener, public WheelListener {
    COMPONENT(HorizontalGalleryViewer, Component, _item, _spacing, _elasticity, _canZoom, _maxZoom, _speedZoom,
              _percentageForSwipe, _speedForSwipe, _moveToTime)

public:
    /// The gesture of the fingers.
    enum class InputState { Invalid = -1, Idle = 0, Move = 1, Zoom = 2, Click = 3, DoubleClick = 4 };
    /// The animation that is running. Touches are only accepted in `Sleep` and `Idle`.
    enum class ViewerState { Sleep = -1, Idle = 0, Zooming = 1, Moving = 2, ZoomInOut = 3, MoveTo = 4 };
    using SetupItemHandler = std::function<void(int index, GalleryViewerItem& item)>;

    Event<> OnDragBegan;
    Event<> OnDragEnded;
    /// A single tap. Raised with a short delay, when no second tap has followed.
    Event<> OnClick;
    Event<> OnZoomEntered;
    Event<> OnZoomExited;
    Event<int> OnCurrentIndexWillChanged;
    Event<int> OnCurrentIndexDidChanged;
    /// The state of the current photo.
    Event<LoadingState> OnLoadingStateChanged;

    /// Shows the photo at the index without an animation.
    void Setup(GalleryViewerItem::PhotoLoader& photoAsyncLoader, SetupItemHandler setupItemHandler,
               std::function<int()> getCountHandler, int index);
    /// Does nothing during an animation. Raises an error when there is no such photo.
    void MoveTo(int index, bool instant);
    /// Shows the current photo again, after it has changed or failed to load.
    void Refresh();

    /// -1 before the first photo.
    int CurrentIndex() const { return _currentIndex; }
    bool IsInteractable() const { return _interactable; }
    void SetInteractable(bool interactable);
    bool CanZoom() const;
    void SetCanZoom(bool canZoom) { _canZoom = canZoom; }
    float Zoom() const { return _zoom; }
    void SetZoom(float zoom);
    Vec2 Pan() const { return _pan; }
    void SetPan(Vec2 pan);
    ViewerState State() const { return _viewerState; }

    void OnPointerDown(PointerEvent& event) override;
    void OnPointerUp(PointerEvent& event) override;
    void OnBeginDrag(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override;
    void OnEndDrag(PointerEvent&) override {}
    void OnWheel(PointerEvent& event) override;

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;
    void OnLateUpdate() override;
    void OnSizeChanged() override { SetDirty(); }

private:
    bool AcceptsInput() const;
    void SetDirty();
    void UpdateDragState();
    InputState FindInputState() const;
    void Leave(InputState state);
    void Enter(InputState state);
    void BecomeIdle();
    Routine WaitForSecondTap();

    Vec2 Size() const { return Place().Size(); }
    Vec2 ItemSize() const;
    /// The way back to the allowed area after the photo was moved by `delta`.
    Vec2 CalculateOffset(Vec2 delta) const;
    Vec2 PivotAt(Vec2 place) const;
    float FingerDistance() const;
    void ZoomTo(float value, Vec2 pivot);
    void Drag(Vec2 to);
    void CheckSwipe();
    void CheckIndex(int index) const;
    void SetupItem(GalleryViewerItem& item, int index);

    void ShowSecondItem();
    void Animate(float seconds);
    void SettleZoom(float seconds);
    void ZoomInOut(float seconds);
    void MovePage(float seconds);
    void RemoveOffset(float seconds);
    float PageDistance() const;
    void PlaceItems();
    GalleryViewerItem& CreateItem(const char* name);

    static constexpr double ClickTime = 0.3;
    static constexpr float ZoomThreshold = 5;

    std::string _item = "UI/GalleryViewerItem";
    float _spacing = 0;
    float _elasticity = 0.1f;
    bool _canZoom = true;
    float _maxZoom = 2;
    float _speedZoom = 4;
    float _percentageForSwipe = 0.275f;
    float _speedForSwipe = 0.5f;
    float _moveToTime = 0.33f;

    Ref<GalleryViewerItem> _mainItem;
    Ref<GalleryViewerItem> _secondItem;
    SetupItemHandler _setupItemHandler;
    std::function<int()> _getCountHandler;
    int _currentIndex = -1;

    std::map<int, Vec2> _positions;  ///< of the fingers, from the viewer's centre
    float _zoom = 1;
    Vec2 _pan;
    bool _interactable = true;
    bool _isDirty = true;
    InputState _inputState = InputState::Idle;
    ViewerState _viewerState = ViewerState::Idle;

    Vec2 _startPosition;
    Vec2 _tempPan;        ///< at the start of a drag, or the target of a page change
    float _tempZoom = 1;  ///< at the start of a pinch, or the target of a double tap
    float _startZoomLength = 0;
    Vec2 _zoomPivot;  ///< the point that stays in place while the zoom changes, as a part of the photo
    Vec2 _prevPan;
    Vec2 _velocity;
    Follower _zoomFollower;
    double _lastClickTime = -1;
    int _deltaIndex = 0;  ///< the distance from the current photo to the second one
    int _lastDeltaIndex = 0;
    bool _isDragging = false;
    RoutineRef _clickTimer;
};
