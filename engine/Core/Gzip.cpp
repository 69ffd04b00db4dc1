/*
 * Packs bytes into gzip streams with libdeflate and unpacks them, with OpenSSL for the Base64
 * form. The Base64 variants only chain the two steps, in opposite order for each direction. Calls
 * share no state: each allocates its own compressor or decompressor, which is freed even when an
 * error is thrown.
 */
#include "engine/Core/Gzip.h"

#include "engine/Core/Error.h"

#include <algorithm>
#include <cstdint>
#include <cstring>
#include <libdeflate.h>
#include <memory>
#include <openssl/evp.h>

static constexpr int Level = 6;                   // the default of most tools
static constexpr std::size_t Longest = 64 << 20;  // far more than a save needs

static std::string ToBase64(std::string_view bytes) {
    // Four characters for every three bytes begun: 4 bytes give (4 + 2) / 3 * 4 = 8. The zero byte
    // that `EVP_EncodeBlock` adds falls on the string's own terminator.
    std::string text((bytes.size() + 2) / 3 * 4, '\0');
    EVP_EncodeBlock(reinterpret_cast<unsigned char*>(text.data()), reinterpret_cast<const unsigned char*>(bytes.data()),
                    static_cast<int>(bytes.size()));
    return text;
}

static std::string FromBase64(std::string_view text) {
    std::string bytes(text.size() / 4 * 3, '\0');
    const int length =
        EVP_DecodeBlock(reinterpret_cast<unsigned char*>(bytes.data()),
                        reinterpret_cast<const unsigned char*>(text.data()), static_cast<int>(text.size()));
    if (length < 0) throw Error("a Base64 text has an invalid character, or ends too early");
    // "QQ==" decodes to 3 bytes, of which only 3 - 2 = 1 is real.
    const int padding = text.ends_with("==") ? 2 : text.ends_with('=') ? 1 : 0;  // was read as bytes
    bytes.resize(static_cast<std::size_t>(length - padding));
    return bytes;
}

std::string Gzip::Compress(std::string_view bytes) {
    const std::unique_ptr<libdeflate_compressor, decltype(&libdeflate_free_compressor)> compressor(
        libdeflate_alloc_compressor(Level), libdeflate_free_compressor);
    if (!compressor) throw Error("there is no memory left for packing");
    // The bound covers the worst case, so the single call below can't run out of room.
    const std::size_t most = libdeflate_gzip_compress_bound(compressor.get(), bytes.size());
    const auto packed = std::make_unique_for_overwrite<char[]>(most);
    return {packed.get(), libdeflate_gzip_compress(compressor.get(), bytes.data(), bytes.size(), packed.get(), most)};
}

std::string Gzip::Decompress(std::string_view bytes) {
    // A gzip stream ends with its unpacked length modulo 2^32. With fewer than four bytes this
    // stays 0, and the decompressor then refuses the stream.
    std::uint32_t claimed = 0;
    if (bytes.size() >= sizeof(claimed))
        std::memcpy(&claimed, bytes.data() + bytes.size() - sizeof(claimed), sizeof(claimed));
    const std::unique_ptr<libdeflate_decompressor, decltype(&libdeflate_free_decompressor)> decompressor(
        libdeflate_alloc_decompressor(), libdeflate_free_decompressor);
    if (!decompressor) throw Error("there is no memory left for unpacking");
    // The unpacked length at the end of the stream may be wrong. So the buffer grows only as it fills.
    for (std::size_t room = 16 * bytes.size() + 1024; claimed <= Longest; room *= 4) {
        std::string unpacked(std::min<std::size_t>(room, claimed), '\0');
        // As `nullptr` is given for the real length, libdeflate succeeds only if the output fills
        // the buffer exactly, so the result needs no trimming.
        const auto result = libdeflate_gzip_decompress(decompressor.get(), bytes.data(), bytes.size(), unpacked.data(),
                                                       unpacked.size(), nullptr);
        if (result == LIBDEFLATE_SUCCESS) return unpacked;
        // Once the buffer had the full claimed length, lack of space means that the claim is
        // wrong, and a larger one wouldn't help.
        if (result != LIBDEFLATE_INSUFFICIENT_SPACE || room >= claimed) break;
    }
    throw Error("a packed stream is damaged, ends too early or is too long");
}

std::string Gzip::CompressBase64(std::string_view text) {
    return ToBase64(Compress(text));
}

std::string Gzip::DecompressBase64(std::string_view text) {
    return Decompress(FromBase64(text));
}
