#include "engine/Sound/Voice.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <utility>

namespace {

/// Volumes reach their new value within one block: short enough not to be noticed, long enough not to click.
constexpr int BlockFrames = 256;
/// Clips have at most 192,000 samples a second, and the curve between two samples looks at one more on each side.
constexpr int BlockSamples = BlockFrames * 4 + 5;
constexpr int64_t Endless = std::numeric_limits<int64_t>::max();

/// The smooth curve through four neighbours, between the middle two (Catmull and Rom).
float Between(float a, float b, float c, float d, float fraction) {
    const float slope = (c - a) / 2;
    const float bend = a - 2.5f * b + 2 * c - d / 2;
    const float twist = (d - a) / 2 + 1.5f * (b - c);
    return ((twist * fraction + bend) * fraction + slope) * fraction + b;
}

}  // namespace

Voice::Voice(ClipPtr clip, std::shared_ptr<const Strip> strip, float volume)
    : _clip(std::move(clip)), _strip(std::move(strip)), _volume(volume), _end(_clip->Length()) {
    if (_clip->Packed().empty()) return;
    _reader.emplace(_clip->Packed());
    _ringSize = 2 * _clip->Rate();
    _ring.resize(_ringSize * _clip->Channels());
}

void Voice::MoveTo(int64_t position) {
    _at = static_cast<double>(position);
    if (_end != Endless) _end = _clip->Length();
}

void Voice::SetLooping(bool isLooping) {
    _end = isLooping ? Endless : (static_cast<int64_t>(_at) / _clip->Length() + 1) * _clip->Length();
}

void Voice::ReadAhead(bool isWhole) {
    if (!_reader) return;
    int64_t at;
    {
        std::lock_guard lock(Lock);
        if (_strip->IsMuted) return;
        at = static_cast<int64_t>(_at);
        if (at < _ringStart || at > _ringEnd) {
            _ringStart = _ringEnd = at;
            _reader->Seek(at % _clip->Length());
        }
    }
    // Decoding a quarter of a second in each frame fills the ring quickly and costs little. The part written here isn't
    // being read: the last samples before the present position are kept for the curve between samples.
    const int64_t room = _ringSize - (_ringEnd - at) - 4;
    const int64_t count = isWhole ? room : std::min<int64_t>(room, _clip->Rate() / 4);
    if (count < _clip->Rate() / 16) return;
    Decode(_ringEnd, count);

    std::lock_guard lock(Lock);
    _ringEnd += count;
    _ringStart = std::max(_ringStart, _ringEnd - _ringSize);
}

void Voice::Decode(int64_t from, int64_t count) {
    const int channels = _clip->Channels();
    for (int64_t done = 0; done < count;) {
        const int64_t inRing = (from + done) % _ringSize;
        const int64_t inClip = (from + done) % _clip->Length();
        if (inClip == 0) _reader->Seek(0);
        const int64_t part = std::min({count - done, _ringSize - inRing, _clip->Length() - inClip});
        float* target = _ring.data() + inRing * channels;
        const int got = _reader->Read(target, static_cast<int>(part));
        std::fill(target + got * channels, target + part * channels, 0.f);  // a damaged file is shorter than it says
        done += part;
    }
}

void Voice::Mix(float* stereo, int frames, float masterVolume) {
    const float target = IsHeard() ? masterVolume * *_strip->GroupVolume * _strip->Volume * _volume : 0;
    // An effect starts with its own attack. Music, which may begin with an echo, and everything that starts elsewhere
    // than at the beginning are faded in.
    if (!_reader && _at == 0 && _gain == 0) _gain = target;
    if (target == 0 && _gain == 0) return Pass(static_cast<double>(frames) / OutputRate);

    const int channels = _clip->Channels();
    const double step = static_cast<double>(_clip->Rate()) / OutputRate;
    float samples[BlockSamples * 2];
    while (frames > 0) {
        const int block = std::min(frames, BlockFrames);
        const int needed = static_cast<int>(block * step) + 5;
        if (_reader && (_at < _ringStart || _at + needed > _ringEnd)) {
            _gain = 0;  // not decoded yet: wait for it
            return;
        }
        Fetch(-1, needed, samples);

        double at = 1 + _at - std::floor(_at);
        const float gainStep = (target - _gain) / static_cast<float>(block);
        for (int i = 0; i < block; i++, at += step) {
            _gain += gainStep;
            const int index = static_cast<int>(at);
            const float fraction = static_cast<float>(at - index);
            for (int side = 0; side < 2; side++) {
                const float* near = samples + index * channels + (channels == 2 ? side : 0);
                const float value = fraction == 0
                                        ? *near
                                        : Between(near[-channels], *near, near[channels], near[2 * channels], fraction);
                *stereo++ += value * _gain;
            }
        }
        _gain = target;
        if (!IsPlaying) return;
        _at += block * step;
        frames -= block;
        StopAtEnd();
        if (!IsPlaying) return;
    }
}

void Voice::Pass(double seconds) {
    _gain = 0;
    if (!IsPlaying) return;
    _at += seconds * _clip->Rate();
    StopAtEnd();
}

void Voice::StopAtEnd() {
    if (_at < static_cast<double>(_end)) return;
    IsPlaying = false;
    MoveTo(0);
    _gain = 0;
}

void Voice::Fetch(int64_t offset, int count, float* samples) const {
    const int channels = _clip->Channels();
    const float* data = _reader ? _ring.data() : _clip->Samples().data();
    const int64_t size = _reader ? _ringSize : _clip->Length();
    const int64_t start = _reader ? _ringStart : 0;
    const int64_t end = _reader ? std::min(_end, _ringEnd) : _end;

    const int64_t first = static_cast<int64_t>(_at) + offset;
    for (int i = 0; i < count;) {
        const int64_t number = first + i;
        if (number < start || number >= end) {
            std::fill_n(samples + i * channels, channels, 0.f);
            i++;
            continue;
        }
        const int run = static_cast<int>(std::min({int64_t{count - i}, size - number % size, end - number}));
        std::copy_n(data + number % size * channels, run * channels, samples + i * channels);
        i += run;
    }
}
