/*
 * Shows the current photo in a main item and a neighbour in a second one, and turns fingers, wheel
 * and calls into _pan and _zoom. Two states work together: the input state follows from the
 * fingers and taps in UpdateDragState, and the viewer state tells Animate which motion to run each
 * frame. The setters only mark the viewer dirty, and PlaceItems moves the items at the end of the
 * frame. A page change slides the second item in, then loads its photo into the main item and
 * resets the pan. Setup has to come first, because it creates both items.
 */
#include "game/UI/Gallery/HorizontalGalleryViewer.h"

#include "engine/Core/Clock.h"
#include "engine/Scene/Template.h"
#include "engine/Ui/TouchArea.h"
#include "game/Extensions/VectorExtensions.h"

#include <algorithm>
#include <cmath>
#include <fmt/format.h>
#include <limits>

REGISTER_COMPONENT(HorizontalGalleryViewer)

namespace {

int Sign(float value) {
    return (value > 0) - (value < 0);
}

/// The resistance grows with the distance from the resting place.
float Resisted(float beyond, float size) {
    // Keeps the sign and stays below size: for a size of 100, going 100 beyond gives 100 * (1 - 1
    // / 1.55), about 35.
    return size <= 0 ? 0 : static_cast<float>(Sign(beyond)) * size * (1 - 1 / (std::abs(beyond) * 0.55f / size + 1));
}

// Compares the squared length, so the limit is a length of 0.00001.
bool IsNothing(Vec2 way) {
    return way.X * way.X + way.Y * way.Y < 1e-10f;
}

}  // namespace

/// The viewer takes drags beside the photo, too.
void HorizontalGalleryViewer::OnCreate() {
    if (!Get<Graphic>()) GetObject().Add<TouchArea>();
}

// --- What the owner calls --------------------------------------------------------------------------------------------

void HorizontalGalleryViewer::Setup(GalleryViewerItem::PhotoLoader& photoAsyncLoader, SetupItemHandler setupItemHandler,
                                    std::function<int()> getCountHandler, int index) {
    // The items and their listeners are made once; a later Setup reuses them and changes only the
    // loader and the handlers.
    if (!_mainItem) {
        _mainItem = &CreateItem("Main");
        _secondItem = &CreateItem("Second");
        _secondItem->GetObject().SetActive(false);
        _mainItem->OnStateChanged.Add(this, [this](LoadingState state) {
            SetDirty();  // photos have different shapes
            OnLoadingStateChanged(state);
        });
        // The neighbour's state only affects the layout and isn't reported to the owner.
        _secondItem->OnStateChanged.Add(this, [this](LoadingState) { SetDirty(); });
    }
    _deltaIndex = 0;
    // No real step has this value, so the next ShowSecondItem can't take the neighbour for
    // unchanged.
    _lastDeltaIndex = std::numeric_limits<int>::max();
    // Otherwise MoveTo would ignore an index equal to the old current one.
    _currentIndex = -1;
    _setupItemHandler = std::move(setupItemHandler);
    _getCountHandler = std::move(getCountHandler);
    _mainItem->SetPhotoAsyncLoader(photoAsyncLoader);
    _secondItem->SetPhotoAsyncLoader(photoAsyncLoader);
    MoveTo(index, true);
}

void HorizontalGalleryViewer::MoveTo(int index, bool instant) {
    CheckIndex(index);
    // A running motion isn't interrupted: the call is dropped, though a wrong index has already
    // thrown.
    if (!AcceptsInput() || index == _currentIndex) return;
    OnCurrentIndexWillChanged(index);
    if (instant) {
        SetPan({});
        SetZoom(1);
        SetupItem(*_mainItem, index);
        return;
    }
    _deltaIndex = index - _currentIndex;
    // A higher index slides to the left. A jump from 2 to 7 also travels just one page, because
    // the second item shows photo 7 itself.
    _tempPan = {_deltaIndex > 0 ? -PageDistance() : PageDistance(), 0};
    // Constant speed over the remaining way: from -120 to -420 in 0.2 seconds is -1500 per second.
    // Without a duration the speed is zero, which MovePage takes as having arrived.
    _velocity = _moveToTime > 0 ? (_tempPan - _pan) / _moveToTime : Vec2{};
    _viewerState = ViewerState::MoveTo;
}

void HorizontalGalleryViewer::Refresh() {
    if (_currentIndex >= 0) SetupItem(*_mainItem, _currentIndex);
}

