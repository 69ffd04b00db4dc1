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
    Ref<Object> Target;   ///< what lay under it when it went down
    Ref<Object> Dragged;  ///< who gets the drag
    bool IsDragging = false;
    bool MayClick = true;  ///< no drag has begun, and nobody has called the press off; a hook may do so

    /// Inside a drag hook: another object takes the drag over. It hears of its beginning at once, and of all that
    /// follows. Other components that had begun this drag hear its end; the one that hands over knows.
    void HandOver(Object& other);

private:
    friend class Pointers;
    Ref<Object> _presser;
    Ref<Object> _clicker;
    std::vector<Ref<Component>> _draggers;  ///< who has heard the beginning and not yet the end
    Ref<Component> _speaker;                ///< whose drag hook runs now
    bool _isOver = false;
};

/// What a component wants to hear of. An event goes to the nearest object, upward from what was touched, on which any
/// component wants this kind; there it reaches all of them that do, as long as they are switched on.
///
/// Down, potential drag; then, once the finger has moved far enough, begin drag and drag after drag. On release: up
/// (`IsDragging` still tells whether there was a drag), click, end drag.
struct PressListener {
    virtual ~PressListener() = default;
    virtual void OnPointerDown(PointerEvent& event) = 0;
    /// Also as soon as somebody else begins to drag with this finger.
    virtual void OnPointerUp(PointerEvent& event) = 0;
};
/// Pressed and released on the same object, with no drag between.
struct ClickListener {
    virtual ~ClickListener() = default;
    virtual void OnPointerClick(PointerEvent& event) = 0;
};
struct DragListener {
    virtual ~DragListener() = default;
    /// The finger went down where a drag may follow. Everybody above hears it as well, since the drag may become
    /// theirs.
    virtual void OnPotentialDrag(PointerEvent&) {}
    /// Told at the place where the finger had moved far enough; what it moved beyond follows as the first drag.
    virtual void OnBeginDrag(PointerEvent& event) = 0;
    virtual void OnDrag(PointerEvent& event) = 0;
    virtual void OnEndDrag(PointerEvent& event) = 0;
};
struct WheelListener {
    virtual ~WheelListener() = default;
    virtual void OnWheel(PointerEvent& event) = 0;
};
/// A mouse is over it, or a finger is on it. Nobody is told while something is being dragged.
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

    /// Any finger, anywhere, before those hear of it whom it meets.
    Event<const PointerEvent&> OnDown;

    void Down(int id, Vec2 position, bool isPrimary = true);
    void Move(int id, Vec2 position);
    void Up(int id, Vec2 position);
    void Wheel(Vec2 position, Vec2 by);
    /// All fingers are gone, without a click.
    void Cancel();

    /// Off: only the first finger counts.
    void SetMultiTouch(bool isOn);
    /// Where the pointer was last, and which are down now.
    Vec2 Position() const { return _position; }
    std::vector<PointerEvent> Pressed() const;

private:
    friend struct PointerEvent;
    /// Shared, because a hook may end the press whose event it is just reading.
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
