/*
 * Moves content inside a viewport by drag, wheel and glide. A drag places the content relative to
 * where finger and content began, with resistance beyond the edges, and OnLateUpdate samples its
 * positions. On release Measure turns the latest samples into _velocity, which Glide then uses up
 * frame by frame; the wheel adds to the same speed. ContentBox and Gap tell how far the content is
 * from filling the view, and drags and glides alike rely on them. Movements that this view doesn't
 * take are offered to its ancestors.
 */
#include "engine/Ui/ScrollView.h"

#include "engine/Core/Clock.h"
#include "engine/Motion/Tween.h"
#include "engine/Ui/Canvas.h"
#include "engine/Ui/TouchArea.h"

#include <cmath>

REGISTER_COMPONENT(ScrollView)

namespace {

constexpr float SpeedLeftAfterSecond = 0.135f;
constexpr float WheelStep = 160;
constexpr float SmoothTime = 0.1f;
/// A finger that stops a movement faster than this doesn't also tap the object below it.
constexpr float CatchSpeed = 600;
/// The end of a drag that decides how fast the content glides on.
constexpr double FlickSeconds = 0.09;

/// The further the content is beyond the edge, the less it follows the finger.
float GiveWay(float beyond, float room) {
    if (room <= 0) return 0;
    // Approaches room but never reaches it: 100 beyond the edge in a view of 400 shows as about
    // 48.
    return std::copysign((1 - 1 / (std::abs(beyond) * 0.55f / room + 1)) * room, beyond);
}

/// Without the world's transform: a popup that grows from nothing has none that can be inverted.
Affine ToAbove(const Object& object, const Object& above) {
    Affine way;
    for (const Object* at = &object; at && at != &above; at = at->Parent())
        way = at->Place().ToParent() * way;
    return way;
}

}  // namespace

void ScrollView::SetDirections(bool horizontal, bool vertical) {
    _horizontal = horizontal;
    _vertical = vertical;
}

/// A view can be dragged everywhere, and hides the content outside it, unless the template says otherwise.
void ScrollView::OnCreate() {
    if (!Get<Graphic>()) GetObject().Add<TouchArea>();
    if (!Viewport().Get<Mask>()) Viewport().Add<Mask>();
}

void ScrollView::OnEnable() {
    // Until it is touched again, content outside its limits is put right at once instead of
    // springing back.
    _wasTouched = false;
}

void ScrollView::OnDisable() {
    _isDragging = false;
    _velocity = {};
}

Box ScrollView::ContentBox() const {
    const Placement& place = _content->Place();
    Box box = ToAbove(*_content, Viewport()).Around(place.Local());
    // Content smaller than the view counts as large as the view, enlarged according to its pivot.
    // At 300 in a view of 400 with pivot Y 1, the extra 100 lies below, so Gap holds the content
    // at the top.
    const Vec2 missing = ViewBox().Size() - box.Size();
    const Vec2 pivot = place.Pivot();
    if (missing.X > 0) box.Min.X -= missing.X * pivot.X, box.Max.X += missing.X * (1 - pivot.X);
    if (missing.Y > 0) box.Min.Y -= missing.Y * pivot.Y, box.Max.Y += missing.Y * (1 - pivot.Y);
    return box;
}

Vec2 ScrollView::ToView(Vec2 canvas) const {
    return Viewport().Place().WorldToLocal(canvas);
}

Vec2 ScrollView::Gap(const Box& content) const {
    const Box view = ViewBox();
    const auto gap = [](float min, float max, float viewMin, float viewMax) {
        // The movement that would close the gap: content starting at 20 in a view starting at 0
        // gives -20. ContentBox is at least as large as the view, so there is no need to weigh
        // both sides.
        if (min > viewMin) return viewMin - min;
        return max < viewMax ? viewMax - max : 0;
    };
    return {_horizontal ? gap(content.Min.X, content.Max.X, view.Min.X, view.Max.X) : 0,
            _vertical ? gap(content.Min.Y, content.Max.Y, view.Min.Y, view.Max.Y) : 0};
}

Vec2 ScrollView::NormalizedPosition() const {
    const Box content = ContentBox();
    const Box view = ViewBox();
    const Vec2 hidden = content.Size() - view.Size();
    // 0 is left or bottom, 1 is right or top. If nothing is hidden, the result is left and top,
    // which also avoids a division by almost zero. Beyond the edges it leaves the range 0 to 1.
    return {hidden.X > 0.01f ? (view.Min.X - content.Min.X) / hidden.X : 0,
            hidden.Y > 0.01f ? (view.Min.Y - content.Min.Y) / hidden.Y : 1};
}

