#pragma once

#include "engine/Draw/Texture.h"

#include <GLES3/gl3.h>

/// What the renderer knows of a texture. Pixels on the device carry premultiplied alpha, the top row first.
struct Texture::Data {
    int Width = 0;
    int Height = 0;
    Wrap Edges = Wrap::Clamp;
    GLuint Name = 0;             ///< 0 when nothing can be drawn
    std::weak_ptr<void> Device;  ///< what made the name; the name means nothing after its end
    bool IsAtlas = false;        ///< changes in parts
    bool IsSmall = false;        ///< has been drawn much smaller than it is
    bool HasLevels = false;      ///< smaller copies exist

    Data(int width, int height, Wrap wrap);
    ~Data();
    Data(const Data&) = delete;
    Data& operator=(const Data&) = delete;

    /// Makes the device's side of it; `premultiplied` may be null.
    void Create(std::shared_ptr<void> device, const std::uint8_t* premultiplied);
    bool IsAlive() const { return Name != 0 && !Device.expired(); }
    /// Binds it to the active unit, with smaller copies when they are needed.
    void Bind();
};