void HorizontalGalleryViewer::SetInteractable(bool interactable) {
    if (std::exchange(_interactable, interactable) == interactable) return;
    UpdateDragState();
    SetDirty();
}

bool HorizontalGalleryViewer::CanZoom() const {
    const Vec2 offset = CalculateOffset({});
    // A photo that is being pulled out of its bounds belongs to a swipe, so zooming can't start
    // then.
    return _canZoom && std::abs(offset.X) < ZoomThreshold && std::abs(offset.Y) < ZoomThreshold;
}

void HorizontalGalleryViewer::SetZoom(float zoom) {
    zoom = std::max(zoom, 0.f);
    // An unchanged value must not mark the viewer dirty, as that would wake it from Sleep.
    if (Approximately(_zoom, zoom)) return;
    _zoom = zoom;
    SetDirty();
}

void HorizontalGalleryViewer::SetPan(Vec2 pan) {
    if (Approximately(_pan, pan)) return;
    _pan = pan;
    SetDirty();
}

// --- Fingers ---------------------------------------------------------------------------------------------------------

bool HorizontalGalleryViewer::AcceptsInput() const {
    // In the other states an animation owns _pan and _zoom, and fingers would work against it.
    return _viewerState == ViewerState::Sleep || _viewerState == ViewerState::Idle;
}

void HorizontalGalleryViewer::SetDirty() {
    _isDirty = true;
    // Only the dirty mark would place the items once; leaving Sleep makes Animate run again as
    // well.
    if (_viewerState == ViewerState::Sleep) BecomeIdle();
}

void HorizontalGalleryViewer::BecomeIdle() {
    _viewerState = ViewerState::Idle;
    UpdateDragState();
}

void HorizontalGalleryViewer::OnPointerDown(PointerEvent& event) {
    if (!_interactable || !AcceptsInput()) return;
    // Measured from the viewer's centre like _pan, so the two can be added and subtracted.
    _positions[event.Id] = Place().WorldToLocal(event.Position) - Place().Local().Centre();
    UpdateDragState();
}

void HorizontalGalleryViewer::OnPointerUp(PointerEvent& event) {
    // Done even when input isn't accepted; a finger left in the map would be counted for ever.
    _positions.erase(event.Id);
    // A drag that another listener has taken over isn't a tap either.
    if (!_isDragging) _lastClickTime = event.IsDragging ? -1 : Clock::SinceStart();
    // Comes after the time is stored, since FindInputState uses it to recognise a tap.
    UpdateDragState();
}

/// The distance before the drag starts is ignored, so that the photo doesn't jump.
void HorizontalGalleryViewer::OnBeginDrag(PointerEvent& event) {
    const auto finger = _positions.find(event.Id);
    if (finger == _positions.end()) return;
    finger->second = Place().WorldToLocal(event.Position) - Place().Local().Centre();
    if (_inputState == InputState::Move) _startPosition = finger->second;
    if (_inputState == InputState::Zoom) _tempZoom = _zoom, _startZoomLength = FingerDistance();
}

void HorizontalGalleryViewer::OnDrag(PointerEvent& event) {
    const auto finger = _positions.find(event.Id);
    if (!_interactable || !AcceptsInput() || finger == _positions.end()) return;
    finger->second = Place().WorldToLocal(event.Position) - Place().Local().Centre();
    if (_inputState == InputState::Move) Drag(finger->second);
    // The change is a part of the viewer's width: at 400 and a _speedZoom of 1, fingers 200
    // further apart add 0.5.
    if (_inputState == InputState::Zoom && Size().X > 0)
        ZoomTo(_tempZoom + (FingerDistance() - _startZoomLength) / Size().X * _speedZoom, _zoomPivot);
}

void HorizontalGalleryViewer::OnWheel(PointerEvent& event) {
    if (!_interactable || !AcceptsInput() || !CanZoom() || Approximately(event.Wheel.Y, 0)) return;
    const Vec2 pivot = PivotAt(Place().WorldToLocal(event.Position) - Place().Local().Centre());
    // More wheel steps are refused until SettleZoom has finished, which takes one animated frame
    // if the zoom is within its limits.
    _viewerState = ViewerState::Zooming;
    // One step of the wheel zooms by this distance, as a part of the photo's width.
    constexpr float step = 60;
    // For a photo 600 wide and a _speedZoom of 1, a wheel value of 1 adds 0.1.
    ZoomTo(_zoom + event.Wheel.Y * step * _speedZoom / std::max(ItemSize().X, 1.f), pivot);
}

