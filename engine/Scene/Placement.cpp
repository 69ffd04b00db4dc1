/*
 * Works out an object's size and its transform to the world from anchors, pivot and parent, and
 * keeps both until something changes. Setters store a value and call Forget, which clears what is
 * out of date here, below and in the parents' reach; Size and ToWorld fill the caches again on
 * demand, asking the parent first. Thus a known world transform means that those above are known
 * as well, which lets ForgetBelow stop early.
 */
#include "engine/Scene/Placement.h"

#include "engine/Scene/Object.h"
#include "engine/Scene/Scene.h"

void Placement::ForgetReach() const {
    // If it is unknown here, it is unknown for all parents, too.
    for (const Object* object = &_owner; object && object->Place()._isReachKnown; object = object->Parent())
        object->Place()._isReachKnown = false;
}

void Placement::Forget(bool isSizeOld) {
    // The reach is measured in the object's own space, so a move leaves it valid here but not in
    // the parents.
    if (isSizeOld) ForgetReach();
    if (const Object* parent = _owner.Parent()) parent->Place().ForgetReach();
    ForgetBelow(isSizeOld);
}

void Placement::ForgetBelow(bool isSizeOld) {
    if (isSizeOld) _isReachKnown = false;
    const bool wasKnown = _isWorldKnown || (isSizeOld && _isSizeKnown);
    _isWorldKnown = false;
    if (isSizeOld && _isSizeKnown) {
        _isSizeKnown = false;
        // Queued when a known size becomes unknown, so several changes in a row enter the object
        // once.
        if (_owner._isAlive) Scene::Current()._resized.push_back(&_owner);
    }
    if (!wasKnown) return;
    for (const auto& child : _owner.Children()) {
        Placement& place = child->Place();
        place.ForgetBelow(isSizeOld && place._anchorMin != place._anchorMax);
    }
}

void Placement::SetAnchors(Vec2 min, Vec2 max) {
    if (_anchorMin == min && _anchorMax == max) return;
    _anchorMin = min;
    _anchorMax = max;
    Forget(true);
}

void Placement::SetPivot(Vec2 pivot) {
    if (_pivot == pivot) return;
    _pivot = pivot;
    // The pivot is the origin of the object's own space, so the reach kept there is old although
    // the size isn't.
    ForgetReach();
    Forget(false);
}

void Placement::SetPosition(Vec2 position) {
    if (_position == position) return;
    _position = position;
    Forget(false);
}

void Placement::SetSizeDelta(Vec2 delta) {
    SetOpen(false, false);
    _isResizedByHand |= _sizeDelta != delta;
    Resize(delta);
}

void Placement::Resize(Vec2 delta) {
    if (_sizeDelta == delta) return;
    _sizeDelta = delta;
    Forget(true);
}

void Placement::SetScale(Vec2 scale) {
    if (_scale == scale) return;
    _scale = scale;
    Forget(false);
}

void Placement::SetRotation(float degrees) {
    if (_rotation == degrees) return;
    _rotation = degrees;
    Forget(false);
}

void Placement::SetOffsets(Vec2 min, Vec2 max) {
    SetSizeDelta(max - min);
    SetPosition(min + (max - min) * _pivot);
}

Vec2 Placement::Size() const {
    if (_isSizeKnown) return _size;
    const Object* parent = _owner.Parent();
    _size = _sizeDelta;
    // In a parent 400 wide, anchors at 0.25 and 0.75 and a delta of 20 give 400 * 0.5 + 20 = 220.
    if (parent && _anchorMin != _anchorMax) _size += parent->Place().Size() * (_anchorMax - _anchorMin);
    _isSizeKnown = true;
    return _size;
}

void Placement::SetSize(Vec2 size) {
    const Object* parent = _owner.Parent();
    const Vec2 stretched = parent ? parent->Place().Size() * (_anchorMax - _anchorMin) : Vec2{};
    SetSizeDelta(size - stretched);
}

void Placement::SetWidth(float width) {
    const bool isHeightOpen = _isHeightOpen;
    SetSize({width, Size().Y});
    // SetSize closes both sides, so the height gets its former state back.
    _isHeightOpen = isHeightOpen;
}

void Placement::SetHeight(float height) {
    const bool isWidthOpen = _isWidthOpen;
    SetSize({Size().X, height});
    _isWidthOpen = isWidthOpen;
}

void Placement::SetOpen(bool isWidthOpen, bool isHeightOpen) {
    _isWidthOpen = isWidthOpen;
    _isHeightOpen = isHeightOpen;
}

void Placement::Fit(Vec2 size) {
    const Object* parent = _owner.Parent();
    Resize(parent ? size - parent->Place().Size() * (_anchorMax - _anchorMin) : size);
}

void Placement::Fit(const Box& place) {
    Fit(place.Size());
    const Vec2 parent = _owner.Parent() ? _owner.Parent()->Place().Size() : Vec2{};
    // Fit has just set the delta used here. For a box from 30 to 70 in a parent 200 wide, with
    // anchors and pivot at 0.5, the position is 30 - 100 + 20 = -50.
    SetPosition(place.Min - parent * _anchorMin + _sizeDelta * _pivot);
}

void Placement::Stretch(float margin) {
    SetAnchors({0, 0}, {1, 1});
    // With a margin of 10 in a parent 300 wide, the delta is -20 and the width 280.
    SetOffsets({margin, margin}, {-margin, -margin});
}

Box Placement::Local() const {
    const Vec2 size = Size();
    return Box::At(-(size * _pivot), size);
}

Vec2 Placement::LocalPosition() const {
    const Object* parent = _owner.Parent();
    if (!parent) return _position;
    // The pivot is placed relative to the point between the anchors that divides them as the pivot divides the
    // rectangle.
    const Vec2 anchor = _anchorMin + (_anchorMax - _anchorMin) * _pivot;
    // The parent's space begins at its pivot: with that at 0.5, a width of 200, anchors at 1 and a
    // position of -30, the result is 0.5 * 200 - 30 = 70.
    return (anchor - parent->Place()._pivot) * parent->Place().Size() + _position;
}

void Placement::SetLocalPosition(Vec2 position) {
    SetPosition(_position + position - LocalPosition());
}

Affine Placement::ToParent() const {
    const Affine move = Affine::Move(LocalPosition());
    if (_rotation == 0 && _scale == Vec2{1, 1}) return move;
    // Points are multiplied from the right, so the scale works first, then the turn, then the
    // move.
    return move * Affine::Turn(_rotation) * Affine::Scale(_scale);
}

const Affine& Placement::ToWorld() const {
    if (_isWorldKnown) return _toWorld;
    const Object* parent = _owner.Parent();
    _toWorld = parent ? parent->Place().ToWorld() * ToParent() : ToParent();
    Size();  // updates the cached size, as both caches are cleared together
    _isWorldKnown = true;
    return _toWorld;
}

void Placement::SetWorldPosition(Vec2 position) {
    const Object* parent = _owner.Parent();
    SetLocalPosition(parent ? parent->Place().WorldToLocal(position) : position);
}

std::array<Vec2, 4> Placement::WorldCorners() const {
    const Box box = Local();
    const Affine& world = ToWorld();
    return {world * box.Min, world * Vec2{box.Min.X, box.Max.Y}, world * box.Max, world * Vec2{box.Max.X, box.Min.Y}};
}
