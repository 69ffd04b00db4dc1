/*
 * Packs bytes as gzip with libdeflate and can wrap the result in Base64, so that it travels as
 * plain text. CompressBase64 packs first and encodes second; DecompressBase64 goes the opposite
 * way. Both directions of Base64 rest on the one alphabet in Letters. Input that can't be decoded
 * or unpacked raises an Error, and no partial result is returned.
 */
#include "game/Storage/Gzip.h"

#include "engine/Core/Error.h"

#include <algorithm>
#include <array>
#include <cstdint>
#include <cstring>
#include <libdeflate.h>
#include <memory>

static constexpr int Level = 6;                   // the default of most tools
static constexpr std::size_t Longest = 64 << 20;  // the servers accept no more

static constexpr std::string_view Letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";
static constexpr std::uint32_t NoLetter = 0xff;
// The alphabet reversed, built at compile time: 'A' gives 0 and '/' gives 63. Other bytes, '='
// among them, give NoLetter, which no letter can have as its value.
static constexpr auto Values = [] {
    std::array<std::uint8_t, 256> values{};
    values.fill(NoLetter);
    for (std::size_t i = 0; i < Letters.size(); ++i)
        values[static_cast<std::uint8_t>(Letters[i])] = i;
    return values;
}();

static std::string ToBase64(std::string_view bytes) {
    // Rounds up to whole groups of four: 4 bytes need 8 letters. The text starts out full of '=',
    // so the padding is already in place.
    std::string text((bytes.size() + 2) / 3 * 4, '=');
    char* out = text.data();
    const auto* in = reinterpret_cast<const std::uint8_t*>(bytes.data());
    std::size_t left = bytes.size();
    for (; left >= 3; left -= 3, in += 3) {
        // "Man" is 77, 97, 110; cut into four pieces of six bits it gives 19, 22, 5, 46, which is
        // "TWFu".
        const std::uint32_t three = in[0] << 16 | in[1] << 8 | in[2];
        for (int shift = 18; shift >= 0; shift -= 6)
            *out++ = Letters[three >> shift & 63];
    }
    if (left == 0) return text;
    const std::uint32_t rest = in[0] << 16 | (left == 2 ? in[1] << 8 : 0);
    // One byte left over needs two letters and two bytes need three: "M" becomes "TQ==".
    for (std::size_t i = 0; i <= left; ++i)
        *out++ = Letters[rest >> (18 - 6 * i) & 63];
    return text;
}

static std::string FromBase64(std::string_view text) {
    if (text.size() % 4 != 0) throw Error("a Base64 text ends too early");
    // Removes at most two signs, since a group needs at least two letters. A third '=' stays and
    // is refused below as an invalid character.
    while (text.ends_with('=') && text.size() % 4 != 2)
        text.remove_suffix(1);

    std::string bytes;
    bytes.reserve(text.size() / 4 * 3 + 2);
    for (std::size_t i = 0; i < text.size(); i += 4) {
        const std::size_t letters = std::min<std::size_t>(text.size() - i, 4);
        std::uint32_t three = 0;
        for (std::size_t k = 0; k < letters; ++k) {
            const std::uint32_t value = Values[static_cast<std::uint8_t>(text[i + k])];
            if (value == NoLetter) throw Error("a Base64 text has an invalid character");
            three |= value << (18 - 6 * k);
        }
        // A group gives one byte less than it has letters, so a last group "TQ" gives just "M".
        for (std::size_t k = 0; k + 1 < letters; ++k)
            bytes += static_cast<char>(three >> (16 - 8 * k));
    }
    return bytes;
}

std::string Gzip::Compress(std::string_view bytes) {
    const std::unique_ptr<libdeflate_compressor, decltype(&libdeflate_free_compressor)> compressor(
        libdeflate_alloc_compressor(Level), libdeflate_free_compressor);
    if (!compressor) throw Error("there is no memory left for packing");
    // The upper bound for this input size, so the packed stream is sure to fit.
    const std::size_t most = libdeflate_gzip_compress_bound(compressor.get(), bytes.size());
    const auto packed = std::make_unique_for_overwrite<char[]>(most);
    return {packed.get(), libdeflate_gzip_compress(compressor.get(), bytes.data(), bytes.size(), packed.get(), most)};
}

std::string Gzip::Decompress(std::string_view bytes) {
    std::uint32_t claimed = 0;
    // A gzip stream ends with its unpacked length in four bytes. They may lie at any address,
    // hence the copy.
    if (bytes.size() >= sizeof(claimed))
        std::memcpy(&claimed, bytes.data() + bytes.size() - sizeof(claimed), sizeof(claimed));
    const std::unique_ptr<libdeflate_decompressor, decltype(&libdeflate_free_decompressor)> decompressor(
        libdeflate_alloc_decompressor(), libdeflate_free_decompressor);
    if (!decompressor) throw Error("there is no memory left for unpacking");
    // The unpacked length at the end of the stream may be wrong. So the buffer grows only as it fills.
    for (std::size_t room = 16 * bytes.size() + 1024; claimed <= Longest; room *= 4) {
        std::string unpacked(std::min<std::size_t>(room, claimed), '\0');
        // With no place given for the actual length, libdeflate succeeds only if the output fills
        // the buffer exactly.
        const auto result = libdeflate_gzip_decompress(decompressor.get(), bytes.data(), bytes.size(), unpacked.data(),
                                                       unpacked.size(), nullptr);
        if (result == LIBDEFLATE_SUCCESS) return unpacked;
        // More room helps only while the buffer is smaller than the claim. Once it has reached
        // that, the claim itself is wrong.
        if (result != LIBDEFLATE_INSUFFICIENT_SPACE || room >= claimed) break;
    }
    throw Error("a packed stream is damaged or ends too early");
}

std::string Gzip::CompressBase64(std::string_view text) {
    return ToBase64(Compress(text));
}

std::string Gzip::DecompressBase64(std::string_view text) {
    return Decompress(FromBase64(text));
}
