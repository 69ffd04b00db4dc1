#include "engine/Ui/Label.h"

#include <cmath>

void Label::SetText(std::string_view text) {
    if (_text == text) return;
    _text = text;
    ForgetLayout();
}

void Label::SetFontSize(float size) {
    if (_font.Size == size || size <= 0) return;
    _font.LineHeight *= size / _font.Size;
    _font.Size = size;
    ForgetLayout();
}

void Label::ForgetLayout() {
    _made = {};
    Layout::Mark(GetObject());
}

void Label::OnSizeChanged() {
    // A width from outside may ask for another height.
    if (Place().IsHeightOpen()) Layout::MarkAlone(GetObject());
}

TextFit Label::FitFor(float width, float height) const {
    TextFit fit;
    if (IsEverCut()) fit.Width = std::max(0.f, width);
    fit.Height = std::max(0.f, height);
    fit.Wrap = _wraps;
    fit.MostLines = _mostLines;
    fit.SmallestSize = _smallestSize;
    fit.Align = _align.Point.X == 0 ? TextAlign::Left : _align.Point.X == 1 ? TextAlign::Right : TextAlign::Centre;
    return fit;
}

const TextLayout& Label::Make(const TextFit& fit) const {
    for (const Made& made : _made)
        if (made.Lines && made.Fit == fit) return *made.Lines;
    Made& made = _made[_nextMade];
    _nextMade = (_nextMade + 1) % _made.size();
    made = {fit, std::make_shared<TextLayout>(_text, _font, fit)};
    return *made.Lines;
}

Vec2 Label::PreferredSize(float width) const {
    const Vec2 size = Make(FitFor(width, 0)).Size();
    // Whole numbers, so that the same text fits into the width that it asked for.
    return {std::ceil(size.X), std::ceil(size.Y)};
}

Wish Label::GetWish(float width) const {
    const Vec2 size = PreferredSize(width);
    return {{IsEverCut() ? 0 : size.X, -1}, size};
}

const TextLayout& Label::Laid() const {
    const Vec2 size = Place().Size();
    // The height matters only where there may be too little of it.
    return Make(FitFor(size.X, _mostLines > 0 || _smallestSize > 0 ? size.Y : 0));
}

Vec2 Label::Corner() const {
    const Box box = Place().Local();
    const Vec2 free = box.Size() - Laid().Size();
    // A text that knows its width has aligned its lines itself.
    return {box.Min.X + (IsEverCut() ? 0 : free.X * _align.Point.X), box.Max.Y - free.Y * (1 - _align.Point.Y)};
}

Box Label::CharacterBox(int index) const {
    const Box box = Laid().CharacterBox(index);
    return {box.Min + Corner(), box.Max + Corner()};
}

std::string_view Label::LinkAt(Vec2 world) const {
    return Laid().LinkAt(Place().WorldToLocal(world) - Corner());
}

Box Label::Painted() const {
    // A text may be longer than its place; the layout itself looks closer.
    return Place().Local().Grown(std::max(_font.LineHeight, Laid().Size().Y));
}

void Label::Draw(Renderer& renderer) {
    OnBeforeDraw();
    Laid().Draw(renderer, Corner(), DrawnColor(), _shown);
}
