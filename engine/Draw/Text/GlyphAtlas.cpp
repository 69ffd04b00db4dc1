/*
 * Draws letters with FreeType and packs them onto a few textures, from which they can be drawn
 * again and again. `Find` looks for a letter by face, glyph, size and step; if it is new, `Draw`
 * makes its pixels and `Store` finds them a place, asking `MakeRoom` for an empty page when no
 * page has space. Each use stamps the letter's page, and the page with the oldest stamp gives way
 * once the limit is reached. Pages and entries belong to one renderer and are dropped together
 * when it changes.
 */
#include "engine/Draw/Text/GlyphAtlas.h"

#include <ft2build.h>
#include FT_FREETYPE_H
#include FT_OUTLINE_H

#include <algorithm>
#include <cmath>
#include <cstring>

namespace {

constexpr int PageSize = 1024;
// At four bytes a pixel a page takes 4 MB, so the atlas itself holds at most 24 MB; replaced pages
// that are still in use elsewhere come on top.
constexpr std::size_t MostPages = 6;
constexpr int Padding = 1;  // so that neighbours stay invisible when a letter is drawn between pixels

/// How much of each source pixel goes into one pixel of a smaller or shifted row.
struct Share {
    int First;
    std::vector<float> Parts;
};

// Result pixel i covers the source from (i - sourceStart) / scale to (i + 1 - sourceStart) /
// scale. At scale 0.5 and start 0, pixel 1 covers source pixels 2 and 3 with 0.5 each. At start
// 0.5, pixel 0 reaches from -1 to 1 and gets only 0.5 of source pixel 0, which makes a soft edge.
std::vector<Share> Shares(int sourceLength, float sourceStart, float scale, int length) {
    std::vector<Share> shares;
    for (int i = 0; i < length; ++i) {
        const float from = (static_cast<float>(i) - sourceStart) / scale;
        const float to = (static_cast<float>(i + 1) - sourceStart) / scale;
        Share share{std::clamp(static_cast<int>(std::floor(from)), 0, sourceLength), {}};
        for (int at = share.First; at < sourceLength && static_cast<float>(at) < to; ++at) {
            const float covered = std::min(to, static_cast<float>(at + 1)) - std::max(from, static_cast<float>(at));
            // Multiplying by the scale makes the parts of a fully covered pixel add up to 1.
            share.Parts.push_back(std::max(covered, 0.f) * scale);
        }
        shares.push_back(std::move(share));
    }
    return shares;
}

/// Shrinks a colour bitmap; `left` and `top` say where its corner lies in the result.
Pixels Shrunk(const FT_Bitmap& bitmap, float left, float top, float scale, int width, int height) {
    // A pixel's weight is its row part times its column part, so each direction is worked out only
    // once.
    const std::vector<Share> columns = Shares(static_cast<int>(bitmap.width), left, scale, width);
    const std::vector<Share> rows = Shares(static_cast<int>(bitmap.rows), top, scale, height);
    Pixels result = Pixels::Blank(width, height);
    for (int y = 0; y < height; ++y) {
        for (int x = 0; x < width; ++x) {
            float sum[4]{};  // blue, green, red, alpha; premultiplied
            for (std::size_t j = 0; j < rows[y].Parts.size(); ++j) {
                const std::uint8_t* const row =
                    bitmap.buffer + (rows[y].First + static_cast<int>(j)) * bitmap.pitch + columns[x].First * 4;
                for (std::size_t i = 0; i < columns[x].Parts.size(); ++i) {
                    const float part = rows[y].Parts[j] * columns[x].Parts[i];
                    for (int c = 0; c < 4; ++c)
                        sum[c] += part * row[i * 4 + c];
                }
            }
            std::uint8_t* const pixel = &result.Rgba[(static_cast<std::size_t>(y) * width + x) * 4];
            const float alpha = sum[3] / 255;
            // FreeType's colours are premultiplied and run blue, green, red; the result is red,
            // green, blue and not premultiplied. A red sum of 40 with an alpha sum of 102 becomes
            // 40 / 0.4 = 100. Where alpha is 0 there is nothing to divide by, and the colour stays
            // blank.
            for (int c = 0; c < 3 && alpha > 0; ++c) {
                pixel[c] = static_cast<std::uint8_t>(std::min(sum[2 - c] / alpha + 0.5f, 255.f));
            }
            pixel[3] = static_cast<std::uint8_t>(std::min(sum[3] + 0.5f, 255.f));
        }
    }
    return result;
}

// The corner is the bottom left one, counted from the pen with y upward. The functions below
// return an empty drawing when FreeType fails or the glyph has another format.
struct Drawing {
    Pixels Picture;
    Vec2 Corner;
};

Drawing DrawOutline(FT_Face face, std::uint32_t glyph, float size, int step) {
    // FreeType counts in 64ths of a point, and at 72 dpi a point is a pixel: size 20.5 becomes
    // 1312.
    FT_Set_Char_Size(face, 0, std::lround(size * 64), 72, 72);
    if (FT_Load_Glyph(face, glyph, FT_LOAD_NO_HINTING | FT_LOAD_NO_BITMAP) != 0) return {};
    if (face->glyph->format != FT_GLYPH_FORMAT_OUTLINE) return {};
    // Step 1 moves the outline by 16 64ths, a quarter of a pixel. This has to happen between
    // loading and rendering, as the shift changes how much of each pixel is covered.
    FT_Outline_Translate(&face->glyph->outline, step * 64 / GlyphAtlas::Steps, 0);
    if (FT_Render_Glyph(face->glyph, FT_RENDER_MODE_NORMAL) != 0) return {};

    const FT_Bitmap& bitmap = face->glyph->bitmap;
    const int width = static_cast<int>(bitmap.width);
    const int height = static_cast<int>(bitmap.rows);
    // `bitmap_top` is the height of the upper edge above the baseline: with 15 and 20 rows, the
    // bottom lies at -5.
    Drawing drawing{Pixels::Blank(width, height), Vec2(static_cast<float>(face->glyph->bitmap_left),
                                                       static_cast<float>(face->glyph->bitmap_top - height))};
    std::uint8_t* pixel = drawing.Picture.Rgba.data();
    for (int y = 0; y < height; ++y) {
        for (int x = 0; x < width; ++x, pixel += 4) {
            // Coverage goes into alpha alone. Transparent pixels are white too, so blending
            // between pixels brings in no dark rim.
            pixel[0] = pixel[1] = pixel[2] = 255;
            pixel[3] = bitmap.buffer[y * bitmap.pitch + x];
        }
    }
    return drawing;
}

Drawing DrawColoured(FT_Face face, std::uint32_t glyph, float size, int step) {
    // Bitmap fonts come only in fixed sizes; the first is taken and scaled: 128 pixels per em
    // drawn at size 32 gives 0.25.
    if (FT_HAS_FIXED_SIZES(face)) FT_Select_Size(face, 0);
    if (FT_Load_Glyph(face, glyph, FT_LOAD_COLOR) != 0) return {};
    const FT_Bitmap& bitmap = face->glyph->bitmap;
    if (bitmap.pixel_mode != FT_PIXEL_MODE_BGRA) return {};

    const float scale = size / static_cast<float>(face->size->metrics.y_ppem);
    const float left =
        static_cast<float>(face->glyph->bitmap_left) * scale + static_cast<float>(step) / GlyphAtlas::Steps;
    const float top = static_cast<float>(face->glyph->bitmap_top) * scale;
    // The edges are widened to whole pixels. A left edge at 2.25 and a scaled width of 25 end at
    // 27.25, so columns 2 to 27 are needed, 26 in all; `Shrunk` then gets the remaining 0.25 as
    // its offset.
    const float firstColumn = std::floor(left);
    const float firstRow = std::ceil(top);
    const int width = static_cast<int>(std::ceil(left + static_cast<float>(bitmap.width) * scale) - firstColumn);
    const int height = static_cast<int>(firstRow - std::floor(top - static_cast<float>(bitmap.rows) * scale));
    return {Shrunk(bitmap, left - firstColumn, firstRow - top, scale, width, height),
            {firstColumn, firstRow - static_cast<float>(height)}};
}

/// The device clears it, which saves copying four megabytes of zeroes twice.
std::shared_ptr<Texture> MakeClearPage() {
    Renderer* renderer = Renderer::Current();
    if (!renderer) return std::make_shared<Texture>(Pixels::Blank(PageSize, PageSize));
    return renderer->DrawToTexture(PageSize, PageSize, {PageSize, PageSize}, [] {});
}

}  // namespace