// Derives the state from the number of fingers, the last tap and the present state, and changes
// nothing itself. UpdateDragState acts on the result.
HorizontalGalleryViewer::InputState HorizontalGalleryViewer::FindInputState() const {
    if (!_interactable || !AcceptsInput()) return InputState::Invalid;
    const bool isSoonAfterTap = _lastClickTime >= 0 && Clock::SinceStart() - _lastClickTime < ClickTime;
    const bool wasValid = _inputState != InputState::Invalid;
    switch (_positions.size()) {
        case 0:
            // The last finger has gone up. It was a tap if nothing was dragged, it was released
            // within ClickTime and the input was valid before.
            return wasValid && !_isDragging && isSoonAfterTap ? InputState::Click : InputState::Idle;
        case 1:
            // The timer runs only while a first tap waits for a second one.
            return _canZoom && _clickTimer && _clickTimer->IsRunning() && isSoonAfterTap ? InputState::DoubleClick
                                                                                         : InputState::Move;
        case 2:
            // Requiring a valid state before keeps two fingers that remain of three from starting
            // a pinch.
            return CanZoom() && wasValid ? InputState::Zoom : InputState::Invalid;
        default:
            return InputState::Invalid;
    }
}

void HorizontalGalleryViewer::UpdateDragState() {
    const InputState state = FindInputState();
    if (state == _inputState) return;
    // The new state is stored before Leave runs, so a nested call from a listener finds nothing
    // left to change.
    Leave(std::exchange(_inputState, state));
    Enter(state);
}

void HorizontalGalleryViewer::Leave(InputState state) {
    if (state == InputState::Move && _isDragging) {
        OnDragEnded();
        // May start a page change; if it doesn't, the photo returns to its bounds.
        CheckSwipe();
    }
    // SettleZoom then brings the zoom back within its limits.
    if (state == InputState::Zoom) _viewerState = ViewerState::Zooming;
    // A second tap arrives here before the time is up, so the single click is never reported for a
    // double tap.
    if (state == InputState::Click) StopRoutine(std::exchange(_clickTimer, {}));
    if (state == InputState::Invalid) _viewerState = ViewerState::Moving;
}

void HorizontalGalleryViewer::Enter(InputState state) {
    if (state == InputState::Move) {
        _startPosition = _positions.begin()->second;
        _isDragging = false;
        // Here _tempPan is the pan at the start of the drag; during a page change it is the pan to
        // reach.
        _tempPan = _pan;
    }
    if (state == InputState::Zoom) {
        _tempZoom = _zoom;
        _startZoomLength = FingerDistance();
        // The point between the two fingers stays the centre of the whole pinch.
        _zoomPivot = PivotAt((_positions.begin()->second + _positions.rbegin()->second) / 2);
    }
    // A single tap is reported only after the wait, because it may turn out to be the first half
    // of a double tap.
    if (state == InputState::Click) _clickTimer = Run(WaitForSecondTap());
    if (state == InputState::DoubleClick) {
        // A double tap toggles: any zoom other than 1 returns to 1, and from 1 it goes to the
        // maximum.
        const bool isNear = !Approximately(_zoom, 1);
        const Vec2 size = Size();
        const Vec2 tap = _positions.begin()->second;
        _tempZoom = isNear ? 1 : _maxZoom;
        // Zooming in keeps the tapped point in place, given as a part of the viewer's size: 100
        // right of the centre in a width of 400 is 0.25. Zooming out uses the centre.
        _zoomPivot = isNear || size.X <= 0 || size.Y <= 0
                         ? Vec2{}
                         : Vec2{std::clamp(tap.X / size.X, -0.5f, 0.5f), std::clamp(tap.Y / size.Y, -0.5f, 0.5f)};
        _lastClickTime = -1;
        _viewerState = ViewerState::ZoomInOut;
    }
}

Routine HorizontalGalleryViewer::WaitForSecondTap() {
    co_await Wait::Seconds(ClickTime);
    // Emptied first, so that leaving the Click state below doesn't stop the routine that is still
    // running.
    _clickTimer = {};
    _lastClickTime = -1;
    OnClick();
    UpdateDragState();
}

// --- Geometry, from the viewer's centre ------------------------------------------------------------------------------

Vec2 HorizontalGalleryViewer::ItemSize() const {
    const float width = Size().X * _zoom;
    // At zoom 1 the photo fills the viewer's width and may be higher or lower than the viewer.
    return {width, width * (_mainItem ? _mainItem->Aspect() : 1)};
}

