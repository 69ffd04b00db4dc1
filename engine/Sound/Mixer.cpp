/*
 * Adds up all voices for the sound device and looks after them once a frame. The device's thread
 * enters through Fill and Render, everything else runs on the main thread; Voice::Lock guards what
 * both touch: the list of voices, the pause and the group volumes. Update moves the volumes,
 * reopens a resting device, lets voices decode ahead and drops those that are over. While no
 * device is open, it also advances the voices itself, so that sounds still end in time.
 */
#include "engine/Sound/Mixer.h"

#include "engine/Core/Alarm.h"
#include "engine/Core/Log.h"
#include "engine/Sound/Voice.h"

#include <SDL.h>
#include <algorithm>
#include <cmath>
#include <utility>
#include <vector>

namespace {

constexpr double SilenceUntilRest = 8;
constexpr double SecondsBetweenTries = 2;

// With a Device, sound is running. With none but IsDeviceResting, SDL's audio stays initialised
// and Update may reopen the device. With neither, Update only lets time pass.
struct State {
    SDL_AudioDeviceID Device = 0;
    bool IsDeviceResting = false;  ///< closed until there is something to play
    bool IsPaused = false;
    double SecondsToNextTry = 0;  ///< until it tries to open the device again
    double SilentSeconds = 0;
    float Volume = 1;
    /// Only the main thread changes the list; the device's thread reads it.
    std::vector<std::shared_ptr<Voice>> Voices;
    /// Strips point to the volumes; a map never moves its values.
    Mixer::Snapshot Groups;

    // A move is under way while MoveTime is below MoveSeconds.
    Mixer::Snapshot MovesFrom, MovesTo;
    double MoveSeconds = 0;
    double MoveTime = 0;
};

/// Never destroyed: the device and static sources may still use it when the program ends.
State& state = *new State;

// A new name starts at its value in the snapshot last moved to, or at 1. The reference stays
// valid, so strips can keep its address.
float& Group(std::string_view name) {
    const auto found = state.Groups.find(name);
    if (found != state.Groups.end()) return found->second;
    const auto target = state.MovesTo.find(name);
    return state.Groups.emplace(name, target == state.MovesTo.end() ? 1.f : target->second).first->second;
}

float VolumeIn(const Mixer::Snapshot& snapshot, const std::string& group) {
    const auto found = snapshot.find(group);
    return found == snapshot.end() ? 1 : found->second;
}

void MoveGroups(double seconds) {
    if (state.MoveTime >= state.MoveSeconds) return;
    Alarm::StayAwake();
    state.MoveTime = std::min(state.MoveTime + seconds, state.MoveSeconds);
    // Moving from 1 to 0.5 in 2 seconds, after half a second the part is 0.25 and the volume
    // 0.875.
    const auto part = static_cast<float>(state.MoveTime / state.MoveSeconds);

    // The device's thread reads these volumes through the strips.
    std::lock_guard lock(Voice::Lock);
    for (auto& [name, volume] : state.Groups) {
        volume = std::lerp(VolumeIn(state.MovesFrom, name), VolumeIn(state.MovesTo, name), part);
    }
}

/// Leaves low sums as they are and compresses high ones, so that many sounds at once don't crackle.
float Soften(float sample) {
    // The curve leaves the knee with slope 1, so there is no kink, and approaches 1 without
    // passing it: a sum of 1 becomes about 0.95.
    constexpr float knee = 0.8f;
    const float size = std::abs(sample);
    if (size <= knee) return sample;
    return std::copysign(knee + (1 - knee) * std::tanh((size - knee) / (1 - knee)), sample);
}

void Fill(void*, Uint8* bytes, int size) {
    // A frame is two floats, 8 bytes: a buffer of 8192 bytes holds 1024 frames.
    Mixer::Render(reinterpret_cast<float*>(bytes), size / static_cast<int>(2 * sizeof(float)));
}

bool OpenDevice() {
    SDL_AudioSpec wanted{};
    wanted.freq = Voice::OutputRate;
    wanted.format = AUDIO_F32SYS;
    wanted.channels = 2;
    wanted.samples = 1024;
    wanted.callback = Fill;
    // The 0 before the closing bracket allows no changes to the format, so SDL converts where
    // needed and Render can rely on 48,000 stereo floats.
    state.Device = SDL_OpenAudioDevice(nullptr, 0, &wanted, nullptr, 0);
    // SDL opens a device paused; this starts the callbacks.
    if (state.Device) SDL_PauseAudioDevice(state.Device, 0);
    return state.Device != 0;
}

bool IsAnythingHeard() {
    std::lock_guard lock(Voice::Lock);
    return !state.IsPaused && std::ranges::any_of(state.Voices, &Voice::IsHeard);
}

}  // namespace

