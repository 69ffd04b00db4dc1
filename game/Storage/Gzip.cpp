#include "game/Storage/Gzip.h"

#include <array>
#include <cstdint>
#include <zlib.h>

#include "engine/Core/Error.h"

// Saves are written on the main thread: the quickest level costs a quarter of the usual one's time and a third more space.
static constexpr int kLevel = Z_BEST_SPEED;
static constexpr int kGzipWindow = 15 + 16;

static constexpr std::string_view kLetters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";
static constexpr std::uint32_t kNoLetter = 0xff;
static constexpr auto kValues = [] {
    std::array<std::uint8_t, 256> values{};
    values.fill(kNoLetter);
    for (std::size_t i = 0; i < kLetters.size(); ++i) values[static_cast<std::uint8_t>(kLetters[i])] = i;
    return values;
}();

static std::string ToBase64(std::string_view bytes) {
    std::string text((bytes.size() + 2) / 3 * 4, '=');
    char* out = text.data();
    const auto* in = reinterpret_cast<const std::uint8_t*>(bytes.data());
    std::size_t left = bytes.size();
    for (; left >= 3; left -= 3, in += 3) {
        const std::uint32_t three = in[0] << 16 | in[1] << 8 | in[2];
        for (int shift = 18; shift >= 0; shift -= 6) *out++ = kLetters[three >> shift & 63];
    }
    if (left == 0) return text;
    const std::uint32_t rest = in[0] << 16 | (left == 2 ? in[1] << 8 : 0);
    for (std::size_t i = 0; i <= left; ++i) *out++ = kLetters[rest >> (18 - 6 * i) & 63];
    return text;
}

static std::string FromBase64(std::string_view text) {
    if (text.size() % 4 != 0) throw Error("a Base64 text ends too early");
    while (text.ends_with('=') && text.size() % 4 != 2) text.remove_suffix(1);

    std::string bytes;
    bytes.reserve(text.size() / 4 * 3 + 2);
    for (std::size_t i = 0; i < text.size(); i += 4) {
        const std::size_t letters = std::min<std::size_t>(text.size() - i, 4);
        std::uint32_t three = 0;
        for (std::size_t k = 0; k < letters; ++k) {
            const std::uint32_t value = kValues[static_cast<std::uint8_t>(text[i + k])];
            if (value == kNoLetter) throw Error("a Base64 text has a letter that isn't its own");
            three |= value << (18 - 6 * k);
        }
        for (std::size_t k = 0; k + 1 < letters; ++k) bytes += static_cast<char>(three >> (16 - 8 * k));
    }
    return bytes;
}

std::string Gzip::Compress(std::string_view bytes) {
    z_stream stream{};
    if (deflateInit2(&stream, kLevel, Z_DEFLATED, kGzipWindow, 9, Z_DEFAULT_STRATEGY) != Z_OK)
        throw Error("there is no memory left for packing");
    std::string packed(deflateBound(&stream, bytes.size()), '\0');
    stream.next_in = reinterpret_cast<Bytef*>(const_cast<char*>(bytes.data()));
    stream.avail_in = static_cast<uInt>(bytes.size());
    stream.next_out = reinterpret_cast<Bytef*>(packed.data());
    stream.avail_out = static_cast<uInt>(packed.size());
    const int result = deflate(&stream, Z_FINISH);
    packed.resize(stream.total_out);
    deflateEnd(&stream);
    if (result != Z_STREAM_END) throw Error("packing failed");
    return packed;
}

std::string Gzip::Decompress(std::string_view bytes) {
    z_stream stream{};
    if (inflateInit2(&stream, kGzipWindow) != Z_OK) throw Error("there is no memory left for unpacking");
    std::string unpacked(8 * bytes.size() + 64, '\0');
    stream.next_in = reinterpret_cast<Bytef*>(const_cast<char*>(bytes.data()));
    stream.avail_in = static_cast<uInt>(bytes.size());
    int result = Z_OK;
    while (result == Z_OK) {
        if (stream.total_out == unpacked.size()) unpacked.resize(2 * unpacked.size());
        stream.next_out = reinterpret_cast<Bytef*>(unpacked.data() + stream.total_out);
        stream.avail_out = static_cast<uInt>(unpacked.size() - stream.total_out);
        result = inflate(&stream, Z_NO_FLUSH);
    }
    unpacked.resize(stream.total_out);
    inflateEnd(&stream);
    if (result != Z_STREAM_END) throw Error("a packed stream is damaged or ends too early");
    return unpacked;
}

std::string Gzip::CompressBase64(std::string_view text) { return ToBase64(Compress(text)); }

std::string Gzip::DecompressBase64(std::string_view text) { return Decompress(FromBase64(text)); }