void ScrollView::SetNormalizedPosition(Vec2 position) {
    const Box content = ContentBox();
    const Box view = ViewBox();
    const Vec2 hidden = content.Size() - view.Size();
    // The reverse of NormalizedPosition: with 600 hidden, Y 1 puts the lower edge of the content
    // 600 below that of the view.
    const Vec2 way = view.Min - position * Vec2{std::max(hidden.X, 0.f), std::max(hidden.Y, 0.f)} - content.Min;
    // A direction that doesn't scroll keeps the place that the layout has set.
    MoveContent({_horizontal ? way.X : 0, _vertical ? way.Y : 0});
}

Vec2 ScrollView::PositionOf(Vec2 place) const {
    const Vec2 scale = _content->Place().Scale();
    const Vec2 size = _content->Place().Size() * scale;
    const Vec2 view = ViewBox().Size();
    Vec2 position = NormalizedPosition();
    // Brings the place to the middle of the view as far as the edges allow. Place 500 in content
    // of 1000 and a view of 400 gives 300 / 600 = 0.5. A direction that doesn't scroll or has
    // nothing hidden keeps its present value.
    if (_horizontal && view.X < size.X) position.X = Clamp01((place.X * scale.X - view.X / 2) / (size.X - view.X));
    if (_vertical && view.Y < size.Y) position.Y = Clamp01((place.Y * scale.Y - view.Y / 2) / (size.Y - view.Y));
    return position;
}

Vec2 ScrollView::PositionOf(const Object& item) const {
    const Vec2 centre = ToAbove(item, *_content) * item.Place().Local().Centre();
    // The other overload counts from the lower left corner of the content, not from its local
    // origin.
    return PositionOf(centre - _content->Place().Local().Min);
}

void ScrollView::MoveContent(Vec2 by) {
    if (by == Vec2{}) return;
    Placement& place = _content->Place();
    place.SetPosition(place.Position() + by);
}

void ScrollView::SetContentPosition(Vec2 position) {
    Placement& place = _content->Place();
    const Vec2 by = position - place.Position();
    place.SetPosition(position);
    // The start of the drag and the samples move along. Otherwise the next OnDrag would undo the
    // change, and Measure would take it for speed.
    _contentFrom += by;
    for (Sample& sample : _samples)
        sample.Position += by;
}

void ScrollView::OnPotentialDrag(PointerEvent& event) {
    if (!event.IsPrimary) return;
    if (_velocity.Length() > CatchSpeed) event.MayClick = false;
    _velocity = {};
}

/// Whether this view handles drags that go mainly in this direction.
bool ScrollView::Takes(Vec2 way) const {
    // An exact diagonal counts as vertical.
    return std::abs(way.X) > std::abs(way.Y) ? _horizontal : _vertical;
}

Object* ScrollView::FindTaker(const Object& below, Vec2 way) {
    for (Object* object = below.Parent(); object; object = object->Parent()) {
        for (const auto& component : object->Components()) {
            // A listener that isn't a ScrollView is taken to accept every direction; a ScrollView
            // has to scroll that way.
            if (!component->IsWorking() || !dynamic_cast<DragListener*>(component.Get())) continue;
            const auto* view = dynamic_cast<ScrollView*>(component.Get());
            if (!view || view->Takes(way)) return object;
        }
    }
    return nullptr;
}

void ScrollView::OnBeginDrag(PointerEvent& event) {
    if (!event.IsPrimary || !_content) return;
    const Vec2 way = event.Position - event.Pressed;
    if (!Takes(way)) {
        // Without a taker this view keeps the drag, though OnDrag then drops the part in the
        // direction it doesn't scroll.
        if (Object* taker = FindTaker(GetObject(), way)) {
            event.HandOver(*taker);
            return;
        }
    }
    Tweens::KillOf(*this);  // the drag replaces a running movement
    _dragFrom = ToView(event.Position);
    _contentFrom = _content->Place().Position();
    _samples.assign(1, {Clock::SinceStart(), _contentFrom});
    _velocity = {};
    _isDragging = _wasTouched = true;
    OnDragBegan(event);
}

