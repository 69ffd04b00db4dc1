#pragma once

#include "engine/Draw/Texture.h"

/// The pictures of a film, one after the other: VP8 in an IVF file, without sound.
class Film {
public:
    /// Throws an ordinary error when the bytes are no such film.
    explicit Film(std::vector<std::uint8_t> file);
    ~Film();

    double FramesPerSecond() const { return _framesPerSecond; }
    /// Goes on by one picture. False behind the last one; an ordinary error for a damaged one.
    bool Advance();
    /// The one that it has come to.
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
