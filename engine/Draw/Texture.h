#pragma once

#include "engine/Core/Geometry.h"
#include "engine/Core/Task.h"

#include <cstdint>
#include <memory>
#include <span>
#include <string>
#include <vector>

/// A picture in ordinary memory: rows from the top, four bytes a pixel, straight alpha.
struct Pixels {
    int Width = 0;
    int Height = 0;
    std::vector<std::uint8_t> Rgba;

    /// All pixels clear.
    static Pixels Blank(int width, int height);
    /// Throws when there are more or fewer bytes than the size says.
    void Check() const;
    /// PNG or JPEG. Throws an ordinary error with the reason when the bytes hold no picture.
    static Pixels Decode(std::span<const std::uint8_t> file);
    std::vector<std::uint8_t> EncodePng() const;
    std::vector<std::uint8_t> EncodeJpeg(int quality = 90) const;
};

enum class Wrap { Clamp, Repeat, Mirror };

/// A picture that the renderer can draw. Without a renderer (unit tests) it only knows its size.
class Texture {
public:
    explicit Texture(const Pixels& pixels, Wrap wrap = Wrap::Clamp);
    /// A picture that never changes, and the `file` from which its `pixels` were decoded. Holding it costs little more
    /// memory than the file: it keeps pixels only while it is visible or was recently, and only as many as are visible.
    Texture(std::span<const std::uint8_t> file, Pixels pixels, Wrap wrap = Wrap::Clamp);
    ~Texture();
    Texture(const Texture&) = delete;
    Texture& operator=(const Texture&) = delete;

    int Width() const;
    int Height() const;
    Vec2 Size() const;
    /// Replaces a part of the picture; what was drawn before keeps the old one. A picture that changes in parts (an
    /// atlas) is meant to be shown near its own size: it isn't smoothed when drawn much smaller.
    void Update(int x, int y, const Pixels& part);
    /// The same for a part that nothing drawn so far has shown; then the device needn't finish its work first.
    void Extend(int x, int y, const Pixels& part);
    /// Copies the picture back into ordinary memory.
    Pixels Read() const;

    /// For a picture that will be visible soon: if its pixels were freed, they are decoded on another thread now, and
    /// not in the frame that shows it.
    Task<> Prepare() const;
    /// The memory that its pixels take now.
    std::size_t HeldBytes() const;
    /// Frees the pixels of all pictures that aren't visible and have a file.
    static void ReleaseUnseen();

private:
    friend class Renderer;
    struct Data;
    explicit Texture(std::unique_ptr<Data> data);
    std::unique_ptr<Data> _data;
};

/// A named part of a texture, with what stretching needs to know.
struct Sprite {
    std::string Name;
    std::shared_ptr<Texture> Picture;
    Box Part;     ///< in pixels of the texture, y downward
    Vec4 Border;  ///< what is never stretched when sliced: left, bottom, right, top, in pixels
    Vec2 Pivot{0.5f, 0.5f};
    float Density = 1;  ///< pixels for one unit of the canvas: its native size is the part divided by this

    Vec2 Size() const { return Part.Size() / Density; }
    /// The part as texture coordinates.
    Box Uv() const;
};
using SpriteRef = std::shared_ptr<const Sprite>;
