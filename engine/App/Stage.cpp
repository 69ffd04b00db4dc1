/*
 * Maps a window of any shape to a column 1080 units wide. The constructor settles the scale and
 * the column's place in pixels once, and the other methods derive from these the canvas's size,
 * the way from a touch to canvas units, and the drawing. `Draw` takes the shortest way that fits:
 * the bare canvas, a shifted one, or two masked passes when a notch lowers the top.
 */
#include "engine/App/Stage.h"

#include "engine/Core/Error.h"
#include "engine/Ui/Canvas.h"

#include <cmath>

static constexpr Vec2 Shortest{1080, 1920};
static constexpr float Tolerance = 40;  // a little less height looks better than two thin stripes
static constexpr float SystemBar = 96;
static constexpr float HomeBar = 48;
static constexpr float Notch = 132;

Stage::Stage(Vec2 pixels, bool hasNotch) : _pixels{std::max(pixels.X, 2.f), std::max(pixels.Y, 2.f)} {
    // A window of 720x1280 is 1920 units high and filled completely. One of 1536x2048 is only
    // 1440, so the column becomes 2048 * 1080 / 1920 = 1152 pixels wide and begins at pixel 192.
    const bool isPhone = _pixels.Y / _pixels.X * Shortest.X >= Shortest.Y - Tolerance;
    const float width = isPhone ? _pixels.X : std::floor(_pixels.Y * Shortest.X / Shortest.Y);
    _unit = width / Shortest.X;
    const float gap = hasNotch ? std::round((Notch - SystemBar) * _unit) : 0;
    _place = Box::At({std::floor((_pixels.X - width) / 2), 0}, {width, _pixels.Y - gap});
}

Vec2 Stage::ReadPhone(const std::string& size) {
    int width = 0, height = 0;
    if (std::sscanf(size.c_str(), "%dx%d", &width, &height) != 2 || std::min(width, height) < 200 ||
        std::max(width, height) > 8000)
        throw Error("a phone is named by its pixels, like 1080x2400");
    return {static_cast<float>(width), static_cast<float>(height)};
}

void Stage::Fit(Canvas& canvas) const {
    canvas.Fit(_place.Size(), {{0, HomeBar * _unit}, {_place.Width(), _place.Height() - SystemBar * _unit}},
               _place.Width() < _pixels.X);
}

Vec2 Stage::ToCanvas(Vec2 part) const {
    // `part` counts from the top, the canvas from the bottom. The result may lie outside the
    // canvas; `Contains` tells.
    return (Vec2{part.X, 1 - part.Y} * _pixels - _place.Min) / _unit;
}

static void DrawWithin(Renderer& renderer, Canvas& canvas, const Box& window, const Affine& place) {
    renderer.PushMask(window);
    renderer.Push(place);
    canvas.Draw(renderer);
    renderer.Pop();
    renderer.Pop();
}

void Stage::Draw(Renderer& renderer, Canvas* canvas, Color background, const Gradient* surround) const {
    const Vec2 all = _pixels / _unit;
    const Box place{_place.Min / _unit, _place.Max / _unit};
    renderer.Begin(all, _pixels, background);
    if (!canvas) return;
    if (_place.Size() == _pixels) return canvas->Draw(renderer);

    if (surround && _place.Width() < _pixels.X) {
        for (const Box& side : {Box{{0, 0}, {place.Min.X, all.Y}}, Box{{place.Max.X, 0}, all}}) {
            renderer.Draw(Shape{.Place = side, .Colours = surround});
            for (const Color shade : canvas->SideShades())
                renderer.Draw(Shape{.Place = side, .Fill = shade});
        }
    }
    if (_place.Height() == _pixels.Y) return DrawWithin(renderer, *canvas, place, Affine::Move(place.Min));

    const float seam = std::ceil(_place.Max.Y - SystemBar * _unit) / _unit;  // between two rows of pixels
    DrawWithin(renderer, *canvas, {place.Min, {place.Max.X, seam}}, Affine::Move(place.Min));
    // On 1080x2340 with a notch the canvas ends at 2304 and the seam is at 2208, so the top 96
    // units are stretched by 132 / 96 = 1.375. The seam itself stays in place, so both passes meet
    // there.
    const Affine stretch = Affine::Move({place.Min.X, seam}) *
                           Affine::Scale({1, (all.Y - seam) / (place.Max.Y - seam)}) * Affine::Move({0, -seam});
    DrawWithin(renderer, *canvas, {{place.Min.X, seam}, {place.Max.X, all.Y}}, stretch);
}
