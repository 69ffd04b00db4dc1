/*
 * Measures and typesets a text, answers questions about places in it, and draws it. A layout is
 * measured when it is made; the letters are placed at the first call that needs them, and that
 * result is kept for later calls. Drawing walks the placed glyphs, fetches their images from the
 * atlas and gathers the quads by page, then draws strokes and pictures on top. The kept result and
 * the shared meshes are changed without locks, so calls must not overlap between threads.
 */
#include "engine/Draw/Text.h"

#include "engine/Draw/Text/Typesetter.h"

#include <algorithm>
#include <cmath>
#include <tuple>

namespace {

// A touch this close to a letter of a link, in units of the layout, still counts as a hit.
constexpr float FingerReach = 24;

/// The letters of one text, sorted by the pages of the atlas on which they lie.
class PageMeshes {
public:
    // The reference holds until the next call, which may grow the vector and move the meshes.
    Mesh& For(const std::shared_ptr<Texture>& page) {
        const auto known = std::ranges::find(_meshes.begin(), _meshes.begin() + _count, page, &PageMesh::Page);
        if (known != _meshes.begin() + _count) return known->Quads;
        // Entries behind _count are left from earlier texts and are used again before the vector
        // grows.
        if (_count == static_cast<std::ptrdiff_t>(_meshes.size())) _meshes.emplace_back();
        _meshes[_count].Page = page;
        return _meshes[_count++].Quads;
    }

    /// Draws them, and keeps the memory for the next text.
    void Finish(Renderer& renderer) {
        for (; _count > 0; --_count) {
            PageMesh& mesh = _meshes[_count - 1];
            renderer.Draw(mesh.Quads, mesh.Page);
            // The store outlives the text, so a page left here would be kept in memory without
            // need.
            mesh.Page.reset();
            mesh.Quads.Clear();
        }
    }

private:
    struct PageMesh {
        std::shared_ptr<Texture> Page;
        Mesh Quads;
    };
    std::vector<PageMesh> _meshes;
    std::ptrdiff_t _count = 0;
};

/// A pale shape in place of a missing picture or letter.
void DrawStandIn(Renderer& renderer, const Box& place, Color tint) {
    // Takes the shorter side, so the corners never meet: a box of 10 by 14 gets a radius of 3.
    const float radius = std::min(place.Width(), place.Height()) * 0.3f;
    renderer.Draw(Shape{.Place = place, .Radii = {radius, radius, radius, radius}, .Fill = tint.Faded(0.2f)});
}

// Zero for a place inside the box, otherwise the distance to the nearest point of its edge.
float Distance(const Box& box, Vec2 place) {
    const Vec2 nearest{std::clamp(place.X, box.Min.X, box.Max.X), std::clamp(place.Y, box.Min.Y, box.Max.Y)};
    return (place - nearest).Length();
}

/// Letters stand on whole pixels (sideways on quarters) unless something turns or scales them.
class LetterGrid {
public:
    explicit LetterGrid(const Renderer& renderer) : _renderer(renderer), _density(renderer.Density()) {
        const Affine& place = renderer.Transform();
        // The root of the change in area, so a rotation or a mirrored picture doesn't count as
        // scaling.
        const float scale = std::sqrt(std::abs(place.A * place.D - place.B * place.C));
        // The shift isn't looked at: text that merely moves is still snapped to pixels.
        _isStill = std::abs(place.A - 1) < 1e-4f && std::abs(place.D - 1) < 1e-4f && place.B == 0 && place.C == 0;
        if (_isStill || scale <= 0) return;
        // While something grows, its letters are rasterised again only at a few sizes.
        const float step = std::exp2(std::clamp(std::round(std::log2(scale) * 2) / 2, -1.f, 2.f));
        // Replaces the true scale by the nearest of seven steps between 0.5 and 4, a factor of
        // about 1.41 apart. A scale of 1.1 goes to 1, one of 1.3 to about 1.41.
        _density *= step / scale;
    }

    // The limits don't change how large a letter appears, since Draw stretches the image back to
    // the size of the glyph.
    float SizeInPixels(float size) const { return std::clamp(size * _density, 1.f, GlyphAtlas::LargestSize); }

