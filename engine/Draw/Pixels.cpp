#include "engine/Draw/Texture.h"

#include <algorithm>
#include <csetjmp>
#include <cstdio>
#include <cstdlib>
#include <fmt/format.h>
#include <jpeglib.h>
#include <png.h>
#include <stdexcept>

namespace {

/// A damaged header may claim any size.
constexpr std::uint64_t MostPixels = 8192 * 8192;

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

Pixels MakeRoom(std::uint32_t width, std::uint32_t height) {
    if (std::uint64_t{width} * height > MostPixels) throw std::runtime_error("it is too large");
    return Pixels::Blank(static_cast<int>(width), static_cast<int>(height));
}

struct Png : png_image {
    Png() : png_image{.version = PNG_IMAGE_VERSION} {}
    Png(const Png&) = delete;
    ~Png() { png_image_free(this); }

    void Check(int isDone) const {
        if (!isDone) throw std::runtime_error(message);
    }
};

Pixels DecodePng(std::span<const std::uint8_t> file) {
    Png png;
    png.Check(png_image_begin_read_from_memory(&png, file.data(), file.size()));
    png.format = PNG_FORMAT_RGBA;
    png.flags |= PNG_IMAGE_FLAG_16BIT_sRGB;
    Pixels pixels = MakeRoom(png.width, png.height);
    png.Check(png_image_finish_read(&png, nullptr, pixels.Rgba.data(), 0, nullptr));
    return pixels;
}

/// The library's reader or writer. It reports an error by not returning, and no exception may pass through it.
template <class Codec>
struct Jpeg : Codec {
    Jpeg() : Codec{} {
        this->err = jpeg_std_error(&_errors);
        this->client_data = &_wayOut;
        _errors.output_message = [](j_common_ptr) {};
        _errors.error_exit = [](j_common_ptr codec) {
            std::longjmp(*static_cast<std::jmp_buf*>(codec->client_data), 1);
        };
    }
    Jpeg(const Jpeg&) = delete;
    ~Jpeg() { jpeg_destroy(Common()); }

    /// The calls are left by a jump when they fail, so they may own nothing.
    template <class Calls>
    void Do(Calls calls) {
        if (setjmp(_wayOut) == 0) return calls();
        char reason[JMSG_LENGTH_MAX];
        _errors.format_message(Common(), reason);
        throw std::runtime_error(reason);
    }

private:
    j_common_ptr Common() { return reinterpret_cast<j_common_ptr>(static_cast<Codec*>(this)); }

    jpeg_error_mgr _errors;
    std::jmp_buf _wayOut;
};

JSAMPROW RowOf(const Pixels& pixels, std::size_t y) {
    return const_cast<JSAMPROW>(pixels.Rgba.data()) + y * pixels.Width * 4;
}

Pixels DecodeJpeg(std::span<const std::uint8_t> file) {
    if (!EndsAsJpeg(file)) throw std::runtime_error("its end is missing");
    Jpeg<jpeg_decompress_struct> jpeg;
    jpeg.Do([&] {
        jpeg_create_decompress(&jpeg);
        jpeg_mem_src(&jpeg, file.data(), file.size());
        jpeg_read_header(&jpeg, TRUE);
    });
    jpeg.out_color_space = JCS_EXT_RGBA;
    Pixels pixels = MakeRoom(jpeg.image_width, jpeg.image_height);
    jpeg.Do([&] {
        jpeg_start_decompress(&jpeg);
        while (jpeg.output_scanline < jpeg.output_height) {
            JSAMPROW row = RowOf(pixels, jpeg.output_scanline);
            jpeg_read_scanlines(&jpeg, &row, 1);
        }
    });
    return pixels;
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
    try {
        return isPng ? DecodePng(file) : DecodeJpeg(file);
    } catch (const std::runtime_error& error) {
        throw std::runtime_error(fmt::format("The {} picture is damaged: {}", isPng ? "PNG" : "JPEG", error.what()));
    }
}

std::vector<std::uint8_t> Pixels::EncodePng() const {
    Check();
    Png png;
    png.width = Width;
    png.height = Height;
    png.format = PNG_FORMAT_RGBA;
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
    const std::unique_ptr<unsigned char, decltype(&std::free)> owned(file, std::free);
    return {file, file + size};
}
