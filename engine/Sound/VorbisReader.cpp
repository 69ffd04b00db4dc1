/*
 * Decodes Vorbis sound out of a block of memory by giving vorbisfile callbacks in place of a file.
 * The library comes back through ReadBytes, SeekByte and TellByte, which get the reader itself as
 * their data source and share the byte position `_next`.
 */
#include "engine/Sound/VorbisReader.h"

#include "engine/Core/Error.h"

#include <algorithm>
#include <cstdio>
#include <cstring>

VorbisReader::VorbisReader(std::string_view bytes) : _bytes(bytes) {
    // There is no close callback, because the reader only views the bytes and has nothing to
    // release.
    const ov_callbacks callbacks{ReadBytes, SeekByte, nullptr, TellByte};
    if (ov_open_callbacks(this, &_file, nullptr, 0, callbacks) != 0) throw Error("no Vorbis sound in it");

    const vorbis_info* info = ov_info(&_file, -1);
    _channels = info->channels;
    _rate = static_cast<int>(info->rate);
}

VorbisReader::~VorbisReader() {
    ov_clear(&_file);
}

int64_t VorbisReader::Length() {
    return std::max<ogg_int64_t>(ov_pcm_total(&_file, -1), 0);
}

int VorbisReader::Read(float* samples, int count) {
    int written = 0;
    while (written < count) {
        float** channels = nullptr;
        int part = 0;
        // vorbisfile may hand out fewer samples than asked for, so the loop goes on until `count`
        // is reached or the sound ends.
        const long got = ov_read_float(&_file, &channels, count - written, &part);
        if (got == OV_HOLE) continue;  // a damaged page is skipped
        if (got <= 0) break;
        // Files may be chained, and the next one may have another number of channels.
        if (ov_info(&_file, -1)->channels != _channels) break;

        for (long i = 0; i < got; i++) {
            for (int channel = 0; channel < _channels; channel++)
                *samples++ = channels[channel][i];
        }
        written += static_cast<int>(got);
    }
    return written;
}

void VorbisReader::Seek(int64_t position) {
    ov_pcm_seek(&_file, position);
}

size_t VorbisReader::ReadBytes(void* target, size_t size, size_t count, void* reader) {
    auto& self = *static_cast<VorbisReader*>(reader);
    // `_next` stays between 0 and the size, here and in SeekByte, so the subtraction can't wrap.
    // At the end the length is 0, which vorbisfile takes as the end of the file.
    const size_t length = std::min(size * count, self._bytes.size() - self._next);
    std::memcpy(target, self._bytes.data() + self._next, length);
    self._next += length;
    return size ? length / size : 0;
}

int VorbisReader::SeekByte(void* reader, ogg_int64_t offset, int from) {
    auto& self = *static_cast<VorbisReader*>(reader);
    const auto size = static_cast<ogg_int64_t>(self._bytes.size());
    const ogg_int64_t start = from == SEEK_CUR ? static_cast<ogg_int64_t>(self._next) : from == SEEK_END ? size : 0;
    if (start + offset < 0 || start + offset > size) return -1;
    self._next = static_cast<size_t>(start + offset);
    return 0;
}

long VorbisReader::TellByte(void* reader) {
    return static_cast<long>(static_cast<VorbisReader*>(reader)->_next);
}