std::size_t GlyphAtlas::KeyHash::operator()(const Key& key) const {
    std::uint64_t hash =
        reinterpret_cast<std::uintptr_t>(key.Face) ^ static_cast<std::uint64_t>(key.Glyph) << 32 ^ key.SizeAndStep;
    // The product carries low bits upward and the last shift brings high ones down again, so every
    // part of the key affects the low bits.
    hash *= 0x9E3779B97F4A7C15;
    return hash ^ hash >> 32;
}

// Letters stand side by side until the row is full, and the tallest decides where the next row
// begins. After one of 600, one of 500 would end at 1100 and starts a new row. `x` and `y` are set
// only on success, but a failed call may already have closed the row.
bool GlyphAtlas::Page::Reserve(int width, int height, int& x, int& y) {
    if (X + width > PageSize) {
        Y += RowHeight;
        X = RowHeight = 0;
    }
    if (Y + height > PageSize || width > PageSize) return false;
    x = X;
    y = Y;
    X += width;
    RowHeight = std::max(RowHeight, height);
    return true;
}

const GlyphAtlas::Image& GlyphAtlas::Find(Typeface& face, std::uint32_t glyph, float size, int step) {
    // Entries name their page by index, so neither list may outlive the other.
    if (_renderer != Renderer::Current()) {
        _entries.clear();
        _pages.clear();
        _renderer = Renderer::Current();
    }
    // `step` must stay below `Steps`, or it would run into the next size: size 20.25 with step 3
    // gives 1296 * 4 + 3 = 5187.
    const auto sizeAndStep =
        static_cast<std::uint32_t>(std::lround(size * 64)) * Steps + static_cast<std::uint32_t>(step);
    const Key key{&face, glyph, sizeAndStep};
    auto known = _entries.find(key);
    // `Draw` may erase entries to free a page, so the new one is inserted only afterwards. Letters
    // without pixels are stored too, with page -1, and are not drawn again. The returned reference
    // is good until the next call, which may erase it.
    if (known == _entries.end()) known = _entries.emplace(key, Draw(face, glyph, size, step)).first;
    Entry& entry = known->second;
    if (entry.Page >= 0) _pages[entry.Page].LastUse = ++_uses;
    return entry.Look;
}

