#pragma once

#include <string>
#include <string_view>

/// Packs texts and bytes the way that save files and the backend expect them.
class Gzip {
public:
    static std::string Compress(std::string_view bytes);
    /// Raises an error when the stream is damaged, ends too early, or would unpack to more than 64 MB.
    static std::string Decompress(std::string_view bytes);

    /// The same as Base64 text, padded with "=".
    static std::string CompressBase64(std::string_view text);
    static std::string DecompressBase64(std::string_view text);
};