    /// Moves the pen to a whole pixel and says how many steps the letter itself stands to the right of it.
    int Snap(Vec2& pen) const {
        if (!_isStill) return 0;
        const float x = pen.X;
        pen = _renderer.Snap(pen);
        const auto step = static_cast<int>(std::round((x - pen.X) * _density * GlyphAtlas::Steps));
        if (step >= 0) return step % GlyphAtlas::Steps;
        // The pixel chosen lay to the right of the pen, but images are only shifted rightward.
        // With four steps and a density of 1, a pen at 10.75 that snapped to 11 gives -1; it goes
        // back to 10 and the answer is 3.
        pen.X -= 1 / _density;
        return step + GlyphAtlas::Steps;
    }

private:
    const Renderer& _renderer;
    float _density;
    bool _isStill;
};

}  // namespace

struct TextLayout::Data {
    TextOrder Order;
    // Initialised from Order, which therefore has to be declared first.
    TextExtent Extent = Measure(Order);
    mutable std::unique_ptr<const TypesetText> Placed;

    /// Most texts of a long list are only measured; their letters are placed when they are first needed.
    const TypesetText& Text() const {
        if (!Placed) Placed = std::make_unique<TypesetText>(Typeset(Order));
        return *Placed;
    }

    Box BoxOf(const TypesetText::Character& character) const {
        const TypesetText::Line& line = Text().Lines[character.Line];
        return {{character.Left, line.Bottom}, {character.Right, line.Top}};
    }

    // A run's own tint replaces the colours of the style and the caller but still fades with the
    // alpha of both.
    Color TintOf(int run, Color tint) const {
        const TextLook& look = Text().Runs[run].Look;
        const Color own = look.HasTint ? look.Tint.Faded(tint.A * Order.Style.Tint.A) : Order.Style.Tint * tint;
        return own.Faded(look.Alpha);
    }

    /// One stroke through neighbouring letters of a line that are struck through.
    void DrawStrokes(Renderer& renderer, Vec2 corner, Color tint, int shown) const {
        if (std::ranges::none_of(Text().Runs, [](const auto& run) { return run.Look.IsStruck; })) return;
        const auto& letters = Text().Characters;
        const std::size_t end = shown < 0 ? letters.size() : std::min<std::size_t>(shown, letters.size());
        for (std::size_t first = 0, next = 0; first < end; first = next) {
            float left = letters[first].Left, right = letters[first].Right;
            // Starts at the first letter itself, so at least one is taken and the outer loop moves
            // on. The smallest and largest edges are sought because letters from right to left run
            // backwards.
            for (; next < end && letters[next].Run == letters[first].Run && letters[next].Line == letters[first].Line;
                 ++next) {
                left = std::min(left, letters[next].Left);
                right = std::max(right, letters[next].Right);
            }
            if (!Text().Runs[letters[first].Run].Look.IsStruck) continue;
            const TypesetText::Line& line = Text().Lines[letters[first].Line];
            const float middle = (line.Top + line.Bottom) / 2, half = (line.Top - line.Bottom) * 0.03f;
            renderer.Draw(Shape{.Place = {corner + Vec2{left, middle - half}, corner + Vec2{right, middle + half}},
                                .Fill = TintOf(letters[first].Run, tint)});
        }
    }
};

TextLayout::TextLayout(std::string_view text, const TextStyle& style, const TextFit& fit)
    : _data(new Data{.Order = {std::string(text), style, fit, FontBook::Current()}}) {}

TextLayout::~TextLayout() = default;

Vec2 TextLayout::Size() const {
    return _data->Extent.Size;
}

int TextLayout::LineCount() const {
    return _data->Extent.Lines;
}

int TextLayout::CharacterCount() const {
    return static_cast<int>(_data->Text().Characters.size());
}

// An index outside the text, negative ones included, gives a box without width where the caret
// stands after the last character.
Box TextLayout::CharacterBox(int index) const {
    const auto& characters = _data->Text().Characters;
    if (index >= 0 && index < CharacterCount()) return _data->BoxOf(characters[index]);
    const TypesetText::Line& line = _data->Text().Lines.back();
    // An empty last line has no letter to stand beside. With no characters at all this also keeps
    // back() from being called on an empty list.
    const bool isLineEmpty = line.FirstCharacter == CharacterCount();
    // After a letter of a text from right to left, the caret stands on its left side.
    const float x = isLineEmpty                       ? line.Left
                    : characters.back().IsRightToLeft ? characters.back().Left
                                                      : characters.back().Right;
    return {{x, line.Bottom}, {x, line.Top}};
}

