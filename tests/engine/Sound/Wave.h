/*
 * Builds a small WAV file in memory, a header of 44 bytes and then the samples, so that tests need
 * no sound files.
 */
#pragma once

#include <cstdint>
#include <string>
#include <vector>

/// The bytes of a WAV file with 16-bit samples.
inline std::string Wave(int rate, int channels, const std::vector<int16_t>& samples) {
    std::string bytes;
    // Appends the lowest byte first, as WAV wants it: 22050 in four bytes becomes 22 56 00 00 in
    // hexadecimal.
    const auto number = [&](uint32_t value, int size) {
        for (int i = 0; i < size; i++)
            bytes += static_cast<char>(value >> (8 * i));
    };
    const auto size = static_cast<uint32_t>(samples.size() * 2);
    bytes += "RIFF";
    number(36 + size, 4);
    bytes += "WAVEfmt ";
    number(16, 4);
    number(1, 2);
    number(channels, 2);
    number(rate, 4);
    number(rate * channels * 2, 4);
    number(channels * 2, 2);
    number(16, 2);
    bytes += "data";
    number(size, 4);
    for (const int16_t sample : samples)
        number(static_cast<uint16_t>(sample), 2);
    return bytes;
}