GlyphAtlas::Entry GlyphAtlas::Draw(Typeface& face, std::uint32_t glyph, float size, int step) {
    Entry entry;
    const FT_Face drawing = face.ForDrawing();
    if (!drawing) return entry;
    entry.Look.IsColoured = face.IsColoured();
    const Drawing drawn =
        entry.Look.IsColoured ? DrawColoured(drawing, glyph, size, step) : DrawOutline(drawing, glyph, size, step);
    if (drawn.Picture.Width == 0 || drawn.Picture.Height == 0) return entry;
    entry.Look.Corner = drawn.Corner;
    Store(entry, drawn.Picture);
    return entry;
}

void GlyphAtlas::Store(Entry& entry, const Pixels& pixels) {
    const int width = pixels.Width + 2 * Padding;
    const int height = pixels.Height + 2 * Padding;
    // Larger than a page: the entry keeps its null texture, like a letter without pixels.
    if (width > PageSize || height > PageSize) return;
    int x = 0;
    int y = 0;
    // The search itself reserves the space, in the first page that has room.
    const auto open = std::ranges::find_if(_pages, [&](Page& page) { return page.Reserve(width, height, x, y); });
    entry.Page = static_cast<int>(open - _pages.begin());
    if (open == _pages.end()) {
        entry.Page = MakeRoom();
        // Cannot fail: the page is empty and the size was checked above.
        _pages[entry.Page].Reserve(width, height, x, y);
    }
    const std::shared_ptr<Texture>& page = _pages[entry.Page].Picture;
    page->Extend(x + Padding, y + Padding, pixels);
    entry.Look.Page = page;
    entry.Look.Part = Box::At({static_cast<float>(x + Padding), static_cast<float>(y + Padding)},
                              {static_cast<float>(pixels.Width), static_cast<float>(pixels.Height)});
}

/// An empty page: a new one, or in place of the one that was unused for longest. Its old picture stays until everything
/// that was drawn with it has reached the screen.
int GlyphAtlas::MakeRoom() {
    std::size_t place = _pages.size();
    if (place < MostPages) {
        _pages.emplace_back();
    } else {
        place = static_cast<std::size_t>(std::ranges::min_element(_pages, {}, &Page::LastUse) - _pages.begin());
        // Must go before the page is reused, or these entries would show parts of other letters.
        std::erase_if(_entries, [place](const auto& entry) { return entry.second.Page == static_cast<int>(place); });
    }
    // Also sets the fill position and the stamp back to 0; `Find` stamps the page right after the
    // letter is stored.
    _pages[place] = {.Picture = MakeClearPage()};
    return static_cast<int>(place);
}
