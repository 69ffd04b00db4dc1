/*
 * Draws four random 32-bit numbers and formats them as a version 4 UUID with 122 random bits.
 */
#include "game/Utils/Guid.h"

#include <fmt/format.h>
#include <random>

std::string NewGuid() {
    static std::random_device random;
    const auto part = [] { return static_cast<unsigned>(random()); };
    const unsigned a = part(), b = part(), c = part(), d = part();
    // The literal 4 is the version; the mask and 0x8000 keep the fourth field between 8000 and
    // bfff.
    return fmt::format("{:08x}-{:04x}-4{:03x}-{:04x}-{:04x}{:08x}", a, b >> 16, b & 0xFFF, (c >> 16 & 0x3FFF) | 0x8000,
                       c & 0xFFFF, d);
}