bool Mixer::Open() {
    if (state.Device || state.IsDeviceResting) return true;
    if (SDL_InitSubSystem(SDL_INIT_AUDIO) == 0) {
        if (OpenDevice()) return true;
        // Balances the initialisation, since Close returns early when there is neither an open nor
        // a resting device.
        SDL_QuitSubSystem(SDL_INIT_AUDIO);
    }
    Log::Warning("Sound", "There is no sound device, so the game stays silent: {}", SDL_GetError());
    return false;
}

void Mixer::Close() {
    if (!state.Device && !state.IsDeviceResting) return;
    // Closing waits for a running callback, and Render takes Voice::Lock, so the lock must not be
    // held here.
    if (state.Device) SDL_CloseAudioDevice(std::exchange(state.Device, 0));
    SDL_QuitSubSystem(SDL_INIT_AUDIO);
    state.IsDeviceResting = false;
}

bool Mixer::IsDeviceOpen() {
    return state.Device != 0;
}

void Mixer::SetPaused(bool isPaused) {
    std::lock_guard lock(Voice::Lock);
    state.IsPaused = isPaused;
}

void Mixer::PrepareForRest() {
    if (state.Device && (state.IsPaused || state.SilentSeconds >= SilenceUntilRest)) {
        SDL_CloseAudioDevice(std::exchange(state.Device, 0));
        state.IsDeviceResting = true;
        // Lets the next sound reopen the device in its first Update, without waiting.
        state.SecondsToNextTry = 0;
    }
    if (!state.Device) return;
    for (const auto& voice : state.Voices)
        voice->ReadAhead(true);
}

void Mixer::Update(double seconds) {
    const bool isHeard = IsAnythingHeard();
    state.SilentSeconds = isHeard ? 0 : state.SilentSeconds + seconds;
    // A device that is busy or missing now may be available soon.
    state.SecondsToNextTry -= seconds;
    if (isHeard && state.IsDeviceResting && state.SecondsToNextTry <= 0) {
        // After a failure it keeps resting and tries again in two seconds.
        state.IsDeviceResting = !OpenDevice();
        state.SecondsToNextTry = SecondsBetweenTries;
    }

    MoveGroups(seconds);
    // Nobody calls Render now, so the voices are moved on by the time that has passed.
    if (!state.Device && !state.IsPaused && seconds > 0) {
        std::lock_guard lock(Voice::Lock);
        for (const auto& voice : state.Voices)
            voice->Pass(seconds);
    }
    // ReadAhead takes the lock itself and decodes outside it, so the loop must not hold it.
    for (const auto& voice : state.Voices)
        voice->ReadAhead();

    std::vector<std::shared_ptr<Voice>> over;  // freed after the lock
    // Reserved before locking, so that push_back doesn't allocate while the device's thread may be
    // waiting.
    over.reserve(state.Voices.size());
    std::lock_guard lock(Voice::Lock);
    std::erase_if(state.Voices, [&](std::shared_ptr<Voice>& voice) {
        if (!voice->IsOver()) return false;
        over.push_back(std::move(voice));
        return true;
    });
}

void Mixer::MoveTo(Snapshot snapshot, double seconds) {
    // Starting from the present values lets a new move interrupt another without a jump.
    state.MovesFrom = state.Groups;
    state.MovesTo = std::move(snapshot);
    state.MoveTime = 0;
    // Never zero, as MoveGroups divides by it. For a move without duration, the call below reaches
    // the end at once.
    state.MoveSeconds = std::max(seconds, 1e-6);
    if (seconds <= 0) MoveGroups(1);
}

float Mixer::GroupVolume(std::string_view group) {
    return Group(group);
}

void Mixer::PlayOnce(ClipPtr clip, float volume, std::string_view group) {
    if (!clip) return;
    auto voice = std::make_shared<Voice>(std::move(clip), MakeStrip(group), volume);
    // No lock is needed before Add, as the device's thread can't see the voice yet.
    voice->IsOwned = false;
    voice->IsPlaying = true;
    Add(std::move(voice));
}

void Mixer::Render(float* stereo, int frames) {
    // Voices add to what is there, and a paused mixer returns with this silence.
    std::fill_n(stereo, frames * 2, 0.f);
    {
        std::lock_guard lock(Voice::Lock);
        if (state.IsPaused) return;
        for (const auto& voice : state.Voices)
            voice->Mix(stereo, frames, state.Volume);
    }
    // Works on the finished sum, since single voices can't tell how loud all are together.
    std::transform(stereo, stereo + frames * 2, stereo, Soften);
}

std::shared_ptr<Strip> Mixer::MakeStrip(std::string_view group) {
    auto strip = std::make_shared<Strip>();
    strip->GroupVolume = &Group(group);
    return strip;
}

void Mixer::Add(std::shared_ptr<Voice> voice) {
    std::lock_guard lock(Voice::Lock);
    state.Voices.push_back(std::move(voice));
}