// Returns the way back into the bounds for the pan plus delta, or zero inside them. On an axis
// where the photo fits, it has to be centred; otherwise it must leave no gap at an edge. In a view
// of 400, a photo of 800 with its centre at 250 has its left edge at -150 instead of -200, so the
// offset is -50.
Vec2 HorizontalGalleryViewer::CalculateOffset(Vec2 delta) const {
    const auto offset = [](float view, float item, float centre) {
        if (view >= item) return -centre;
        if (centre - item / 2 > -view / 2) return -view / 2 - (centre - item / 2);
        if (centre + item / 2 < view / 2) return view / 2 - (centre + item / 2);
        return 0.f;
    };
    const Vec2 view = Size();
    const Vec2 item = ItemSize();
    return {offset(view.X, item.X, _pan.X + delta.X), offset(view.Y, item.Y, _pan.Y + delta.Y)};
}

// Turns a place in the viewer into a part of the photo's size, counted from the photo's centre.
// With no pan and a photo 800 wide, a place at 200 gives 0.25.
Vec2 HorizontalGalleryViewer::PivotAt(Vec2 place) const {
    const Vec2 item = ItemSize();
    const Vec2 way = place - _pan;
    return {item.X > 0 ? way.X / item.X : 0, item.Y > 0 ? way.Y / item.Y : 0};
}

float HorizontalGalleryViewer::FingerDistance() const {
    return _positions.size() < 2 ? 0 : (_positions.begin()->second - _positions.rbegin()->second).Length();
}

void HorizontalGalleryViewer::ZoomTo(float value, Vec2 pivot) {
    float zoom = std::max(value, 0.f);
    // Below 1 the zoom resists: asking for 0.5 gives about 0.72.
    if (zoom < 1) zoom += 1 - 1 / (1 + 0.55f * (1 - zoom));
    const float old = _zoom;
    SetZoom(zoom);
    if (zoom >= 1) {
        const Vec2 full{Size().X, Size().X * (_mainItem ? _mainItem->Aspect() : 1)};
        // Keeps the point under the pivot where it is: with a width of 400 and a pivot of 0.25,
        // going from 1 to 2 moves the pan by 400 * 0.25 * -1 = -100.
        SetPan(_pan + full * pivot * (old - zoom));
    } else {
        // The photo is narrower than the viewer here, so this centres it horizontally.
        SetPan(_pan + CalculateOffset({}));
    }
    _zoomPivot = pivot;
    // Raised only when the zoom crosses 1, not on each step beyond it.
    if (old <= 1 && zoom > 1) OnZoomEntered();
    if (old > 1 && zoom <= 1) OnZoomExited();
}

void HorizontalGalleryViewer::Drag(Vec2 to) {
    if (!std::exchange(_isDragging, true)) OnDragBegan();
    // Dragging to the left gives 1, the next photo, which ShowSecondItem then prepares.
    _deltaIndex = -Sign(to.X - _startPosition.X);
    // Counted from the start of the drag, not from the last pan, so the resistance isn't applied
    // again on top of itself.
    const Vec2 target = to - _startPosition + _tempPan;
    const Vec2 offset = CalculateOffset(target - _pan);
    const Vec2 item = ItemSize();
    // The offset points back, so adding its resisted part slows the drag: at a width of 400 and
    // zoom 1, a finger 100 to the right moves the photo by about 52. A photo lower than the viewer
    // doesn't move vertically.
    SetPan({target.X + Resisted(offset.X, item.X), item.Y < Size().Y ? 0 : target.Y + Resisted(offset.Y, item.Y)});
}

// --- Pages -----------------------------------------------------------------------------------------------------------

void HorizontalGalleryViewer::CheckSwipe() {
    const Vec2 size = Size();
    const float offset = CalculateOffset({}).X;
    int index = _currentIndex;
    // A long pull decides by distance. Pulled left, the photo has a positive offset, so the index
    // grows.
    if (std::abs(offset) >= size.X * _percentageForSwipe) {
        index += Sign(offset);
    } else if (Approximately(_zoom, 1) && std::abs(_velocity.X) > _speedForSwipe * std::min(size.X, size.Y)) {
        index -= Sign(_velocity.X);
    }
    // Before the first and after the last photo nothing is started, and MoveTo ignores an
    // unchanged index; in both cases the photo springs back.
    if (_getCountHandler && index >= 0 && index < _getCountHandler()) MoveTo(index, false);
}

