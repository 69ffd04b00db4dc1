/*
 * Controls one voice for the current clip and starts extra ones for short sounds. All of them
 * share the strip of the source, so its volume and mute reach each of them. A voice that may be
 * sounding isn't rewound: Begin lets it go and adds a fresh one to the mixer. Once added, a voice
 * is also used by the device's thread, so its state is touched under Voice::Lock.
 */
#include "engine/Sound/Source.h"

#include "engine/Sound/Mixer.h"
#include "engine/Sound/Voice.h"

#include <algorithm>
#include <cmath>
#include <complex>
#include <numbers>
#include <utility>

Source::Source(std::string_view group) : _strip(Mixer::MakeStrip(group)) {}

Source::~Source() {
    SetClip(nullptr);
    // Short sounds may still be playing; they hold the strip themselves and fall silent through
    // it.
    SetMuted(true);
}

void Source::SetClip(ClipPtr clip) {
    _clip = std::move(clip);
    Begin(0, false);
}

void Source::Begin(int64_t position, bool isPlaying) {
    // The old voice fades out by itself, as a sudden end would click.
    if (_voice) {
        std::lock_guard lock(Voice::Lock);
        _voice->IsPlaying = false;
        _voice->IsOwned = false;
    }
    // The mixer's list still holds the old voice, which keeps it alive for its fade.
    _voice = nullptr;
    if (!_clip) return;

    // Set up completely before Add, and therefore without the lock.
    _voice = std::make_shared<Voice>(_clip, _strip);
    _voice->MoveTo(position);
    _voice->SetLooping(_isLooping);
    _voice->IsPlaying = isPlaying;
    Mixer::Add(_voice);
}

void Source::Play() {
    if (!_voice) return;
    // IsPlaying has released the lock when Begin takes it.
    if (IsPlaying()) return Begin(0, true);
    std::lock_guard lock(Voice::Lock);
    _voice->IsPlaying = true;
}

void Source::Pause() {
    if (!_voice) return;
    std::lock_guard lock(Voice::Lock);
    _voice->IsPlaying = false;
}

void Source::Stop() {
    Begin(0, false);
}

bool Source::IsPlaying() const {
    if (!_voice) return false;
    std::lock_guard lock(Voice::Lock);
    return _voice->IsPlaying;
}

void Source::SetLooping(bool isLooping) {
    _isLooping = isLooping;
    if (!_voice) return;
    std::lock_guard lock(Voice::Lock);
    // Without looping, the end is that of the present round: at 250 in a clip of 100 samples, it
    // stops at 300.
    _voice->SetLooping(isLooping);
}

void Source::PlayOnce(ClipPtr clip, float volume) {
    if (!clip) return;
    auto voice = std::make_shared<Voice>(std::move(clip), _strip, volume);
    voice->IsOwned = false;
    voice->IsPlaying = true;
    Mixer::Add(std::move(voice));
}

float Source::Volume() const {
    // Needs no lock, as only the main thread writes it.
    return _strip->Volume;
}

void Source::SetVolume(float volume) {
    std::lock_guard lock(Voice::Lock);
    _strip->Volume = volume;
}

bool Source::IsMuted() const {
    return _strip->IsMuted;
}

void Source::SetMuted(bool isMuted) {
    std::lock_guard lock(Voice::Lock);
    _strip->IsMuted = isMuted;
}

int64_t Source::Position() const {
    if (!_voice) return 0;
    std::lock_guard lock(Voice::Lock);
    return _voice->Position();
}

void Source::SetPosition(int64_t position) {
    if (!_voice) return;
    // The last valid position is one before the length, which is at least 1.
    position = std::clamp<int64_t>(position, 0, _clip->Length() - 1);
    if (IsPlaying()) return Begin(position, true);
    std::lock_guard lock(Voice::Lock);
    _voice->MoveTo(position);
}

double Source::Seconds() const {
    return _clip ? static_cast<double>(Position()) / _clip->Rate() : 0;
}

std::array<float, 64> Source::Spectrum() const {
    // 128 samples give 64 parts, each rate / 128 wide: 375 Hz at 48,000. The buffer has room for
    // two channels.
    constexpr int size = 128;
    std::array<float, size / 2> parts{};
    std::array<float, size * 2> samples{};
    if (!_voice) return parts;
    {
        // Only the copying happens under the lock; the sums below would hold up the device's
        // thread.
        std::lock_guard lock(Voice::Lock);
        if (!_voice->IsPlaying) return parts;
        _voice->Fetch(0, size, samples.data());
    }
    static const auto turns = [] {
        std::array<std::complex<float>, size> table;
        for (int i = 0; i < size; i++)
            table[i] = std::polar(1.f, 2 * std::numbers::pi_v<float> * i / size);
        return table;
    }();
    for (int part = 0; part < size / 2; part++) {
        std::complex<float> sum;
        // The table holds one full turn, so angles wrap: part 3 at sample 50 uses entry 150 % 128
        // = 22.
        for (int i = 0; i < size; i++)
            sum += samples[i * _clip->Channels()] * turns[part * i % size];
        // A full sine that fits a part exactly sums to 64, and 64 * 2 / 128 = 1.
        parts[part] = std::abs(sum) * 2 / size;
    }
    return parts;
}
