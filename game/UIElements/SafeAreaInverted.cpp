/*
 * Fits a strip to the margin outside the safe area and lets other elements make room for it.
 * `SafeAreaInverted` computes the strip and raises `OnRectChanged`; the expander adds its height
 * to an element, and the layout group changes a padding by it. Both followers start from a stored
 * original value, so repeated changes don't add up.
 */
#include "game/UIElements/SafeAreaInverted.h"

#include "engine/Ui/Canvas.h"

#include <cmath>

REGISTER_COMPONENT(SafeAreaInverted)
REGISTER_COMPONENT(SafeAreaExpander)
REGISTER_COMPONENT(SafeAreaVerticalLayoutGroup)
REGISTER_COMPONENT(SafeAreaVerticalLayoutGroupExpander)

void SafeAreaInverted::Refresh() {
    const Canvas* canvas = Canvas::Main();
    if (!_safeArea || !canvas) return;
    const Vec4 margin = _safeArea->Margin();
    const Vec2 screen = canvas->ScreenSize();
    // On a screen 1920 high, a top margin of 90 gives a strip from 1830 to 1920. The lower strip
    // starts at 0 instead.
    const Box strip = _mode == Mode::Top ? Box{{0, screen.Y - margin.W}, screen} : Box{{0, 0}, {screen.X, margin.Y}};
    if (strip == _safeRect) return;
    _safeRect = strip;
    const float edge = _mode == Mode::Top ? 1 : 0;
    // Anchors span the full width on one edge, so the size delta needs no width, only the height.
    Place().SetAnchors({0, edge}, {1, edge});
    Place().SetPivot({0.5f, edge});
    Place().SetPosition({0, 0});
    Place().SetSizeDelta({0, strip.Height()});
    OnRectChanged(_safeRect);
}

void SafeAreaExpander::OnEnable() {
    if (!_safeAreaInverted) return;
    // The event comes only on a change, which may have happened while this was disabled, so the
    // current strip is applied first.
    Refresh(_safeAreaInverted->SafeRect());
    _safeAreaInverted->OnRectChanged.Add(this, &SafeAreaExpander::Refresh);
}

void SafeAreaExpander::OnDisable() {
    if (_safeAreaInverted) _safeAreaInverted->OnRectChanged.Remove(this, &SafeAreaExpander::Refresh);
}

void SafeAreaExpander::Refresh(const Box& strip) {
    // The original height is taken once, before the first expansion. While it is still 0, nothing
    // is done and the next call tries again. A height of 120 with a strip of 90 gives 210, and
    // with a later strip of 40 it gives 160.
    if (_height == 0) _height = Place().Size().Y;
    if (_height == 0 || strip.Height() == _lastSafeAreaOffset) return;
    _lastSafeAreaOffset = strip.Height();
    Place().SetHeight(_height + strip.Height());
}

void SafeAreaVerticalLayoutGroup::OnCreate() {
    _verticalLayoutGroup = Get<Column>();
    if (_verticalLayoutGroup) _padding = _verticalLayoutGroup->Padding();
}

void SafeAreaVerticalLayoutGroup::OnEnable() {
    if (!_safeAreaInverted) return;
    Refresh(_safeAreaInverted->SafeRect());
    _safeAreaInverted->OnRectChanged.Add(this, &SafeAreaVerticalLayoutGroup::Refresh);
}

void SafeAreaVerticalLayoutGroup::OnDisable() {
    if (_safeAreaInverted) _safeAreaInverted->OnRectChanged.Remove(this, &SafeAreaVerticalLayoutGroup::Refresh);
}

void SafeAreaVerticalLayoutGroup::Refresh(const Box& strip) {
    if (!_verticalLayoutGroup) return;
    // Rounded up to whole units before `Direction` is applied: a strip of 90.3 counts as 91. With
    // a direction of 1, a padding of 10 becomes 101.
    const float more = std::ceil(strip.Height()) * Direction();
    Vec4 padding = _padding;
    (_safeAreaInverted->CurrentMode() == SafeAreaInverted::Mode::Top ? padding.W : padding.Y) += more;
    _verticalLayoutGroup->SetPadding(padding);
}
