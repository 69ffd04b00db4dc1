#include "engine/Sound/Clip.h"

#include "engine/Core/Error.h"
#include "engine/Core/Files.h"
#include "engine/Core/Log.h"
#include "engine/Sound/VorbisReader.h"

#include <SDL.h>
#include <algorithm>
#include <cstring>
#include <filesystem>
#include <utility>

namespace {

// Voice mixes one or two channels, and its block buffer is sized for at most 192,000 samples a
// second, four for each output frame.
void CheckFormat(int channels, int rate) {
    if (channels < 1 || channels > 2) throw Error(fmt::format("it has {} channels", channels));
    if (rate < 4000 || rate > 192000) throw Error(fmt::format("it has {} samples a second", rate));
}

/// A wave file is a list of chunks, and its reader allocates the length that a chunk claims.
void CutChunksToFit(std::string& wave) {
    // A chunk head is a name of four bytes and a length of four. In a file of 100 bytes, a first
    // chunk that claims 5000 is cut to 100 - 12 - 8 = 80.
    constexpr size_t fileHead = 12, chunkHead = 8;
    for (size_t at = fileHead; at + chunkHead <= wave.size();) {
        Uint32 length = 0;
        std::memcpy(&length, &wave[at + 4], sizeof(length));
        length = static_cast<Uint32>(std::min<size_t>(length, wave.size() - at - chunkHead));
        std::memcpy(&wave[at + 4], &length, sizeof(length));
        // Chunks are padded to an even length: one of 5 bytes moves on by 8 + 5 + 1 = 14.
        at += chunkHead + length + length % 2;
    }
}

}  // namespace

ClipPtr Clip::Load(const std::string& path, Kind kind) {
    std::string name = std::filesystem::path(path).stem().string();
    std::string bytes;
    try {
        bytes = Files::Read(path).value_or("");
    } catch (const std::exception& error) {
        return Silence(std::move(name), error.what());
    }
    // Covers a missing file as well as an empty one.
    if (bytes.empty()) return Silence(std::move(name), "there is no sound in " + path);
    return FromBytes(std::move(name), std::move(bytes), kind);
}

ClipPtr Clip::FromBytes(std::string name, std::string bytes, Kind kind) {
    auto clip = std::make_shared<Clip>();
    // Copied, not moved, as Silence may still need the name below.
    clip->_name = name;
    try {
        // The kind doesn't matter for a wave: it is decoded at once, and its Packed() stays empty.
        if (bytes.starts_with("RIFF")) {
            CutChunksToFit(bytes);
            clip->ReadWave(bytes);
        } else {
            clip->ReadVorbis(std::move(bytes), kind);
        }
    } catch (const std::exception& error) {
        return Silence(std::move(name), error.what());
    }
    // Voice takes positions modulo the length, so a clip must have at least one sample.
    if (clip->_length == 0) return Silence(std::move(name), "it holds no samples");
    return clip;
}

ClipPtr Clip::Silence(std::string name, std::string_view reason) {
    Log::Error("Sound", "Can't read the sound {}: {}", name, reason);
    auto clip = std::make_shared<Clip>();
    clip->_name = std::move(name);
    clip->_length = clip->_rate;
    clip->_samples.resize(clip->_length);
    clip->_isStandIn = true;
    return clip;
}

void Clip::ReadWave(const std::string& bytes) {
    SDL_AudioSpec found{};
    Uint8* data = nullptr;
    Uint32 size = 0;
    SDL_RWops* file = SDL_RWFromConstMem(bytes.data(), static_cast<int>(bytes.size()));
    // The 1 lets SDL close the file itself. The samples belong to SDL until the owner below frees
    // them, also when something throws.
    if (!SDL_LoadWAV_RW(file, 1, &found, &data, &size)) throw Error(SDL_GetError());
    const std::unique_ptr<Uint8, decltype(&SDL_FreeWAV)> owner(data, &SDL_FreeWAV);
    CheckFormat(found.channels, found.freq);
    if (size == 0) return;

    // Only the sample format changes; channels and rate stay, as Voice resamples while mixing.
    SDL_AudioCVT conversion;
    if (SDL_BuildAudioCVT(&conversion, found.format, found.channels, found.freq, AUDIO_F32SYS, found.channels,
                          found.freq) < 0) {
        throw Error(SDL_GetError());
    }
    // The conversion works in place and may need room for more than its result.
    std::vector<float> samples((size_t{size} * conversion.len_mult + sizeof(float) - 1) / sizeof(float));
    std::memcpy(samples.data(), data, size);
    size_t converted = size;
    if (conversion.needed) {
        conversion.buf = reinterpret_cast<Uint8*>(samples.data());
        conversion.len = static_cast<int>(size);
        if (SDL_ConvertAudio(&conversion) < 0) throw Error(SDL_GetError());
        converted = conversion.len_cvt;
    }
    _channels = found.channels;
    _rate = found.freq;
    // 1000 bytes of 16-bit stereo become 2000 bytes, which are 500 floats and a length of 250.
    _length = static_cast<int64_t>(converted / sizeof(float) / _channels);
    // Drops the spare room of the conversion and an incomplete last frame.
    samples.resize(_length * _channels);
    _samples = std::move(samples);
}

void Clip::ReadVorbis(std::string bytes, Kind kind) {
    VorbisReader reader(bytes);
    CheckFormat(reader.Channels(), reader.Rate());
    _channels = reader.Channels();
    _rate = reader.Rate();

    if (kind == Kind::Streamed) {
        // Asked before the bytes are moved away; the reader isn't used after that.
        _length = reader.Length();
        _packed = std::move(bytes);
        return;
    }
    // Allocates all of it at once: growing step by step takes longer than decoding.
    constexpr int64_t mostSamples = 1 << 24;  // 64 MB; hours of silence fit into a small file
    const int64_t claimed = reader.Length();
    // The limit counts floats of all channels, so stereo may have 8,388,608 samples in each.
    if (claimed > mostSamples / _channels) throw Error("it is too long to be kept unpacked");
    _samples.resize(claimed * _channels);
    // The file may hold less than it claims; the length becomes what was really decoded.
    _length = reader.Read(_samples.data(), static_cast<int>(claimed));
    _samples.resize(_length * _channels);
    _samples.shrink_to_fit();
}
