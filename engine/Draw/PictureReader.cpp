/*
 * Decodes PNG and JPEG data into rows of four bytes per pixel. The constructor picks a Format by
 * the first bytes of the file, and that format reads the header and sets the size. Each Read then
 * goes on where the last one stopped, so callers may not ask for more rows in total than the
 * height. Library errors arrive as long jumps, become exceptions in the `Do` methods and get the
 * picture's kind added by NameDamage.
 */
#include "engine/Draw/PictureReader.h"

#include "engine/Core/Error.h"
#include "engine/Draw/Jpeg.h"

#include <algorithm>
#include <fmt/format.h>
#include <png.h>
#include <string_view>

struct PictureReader::Format {
    // The size of the rows delivered, after any halvings. The constructors of the derived classes
    // set it.
    int Width = 0;
    int Height = 0;
    int Halvings = 0;

    virtual ~Format() = default;
    virtual void Read(std::uint8_t* rows, int count) = 0;

    std::size_t RowBytes() const { return static_cast<std::size_t>(Width) * 4; }
};

namespace {

void CheckSize(std::uint64_t width, std::uint64_t height) {
    // A damaged header may claim any size.
    if (width * height > 8192 * 8192) throw Error("it is too large");
}

bool StartsWith(std::span<const std::uint8_t> file, std::initializer_list<std::uint8_t> mark) {
    return file.size() >= mark.size() && std::equal(mark.begin(), mark.end(), file.begin());
}

/// The decoder fills the missing rest of a file with grey and reports success.
bool EndsAsJpeg(std::span<const std::uint8_t> file) {
    // Searches backwards, starting at the last but one byte so that `i + 1` stays inside. Bytes
    // after the end mark do no harm. The file must not be empty.
    for (std::size_t i = file.size() - 1; i-- > 0;) {
        if (file[i] != 0xFF) continue;
        if (file[i + 1] == 0xD9) return true;   // the end
        if (file[i + 1] == 0xDA) return false;  // the start of the last scan
    }
    return false;
}

class JpegFormat : public PictureReader::Format {
public:
    JpegFormat(std::span<const std::uint8_t> file, int halvings) {
        if (!EndsAsJpeg(file)) throw Error("its end is missing");
        // An eighth is the smallest scale used: 5 requested halvings become 3, and a width of 1000
        // becomes 125.
        Halvings = std::min(halvings, 3);
        _jpeg.Do([&] {
            jpeg_create_decompress(&_jpeg);
            jpeg_mem_src(&_jpeg, file.data(), file.size());
            jpeg_read_header(&_jpeg, TRUE);
            _jpeg.out_color_space = JCS_EXT_RGBA;
            // Must follow jpeg_read_header, which sets the defaults for these fields.
            _jpeg.scale_denom = 1 << Halvings;
            jpeg_calc_output_dimensions(&_jpeg);
        });
        // Tests the full size, not the reduced one.
        CheckSize(_jpeg.image_width, _jpeg.image_height);
        Width = static_cast<int>(_jpeg.output_width);
        Height = static_cast<int>(_jpeg.output_height);
    }

    void Read(std::uint8_t* rows, int count) override {
        _jpeg.Do([&] {
            // Decoding starts with the first rows, so a reader that is only asked for its size
            // needs just the header.
            if (_jpeg.output_scanline == 0) jpeg_start_decompress(&_jpeg);
            for (int y = 0; y < count; ++y) {
                JSAMPROW row = rows + y * RowBytes();
                jpeg_read_scanlines(&_jpeg, &row, 1);
            }
        });
    }

private:
    Jpeg<jpeg_decompress_struct> _jpeg;
};

/// The PNG library's reader. Its error handler must not return either.
struct PngCodec {
    // Declared before `Png`, which is given its address and may report an error while it is being
    // created.
    std::string Reason;
    png_structp Png = png_create_read_struct(PNG_LIBPNG_VER_STRING, &Reason, Fail, [](png_structp, const char*) {});
    png_infop Info = png_create_info_struct(Png);

    PngCodec() = default;
    PngCodec(const PngCodec&) = delete;
    ~PngCodec() { png_destroy_read_struct(&Png, &Info, nullptr); }

    /// A failing call is left by a long jump, so the calls may own nothing.
    template <class Calls>
    void Do(Calls calls) {
        // Without a `Png` there is no `Info` either, so this one test covers both.
        if (!Info) throw std::bad_alloc();
        if (setjmp(png_jmpbuf(Png)) == 0) return calls();
        throw Error(Reason);
    }

    static void Fail(png_structp png, const char* reason) {
        *static_cast<std::string*>(png_get_error_ptr(png)) = reason;
        png_longjmp(png, 1);
    }
};

class PngFormat : public PictureReader::Format {
public:
    explicit PngFormat(std::span<const std::uint8_t> file) : _rest(file) {
        const std::string_view bytes(reinterpret_cast<const char*>(file.data()), file.size());
        if (bytes.rfind("IEND") == bytes.npos) throw Error("its end is missing");
        _codec.Do([this] { ReadHeader(_codec.Png, _codec.Info); });
        CheckSize(Width, Height);
    }

