/*
 * Turns RGBA pictures, four bytes a pixel with no gaps between rows, into PNG or JPEG files, and
 * leaves decoding to `PictureReader`. Both encoders run `Pixels::Check` first, because the
 * libraries trust the sides they are told and would read past a vector that is too short.
 */
#include "engine/Core/Error.h"
#include "engine/Draw/Jpeg.h"
#include "engine/Draw/PictureReader.h"
#include "engine/Draw/Texture.h"

#include <algorithm>
#include <cstdlib>
#include <fmt/format.h>
#include <png.h>
#include <stdexcept>

namespace {

struct Png : png_image {
    Png() : png_image{.version = PNG_IMAGE_VERSION} {}
    Png(const Png&) = delete;
    ~Png() { png_image_free(this); }

    // libpng's simplified calls return 0 on failure and leave the reason in `message`.
    void Check(int isDone) const {
        if (!isDone) throw Error(message);
    }
};

// libjpeg wants rows it could write to even when it compresses; it just reads them then, so the
// cast does no harm.
JSAMPROW RowOf(const Pixels& pixels, std::size_t y) {
    return const_cast<JSAMPROW>(pixels.Rgba.data()) + y * pixels.Width * 4;
}

}  // namespace

Pixels Pixels::Blank(int width, int height) {
    return {width, height, std::vector<std::uint8_t>(static_cast<std::size_t>(width) * height * 4)};
}

void Pixels::Check() const {
    // Negative sides count as 0 here, or the conversion would turn them into huge sizes.
    const auto expected = static_cast<std::size_t>(std::max(Width, 0)) * std::max(Height, 0) * 4;
    if (Width >= 0 && Height >= 0 && Rgba.size() == expected) return;
    throw std::invalid_argument(
        fmt::format("A picture of {} × {} pixels needs {} bytes, not {}", Width, Height, expected, Rgba.size()));
}

Pixels Pixels::Decode(std::span<const std::uint8_t> file) {
    return PictureReader(file).ReadAll();
}

std::vector<std::uint8_t> Pixels::EncodePng() const {
    Check();
    Png png;
    png.width = Width;
    png.height = Height;
    png.format = PNG_FORMAT_RGBA;
    // An upper bound for the buffer; the write call replaces it with the number of bytes really
    // used.
    png_alloc_size_t size = PNG_IMAGE_PNG_SIZE_MAX(png);
    const auto file = std::make_unique_for_overwrite<std::uint8_t[]>(size);
    png.Check(png_image_write_to_memory(&png, file.get(), &size, 0, Rgba.data(), 0, nullptr));
    return {file.get(), file.get() + size};
}

std::vector<std::uint8_t> Pixels::EncodeJpeg(int quality) const {
    Check();
    unsigned char* file = nullptr;
    unsigned long size = 0;
    Jpeg<jpeg_compress_struct> jpeg;
    jpeg.Do([&] {
        jpeg_create_compress(&jpeg);
        jpeg_mem_dest(&jpeg, &file, &size);
        jpeg.image_width = Width;
        jpeg.image_height = Height;
        jpeg.input_components = 4;
        jpeg.in_color_space = JCS_EXT_RGBA;
        jpeg_set_defaults(&jpeg);
        jpeg_set_quality(&jpeg, quality, TRUE);
        jpeg_start_compress(&jpeg, TRUE);
        while (jpeg.next_scanline < jpeg.image_height) {
            JSAMPROW row = RowOf(*this, jpeg.next_scanline);
            jpeg_write_scanlines(&jpeg, &row, 1);
        }
        jpeg_finish_compress(&jpeg);
    });
    // `jpeg_mem_dest` allocates with `malloc`, hence `free`, once the bytes are copied.
    const std::unique_ptr<unsigned char, decltype(&std::free)> owned(file, std::free);
    return {file, file + size};
}
