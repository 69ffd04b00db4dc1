#pragma once

#include "engine/Draw/Texture.h"

#include <string>

/// A picture as SVG text, and the file that is made from it.
struct Drawing {
    enum class Format { Jpeg, Png };

    std::string Svg;  // the whole document; its width and height are the size in pixels
    int Width = 0;
    int Height = 0;
    Format As = Format::Jpeg;

    /// The same picture in another size.
    Drawing Scaled(int width) const;
    Pixels Render() const;
    std::string Encode() const;
};