void HorizontalGalleryViewer::CheckIndex(int index) const {
    // Without a count handler there are no photos, so every index throws.
    const int count = _getCountHandler ? _getCountHandler() : 0;
    if (index < 0 || index >= count) throw Error(fmt::format("index: there is no photo {} of {}", index, count));
}

void HorizontalGalleryViewer::SetupItem(GalleryViewerItem& item, int index) {
    CheckIndex(index);
    _setupItemHandler(index, item);
    // Only the main item defines the current photo; filling the second one is a preview and raises
    // no event.
    if (!(_mainItem == &item)) return;
    _currentIndex = index;
    _deltaIndex = 0;
    OnCurrentIndexDidChanged(index);
}

float HorizontalGalleryViewer::PageDistance() const {
    // Half of the zoomed photo, half of the neighbour and the gap: with a width of 400 and a
    // spacing of 20 it is 420 at zoom 1 and 620 at zoom 2.
    return _spacing + Size().X * (1 + std::max(0.f, (_zoom - 1) / 2));
}

void HorizontalGalleryViewer::ShowSecondItem() {
    if (_deltaIndex == _lastDeltaIndex && Sign(static_cast<float>(_lastDeltaIndex)) == Sign(_pan.X)) return;
    const int index = _currentIndex + _deltaIndex;
    // Dragging right on the first photo asks for -1, so the second item is hidden.
    const bool isShown = _deltaIndex != 0 && _getCountHandler && index >= 0 && index < _getCountHandler();
    _secondItem->GetObject().SetActive(isShown);
    // The setup handler runs only when the step has changed, not on each frame of a drag.
    if (isShown && _deltaIndex != _lastDeltaIndex) SetupItem(*_secondItem, index);
    _lastDeltaIndex = _deltaIndex;
}

// --- Motion ----------------------------------------------------------------------------------------------------------

void HorizontalGalleryViewer::OnEnable() {
    UpdateDragState();
    SetDirty();
}

/// Forget the fingers that are down, because their release isn't reported any more.
void HorizontalGalleryViewer::OnDisable() {
    _positions.clear();
    _clickTimer = {};
    _lastClickTime = -1;
}

void HorizontalGalleryViewer::OnLateUpdate() {
    const auto seconds = static_cast<float>(Clock::FrameSeconds());
    if (!_mainItem) return;
    ShowSecondItem();
    // Animate divides by the frame time, so a frame without any is left out.
    if (seconds > 0) Animate(seconds);
    // Stored after the animation, so in the next frame the difference is what the fingers have
    // moved since.
    _prevPan = _pan;
    if (std::exchange(_isDirty, false)) PlaceItems();
}

void HorizontalGalleryViewer::Animate(float seconds) {
    switch (_viewerState) {
        case ViewerState::Sleep:
            break;
        case ViewerState::Idle:
            if (_positions.empty()) {
                RemoveOffset(seconds);
            } else {
                // Smooths the finger's speed for CheckSwipe: at 60 frames per second, a sixth of
                // the difference is taken over each frame.
                _velocity += ((_pan - _prevPan) / seconds - _velocity) * Clamp01(10 * seconds);
            }
            break;
        case ViewerState::Moving:
            RemoveOffset(seconds);
            break;
        case ViewerState::Zooming:
            SettleZoom(seconds);
            break;
        case ViewerState::ZoomInOut:
            ZoomInOut(seconds);
            break;
        case ViewerState::MoveTo:
            MovePage(seconds);
            break;
    }
}

/// After a pinch, returns to a zoom between one and the maximum.
void HorizontalGalleryViewer::SettleZoom(float seconds) {
    _velocity = {};
    // A zoom of 0.8 gives 0.2 and a zoom of 5 with a maximum of 4 gives -1; between the limits it
    // is 0, which ends the motion at once.
    const float back = _zoom < 1 ? 1 - _zoom : _zoom > _maxZoom ? _maxZoom - _zoom : 0;
    if (std::abs(back) <= 0.01f) {
        _zoomFollower = {};
        ZoomTo(_zoom + back, _zoomPivot);
        BecomeIdle();
        return;
    }
    const float zoom = _zoomFollower.Step(_zoom, _zoom + back, _elasticity, seconds);
    if (std::abs(_zoomFollower.Velocity) < 0.01f) _zoomFollower = {};
    ZoomTo(zoom, _zoomPivot);
    const Vec2 offset = CalculateOffset({});
    // Closes gaps at the edges gradually, by 7.5 percent of the offset per frame at 60 frames per
    // second.
    if (!IsNothing(offset)) SetPan(_pan + offset * Clamp01(4.5f * seconds));
}