// Gives the caret's index: for letters from 0 to 10 and 10 to 20, an x of 4 gives 0, 6 gives 1 and
// 16 gives 2. Places above or below the text count for the first or last line.
int TextLayout::CharacterAt(Vec2 place) const {
    const auto& [lines, characters] = std::tie(_data->Text().Lines, _data->Text().Characters);
    std::size_t line = 0;
    while (line + 1 < lines.size() && place.Y < lines[line].Bottom)
        ++line;
    const bool isLast = line + 1 == lines.size();
    const int end = isLast ? CharacterCount() : lines[line + 1].FirstCharacter;
    for (int i = lines[line].FirstCharacter; i < end; ++i) {
        if (place.X < (characters[i].Left + characters[i].Right) / 2) return i;
    }
    // The end of an earlier line is also the start of the next one, so the caret stays before the
    // line's last character instead of jumping down.
    return isLast ? end : end - 1;
}

int TextLayout::ByteAt(int index) const {
    if (index < 0 || index >= CharacterCount()) return _data->Text().End;
    return _data->Text().Characters[index].Byte;
}

// The nearest link wins, and the earlier one if two are equally near. The view points into this
// layout and must not outlive it.
std::string_view TextLayout::LinkAt(Vec2 place) const {
    std::string_view link;
    float nearest = FingerReach;
    for (const TypesetText::Character& character : _data->Text().Characters) {
        const std::string& own = _data->Text().Runs[character.Run].Look.Link;
        if (own.empty()) continue;
        const float distance = Distance(_data->BoxOf(character), place);
        if (distance >= nearest) continue;
        nearest = distance;
        link = own;
    }
    return link;
}

// The corner is the upper left one, and the text hangs down from it. A negative shown draws
// everything; otherwise it is the number of characters to draw.
void TextLayout::Draw(Renderer& renderer, Vec2 corner, Color tint, int shown) const {
    const TypesetText& text = _data->Text();
    // Letters may reach a little out of their lines.
    const Box place = Box::At(corner + Vec2{text.Left, -text.Size.Y}, text.Size);
    if (shown == 0 || !renderer.IsVisible(place.Grown(text.Size.Y / static_cast<float>(text.Lines.size())))) return;
    // The loops below stop at the first hidden thing, which relies on glyphs and pictures being in
    // the order of their characters.
    const auto isHidden = [shown](const auto& thing) { return shown >= 0 && thing.Character >= shown; };

    static PageMeshes meshes;
    const LetterGrid grid(renderer);
    for (const TypesetText::Glyph& glyph : text.Glyphs) {
        if (isHidden(glyph)) break;
        const Color colour = _data->TintOf(glyph.Run, tint);
        Vec2 pen = corner + glyph.Pen;
        if (!glyph.Face) {
            DrawStandIn(renderer, Box::At(pen, Vec2{0.5f, 0.7f} * glyph.Size), colour);
            continue;
        }
        const int step = grid.Snap(pen);
        const float size = grid.SizeInPixels(glyph.Size);
        const GlyphAtlas::Image& image = text.Book->Atlas().Find(*glyph.Face, glyph.Id, size, step);
        if (!image.Page) continue;
        // Units for one pixel of the image: a glyph of size 20 rasterised at 40 gives 0.5, so an
        // image 30 pixels wide covers 15 units.
        const float unit = glyph.Size / size;
        const Vec2 page = image.Page->Size();
        const Box uv{{image.Part.Min.X / page.X, image.Part.Min.Y / page.Y},
                     {image.Part.Max.X / page.X, image.Part.Max.Y / page.Y}};
        // A coloured image keeps its own colours and takes just the alpha of the tint.
        meshes.For(image.Page)
            .AddQuad(Box::At(pen + image.Corner * unit, image.Part.Size() * unit), uv,
                     image.IsColoured ? Color::White.WithAlpha(colour.A) : colour);
    }
    // Has to come before the strokes, or the gathered letters would cover them.
    meshes.Finish(renderer);
    _data->DrawStrokes(renderer, corner, tint, shown);

    for (const TypesetText::Picture& picture : text.Pictures) {
        if (isHidden(picture)) break;
        const Color colour = _data->TintOf(picture.Run, tint);
        const Box at{corner + picture.Place.Min, corner + picture.Place.Max};
        if (picture.Image) {
            renderer.DrawSprite(*picture.Image, at, Color::White.WithAlpha(colour.A));
        } else {
            DrawStandIn(renderer, at, colour);
        }
    }
}
