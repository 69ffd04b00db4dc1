/*
 * Moves the marker to the first letter before the label is drawn, when the letter boxes are known.
 */
#include "game/UIElements/TextWithPoint.h"

REGISTER_COMPONENT(TextWithPoint)

void TextWithPoint::OnCreate() {
    _textComponent->OnBeforeDraw.Add(this, &TextWithPoint::PlacePoint);
}

void TextWithPoint::PlacePoint() {
    if (!_point || _textComponent->CharacterCount() == 0) return;
    const Box letter = _textComponent->CharacterBox(0);
    const Vec2 place = Vec2{letter.Min.X + _pointOffsetHorizontal, letter.Max.Y + _pointOffsetVertical};
    const Vec2 there = _textComponent->Place().ToWorld() * place;
    // Differences below 0.01 are ignored, so an unmoved marker isn't set again at each draw.
    if (!((_point->Place().WorldPosition() - there).Length() < 0.01f)) _point->Place().SetWorldPosition(there);
}
