/*
 * Turns 16 bytes from OpenSSL into text, two digits a byte, so 0x0a becomes `0a`.
 */
#include "studio/Server/Secrets.h"

#include "engine/Core/Error.h"

#include <fmt/ranges.h>
#include <openssl/rand.h>

std::string RandomText() {
    unsigned char bytes[16];
    if (RAND_bytes(bytes, sizeof bytes) != 1) throw Error("this machine gives no random numbers");
    return fmt::format("{:02x}", fmt::join(bytes, ""));
}
