#pragma once

#include <cstdint>
#include <string_view>
#include <vorbis/vorbisfile.h>

/// Decodes an OGG file that lies in memory. The bytes must outlive the reader.
class VorbisReader {
public:
    /// Throws `Error` when the bytes are no OGG file with Vorbis sound.
    explicit VorbisReader(std::string_view bytes);
    ~VorbisReader();
    VorbisReader(const VorbisReader&) = delete;
    VorbisReader& operator=(const VorbisReader&) = delete;

    int Channels() const { return _channels; }
    int Rate() const { return _rate; }
    /// In samples of one channel, as the file says.
    int64_t Length();

    /// Writes up to `count` samples of each channel, interleaved. Returns how many; 0 at the end.
    int Read(float* samples, int count);
    void Seek(int64_t position);

private:
    std::string_view _bytes;
    size_t _next = 0;
    OggVorbis_File _file{};
    int _channels = 0;
    int _rate = 0;

    static size_t ReadBytes(void* target, size_t size, size_t count, void* reader);
    static int SeekByte(void* reader, ogg_int64_t offset, int from);
    static long TellByte(void* reader);
};
