#pragma once

#include "engine/Sound/Clip.h"
#include "engine/Sound/VorbisReader.h"

#include <mutex>
#include <optional>

/// The settings that everything played by one source shares.
struct Strip {
    float Volume = 1;
    bool IsMuted = false;
    const float* GroupVolume = nullptr;
};

/// One clip that is playing. The main thread controls it, the device's thread mixes it.
class Voice {
public:
    static constexpr int OutputRate = 48000;
    /// Guards all voices and strips. Hold it only briefly: the device waits for it.
    static inline std::mutex Lock;

    Voice(ClipPtr clip, std::shared_ptr<const Strip> strip, float volume = 1);

    /// Decodes what a streamed clip needs soon: a piece, or as much as there is room for. Takes the lock itself, but
    /// not while decoding.
    void ReadAhead(bool isWhole = false);

    // Everything below is called under the lock.

    bool IsPlaying = false;
    /// A source may still play it again. A voice without an owner ends as soon as it is silent.
    bool IsOwned = true;
    bool IsHeard() const { return IsPlaying && !_strip->IsMuted; }
    bool IsOver() const { return !IsOwned && !IsPlaying && _gain == 0; }

    /// In samples of the clip.
    int64_t Position() const { return static_cast<int64_t>(_at) % _clip->Length(); }
    void MoveTo(int64_t position);
    /// A clip that stops looping still plays to its end.
    void SetLooping(bool isLooping);

    /// Adds the next frames to a stereo block.
    void Mix(float* stereo, int frames, float masterVolume);
    /// Moves on without mixing anything.
    void Pass(double seconds);
    /// Copies samples of all channels, counted from the present position; silence where the clip has none.
    void Fetch(int64_t offset, int count, float* samples) const;

private:
    const ClipPtr _clip;
    const std::shared_ptr<const Strip> _strip;
    const float _volume;
    /// Keeps counting when the clip starts over, so that it also numbers the samples of a stream.
    double _at = 0;
    int64_t _end;
    float _gain = 0;

    std::optional<VorbisReader> _reader;
    /// The samples of a stream from `_ringStart` to `_ringEnd`, each at its number modulo `_ringSize`.
    std::vector<float> _ring;
    int64_t _ringSize = 0;
    int64_t _ringStart = 0;
    int64_t _ringEnd = 0;

    void StopAtEnd();
    void Decode(int64_t from, int64_t count);
};
