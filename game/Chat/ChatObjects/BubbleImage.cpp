/*
 * Draws the part of the sprite that covers the box without distortion, masked to its rounded
 * corners.
 */
#include "game/Chat/ChatObjects/BubbleImage.h"

REGISTER_COMPONENT(BubbleImage)

void BubbleImage::Draw(Renderer& renderer) {
    if (!GetSprite()) return;
    const Box box = Place().Local();
    const Vec2 photo = GetSprite()->Size();
    const float zoom = std::max(box.Width() / photo.X, box.Height() / photo.Y);
    const Vec2 seen{box.Width() / (photo.X * zoom), box.Height() / (photo.Y * zoom)};
    // A part 0.4 high starts at 0.2, leaving 0.4 below.
    SetPart({(1 - seen.X) / 2, (1 - seen.Y) / 3, seen.X, seen.Y});
    renderer.PushMask(box, {_corners.X, _corners.Y, _corners.Z, _corners.W});
    Image::Draw(renderer);
    renderer.Pop();
}
