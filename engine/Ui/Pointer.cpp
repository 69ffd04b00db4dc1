/*
 * Turns raw pointer reports into press, click, drag, wheel and hover hooks on the nearest
 * listening objects. Down creates a shared press and picks its receivers; Move feeds it through
 * Drag, and Up or CallOff ends it in Release. Hooks may cancel, hand over or destroy things at any
 * point, so the code works on copies and references and checks _isOver after calling out. One
 * hovered object is shared by all pointers.
 */
#include "engine/Ui/Pointer.h"

#include "engine/Ui/Arrival.h"
#include "engine/Ui/Canvas.h"

#include <algorithm>

namespace {

Object* FindUnder(Vec2 position) {
    const Canvas* canvas = Canvas::Main();
    return canvas ? canvas->FindAt(position) : nullptr;
}

template <class Listener>
Listener* Wants(Component* component) {
    // Tell asks this right before each hook, so a component that an earlier hook switched off gets
    // nothing.
    return component && component->IsWorking() ? dynamic_cast<Listener*>(component) : nullptr;
}

/// The nearest object, from this one upward, with a working listener of this kind.
template <class Listener>
Object* FindListener(Object* from) {
    for (Object* object = from; object; object = object->Parent())
        for (const auto& component : object->Components())
            if (Wants<Listener>(component.Get())) return object;
    return nullptr;
}

/// A hook may destroy, add or switch off anything, so the list is made before the first one runs.
std::vector<Ref<Component>> ComponentsOf(Object* object) {
    std::vector<Ref<Component>> components;
    if (!object) return components;
    for (const auto& component : object->Components())
        components.emplace_back(component.Get());
    return components;
}

template <class Listener>
void Tell(const Ref<Component>& component, PointerEvent& event, void (Listener::*hook)(PointerEvent&)) {
    Listener* listener = Wants<Listener>(component.Get());
    if (!listener) return;
    // A failing hook must not keep the event from the remaining listeners, nor break off the
    // bookkeeping of the press.
    try {
        (listener->*hook)(event);
    } catch (...) {
        ReportEscaped("a pointer hook failed");
    }
}

template <class Listener>
void Tell(const Ref<Object>& object, PointerEvent& event, void (Listener::*hook)(PointerEvent&)) {
    for (const Ref<Component>& component : ComponentsOf(object.Get()))
        Tell(component, event, hook);
}

}  // namespace

Pointers& Pointers::Main() {
    static Pointers pointers;
    return pointers;
}

std::vector<PointerEvent> Pointers::Pressed() const {
    std::vector<PointerEvent> pressed;
    for (const Press& press : _pressed)
        pressed.push_back(*press);
    return pressed;
}

Pointers::Press Pointers::Find(int id) const {
    const auto found = std::find_if(_pressed.begin(), _pressed.end(), [id](const Press& p) { return p->Id == id; });
    return found == _pressed.end() ? nullptr : *found;
}

void Pointers::Down(int id, Vec2 position, bool isPrimary) {
    if (const Press lost = Find(id)) CallOff(*lost);  // its release was never reported
    // Without multi-touch a second finger is dropped here, and its later moves and release find no
    // press.
    if (!_isMultiTouch && !_pressed.empty()) return;
    _position = position;

    const Press press = std::make_shared<PointerEvent>();
    PointerEvent& event = *press;
    event.Id = id;
    event.IsPrimary = isPrimary;
    event.Position = event.Pressed = position;
    event.Target = FindUnder(position);
    // A list can be moved from a part of it that is arriving.
    Object* there = event.Target.Get();
    // Climbs to the first object that isn't arriving. If that differs from the touched one, the
    // target is cleared: a drag stays possible, but nothing gets the press, click or hover.
    while (there && Arrival::IsUnderWay(*there))
        there = there->Parent();
    event.Dragged = FindListener<DragListener>(there);
    if (!(event.Target == there)) event.Target = {};
    event._presser = FindListener<PressListener>(event.Target.Get());
    event._clicker = FindListener<ClickListener>(event.Target.Get());
    // Registered before any hook runs, so that a Cancel from inside one finds this press.
    _pressed.push_back(press);

    OnDown(event);
    if (event._isOver) return;
    Hover(event, event.Target.Get());
    Tell(event._presser, event, &PressListener::OnPointerDown);
    // All the way up, because any of them may take the drag over.
    for (Ref<Object> object = event.Dragged; object && !event._isOver;) {
        // Read before the hooks, which may destroy the object or move it elsewhere.
        const Ref<Object> above = object->Parent();
        Tell(object, event, &DragListener::OnPotentialDrag);
        object = above;
    }
}

void Pointers::Move(int id, Vec2 position) {
    const Press press = Find(id);
    if (press) {
        _position = position;
        Drag(*press, position);
        // Before a drag begins, the finger may slide onto another object, so the hover follows it.
        if (!press->_isOver && !press->IsDragging) Hover(*press, FindUnder(position));
        return;
    }
    // A pointer that isn't down affects the hover only while no other is pressed.
    if (!_pressed.empty()) return;
    PointerEvent event;
    event.Id = id;
    event.Moved = position - _position;
    event.Position = _position = position;
    Hover(event, FindUnder(position));
}

