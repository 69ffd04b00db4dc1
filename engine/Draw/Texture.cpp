/*
 * Gives a picture its device texture in one of two ways. Pixels without a file are premultiplied
 * and uploaded at once, and may later change in parts. A picture with a file keeps the encoded
 * bytes and joins the list behind All(); its texture is made when it is drawn, so its pixels can
 * be freed and decoded again. Both ways share Texture::Data, whose Name is 0 while nothing is on
 * the device.
 */
#include "engine/Draw/Texture.h"

#include "engine/Core/Error.h"
#include "engine/Draw/PictureReader.h"
#include "engine/Draw/Renderer.h"
#include "engine/Draw/RendererData.h"
#include "engine/Draw/TextureData.h"

#include <algorithm>
#include <fmt/format.h>
#include <stdexcept>

// Works on its own copy, so the caller's pixels keep their straight alpha.
static Pixels Premultiplied(Pixels pixels) {
    Premultiply(pixels.Rgba);
    return pixels;
}

static GLenum ToGl(Wrap wrap) {
    switch (wrap) {
        case Wrap::Clamp:
            return GL_CLAMP_TO_EDGE;
        case Wrap::Repeat:
            return GL_REPEAT;
        case Wrap::Mirror:
            return GL_MIRRORED_REPEAT;
    }
    return GL_CLAMP_TO_EDGE;
}

void CheckFitsDevice(int width, int height) {
    GLint most = 0;
    glGetIntegerv(GL_MAX_TEXTURE_SIZE, &most);
    if (width <= most && height <= most) return;
    throw Error(
        fmt::format("A picture of {} × {} pixels is larger than the {} this device can draw", width, height, most));
}

Texture::Data::Data(int width, int height, Wrap wrap) : Width(width), Height(height), Edges(wrap) {}

Texture::Data::~Data() {
    Release();
    // The list holds raw pointers, and only textures with a file are ever in it.
    if (File) std::erase(All(), this);
}

// Clears Waiting too, so pixels that are still wanted must be moved out first, as Show does.
// Halvings stays as it was.
void Texture::Data::Release() {
    // Once the device is gone, its name is gone too, and the same number could belong to a texture
    // of another device.
    if (IsAlive()) glDeleteTextures(1, &Name);
    Name = 0;
    HasLevels = false;
    Waiting = {};
}

// Overwrites Name without deleting the old texture: Show calls Release first, and HalveOnDevice
// deletes the old one afterwards. The new texture stays bound, which later uploads rely on.
void Texture::Data::Create(std::shared_ptr<void> device, const std::uint8_t* premultiplied) {
    if (Width <= 0 || Height <= 0) return;
    CheckFitsDevice(Width, Height);
    Device = device;
    glGenTextures(1, &Name);
    glActiveTexture(GL_TEXTURE0);
    glBindTexture(GL_TEXTURE_2D, Name);
    // Set first, so that the driver reserves room for the smaller copies at once, and doesn't move the picture for them
    // later.
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, IsSmall ? GL_LINEAR_MIPMAP_LINEAR : GL_LINEAR);
    // With Halvings at 2, a picture of 4000 × 3000 gets 1000 × 750 pixels, and the data must have
    // that size. Null only reserves the room.
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, Width >> Halvings, Height >> Halvings, 0, GL_RGBA, GL_UNSIGNED_BYTE,
                 premultiplied);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, static_cast<GLint>(ToGl(Edges)));
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, static_cast<GLint>(ToGl(Edges)));
}

void Texture::Data::Bind() {
    glBindTexture(GL_TEXTURE_2D, Name);
    if (!IsSmall || HasLevels || IsAtlas) return;
    HasLevels = true;
    glGenerateMipmap(GL_TEXTURE_2D);
    // Create chose the plain filter if the picture wasn't small at that time.
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR_MIPMAP_LINEAR);
}

Texture::Texture(const Pixels& pixels, Wrap wrap) : _data(std::make_unique<Data>(pixels.Width, pixels.Height, wrap)) {
    pixels.Check();
    if (const Renderer* renderer = Renderer::Current()) {
        _data->Create(renderer->_data->Device, Premultiplied(pixels).Rgba.data());
    }
}

