#include "engine/Draw/Texture.h"

#include "engine/Draw/Renderer.h"
#include "engine/Draw/RendererData.h"
#include "engine/Draw/TextureData.h"

#include <fmt/format.h>
#include <stdexcept>

namespace {

std::vector<std::uint8_t> Premultiplied(const std::vector<std::uint8_t>& rgba) {
    std::vector<std::uint8_t> result(rgba.size());
    for (std::size_t i = 0; i < rgba.size(); i += 4) {
        const unsigned alpha = rgba[i + 3];
        for (std::size_t c = 0; c < 3; ++c)
            result[i + c] = static_cast<std::uint8_t>((rgba[i + c] * alpha + 127) / 255);
        result[i + 3] = rgba[i + 3];
    }
    return result;
}

GLenum ToGl(Wrap wrap) {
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

}  // namespace

Texture::Data::Data(int width, int height, Wrap wrap) : Width(width), Height(height), Edges(wrap) {}

Texture::Data::~Data() {
    if (IsAlive()) glDeleteTextures(1, &Name);
}

void Texture::Data::Create(std::shared_ptr<void> device, const std::uint8_t* premultiplied) {
    if (Width <= 0 || Height <= 0) return;
    GLint most = 0;
    glGetIntegerv(GL_MAX_TEXTURE_SIZE, &most);
    if (Width > most || Height > most) {
        throw std::runtime_error(
            fmt::format("A picture of {} × {} pixels is larger than the {} this device can draw", Width, Height, most));
    }
    Device = device;
    glGenTextures(1, &Name);
    glActiveTexture(GL_TEXTURE0);
    glBindTexture(GL_TEXTURE_2D, Name);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, Width, Height, 0, GL_RGBA, GL_UNSIGNED_BYTE, premultiplied);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, static_cast<GLint>(ToGl(Edges)));
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, static_cast<GLint>(ToGl(Edges)));
}

void Texture::Data::Bind() {
    glBindTexture(GL_TEXTURE_2D, Name);
    if (!IsSmall || HasLevels || IsAtlas) return;
    HasLevels = true;
    glGenerateMipmap(GL_TEXTURE_2D);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR_MIPMAP_LINEAR);
}

Texture::Texture(const Pixels& pixels, Wrap wrap) : _data(std::make_unique<Data>(pixels.Width, pixels.Height, wrap)) {
    pixels.Check();
    if (const Renderer* renderer = Renderer::Current()) {
        _data->Create(renderer->_data->Device, Premultiplied(pixels.Rgba).data());
    }
}

Texture::Texture(std::unique_ptr<Data> data) : _data(std::move(data)) {}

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
    part.Check();
    if (x < 0 || y < 0 || x + part.Width > Width() || y + part.Height > Height()) {
        throw std::out_of_range(fmt::format("A part of {} × {} pixels at ({}, {}) doesn't fit a picture of {} × {}",
                                            part.Width, part.Height, x, y, Width(), Height()));
    }
    if (!_data->IsAlive() || part.Rgba.empty()) return;
    glActiveTexture(GL_TEXTURE0);
    glBindTexture(GL_TEXTURE_2D, _data->Name);
    glTexSubImage2D(GL_TEXTURE_2D, 0, x, y, part.Width, part.Height, GL_RGBA, GL_UNSIGNED_BYTE,
                    Premultiplied(part.Rgba).data());
    _data->IsAtlas = true;
    if (!_data->HasLevels) return;
    _data->HasLevels = false;
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
}

Pixels Texture::Read() const {
    Pixels pixels = Pixels::Blank(Width(), Height());
    if (!_data->IsAlive()) return pixels;
    GLuint framebuffer = 0;
    glGenFramebuffers(1, &framebuffer);
    glBindFramebuffer(GL_FRAMEBUFFER, framebuffer);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, _data->Name, 0);
    glReadPixels(0, 0, Width(), Height(), GL_RGBA, GL_UNSIGNED_BYTE, pixels.Rgba.data());
    glDeleteFramebuffers(1, &framebuffer);
    for (std::size_t i = 0; i < pixels.Rgba.size(); i += 4) {
        const unsigned alpha = pixels.Rgba[i + 3];
        if (alpha == 0 || alpha == 255) continue;
        for (std::size_t c = 0; c < 3; ++c) {
            pixels.Rgba[i + c] =
                static_cast<std::uint8_t>(std::min(255u, (pixels.Rgba[i + c] * 255 + alpha / 2) / alpha));
        }
    }
    return pixels;
}

Box Sprite::Uv() const {
    if (!Picture || Picture->Width() <= 0 || Picture->Height() <= 0) return {{0, 0}, {1, 1}};
    const Vec2 size = Picture->Size();
    return {{Part.Min.X / size.X, Part.Min.Y / size.Y}, {Part.Max.X / size.X, Part.Max.Y / size.Y}};
}
