#include "studio/Server/Secrets.h"

#include "engine/Core/Error.h"

#include <fmt/format.h>
#include <openssl/rand.h>
#include <openssl/sha.h>

static std::string ToHex(const unsigned char* bytes, std::size_t length) {
    std::string text;
    for (std::size_t i = 0; i < length; ++i)
        fmt::format_to(std::back_inserter(text), "{:02x}", bytes[i]);
    return text;
}

std::string Digest(std::string_view bytes) {
    unsigned char digest[SHA256_DIGEST_LENGTH];
    SHA256(reinterpret_cast<const unsigned char*>(bytes.data()), bytes.size(), digest);
    return ToHex(digest, sizeof digest);
}

std::string RandomText() {
    unsigned char bytes[16];
    if (RAND_bytes(bytes, sizeof bytes) != 1) throw Error("this machine gives no random numbers");
    return ToHex(bytes, sizeof bytes);
}
