/*
 * Builds sprite meshes that are stretched, sliced, tiled or partly filled. Each function describes
 * the whole place as a Sheet and adds quads to it, or single corners for a pie. Places have y
 * going up while v goes down, so the top of a place takes the smallest v.
 */
#include "engine/Draw/Patches.h"

#include <numbers>

namespace {

/// A repeated picture is split into no more pieces than this; a larger place gets larger pieces.
constexpr float MostTiles = 100;

/// The sprite stretched over `whole`, of which only parts are added. Every corner has its place in the whole, so that
/// effects go across all parts as over one picture.
struct Sheet {
    Mesh& To;
    Box Whole;
    Box Uv;
    Color Tint;

    // The offset from the lower left corner of the whole, followed by the size of the whole.
    Vec4 ExtraAt(Vec2 at) const { return {at.X - Whole.Min.X, at.Y - Whole.Min.Y, Whole.Width(), Whole.Height()}; }

    void AddPart(const Box& place, const Box& uv) const {
        if (place.IsEmpty()) return;
        To.AddQuad(place, uv, Tint);
        // AddQuad has just appended four vertices; these are the ones that get their place in the
        // whole.
        for (std::size_t i = To.Vertices.size() - 4; i < To.Vertices.size(); ++i) {
            To.Vertices[i].Extra = ExtraAt(To.Vertices[i].Position);
        }
    }

    // Divides by the size of the whole, so that must not be empty. The v ends are swapped because
    // y goes up.
    Vec2 UvAt(Vec2 at) const {
        return {Mix(Uv.Min.X, Uv.Max.X, (at.X - Whole.Min.X) / Whole.Width()),
                Mix(Uv.Max.Y, Uv.Min.Y, (at.Y - Whole.Min.Y) / Whole.Height())};
    }

    std::uint32_t AddCorner(Vec2 at, Color tint) const {
        To.Vertices.push_back({at, UvAt(at), tint, ExtraAt(at)});
        return static_cast<std::uint32_t>(To.Vertices.size() - 1);
    }
};

/// The part of a pie from the top to `amount` of a full turn.
void AddPie(const Sheet& sheet, float amount, float direction) {
    constexpr float turn = 2 * std::numbers::pi_v<float>;
    const Vec2 half = sheet.Whole.Size() / 2;
    const Vec2 middle = sheet.Whole.Centre();
    const auto edgeAt = [&](float angle) {
        // Angle 0 points up. A `direction` of 1 turns to the right from there, and -1 mirrors the
        // pie.
        const Vec2 way{std::sin(angle) * direction, std::cos(angle)};
        // The ray ends at whichever side it meets first. The small minimum avoids dividing by zero
        // when it runs along an axis.
        const float reach =
            std::min(half.X / std::max(std::abs(way.X), 1e-6f), half.Y / std::max(std::abs(way.Y), 1e-6f));
        return middle + way * reach;
    };
    // The angle from the top to the upper corner, 45 degrees for a square. The other corners
    // follow by symmetry.
    const float corner = std::atan2(half.X, half.Y);
    const float end = amount * turn;

    const std::uint32_t centre = sheet.AddCorner(middle, sheet.Tint);
    std::uint32_t last = sheet.AddCorner(edgeAt(0), sheet.Tint);
    const auto add = [&](float angle) {
        const std::uint32_t next = sheet.AddCorner(edgeAt(angle), sheet.Tint);
        for (const std::uint32_t index : {centre, last, next})
            sheet.To.Indices.push_back(index);
        last = next;
    };
    // Without a vertex at each corner passed, a triangle would cut that corner off. Half of a
    // square ends at 180 degrees, so 45 and 135 are added before the end, which makes three
    // triangles.
    for (const float angle : {corner, turn / 2 - corner, turn / 2 + corner, turn - corner}) {
        if (angle < end) add(angle);
    }
    add(end);

    // The two cuts fade over one unit instead of ending in steps.
    for (const auto& [angle, side] : {std::pair{0.f, -1.f}, std::pair{end, 1.f}}) {
        // At right angles to the cut and pointing out of the pie: backwards at the start, onwards
        // at the end. The fade therefore adds to the pie and takes nothing from it.
        const Vec2 aside = Vec2{std::cos(angle) * direction, -std::sin(angle)} * side;
        const Vec2 edge = edgeAt(angle);
        const std::uint32_t first = sheet.AddCorner(middle, sheet.Tint);
        sheet.AddCorner(edge, sheet.Tint);
        sheet.AddCorner(edge + aside, sheet.Tint.Faded(0));
        sheet.AddCorner(middle + aside, sheet.Tint.Faded(0));
        for (const std::uint32_t index : {0, 1, 2, 0, 2, 3})
            sheet.To.Indices.push_back(first + index);
    }
}

}  // namespace

void Patches::AddStretched(Mesh& mesh, const Sprite& sprite, const Box& place, Color tint) {
    Sheet{mesh, place, sprite.Uv(), tint}.AddPart(place, sprite.Uv());
}

