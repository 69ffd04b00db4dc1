#pragma once

#include "engine/Draw/Texture.h"

/// Reads the pictures of a video one after the other: VP8 in an IVF file, without sound.
class Film {
public:
    /// Throws an ordinary error when the bytes are no such video.
    explicit Film(std::vector<std::uint8_t> file);
    ~Film();

    double FramesPerSecond() const { return _framesPerSecond; }
    /// Goes on by one picture. False after the last one; an ordinary error for a damaged one.
    bool Advance();
    /// The current one.
    const Pixels& Picture();

private:
    struct Decoder;
    std::uint32_t NumberAt(std::size_t place) const;

    std::vector<std::uint8_t> _file;
    std::size_t _next;
    double _framesPerSecond = 0;
    std::unique_ptr<Decoder> _decoder;
    Pixels _picture;
};
