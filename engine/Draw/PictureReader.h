#pragma once

#include "engine/Draw/Texture.h"

/// Decodes a PNG or JPEG from the top, a few rows at a time, so that memory for the whole picture isn't needed.
/// Everything here throws an ordinary error with the reason when the bytes hold no picture.
class PictureReader {
public:
    /// Reads only how the file begins and ends; it must stay while the reader lives. A JPEG is halved up to `halvings`
    /// times as it is read, which is less work than reading it whole.
    explicit PictureReader(std::span<const std::uint8_t> file, int halvings = 0);
    ~PictureReader();

    int Width() const;
    int Height() const;
    /// How many of the requested halvings it does.
    int Halvings() const;
    /// A picture without pixels, for a texture that decodes its file when it is first shown.
    Pixels Size() const { return {Width(), Height(), {}}; }
    Pixels ReadAll();
    /// The next `count` rows, in the format of `Pixels`.
    void Read(std::uint8_t* rows, int count);

    /// Such a picture is opaque, and several times quicker to decode than a PNG of its size.
    static bool IsJpeg(std::span<const std::uint8_t> file);
    /// Reads all of it to find out whether it is damaged, and keeps nothing.
    static void Check(std::span<const std::uint8_t> file);

    struct Format;

private:
    const char* _kind;
    std::unique_ptr<Format> _format;
};
