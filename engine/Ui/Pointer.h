#pragma once

#include "engine/Scene/Object.h"

#include <memory>

/// One finger, or a button of the mouse, at one moment. All places are in units of the canvas, y upward.
struct PointerEvent {
    int Id = 0;             ///< 0 is the first finger or the main button
    bool IsPrimary = true;  ///< secondary buttons of a mouse are not
    Vec2 Position;
    Vec2 Moved;    ///< since the last event of this pointer
    Vec2 Pressed;  ///< where it went down
    Vec2 Wheel;
    Ref<Object> Target;   ///< the object under it when it went down
    Ref<Object> Dragged;  ///< the object that gets the drag
    bool IsDragging = false;
    bool MayClick = true;  ///< no drag has begun, and the press wasn't called off; a hook may clear it

    /// Called within a drag hook: another object takes the drag over, and gets its beginning at once. Other components
    /// that had begun this drag get its end, but not the one that hands it over.
    void HandOver(Object& other);

private:
    friend class Pointers;
    Ref<Object> _presser;
    Ref<Object> _clicker;
    std::vector<Ref<Component>> _draggers;  ///< got the beginning and not yet the end
    Ref<Component> _speaker;                ///< the component whose drag hook runs now
    bool _isOver = false;
};

/// The events that a component can receive. An event goes to the nearest object, from the touched one upward, that has
/// a listener for this kind; there it reaches all working components that listen.
///
/// Down, potential drag; then, once the finger has moved far enough, begin drag and drag after drag. On release: up
/// (`IsDragging` still tells whether there was a drag), click, end drag.
struct PressListener {
    virtual ~PressListener() = default;
    virtual void OnPointerDown(PointerEvent& event) = 0;
    /// Also called as soon as another component begins to drag with this finger.
    virtual void OnPointerUp(PointerEvent& event) = 0;
};
/// Pressed and released on the same object, with no drag between.
struct ClickListener {
    virtual ~ClickListener() = default;
    virtual void OnPointerClick(PointerEvent& event) = 0;
};
struct DragListener {
    virtual ~DragListener() = default;
    /// The finger went down where a drag may follow. All parents get it as well, since they may get the drag.
    virtual void OnPotentialDrag(PointerEvent&) {}
    /// Its place is where the finger had moved far enough; the movement beyond that follows as the first drag.
    virtual void OnBeginDrag(PointerEvent& event) = 0;
    virtual void OnDrag(PointerEvent& event) = 0;
    virtual void OnEndDrag(PointerEvent& event) = 0;
};
struct WheelListener {
    virtual ~WheelListener() = default;
    virtual void OnWheel(PointerEvent& event) = 0;
};
/// A mouse is over it, or a finger is on it. Not called while something is being dragged.
struct HoverListener {
    virtual ~HoverListener() = default;
    virtual void OnPointerEnter(PointerEvent& event) = 0;
    virtual void OnPointerExit(PointerEvent& event) = 0;
};

/// Turns what the window reports into events for the components.
class Pointers {
public:
    /// A finger has to move this far before it drags.
    static constexpr float DragThreshold = 24;

    static Pointers& Main();

    /// Any finger, anywhere; called before the touched objects get the event.
    Event<const PointerEvent&> OnDown;

    void Down(int id, Vec2 position, bool isPrimary = true);
    void Move(int id, Vec2 position);
    void Up(int id, Vec2 position);
    void Wheel(Vec2 position, Vec2 by);
    /// Ends all touches, without a click.
    void Cancel();

    /// Off: only the first finger counts.
    void SetMultiTouch(bool isOn);
    /// The last position of the pointer, and which pointers are down now.
    Vec2 Position() const { return _position; }
    std::vector<PointerEvent> Pressed() const;

private:
    friend struct PointerEvent;
    /// Shared, because a hook may end the press whose event it is handling.
    using Press = std::shared_ptr<PointerEvent>;

    Press Find(int id) const;
    void Drag(PointerEvent& event, Vec2 position);
    void BeginDrag(PointerEvent& event, Object& on);
    void EndDrag(PointerEvent& event, const Component* except = nullptr);
    void Release(PointerEvent& event);
    void CallOff(PointerEvent& event);
    void Hover(PointerEvent& event, Object* under);

    std::vector<Press> _pressed;
    Ref<Object> _hovered;
    Vec2 _position;
    bool _isMultiTouch = true;
};
