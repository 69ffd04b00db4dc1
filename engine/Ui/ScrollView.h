#pragma once

#include "engine/Motion/Ease.h"
#include "engine/Ui/Pointer.h"

/// Shows a part of a larger content, which a finger moves. The content glides on after a flick and gives way at the
/// edges.
///
/// Inside another scroll view, the direction at the beginning of a drag decides: drags along its own direction are its
/// own, others go to the view around it.
class ScrollView : public Component, public DragListener, public WheelListener {
    COMPONENT(ScrollView, Component, _content, _viewport, _horizontal, _vertical)

public:
    Event<> OnMoved;
    Event<PointerEvent&> OnDragBegan;
    Event<PointerEvent&> OnDragged;
    Event<PointerEvent&> OnDragEnded;

    Object& Content() const { return *_content; }
    bool HasContent() const { return static_cast<bool>(_content); }
    void SetContent(Object& content) { _content = &content; }
    /// Its own object, unless the template names another one.
    Object& Viewport() const { return _viewport ? *_viewport : GetObject(); }

    bool IsHorizontal() const { return _horizontal; }
    bool IsVertical() const { return _vertical; }
    void SetDirections(bool horizontal, bool vertical);

    /// From 0 to 1; x from the left, y from the bottom: 1 is the top.
    Vec2 NormalizedPosition() const;
    virtual void SetNormalizedPosition(Vec2 position);
    /// The position with which this place is in the middle of the view, as far as the edges allow. The place is counted
    /// from the lower left corner of the content.
    Vec2 PositionOf(Vec2 place) const;
    Vec2 PositionOf(const Object& item) const;

    /// Units a second, as the content moves.
    Vec2 Velocity() const { return _velocity; }
    void SetVelocity(Vec2 velocity) { _velocity = velocity; }
    void Stop() { _velocity = {}; }
    bool IsDragging() const { return _isDragging; }
    /// The object above that would handle a drag mainly in this direction: a view that scrolls this way, or anything
    /// else that can be dragged. Null when there is none.
    static Object* FindTaker(const Object& object, Vec2 way);
    /// Sets the content's anchored position. A running drag goes on from there.
    void SetContentPosition(Vec2 position);

    void OnPotentialDrag(PointerEvent& event) override;
    void OnBeginDrag(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override;
    void OnEndDrag(PointerEvent& event) override;
    void OnWheel(PointerEvent& event) override;

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;
    void OnLateUpdate() override;

    /// In the viewport's own space. Smaller content counts as large as the view, and stays on its pivot's side.
    Box ContentBox() const;
    Box ViewBox() const { return Viewport().Place().Local(); }
    void MoveContent(Vec2 by);

private:
    struct Sample {
        double Time;
        Vec2 Position;
    };

    Vec2 ToView(Vec2 canvas) const;
    /// How far the content has to move so that there is no gap.
    Vec2 Gap(const Box& content) const;
    bool Takes(Vec2 way) const;
    void Glide(float seconds);
    void Measure(double now);

    Ref<Object> _content;
    Ref<Object> _viewport;
    bool _horizontal = false;
    bool _vertical = true;

    Vec2 _velocity;
    Vec2 _reported{-1, -1};
    Vec2 _dragFrom;     ///< the finger, in the view
    Vec2 _contentFrom;  ///< the content's position then
    std::vector<Sample> _samples;
    bool _isDragging = false;
    bool _wasTouched = false;
};