void Patches::AddSliced(Mesh& mesh, const Sprite& sprite, const Box& place, Color tint, float borderScale,
                        bool hasMiddle) {
    const auto [left, bottom, right, top] = sprite.Border;
    const Vec2 part = sprite.Part.Size();
    if (place.IsEmpty() || part.X <= 0 || part.Y <= 0) return;
    float scale = borderScale / sprite.Density;
    // One scale serves both axes, so the border keeps its proportions. With borders of 10 and 10
    // in a place 15 wide it is at most 0.75: each side gets 7.5 and the middle column has no
    // width. The small minimum covers sprites without a border.
    scale = std::min(scale, place.Width() / std::max(left + right, 1e-3f));
    scale = std::min(scale, place.Height() / std::max(bottom + top, 1e-3f));

    const Box uv = sprite.Uv();
    // Texture distance per sprite pixel. The cuts in u and v ignore `scale`, as a shrunken border
    // still shows all of its pixels.
    const Vec2 pixel{uv.Width() / part.X, uv.Height() / part.Y};
    const float x[] = {place.Min.X, place.Min.X + left * scale, place.Max.X - right * scale, place.Max.X};
    // Runs from the top down to match `v`, which is why a cell's lower edge is `y[row + 1]`.
    const float y[] = {place.Max.Y, place.Max.Y - top * scale, place.Min.Y + bottom * scale, place.Min.Y};
    const float u[] = {uv.Min.X, uv.Min.X + left * pixel.X, uv.Max.X - right * pixel.X, uv.Max.X};
    const float v[] = {uv.Min.Y, uv.Min.Y + top * pixel.Y, uv.Max.Y - bottom * pixel.Y, uv.Max.Y};
    const Sheet sheet{mesh, place, uv, tint};
    for (int row = 0; row < 3; ++row) {
        for (int column = 0; column < 3; ++column) {
            if (row == 1 && column == 1 && !hasMiddle) continue;
            sheet.AddPart({{x[column], y[row + 1]}, {x[column + 1], y[row]}},
                          {{u[column], v[row]}, {u[column + 1], v[row + 1]}});
        }
    }
}

void Patches::AddTiled(Mesh& mesh, const Sprite& sprite, const Box& place, Color tint) {
    Vec2 tile = sprite.Size();
    if (place.IsEmpty() || tile.X <= 0 || tile.Y <= 0) return;
    // The limit holds for each axis by itself. A tile 4 wide in a place 1000 wide grows to 10.
    tile = {std::max(tile.X, place.Width() / MostTiles), std::max(tile.Y, place.Height() / MostTiles)};
    const Box uv = sprite.Uv();
    const Sheet sheet{mesh, place, uv, tint};
    for (float y = place.Min.Y; y < place.Max.Y; y += tile.Y) {
        for (float x = place.Min.X; x < place.Max.X; x += tile.X) {
            const Box piece = Box::At({x, y}, tile).Cut(place);
            // The last pieces are cut at the right and top, and their texture is cut by the same
            // share instead of being squeezed. Tiles of 40 in a width of 100 leave a piece of 20,
            // which shows the left half of the sprite.
            const Vec2 share{piece.Width() / tile.X, piece.Height() / tile.Y};
            sheet.AddPart(piece,
                          {{uv.Min.X, Mix(uv.Max.Y, uv.Min.Y, share.Y)}, {Mix(uv.Min.X, uv.Max.X, share.X), uv.Max.Y}});
        }
    }
}

void Patches::AddFilled(Mesh& mesh, const Sprite& sprite, const Box& place, Color tint, Fill fill, float amount) {
    amount = Clamp01(amount);
    if (place.IsEmpty() || amount <= 0) return;
    const Sheet sheet{mesh, place, sprite.Uv(), tint};
    Box shown = place;
    switch (fill) {
        case Fill::FromLeft:
            shown.Max.X = Mix(place.Min.X, place.Max.X, amount);
            break;
        case Fill::FromRight:
            shown.Min.X = Mix(place.Max.X, place.Min.X, amount);
            break;
        case Fill::FromBottom:
            shown.Max.Y = Mix(place.Min.Y, place.Max.Y, amount);
            break;
        case Fill::FromTop:
            shown.Min.Y = Mix(place.Max.Y, place.Min.Y, amount);
            break;
        case Fill::Clockwise:
        case Fill::CounterClockwise:
            // A full turn has no cuts to fade, so it leaves the switch and becomes a plain quad.
            if (amount < 1) return AddPie(sheet, amount, fill == Fill::Clockwise ? 1.f : -1.f);
    }
    // Texture places come from the shown part's position in the whole, so the sprite is uncovered
    // rather than squeezed: a quarter from the left shows its left quarter.
    const Vec2 upperLeft = sheet.UvAt({shown.Min.X, shown.Max.Y});
    const Vec2 lowerRight = sheet.UvAt({shown.Max.X, shown.Min.Y});
    sheet.AddPart(shown, {upperLeft, lowerRight});
}
