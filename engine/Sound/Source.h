#pragma once

#include "engine/Sound/Clip.h"

#include <array>
#include <memory>
#include <string_view>

struct Strip;
class Voice;

/// Plays one clip, and any number of short sounds over it. Belongs to the main thread.
class Source {
public:
    explicit Source(std::string_view group = "Effects");
    ~Source();
    Source(const Source&) = delete;
    Source& operator=(const Source&) = delete;

    /// Stops what is playing. The new clip starts at its beginning.
    void SetClip(ClipPtr clip);
    const ClipPtr& CurrentClip() const { return _clip; }

    /// Continues where it was paused or moved to; a clip that is already playing starts over.
    void Play();
    void Pause();
    /// Back to the beginning.
    void Stop();
    /// Becomes false by itself at the end, which also moves back to the beginning.
    bool IsPlaying() const;
    void SetLooping(bool isLooping);

    /// Plays independently, at the volume of the source times `volume`, until it ends or the source is destroyed.
    void PlayOnce(ClipPtr clip, float volume = 1);

    /// Both also apply to the short sounds. A muted clip plays on silently.
    float Volume() const;
    void SetVolume(float volume);
    bool IsMuted() const;
    void SetMuted(bool isMuted);

    /// In samples of the clip.
    int64_t Position() const;
    void SetPosition(int64_t position);
    double Seconds() const;

    /// How strong each part of the sound is right now, from the lowest to the highest: a full sine gives 1. Silence
    /// while not playing. Looks at the first channel, before any volume.
    std::array<float, 64> Spectrum() const;

private:
    const std::shared_ptr<Strip> _strip;
    ClipPtr _clip;
    std::shared_ptr<Voice> _voice;
    bool _isLooping = false;

    void Begin(int64_t position, bool isPlaying);
};
