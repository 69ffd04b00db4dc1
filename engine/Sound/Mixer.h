#pragma once

#include "engine/Sound/Clip.h"

#include <functional>
#include <map>
#include <memory>
#include <string>
#include <string_view>

struct Strip;
class Voice;

/// Mixes everything that plays and hands it to the device. Without a device the sounds pass silently, in the same time.
/// Called on the main thread.
class Mixer {
public:
    /// Volumes of groups ("Music", "Effects", "Voice", or any name); a group without a volume has 1. A volume may be
    /// above 1.
    using Snapshot = std::map<std::string, float, std::less<>>;

    /// False, with a line in the log, where there is no sound device.
    static bool Open();
    static void Close();
    /// Called once a frame, with the time that has passed.
    static void Update(double seconds);
    /// Decodes enough to go on for a second without an update. After a long silence the device is closed, as an open
    /// one keeps a phone awake; the next sound opens it again.
    static void PrepareForRest();
    /// Everything stops where it is, and continues there.
    static void SetPaused(bool isPaused);
    static bool IsDeviceOpen();

    /// Moves the volumes of all groups from their present values.
    static void MoveTo(Snapshot snapshot, double seconds);
    static float GroupVolume(std::string_view group);
    static void PlayOnce(ClipPtr clip, float volume = 1, std::string_view group = "Effects");

    /// Called by the device: the next frames, left and right interleaved, 48,000 frames a second.
    static void Render(float* stereo, int frames);

private:
    friend class Source;

    static std::shared_ptr<Strip> MakeStrip(std::string_view group);
    static void Add(std::shared_ptr<Voice> voice);
};