/// Zooms in or out after a double tap.
void HorizontalGalleryViewer::ZoomInOut(float seconds) {
    if (Approximately(_zoom, _tempZoom)) {
        BecomeIdle();
        return;
    }
    float zoom = _zoomFollower.Step(_zoom, _tempZoom, _elasticity, seconds);
    // When the follower has almost stopped, the target is set exactly, and the check above ends
    // the motion in the next frame.
    if (std::abs(_zoomFollower.Velocity) < 0.01f) zoom = _tempZoom, _zoomFollower = {};
    ZoomTo(zoom, _zoomPivot);
    // Corrected fully on each step, so no gap shows at an edge while zooming.
    SetPan(_pan + CalculateOffset({}));
}

void HorizontalGalleryViewer::MovePage(float seconds) {
    // The step below clears the speed of an axis on arrival, so no speed left means that the page
    // is reached.
    if (IsNothing(_velocity)) {
        const int index = _currentIndex + _deltaIndex;
        BecomeIdle();
        // The pan returns to zero in the same frame in which the main item takes over the photo,
        // before PlaceItems, so no jump is placed.
        SetPan({});
        ZoomTo(1, {});
        _velocity = {};
        // The count is read again, because it may have shrunk during the motion.
        if (index < _getCountHandler()) SetupItem(*_mainItem, index);
        _deltaIndex = 0;
        return;
    }
    const auto step = [seconds](float from, float to, float& velocity) {
        const float next = from + velocity * seconds;
        // Stops exactly at the target: from -400 at -1500 per second, 0.02 seconds would lead to
        // -430, so a target of -420 is returned.
        if (velocity < 0 ? next > to : next <= to) return next;
        velocity = 0;
        return to;
    };
    SetPan({step(_pan.X, _tempPan.X, _velocity.X), step(_pan.Y, _tempPan.Y, _velocity.Y)});
}

/// Moves the photo back to its allowed area. A photo inside it stays where it is.
void HorizontalGalleryViewer::RemoveOffset(float seconds) {
    // With a finger still down the viewer has to stay awake to follow it; otherwise it sleeps
    // until SetDirty.
    const auto rest = [this] {
        if (_positions.empty()) {
            _viewerState = ViewerState::Sleep;
        } else {
            BecomeIdle();
        }
    };
    const Vec2 offset = CalculateOffset({});
    if (Approximately(offset, {}) && Approximately(_velocity, {})) {
        rest();
        return;
    }
    bool isAnyAtRest = false;
    // Moves one axis and keeps its speed for the next frame. Within 0.05 of the goal, or when a
    // step would be shorter than that, it jumps there and clears the speed.
    const auto step = [&](float pan, float offset, float& velocity) {
        if (std::abs(offset) <= 0.05f) {
            velocity = 0;
            isAnyAtRest = true;
            return pan + offset;
        }
        Follower follower{velocity};
        const float next = follower.Step(pan, pan + offset, _elasticity, seconds);
        velocity = follower.Velocity;
        if (std::abs(next - pan) >= 0.05f) return next;
        velocity = 0;
        return pan + offset;
    };
    const Vec2 next{step(_pan.X, offset.X, _velocity.X), step(_pan.Y, offset.Y, _velocity.Y)};
    // Has to come before SetPan: the other way round, the viewer would fall asleep while the
    // second axis is still on its way.
    if (isAnyAtRest) rest();
    SetPan(next);  // a photo that still moves keeps the viewer updating
}

void HorizontalGalleryViewer::PlaceItems() {
    const float width = Size().X;
    const auto place = [width](GalleryViewerItem& item, Vec2 position, float zoom) {
        Placement& where = item.Place();
        where.SetAnchors({0.5f, 0.5f}, {0.5f, 0.5f});
        where.SetPivot({0.5f, 0.5f});
        where.SetSize({width, width * item.Aspect()});
        where.SetPosition(position);
        where.SetScale(zoom);
    };
    place(*_mainItem, _pan, _zoom);
    // The neighbour stands on the side that the pan uncovers, unzoomed and vertically centred:
    // with a pan of -100 and a page distance of 420 it lies at 320.
    place(*_secondItem, {_pan.X + (_pan.X >= 0 ? -PageDistance() : PageDistance()), 0}, 1);
}

GalleryViewerItem& HorizontalGalleryViewer::CreateItem(const char* name) {
    GalleryViewerItem& item = Template::Create<GalleryViewerItem>(_item, &GetObject());
    item.GetObject().SetName(name);
    return item;
}
