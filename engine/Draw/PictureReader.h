#pragma once

#include "engine/Draw/Texture.h"

/// Decodes a PNG or JPEG from the top, a few rows at a time, so that the whole picture needn't stand anywhere.
/// Everything here throws an ordinary error with the reason when the bytes hold no picture.
class PictureReader {
public:
    /// Reads only how the file begins and ends; it must stay while the reader lives. A JPEG is halved up to `halvings`
    /// times as it is read, which is less work than reading it whole.
    explicit PictureReader(std::span<const std::uint8_t> file, int halvings = 0);
    ~PictureReader();

    int Width() const;
    int Height() const;
    /// How many of those that were asked for it does.
    int Halvings() const;
    /// Without bytes, for a texture that decodes its file when it is first shown.
    Pixels Size() const { return {Width(), Height(), {}}; }
    Pixels ReadAll();
    /// The next `count` rows, as `Pixels` has them.
    void Read(std::uint8_t* rows, int count);

    /// Such a picture is opaque, and several times quicker to decode than a PNG of its size.
    static bool IsJpeg(std::span<const std::uint8_t> file);
    /// Reads all of it and keeps nothing.
    static void Check(std::span<const std::uint8_t> file);

    struct Format;

private:
    const char* _kind;
    std::unique_ptr<Format> _format;
};
