/*
 * Turns a sprite into a mesh and tells the layout how large the picture wants to be. Drawing finds
 * the frame, builds corners for the fit or fill, narrows them to the shown part, lets the hooks
 * change them, and masks what reaches out. Without a sprite there is no wish, and a plain box is
 * painted.
 */
#include "engine/Ui/Image.h"

#include "engine/Draw/Patches.h"

REGISTER_COMPONENT(Image)

void Image::SetSprite(SpriteRef sprite) {
    if (_sprite == sprite) return;
    const bool isSameSize = _sprite && sprite && _sprite->Size() == sprite->Size();
    _sprite = std::move(sprite);
    // Gaining or losing a sprite counts as a new size; a swap between equal sizes leaves the
    // layout alone.
    if (!isSameSize) Layout::Mark(GetObject());
}

void Image::SetNativeSize() {
    if (_sprite) Place().SetSize(_sprite->Size());
}

Wish Image::GetWish(float width) const {
    if (!_sprite) return {};
    const Vec2 native = _sprite->Size();
    if (native.X <= 0 || native.Y <= 0) return {};
    const Vec2 own = Place().Size();
    Vec2 size = native;
    // For a 100 by 50 picture and a set height of 20, this gives 40 by 20. A set width is applied
    // afterwards and wins, so the shape is kept even if both are set.
    if (!Place().IsHeightOpen()) size = {own.Y * native.X / native.Y, own.Y};
    if (!Place().IsWidthOpen()) size = {own.X, own.X * native.Y / native.X};
    if (width >= 0 && width < size.X) size = {width, width * native.Y / native.X};
    return {{-1, -1}, size};
}

Box Image::Frame() const {
    const Box box = Place().Local();
    if (!_sprite) return box;
    if (_fit != ImageFit::Inside && _fit != ImageFit::Cover) return box;
    const Vec2 native = _sprite->Size() * Vec2{_part.Z, _part.W};
    if (native.X <= 0 || native.Y <= 0) return box;
    // A 200 by 100 picture in a 100 by 100 box gives 0.5 and 1: Inside becomes 100 by 50, Cover
    // 200 by 100.
    const float x = box.Width() / native.X;
    const float y = box.Height() / native.Y;
    return Box::Around(box.Centre(), native * (_fit == ImageFit::Inside ? std::min(x, y) : std::max(x, y)));
}

/// Lines of a small drawing are crisp when it stands on whole pixels. While it grows or turns, the difference isn't
/// visible.
static Box OnPixels(const Renderer& renderer, const Box& box) {
    const Affine& transform = renderer.Transform();
    if (transform.A != 1 || transform.D != 1) return box;
    return Box::At(renderer.Snap(box.Min), box.Size());
}

void Image::Draw(Renderer& renderer) {
    const Box box = Place().Local();
    if (!_sprite) {
        renderer.Draw(Shape{.Place = box, .Radii = {_radius, _radius, _radius, _radius}, .Fill = DrawnColor()});
        return;
    }
    const Box frame = OnPixels(renderer, Frame());
    static Mesh mesh;
    mesh.Clear();
    if (_fit == ImageFit::Sliced) {
        Patches::AddSliced(mesh, *_sprite, frame, DrawnColor());
    } else if (_fit == ImageFit::Tiled) {
        Patches::AddTiled(mesh, *_sprite, frame, DrawnColor());
    } else if (_fill != ImageFill::None) {
        // `None` comes first in ImageFill, so the rest is shifted by one: both enums must keep the
        // same order.
        Patches::AddFilled(mesh, *_sprite, frame, DrawnColor(), static_cast<Patches::Fill>(static_cast<int>(_fill) - 1),
                           _amount);
    } else {
        Patches::AddStretched(mesh, *_sprite, frame, DrawnColor());
    }
    if (_part != Vec4{0, 0, 1, 1}) {
        const Box uv = _sprite->Uv();
        for (Vertex& vertex : mesh.Vertices) {
            // With a part of {0.5, 0, 0.5, 1}, the left edge moves to the middle of the sprite and
            // the right edge stays.
            vertex.Uv = uv.Min + (vertex.Uv - uv.Min) * Vec2{_part.Z, _part.W} + Vec2{_part.X, _part.Y} * uv.Size();
        }
    }
    for (const auto& component : GetObject().Components())
        if (auto* hook = dynamic_cast<MeshHook*>(component.Get()); hook && component->IsWorking())
            hook->ChangeMesh(mesh, *this);

    const bool isCut = _radius > 0 || _fit == ImageFit::Cover;
    if (isCut) renderer.PushMask(box, {_radius, _radius, _radius, _radius});
    renderer.Draw(mesh, _sprite->Picture, _material);
    if (isCut) renderer.Pop();
}
