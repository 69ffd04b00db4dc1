/*
 * Decodes an IVF file held in memory, one frame at a time. The constructor checks the file header
 * and places `_next` at the first frame; Advance decodes the frame there and moves `_next` behind
 * it. Picture converts the decoded image to RGBA only when asked, so skipped frames cost no
 * conversion.
 */
#include "engine/Draw/Film.h"

#include "engine/Core/Error.h"

#include <SDL.h>
#include <cstring>
#include <utility>
#include <vpx/vp8dx.h>
#include <vpx/vpx_decoder.h>

static constexpr std::size_t FileHeaderSize = 32;
static constexpr std::size_t FrameHeaderSize = 12;

struct Film::Decoder {
    Decoder() {
        if (vpx_codec_dec_init(&Codec, vpx_codec_vp8_dx(), nullptr, 0)) throw Error("there is no decoder for films");
    }
    ~Decoder() { vpx_codec_destroy(&Codec); }

    vpx_codec_ctx_t Codec{};
    const vpx_image_t* Image = nullptr;
    std::vector<std::uint8_t> Planes;
};

Film::Film(std::vector<std::uint8_t> file)
    : _file(std::move(file)), _next(FileHeaderSize), _decoder(std::make_unique<Decoder>()) {
    // The size is tested first because the other tests read inside the header. Both numbers must
    // be nonzero: the rate is their quotient, so 30 and 1 give 30 pictures a second.
    if (_file.size() < FileHeaderSize || std::memcmp(_file.data(), "DKIF", 4) || !NumberAt(16) || !NumberAt(20))
        throw Error("this is no film");
    _framesPerSecond = static_cast<double>(NumberAt(16)) / NumberAt(20);
}

Film::~Film() = default;

bool Film::Advance() {
    if (_next == _file.size()) return false;
    const std::size_t start = _next + FrameHeaderSize;
    // The header must fit before its size field is read, and comparing with the bytes left avoids
    // a sum that could overflow.
    if (start > _file.size() || NumberAt(_next) > _file.size() - start) throw Error("the film is cut short");
    const std::uint32_t size = NumberAt(_next);
    _next = start + size;
    // The image belongs to the decoder and is invalid after the next decode, so it is dropped
    // first, even if decoding fails.
    _decoder->Image = nullptr;
    if (vpx_codec_decode(&_decoder->Codec, _file.data() + start, size, nullptr, 0)) throw Error("the film is damaged");
    vpx_codec_iter_t first = nullptr;
    _decoder->Image = vpx_codec_get_frame(&_decoder->Codec, &first);
    return true;
}

const Pixels& Film::Picture() {
    // Taking the image makes a second call return the finished picture. A frame that yields no
    // image leaves the previous picture standing.
    const vpx_image_t* image = std::exchange(_decoder->Image, nullptr);
    if (!image) return _picture;
    const int width = static_cast<int>(image->d_w), height = static_cast<int>(image->d_h);
    // The decoder pads its rows; the converter needs them without gaps.
    std::vector<std::uint8_t>& planes = _decoder->Planes;
    planes.clear();
    for (int plane = 0; plane < 3; ++plane) {
        // Colour planes have half the size, rounded up: a 5 by 3 picture has 3 by 2 samples in
        // each.
        const int across = plane ? (width + 1) / 2 : width, rows = plane ? (height + 1) / 2 : height;
        for (int y = 0; y < rows; ++y) {
            const std::uint8_t* row = image->planes[plane] + y * image->stride[plane];
            planes.insert(planes.end(), row, row + across);
        }
    }
    if (_picture.Width != width || _picture.Height != height) _picture = Pixels::Blank(width, height);
    SDL_ConvertPixels(width, height, SDL_PIXELFORMAT_IYUV, planes.data(), width, SDL_PIXELFORMAT_RGBA32,
                      _picture.Rgba.data(), width * 4);
    return _picture;
}

std::uint32_t Film::NumberAt(std::size_t place) const {
    std::uint32_t number;
    std::memcpy(&number, _file.data() + place, sizeof number);
    return SDL_SwapLE32(number);
}
