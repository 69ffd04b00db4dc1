#pragma once

#include "engine/Draw/Renderer.h"
#include "engine/Draw/Text/Typeface.h"

#include <cstdint>
#include <memory>
#include <unordered_map>
#include <vector>

/// Pictures of letters, drawn once for each size and kept together on a few textures.
class GlyphAtlas {
public:
    /// A letter may begin at any of these parts of a pixel.
    static constexpr int Steps = 4;
    static constexpr float LargestSize = 256;  ///< larger letters are scaled up from this one

    struct Image {
        std::shared_ptr<Texture> Page;  ///< null when the letter has no pixels
        Box Part;                       ///< in pixels, y downward
        Vec2 Corner;                    ///< from the pen to the bottom left corner, in pixels, y upward
        bool IsColoured = false;
    };

    /// `size` in pixels; `step` is the part of a pixel by which the letter is shifted to the right.
    const Image& Find(Typeface& face, std::uint32_t glyph, float size, int step);

private:
    struct Key {
        const Typeface* Face;
        std::uint32_t Glyph;
        std::uint32_t SizeAndStep;

        friend bool operator==(const Key&, const Key&) = default;
    };
    struct KeyHash {
        std::size_t operator()(const Key& key) const;
    };
    struct Entry {
        Image Look;
        int Page = -1;
    };
    /// Filled in rows from the top.
    struct Page {
        std::shared_ptr<Texture> Picture;
        int X = 0;
        int Y = 0;
        int RowHeight = 0;
        std::uint64_t LastUse = 0;

        bool Reserve(int width, int height, int& x, int& y);
    };

    Entry Draw(Typeface& face, std::uint32_t glyph, float size, int step);
    void Store(Entry& entry, const Pixels& pixels);
    int MakeRoom();

    std::unordered_map<Key, Entry, KeyHash> _entries;
    std::vector<Page> _pages;
    std::uint64_t _uses = 0;
    const Renderer* _renderer = nullptr;
};
