#include "engine/Draw/Texture.h"

#include <SDL_image.h>
#include <algorithm>
#include <cstring>
#include <fmt/format.h>
#include <stdexcept>

namespace {

struct FreeSurface {
    void operator()(SDL_Surface* surface) const { SDL_FreeSurface(surface); }
};
using Surface = std::unique_ptr<SDL_Surface, FreeSurface>;

/// Lets SDL write into a growing vector. PNG and JPEG are written from front to back.
struct VectorWriter {
    std::vector<std::uint8_t> Bytes;
    SDL_RWops* Stream = SDL_AllocRW();

    VectorWriter() {
        if (!Stream) throw std::bad_alloc();
        Stream->type = SDL_RWOPS_UNKNOWN;
        Stream->hidden.unknown.data1 = this;
        Stream->size = [](SDL_RWops* s) { return static_cast<Sint64>(Of(s).Bytes.size()); };
        Stream->seek = [](SDL_RWops* s, Sint64 by, int from) {
            const auto end = static_cast<Sint64>(Of(s).Bytes.size());
            return by == 0 && from != RW_SEEK_SET ? end : Sint64{SDL_SetError("Written from front to back only")};
        };
        Stream->read = [](SDL_RWops*, void*, std::size_t, std::size_t) { return std::size_t{0}; };
        Stream->write = [](SDL_RWops* s, const void* from, std::size_t size, std::size_t count) {
            const auto* bytes = static_cast<const std::uint8_t*>(from);
            Of(s).Bytes.insert(Of(s).Bytes.end(), bytes, bytes + size * count);
            return count;
        };
        Stream->close = [](SDL_RWops*) { return 0; };
    }
    ~VectorWriter() { SDL_FreeRW(Stream); }
    VectorWriter(const VectorWriter&) = delete;
    VectorWriter& operator=(const VectorWriter&) = delete;

private:
    static VectorWriter& Of(SDL_RWops* s) { return *static_cast<VectorWriter*>(s->hidden.unknown.data1); }
};

Surface Wrapped(const Pixels& pixels) {
    pixels.Check();
    // SDL doesn't write to the pixels of a surface that is only saved.
    Surface surface(SDL_CreateRGBSurfaceWithFormatFrom(const_cast<std::uint8_t*>(pixels.Rgba.data()), pixels.Width,
                                                       pixels.Height, 32, pixels.Width * 4, SDL_PIXELFORMAT_RGBA32));
    if (!surface) throw std::runtime_error(fmt::format("The picture can't be encoded: {}", SDL_GetError()));
    return surface;
}

bool StartsWith(std::span<const std::uint8_t> file, std::initializer_list<std::uint8_t> mark) {
    return file.size() >= mark.size() && std::equal(mark.begin(), mark.end(), file.begin());
}

/// The decoder fills the rest of a picture that was cut off with grey and calls that a success.
bool EndsAsJpeg(std::span<const std::uint8_t> file) {
    for (std::size_t i = file.size() - 1; i-- > 0;) {
        if (file[i] != 0xFF) continue;
        if (file[i + 1] == 0xD9) return true;   // the end
        if (file[i + 1] == 0xDA) return false;  // the start of the last scan
    }
    return false;
}

}  // namespace

Pixels Pixels::Blank(int width, int height) {
    return {width, height, std::vector<std::uint8_t>(static_cast<std::size_t>(width) * height * 4)};
}

void Pixels::Check() const {
    const auto expected = static_cast<std::size_t>(std::max(Width, 0)) * std::max(Height, 0) * 4;
    if (Width >= 0 && Height >= 0 && Rgba.size() == expected) return;
    throw std::invalid_argument(
        fmt::format("A picture of {} × {} pixels needs {} bytes, not {}", Width, Height, expected, Rgba.size()));
}

Pixels Pixels::Decode(std::span<const std::uint8_t> file) {
    if (file.empty()) throw std::runtime_error("The picture is empty");
    const bool isPng = StartsWith(file, {0x89, 'P', 'N', 'G'});
    const bool isJpeg = StartsWith(file, {0xFF, 0xD8, 0xFF});
    if (!isPng && !isJpeg) throw std::runtime_error("The picture is neither PNG nor JPEG");
    if (isJpeg && !EndsAsJpeg(file)) throw std::runtime_error("The JPEG picture is damaged: its end is missing");
    SDL_RWops* stream = SDL_RWFromConstMem(file.data(), static_cast<int>(file.size()));
    if (!stream) throw std::runtime_error(fmt::format("The picture can't be read: {}", SDL_GetError()));
    SDL_ClearError();
    const Surface loaded(isPng ? IMG_LoadPNG_RW(stream) : IMG_LoadJPG_RW(stream));
    SDL_RWclose(stream);
    if (!loaded) {
        throw std::runtime_error(fmt::format("The {} picture is damaged: {}", isPng ? "PNG" : "JPEG", SDL_GetError()));
    }

    // Palettes and transparent colours need a surface of their own first; a photo is spared that copy.
    const bool isPlain = !loaded->format->palette && !SDL_HasColorKey(loaded.get());
    const Surface converted(isPlain ? nullptr : SDL_ConvertSurfaceFormat(loaded.get(), SDL_PIXELFORMAT_RGBA32, 0));
    const SDL_Surface* surface = isPlain ? loaded.get() : converted.get();
    Pixels pixels = Blank(loaded->w, loaded->h);
    if (!surface || SDL_ConvertPixels(surface->w, surface->h, surface->format->format, surface->pixels, surface->pitch,
                                      SDL_PIXELFORMAT_RGBA32, pixels.Rgba.data(), surface->w * 4) != 0)
        throw std::runtime_error(fmt::format("The picture can't be converted: {}", SDL_GetError()));
    return pixels;
}

std::vector<std::uint8_t> Pixels::EncodePng() const {
    const Surface surface = Wrapped(*this);
    VectorWriter writer;
    if (IMG_SavePNG_RW(surface.get(), writer.Stream, 0) != 0) {
        throw std::runtime_error(fmt::format("The picture can't be written as PNG: {}", SDL_GetError()));
    }
    return std::move(writer.Bytes);
}

std::vector<std::uint8_t> Pixels::EncodeJpeg(int quality) const {
    const Surface surface = Wrapped(*this);
    VectorWriter writer;
    if (IMG_SaveJPG_RW(surface.get(), writer.Stream, 0, quality) != 0) {
        throw std::runtime_error(fmt::format("The picture can't be written as JPEG: {}", SDL_GetError()));
    }
    return std::move(writer.Bytes);
}
