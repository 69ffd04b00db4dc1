#include "engine/Ui/Label.h"

#include "engine/Draw/Text/Markup.h"

#include <cmath>

REGISTER_COMPONENT(Label)

void Label::SetText(std::string_view text) {
    if (_text == text) return;
    _text = text;
    ForgetLayout();
}

std::string Label::PlainText() const {
    std::string plain;
    for (const char32_t letter : StyledText::Read(_text, _font).Letters) {
        if (letter == StyledText::PictureLetter) continue;
        // As UTF-8: the first byte tells how many follow, with six bits each.
        int following = (letter >= 0x80) + (letter >= 0x800) + (letter >= 0x10000);
        constexpr char32_t marks[] = {0, 0xC0, 0xE0, 0xF0};
        plain += static_cast<char>(marks[following] | letter >> 6 * following);
        while (following-- > 0)
            plain += static_cast<char>(0x80 | (letter >> 6 * following & 0x3F));
    }
    return plain;
}

void Label::SetFontSize(float size) {
    if (_font.Size == size || size <= 0) return;
    _font.LineHeight *= size / _font.Size;
    _font.Size = size;
    ForgetLayout();
}

void Label::ForgetLayout() {
    _free = {};
    _fitted = {};
    Place().ForgetReach();
    Layout::Mark(GetObject());
}

void Label::OnSizeChanged() {
    // A new width may need another height.
    if (Place().IsHeightOpen()) Layout::MarkAlone(GetObject());
}

static TextAlign AlignOf(Anchor anchor) {
    if (anchor.Point.X == 0) return TextAlign::Left;
    return anchor.Point.X == 1 ? TextAlign::Right : TextAlign::Centre;
}

/// Whether the text fits without being changed. 0 is unlimited room.
bool Label::IsFree(Vec2 room) const {
    constexpr float tolerance = 0.01f;
    if (!_free.IsKnown) LayFreely();
    if (!IsEverCut()) return true;
    return (room.X <= 0 || _free.Size.X <= room.X + tolerance) && (room.Y <= 0 || _free.Size.Y <= room.Y + tolerance) &&
           (_mostLines <= 0 || _free.Lines <= _mostLines);
}

const TextLayout& Label::LayFreely() const {
    if (_free.Laid) return *_free.Laid;
    TextFit fit;
    fit.Align = AlignOf(_align);
    _free.Laid = std::make_unique<TextLayout>(_text, _font, fit);
    _free.Size = _free.Laid->Size();
    _free.Lines = _free.Laid->LineCount();
    _free.IsKnown = true;
    return *_free.Laid;
}

const TextLayout& Label::Lay(Vec2 room) const {
    if (IsFree(room)) return LayFreely();
    _free.Laid.reset();
    for (const Fitted& fitted : _fitted)
        if (fitted.Laid && fitted.Room == room) return *fitted.Laid;
    std::swap(_fitted[0], _fitted[1]);
    TextFit fit;
    fit.Width = room.X;
    fit.Height = room.Y;
    fit.Wrap = _wraps;
    fit.MostLines = _mostLines;
    fit.SmallestSize = _smallestSize;
    fit.Align = AlignOf(_align);
    _fitted[0] = {room, std::make_unique<TextLayout>(_text, _font, fit)};
    return *_fitted[0].Laid;
}

Vec2 Label::PreferredSize(float width) const {
    const Vec2 room{std::max(width, 0.f), 0};
    const Vec2 size = IsFree(room) ? _free.Size : Lay(room).Size();
    // Whole numbers, so that the same text fits into the width that it asked for.
    return {std::ceil(size.X), std::ceil(size.Y)};
}

Wish Label::GetWish(float width) const {
    const Vec2 size = PreferredSize(width);
    return {{IsEverCut() ? 0 : size.X, -1}, size};
}

const TextLayout& Label::Laid() const {
    const Vec2 size = Place().Size();
    const TextLayout& laid = Lay({size.X, 0});
    // A text that may be cut or shrink also depends on the height; any other one ignores it.
    const bool isCutBelow = _mostLines > 0 || _smallestSize > 0;
    return isCutBelow && laid.Size().Y > size.Y + 1 ? Lay(size) : laid;
}

Vec2 Label::Corner() const {
    const Box box = Place().Local();
    const TextLayout& laid = Laid();
    const Vec2 rest = box.Size() - laid.Size();
    // A text that was laid out for this width has already aligned its lines within it.
    const bool isFree = &laid == _free.Laid.get();
    return {box.Min.X + (isFree ? rest.X * _align.Point.X : 0), box.Max.Y - rest.Y * (1 - _align.Point.Y)};
}

Box Label::CharacterBox(int index) const {
    const Box box = Laid().CharacterBox(index);
    const Vec2 corner = Corner();
    return {box.Min + corner, box.Max + corner};
}

std::string_view Label::LinkAt(Vec2 world) const {
    return Laid().LinkAt(Place().WorldToLocal(world) - Corner());
}

Box Label::Painted() const {
    // A text may be longer than its place, and letters may reach out of their line.
    const Vec2 size = Laid().Size();
    const Vec2 corner = Corner();
    const float width = std::max(size.X, Place().Size().X);
    return Box{{corner.X, corner.Y - size.Y}, {corner.X + width, corner.Y}}.Grown(_font.LineHeight / 2);
}

void Label::Draw(Renderer& renderer) {
    OnBeforeDraw();
    Laid().Draw(renderer, Corner(), DrawnColor(), _shown);
}