    void Read(std::uint8_t* rows, int count) override {
        // Rows of a picture without interlacing go straight to the caller.
        if (_passes == 1) return ReadPasses(rows, count);
        // The rows of an interlaced picture are complete only after the last pass.
        if (_whole.empty()) {
            // The first call decodes the whole picture into memory; this and later calls copy
            // their rows from it.
            _whole.resize(Height * RowBytes());
            ReadPasses(_whole.data(), Height);
        }
        std::copy_n(&_whole[_rowsRead * RowBytes()], count * RowBytes(), rows);
        _rowsRead += count;
    }

private:
    void ReadHeader(png_structp png, png_infop info) {
        // The library keeps the address of `_rest`, and each read shortens the span by what was
        // taken. png_error doesn't return; it jumps back to `Do`.
        png_set_read_fn(png, &_rest, [](png_structp png, png_bytep to, std::size_t count) {
            auto& rest = *static_cast<std::span<const std::uint8_t>*>(png_get_io_ptr(png));
            if (count > rest.size()) png_error(png, "it is cut short");
            std::copy_n(rest.begin(), count, to);
            rest = rest.subspan(count);
        });
        png_set_option(png, PNG_IGNORE_ADLER32, PNG_OPTION_ON);  // each chunk has a checksum of its own
        png_read_info(png, info);
        png_set_alpha_mode(png, PNG_ALPHA_PNG, PNG_DEFAULT_sRGB);
        // These steps turn palettes, grey, 16-bit samples and missing alpha into 8-bit RGBA, the
        // four bytes that RowBytes counts on. They must be set before png_read_update_info applies
        // them.
        png_set_expand(png);
        png_set_scale_16(png);
        png_set_gray_to_rgb(png);
        png_set_add_alpha(png, 0xFF, PNG_FILLER_AFTER);
        _passes = png_set_interlace_handling(png);
        png_read_update_info(png, info);
        Width = static_cast<int>(png_get_image_width(png, info));
        Height = static_cast<int>(png_get_image_height(png, info));
    }

    void ReadPasses(std::uint8_t* rows, int count) {
        _codec.Do([&] {
            // Later passes add pixels to the rows of earlier ones, so all passes need the same
            // buffer.
            for (int pass = 0; pass < _passes; ++pass)
                for (int y = 0; y < count; ++y)
                    png_read_row(_codec.Png, rows + y * RowBytes(), nullptr);
        });
    }

    std::span<const std::uint8_t> _rest;
    PngCodec _codec;
    int _passes = 1;
    std::vector<std::uint8_t> _whole;
    int _rowsRead = 0;
};

// Turns "its end is missing" into "The PNG picture is damaged: its end is missing". Other
// exceptions, such as a lack of memory, pass unchanged.
template <class Work>
void NameDamage(const char* kind, Work work) {
    try {
        work();
    } catch (const Error& error) {
        throw Error(fmt::format("The {} picture is damaged: {}", kind, error.what()));
    }
}

}  // namespace

PictureReader::PictureReader(std::span<const std::uint8_t> file, int halvings) : _kind(IsJpeg(file) ? "JPEG" : "PNG") {
    if (file.empty()) throw Error("The picture is empty");
    if (!IsJpeg(file) && !StartsWith(file, {0x89, 'P', 'N', 'G'})) throw Error("The picture is neither PNG nor JPEG");
    NameDamage(_kind, [&] {
        if (IsJpeg(file)) {
            _format = std::make_unique<JpegFormat>(file, halvings);
        } else {
            _format = std::make_unique<PngFormat>(file);
        }
    });
}

PictureReader::~PictureReader() = default;

int PictureReader::Width() const {
    return _format->Width;
}

int PictureReader::Height() const {
    return _format->Height;
}

int PictureReader::Halvings() const {
    return _format->Halvings;
}

Pixels PictureReader::ReadAll() {
    Pixels pixels = Pixels::Blank(Width(), Height());
    // Asks for the full height, so no rows may have been read before.
    Read(pixels.Rgba.data(), pixels.Height);
    return pixels;
}

void PictureReader::Read(std::uint8_t* rows, int count) {
    // Damage in the pixels shows only here, after the constructor has succeeded, so it is named
    // here too.
    NameDamage(_kind, [&] { _format->Read(rows, count); });
}

bool PictureReader::IsJpeg(std::span<const std::uint8_t> file) {
    return StartsWith(file, {0xFF, 0xD8, 0xFF});
}

void PictureReader::Check(std::span<const std::uint8_t> file) {
    // Three halvings make a JPEG cheaper to test. One row is overwritten again and again, as only
    // the errors matter.
    PictureReader reader(file, 3);
    Pixels row = Pixels::Blank(reader.Width(), 1);
    for (int y = 0; y < reader.Height(); ++y)
        reader.Read(row.Rgba.data(), 1);
}
