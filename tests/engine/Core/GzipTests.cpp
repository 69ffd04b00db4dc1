/*
 * Packs and unpacks texts, and checks that damaged input ends in an `Error`.
 */
#include "engine/Core/Error.h"
#include "engine/Core/Gzip.h"

#include <gtest/gtest.h>

TEST(Gzip, UnpacksALongTextAndRefusesAWrongLength) {
    const std::string text(3'000'000, 'a');
    std::string packed = Gzip::Compress(text);
    EXPECT_TRUE(Gzip::Decompress(packed) == text);
    for (const char highest : {'\x01', '\xFF'}) {
        // The last byte is the highest of the stored length, which is 0 for three million. A 1
        // there claims 16,777,216 bytes more.
        packed.back() = highest;
        EXPECT_THROW(Gzip::Decompress(packed), Error);
    }
}

TEST(Gzip, ReadsBase64WithAnyPadding) {
    for (const std::string text : {"", "a", "ab", "abc", "abcd"})
        EXPECT_EQ(Gzip::DecompressBase64(Gzip::CompressBase64(text)), text);
    // "H4sI" is how packed data begins in Base64, so some of these start rightly and then stop.
    for (const char* damaged : {"", "=", "====", "H4sI", "H4s", "H4sI!AAA"})
        EXPECT_THROW(Gzip::DecompressBase64(damaged), Error) << damaged;
}
