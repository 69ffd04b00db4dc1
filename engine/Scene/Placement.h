#pragma once

#include "engine/Core/Geometry.h"

#include <array>

class Object;

/// The place and size of an object: a rectangle that is attached to its parent's by two anchors.
///
/// Anchors are parts of the parent's rectangle, 0 to 1, from its lower left corner. Where both anchors are at one point
/// the size is `SizeDelta`; where they are apart the rectangle stretches with its parent, and `SizeDelta` is what it
/// has more than the stretch between them. `Position` leads from the anchors to the pivot.
class Placement {
public:
    explicit Placement(Object& owner) : _owner(owner) {}
    Placement(const Placement&) = delete;

    Vec2 AnchorMin() const { return _anchorMin; }
    Vec2 AnchorMax() const { return _anchorMax; }
    Vec2 Pivot() const { return _pivot; }
    Vec2 Position() const { return _position; }
    Vec2 SizeDelta() const { return _sizeDelta; }
    Vec2 Scale() const { return _scale; }
    float Rotation() const { return _rotation; }  ///< counter-clockwise, degrees

    void SetAnchors(Vec2 min, Vec2 max);
    void SetPivot(Vec2 pivot);
    void SetPosition(Vec2 position);
    void SetSizeDelta(Vec2 delta);
    void SetScale(Vec2 scale);
    void SetScale(float scale) { SetScale({scale, scale}); }
    void SetRotation(float degrees);

    /// Distances from the anchors to the lower left and upper right corner.
    Vec2 OffsetMin() const { return _position - _sizeDelta * _pivot; }
    Vec2 OffsetMax() const { return _position + _sizeDelta * (Vec2{1, 1} - _pivot); }
    void SetOffsets(Vec2 min, Vec2 max);
    /// The resulting size, whatever the anchors are.
    Vec2 Size() const;
    void SetSize(Vec2 size);
    void SetWidth(float width);
    void SetHeight(float height);
    /// A side whose length was never set is open: the layout makes it as long as the content needs.
    bool IsWidthOpen() const { return _isWidthOpen && _anchorMin.X == _anchorMax.X; }
    bool IsHeightOpen() const { return _isHeightOpen && _anchorMin.Y == _anchorMax.Y; }
    void SetOpen(bool isWidthOpen, bool isHeightOpen);
    /// For the layout, which doesn't change whether a side is open: a size, or a place measured from the parent's lower
    /// left corner.
    void Fit(Vec2 size);
    void Fit(const Box& place);
    /// Fills the parent.
    void Stretch(float margin = 0);

    /// The rectangle in its own space, whose origin is the pivot.
    Box Local() const;
    /// From its own space to its parent's, whose origin is the parent's pivot.
    Affine ToParent() const;
    const Affine& ToWorld() const;
    /// The pivot in the parent's space.
    Vec2 LocalPosition() const;
    void SetLocalPosition(Vec2 position);

    Vec2 WorldPosition() const { return ToWorld() * Vec2{}; }
    void SetWorldPosition(Vec2 position);
    Vec2 WorldToLocal(Vec2 world) const { return ToWorld().Inverse() * world; }
    /// Bottom left, top left, top right, bottom right.
    std::array<Vec2, 4> WorldCorners() const;
    Box WorldBox() const { return ToWorld().Around(Local()); }

    /// The box around everything that is painted on and below the object, in its own space. It is calculated while
    /// painting and kept here, until anything there changes.
    const Box* KnownReach() const { return _isReachKnown ? &_reach : nullptr; }
    void KeepReach(const Box& reach) const { _reach = reach, _isReachKnown = true; }
    void ForgetReach() const;

private:
    friend class Object;
    friend class Scene;
    void Forget(bool isSizeOld);
    void ForgetBelow(bool isSizeOld);
    void Resize(Vec2 delta);

    Object& _owner;
    Vec2 _anchorMin{0.5f, 0.5f};
    Vec2 _anchorMax{0.5f, 0.5f};
    Vec2 _pivot{0.5f, 0.5f};
    Vec2 _position;
    Vec2 _sizeDelta{100, 100};
    Vec2 _scale{1, 1};
    float _rotation = 0;
    bool _isWidthOpen = true;
    bool _isHeightOpen = true;
    bool _isResizedByHand = false;

    mutable Vec2 _size;
    mutable Affine _toWorld;
    mutable bool _isSizeKnown = false;
    mutable bool _isWorldKnown = false;
    mutable Box _reach;
    mutable bool _isReachKnown = false;
    Vec2 _reportedSize{-1, -1};
};
