#pragma once

#include "engine/Draw/Renderer.h"
#include "engine/Scene/Object.h"

/// The screen: always 1080 units wide, and as high as the phone's shape requires. Draws the objects below it in the
/// order of the tree, and finds the one under a finger.
class Canvas : public Component {
    COMPONENT(Canvas, Component, _referenceResolution)

public:
    /// The one canvas of the scene.
    static Canvas* Main();

    Vec2 ReferenceResolution() const { return _referenceResolution; }
    /// Fits the canvas to a window, in each frame; the safe area is in pixels, from the lower left corner.
    void Fit(Vec2 pixels, const Box& safeArea, bool hasSides = false);
    void Fit(Vec2 pixels) { Fit(pixels, {{0, 0}, pixels}); }
    Vec2 ScreenSize() const { return _screenSize; }
    const Box& SafeArea() const { return _safeArea; }
    float PixelsPerUnit() const { return _pixelsPerUnit; }
    /// Whether it stands in the middle of a wider window.
    bool HasSides() const { return _hasSides; }
    /// Lays this over the window's sides, too, in this frame.
    void ShadeSides(Color shade) { _sideShades.push_back(shade); }
    const std::vector<Color>& SideShades() const { return _sideShades; }

    void Draw(Renderer& renderer);
    /// The topmost object whose graphic catches touches there, or null.
    Object* FindAt(Vec2 point) const;

protected:
    void OnCreate() override;
    void OnDestroy() override;

private:
    Vec2 _referenceResolution{1080, 2340};
    Vec2 _screenSize{1080, 2340};
    Box _safeArea{{0, 0}, {1080, 2340}};
    float _pixelsPerUnit = 1;
    bool _hasSides = false;
    std::vector<Color> _sideShades;
};

/// Draws the objects below it above everything with a lower order, while they keep their place in the tree. The groups
/// above still fade them, but masks above don't cut them.
class SortingLayer : public Component {
    COMPONENT(SortingLayer, Component, _order)

public:
    int Order() const { return _order; }
    void SetOrder(int order) { _order = order; }

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    int _order = 0;
};

/// Cuts everything below it to its own rectangle, which may have round corners.
class Mask : public Component {
    COMPONENT(Mask, Component, _radius, _margin)

public:
    float Radius() const { return _radius; }
    void SetRadius(float radius) { _radius = radius; }
    /// Cuts this much further outside: left, bottom, right, top.
    Vec4 Margin() const { return _margin; }
    /// The visible part of the children, in the object's own space.
    Box Window() const;

private:
    float _radius = 0;
    Vec4 _margin;
};