void ScrollView::OnDrag(PointerEvent& event) {
    if (!_isDragging || !event.IsPrimary || !_content) return;
    Vec2 way = ToView(event.Position) - _dragFrom;
    if (!_horizontal) way.X = 0;
    if (!_vertical) way.Y = 0;
    Placement& place = _content->Place();
    // Measured from the start of the drag and not from the last event, so that resistance at the
    // edge doesn't add up and the content returns with the finger.
    const Vec2 by = _contentFrom + way - place.Position();

    Box content = ContentBox();
    content = {content.Min + by, content.Max + by};
    const Vec2 gap = Gap(content);
    const Vec2 room = ViewBox().Size();
    // Takes the content back to the edge, then lets it out by the reduced amount: a finger 100
    // beyond the edge of a view of 400 leaves it about 48 beyond.
    MoveContent(by + gap - Vec2{GiveWay(gap.X, room.X), GiveWay(gap.Y, room.Y)});
    OnDragged(event);
}

void ScrollView::OnEndDrag(PointerEvent& event) {
    if (!_isDragging || !event.IsPrimary) return;
    // Measured once more, so that a finger that rested before letting go doesn't start a glide
    // with an old speed.
    Measure(Clock::SinceStart());
    _isDragging = false;
    OnDragEnded(event);
}

void ScrollView::OnWheel(PointerEvent& event) {
    if (!_content) return;
    Vec2 by{event.Wheel.X, -event.Wheel.Y};
    // A view that scrolls only sideways also follows an ordinary wheel, unless something above it
    // wants the vertical movement.
    if (_horizontal && !_vertical && by.X == 0 && !FindTaker(GetObject(), {0, by.Y})) by = {-by.Y, 0};
    if (!Takes(by)) {
        Object* taker = FindTaker(GetObject(), by);
        if (ScrollView* view = taker ? taker->Get<ScrollView>() : nullptr) view->OnWheel(event);
        return;
    }
    // The speed that moves the content by one step until it has stopped; quick steps add up.
    if (_velocity.X * by.X + _velocity.Y * by.Y < 0) _velocity = {};
    // With this decay the whole way is the speed divided by -log(0.135), about 2, so a step of 160
    // needs about 320 per second.
    _velocity += by * (WheelStep * -std::log(SpeedLeftAfterSecond));
    _wasTouched = true;
}

/// The speed at which the finger moves the content.
void ScrollView::Measure(double now) {
    // The newest sample stays however old it is, so front() remains valid.
    while (_samples.size() > 1 && now - _samples.front().Time > FlickSeconds)
        _samples.erase(_samples.begin());
    const double time = now - _samples.front().Time;
    const Vec2 position = _content ? _content->Place().Position() : _samples.front().Position;
    // Within a millisecond the quotient would be meaningless, so the previous speed stays.
    if (time > 0.001) _velocity = (position - _samples.front().Position) / static_cast<float>(time);
}

void ScrollView::OnLateUpdate() {
    if (!_content) return;
    if (_isDragging) {
        const double now = Clock::SinceStart();
        // Before the new sample is added, so that the comparison is with an earlier frame.
        Measure(now);
        _samples.push_back({now, _content->Place().Position()});
    } else {
        Glide(static_cast<float>(Clock::FrameSeconds()));
    }
    const Vec2 position = NormalizedPosition();
    if (position == _reported) return;
    // Stored before the event, so that the next frame compares with the position that was
    // reported.
    _reported = position;
    OnMoved();
}

void ScrollView::Glide(float seconds) {
    const Vec2 gap = Gap(ContentBox());
    if (!_wasTouched) MoveContent(gap);
    // While time stands still there is neither glide nor spring, but the correction above still
    // happens.
    if (seconds <= 0) return;

    // Depends on the time and not on the number of frames: at 60 frames a second about 0.967 of
    // the speed is left after each.
    const float left = std::pow(SpeedLeftAfterSecond, seconds);
    const auto step = [&](float gap, float& velocity) {
        if (_wasTouched && std::abs(gap) > 0.01f) {
            Follower follower{velocity};
            const float way = follower.Step(0, gap, SmoothTime, seconds);
            // Within half a unit of the edge the spring ends exactly on it, instead of creeping
            // closer forever.
            velocity = std::abs(gap - way) < 0.5f ? 0 : follower.Velocity;
            return velocity == 0 ? gap : way;
        }
        // Decay alone would never reach zero, so speeds of 10 or less stop.
        velocity = std::abs(velocity) > 10 ? velocity * left : 0;
        return velocity * seconds;
    };
    MoveContent({step(gap.X, _velocity.X), step(gap.Y, _velocity.Y)});
}