Texture::Texture(std::span<const std::uint8_t> file, Pixels pixels, Wrap wrap)
    : _data(std::make_unique<Data>(pixels.Width, pixels.Height, wrap)) {
    // Without pixels, a picture is decoded when it is first shown.
    if (!pixels.Rgba.empty()) pixels.Check();
    _data->IsPhoto = PictureReader::IsJpeg(file);
    if (_data->IsPhoto) {
        // Its pixels may have been read at half the size.
        const PictureReader whole(file);
        // If a photo of 4000 pixels across comes with 2000, Width becomes 4000 again; Show finds
        // the one halving from the ratio of the two.
        _data->Width = whole.Width();
        _data->Height = whole.Height();
    }
    if (!Renderer::Current() || Width() <= 0 || Height() <= 0) return;
    CheckFitsDevice(Width(), Height());
    // Shared, so that a worker can go on decoding after the texture is destroyed. The pointer also
    // serves to find the texture in All() again.
    _data->File = std::make_shared<const std::vector<std::uint8_t>>(file.begin(), file.end());
    // Listed before Keep, whose limit on spare memory counts only listed textures.
    Data::All().push_back(_data.get());
    _data->Keep(PremultipliedFrom(file, std::move(pixels)));
}

Texture::Texture(std::unique_ptr<Data> data) : _data(std::move(data)) {}

// Defined here, where Data is a complete type, as the unique_ptr needs it to delete one.
Texture::~Texture() = default;

int Texture::Width() const {
    return _data->Width;
}

int Texture::Height() const {
    return _data->Height;
}

Vec2 Texture::Size() const {
    return {static_cast<float>(_data->Width), static_cast<float>(_data->Height)};
}

void Texture::Update(int x, int y, const Pixels& part) {
    if (_data->IsAlive()) Renderer::Current()->_data->FinishUsesOf(*this);
    Extend(x, y, part);
}

void Texture::Extend(int x, int y, const Pixels& part) {
    // A change would be lost as soon as the pixels were decoded from the file again.
    if (_data->File) throw std::logic_error("A picture that has a file can't be changed");
    part.Check();
    if (x < 0 || y < 0 || x + part.Width > Width() || y + part.Height > Height()) {
        throw std::out_of_range(fmt::format("A part of {} × {} pixels at ({}, {}) doesn't fit a picture of {} × {}",
                                            part.Width, part.Height, x, y, Width(), Height()));
    }
    // Comes after the checks, so a wrong part throws even without a device.
    if (!_data->IsAlive() || part.Rgba.empty()) return;
    glActiveTexture(GL_TEXTURE0);
    glBindTexture(GL_TEXTURE_2D, _data->Name);
    glTexSubImage2D(GL_TEXTURE_2D, 0, x, y, part.Width, part.Height, GL_RGBA, GL_UNSIGNED_BYTE,
                    Premultiplied(part).Rgba.data());
    // From now on Bind makes no smaller copies; those that exist still show the old part, so the
    // filter stops using them below.
    _data->IsAtlas = true;
    if (!_data->HasLevels) return;
    _data->HasLevels = false;
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
}

Pixels Texture::Read() const {
    // Decodes the whole file, so the result has full size even if the device holds a halved
    // picture.
    if (_data->File) return Pixels::Decode(*_data->File);
    Pixels pixels = Pixels::Blank(Width(), Height());
    if (!_data->IsAlive()) return pixels;
    const Reading reading(_data->Name, 0);
    glReadPixels(0, 0, Width(), Height(), GL_RGBA, GL_UNSIGNED_BYTE, pixels.Rgba.data());
    for (std::size_t i = 0; i < pixels.Rgba.size(); i += 4) {
        const unsigned alpha = pixels.Rgba[i + 3];
        if (alpha == 0 || alpha == 255) continue;
        for (std::size_t c = 0; c < 3; ++c) {
            // Undoes the premultiplying with rounding, though not exactly: 200 at alpha 128 was
            // stored as 100 and comes back as 199.
            pixels.Rgba[i + c] =
                static_cast<std::uint8_t>(std::min(255u, (pixels.Rgba[i + c] * 255 + alpha / 2) / alpha));
        }
    }
    return pixels;
}

Box Sprite::Uv() const {
    // The whole square stands in when there is no size to divide by.
    if (!Picture || Picture->Width() <= 0 || Picture->Height() <= 0) return {{0, 0}, {1, 1}};
    const Vec2 size = Picture->Size();
    return {{Part.Min.X / size.X, Part.Min.Y / size.Y}, {Part.Max.X / size.X, Part.Max.Y / size.Y}};
}