void Pointers::Drag(PointerEvent& event, Vec2 position) {
    if (!event.IsDragging) {
        const Vec2 way = position - event.Pressed;
        if (!event.Dragged || way.Length() < DragThreshold) {
            event.Moved = position - event.Position;
            event.Position = position;
            return;
        }
        // The drag begins exactly at the threshold. Pressed at (0, 0) and moved to (0, 30), it
        // begins at (0, 24), and the first OnDrag reports the remaining (0, 6).
        event.Position = event.Pressed + way * (DragThreshold / way.Length());
        event.Moved = event.Position - event.Pressed;
        event.IsDragging = true;
        event.MayClick = false;
        BeginDrag(event, *event.Dragged);
        if (event._isOver) return;
        Hover(event, nullptr);
        // The pressed object loses its press to the drag. Taking it out of the event keeps Release
        // from telling it a second time; when it is also the dragged object, it keeps the press
        // until then.
        if (event._presser && !(event._presser == event.Dragged))
            Tell(std::exchange(event._presser, {}), event, &PressListener::OnPointerUp);
        if (event._isOver) return;
    }
    event.Moved = position - event.Position;
    event.Position = position;
    // Iterates over a copy, because HandOver changes the list. Components that join during this
    // round get their first OnDrag with the next movement.
    for (const Ref<Component>& dragger : std::vector(event._draggers)) {
        if (event._isOver) return;
        const bool stillDrags =
            std::find(event._draggers.begin(), event._draggers.end(), dragger) != event._draggers.end();
        if (!stillDrags) continue;  // it was handed over meanwhile
        event._speaker = dragger;
        Tell(dragger, event, &DragListener::OnDrag);
    }
    event._speaker = {};
}

void Pointers::BeginDrag(PointerEvent& event, Object& on) {
    event.Dragged = &on;
    event._draggers.clear();
    for (const Ref<Component>& component : ComponentsOf(&on)) {
        if (!Wants<DragListener>(component.Get())) continue;
        // Listed before its hook runs, so that a hand-over or cancel from within finds it among
        // those that have begun.
        event._draggers.push_back(component);
        event._speaker = component;
        Tell(component, event, &DragListener::OnBeginDrag);
        // After a hand-over the inner call has already begun the drag on the new object, so the
        // remaining components here must not begin.
        if (event._isOver || !(event.Dragged == &on)) return;
    }
    event._speaker = {};
}

void Pointers::EndDrag(PointerEvent& event, const Component* except) {
    // The list is emptied first, so a hook that ends the press again can't cause a second end.
    for (const Ref<Component>& dragger : std::exchange(event._draggers, {}))
        if (!(dragger == except)) Tell(dragger, event, &DragListener::OnEndDrag);
}

void PointerEvent::HandOver(Object& other) {
    if (!IsDragging || _isOver || Dragged == &other) return;
    // The end hooks may destroy the next object, so it is held by a reference that is checked
    // afterwards.
    const Ref<Object> next = &other;
    Pointers::Main().EndDrag(*this, _speaker.Get());
    if (next) Pointers::Main().BeginDrag(*this, other);
}

void Pointers::Up(int id, Vec2 position) {
    const Press press = Find(id);
    if (!press) return;
    // The last stretch counts as movement first, and may still begin a drag and so rule out the
    // click. Its hooks can also end the press.
    if (!(position == press->Position)) Move(id, position);
    if (press->_isOver) return;
    Release(*press);
}

void Pointers::Release(PointerEvent& event) {
    // Marked as over and removed before any hook, so that a nested Cancel or CallOff does nothing
    // to it.
    event._isOver = true;
    std::erase_if(_pressed, [&](const Press& press) { return press.get() == &event; });
    // Looked up before the up hook, which may change what lies under the finger. A click needs the
    // same listening object as at the press.
    const Ref<Object> clicked = event.MayClick ? FindListener<ClickListener>(FindUnder(event.Position)) : nullptr;
    event.Moved = {};

    Tell(event._presser, event, &PressListener::OnPointerUp);
    // Asked again, because the up hook may have cleared it.
    if (event.MayClick && clicked && clicked == event._clicker) Tell(clicked, event, &ClickListener::OnPointerClick);
    if (event.IsDragging) EndDrag(event);
    event.IsDragging = false;
    if (_pressed.empty()) Hover(event, nullptr);
}

void Pointers::CallOff(PointerEvent& event) {
    if (event._isOver) return;
    // Release reads this to decide on a click, so it has to be cleared first.
    event.MayClick = false;
    // The finger wasn't released, so its movement so far must have no effect.
    event.Position = event.Pressed;
    Release(event);
}

void Pointers::Cancel() {
    // Release removes from the list, hence the copy. The hover is cleared afterwards even if
    // nothing was pressed, as with a mouse that is merely over something.
    for (const Press& press : std::vector(_pressed))
        CallOff(*press);
    PointerEvent event;
    event.Position = _position;
    Hover(event, nullptr);
}

void Pointers::Wheel(Vec2 position, Vec2 by) {
    PointerEvent event;
    event.Position = _position = position;
    event.Wheel = by;
    event.Target = FindUnder(position);
    Tell(Ref<Object>(FindListener<WheelListener>(event.Target.Get())), event, &WheelListener::OnWheel);
}

void Pointers::Hover(PointerEvent& event, Object* under) {
    Object* hovered = FindListener<HoverListener>(under);
    // Moving between children of the same listening object brings neither an exit nor an enter.
    if (_hovered == hovered) return;
    // The new object is stored before the exit hook runs, so a nested call compares with the
    // current state.
    const Ref<Object> left = std::exchange(_hovered, Ref<Object>(hovered));
    Tell(left, event, &HoverListener::OnPointerExit);
    Tell(_hovered, event, &HoverListener::OnPointerEnter);
}

void Pointers::SetMultiTouch(bool isOn) {
    _isMultiTouch = isOn;
    if (isOn || _pressed.size() < 2) return;
    // The press that has been down longest goes on; the later ones end without a click.
    for (const Press& press : std::vector(_pressed.begin() + 1, _pressed.end()))
        CallOff(*press);
}
