/*
 * Checks the mixer, which is reached through static calls, so its state outlives a single test.
 * Update passes game time, Render hands out interleaved stereo where no device is open, and Open
 * lets an SDL driver fetch the sound on a thread of its own. The tests therefore reset the
 * volumes, let sounds run out or close the device before they end.
 */
#include "engine/Sound/Mixer.h"
#include "engine/Sound/Source.h"
#include "tests/engine/Sound/Wave.h"

#include <chrono>
#include <gmock/gmock.h>
#include <thread>

using namespace testing;

TEST(Mixer, SnapshotsMoveTheVolumesOfGroups) {
    // A movement of 0 seconds is done at once, without an Update.
    Mixer::MoveTo({{"Music", 0.5f}, {"Voice", 0}}, 0);
    EXPECT_FLOAT_EQ(Mixer::GroupVolume("Music"), 0.5f);
    EXPECT_FLOAT_EQ(Mixer::GroupVolume("Voice"), 0) << "a group may be first used after the snapshot";
    EXPECT_FLOAT_EQ(Mixer::GroupVolume("Effects"), 1);

    Mixer::MoveTo({{"Music", 2}}, 1);
    Mixer::Update(0.5);
    // Half of the way from 0.5 to 2 is 1.25.
    EXPECT_FLOAT_EQ(Mixer::GroupVolume("Music"), 1.25f);
    Mixer::MoveTo({}, 1);
    EXPECT_FLOAT_EQ(Mixer::GroupVolume("Music"), 1.25f) << "a new movement starts where the old one was";
    // Two seconds are more than the movement takes, and the volume must stop at its goal. Groups
    // that a snapshot doesn't name go back to 1, which also cleans up for later tests.
    Mixer::Update(2);
    EXPECT_FLOAT_EQ(Mixer::GroupVolume("Music"), 1);
    EXPECT_FLOAT_EQ(Mixer::GroupVolume("Voice"), 1);
}

TEST(Mixer, ManyLoudSoundsBendInsteadOfBreaking) {
    // One sound reaches 30000 / 32768, about 0.92, so five add up to almost 4.6, far above the
    // limit of 1.
    const ClipPtr clip = Clip::FromBytes("loud", Wave(48000, 1, std::vector<int16_t>(480, 30000)));
    for (int i = 0; i < 5; i++)
        Mixer::PlayOnce(clip);
    float heard[200];
    Mixer::Render(heard, 100);
    EXPECT_THAT(heard, Each(AllOf(Gt(0.9f), Le(1.f))));
    // The sounds last 10 ms; this ends them before the next test listens.
    Mixer::Update(1);
}

/// SDL's dummy device has a real thread, so the thread sanitiser finds here what isn't guarded.
TEST(Mixer, ADeviceMayListenWhileEverythingChanges) {
    setenv("SDL_AUDIODRIVER", "dummy", 1);
    ASSERT_TRUE(Mixer::Open());
    const ClipPtr effect = Clip::FromBytes("effect", Wave(22050, 1, std::vector<int16_t>(500, 100)));
    Source music("Music");
    music.SetClip(Clip::Load(SOURCE_DIR "/tests/engine/Sound/Tone.ogg", Clip::Kind::Streamed));
    music.SetLooping(true);
    music.Play();
    int frames = 0;
    // Success is the music getting to frame 5000. The limit of 2000 rounds, at least 4 seconds,
    // ends the test if the device stands still.
    for (; frames < 2000 && music.Position() < 5000; frames++) {
        Mixer::PlayOnce(effect, 0.5f);
        // The next movement comes long before these 0.05 seconds are over, so volumes are replaced
        // halfway.
        Mixer::MoveTo({{"Music", 0.1f * (frames % 10)}}, 0.05);
        if (frames % 7 == 0) music.SetVolume(0.01f * frames);
        // This source is destroyed at the end of the round, while the device may still be playing
        // its sound.
        Source passing;
        passing.SetClip(effect);
        passing.Play();
        music.Spectrum();
        Mixer::Update(0.002);
        std::this_thread::sleep_for(std::chrono::milliseconds(2));
    }
    EXPECT_LT(frames, 2000) << "the device doesn't play";
    Mixer::Close();
    Mixer::MoveTo({}, 0);
}

TEST(Mixer, TheDeviceRestsWhileNothingIsHeard) {
    setenv("SDL_AUDIODRIVER", "disk", 1);
    // SDL's disk driver writes the sound to this file, so the path decides whether the device can
    // be opened.
    setenv("SDL_DISKAUDIOFILE", "/dev/null", 1);
    ASSERT_TRUE(Mixer::Open());
    Source music("Music");
    music.SetClip(Clip::Load(SOURCE_DIR "/tests/engine/Sound/Tone.ogg", Clip::Kind::Streamed));
    music.SetLooping(true);
    music.Play();
    // Time passes first, then the mixer decides about the device, as in a frame of the game.
    const auto isOpenAfter = [](double seconds) {
        Mixer::Update(seconds);
        Mixer::PrepareForRest();
        return Mixer::IsDeviceOpen();
    };
    EXPECT_TRUE(isOpenAfter(60));
    music.SetMuted(true);
    EXPECT_TRUE(isOpenAfter(2)) << "a short silence isn't worth it";
    // The device's own thread fades it out first.
    for (int i = 0; i < 200 && isOpenAfter(60); ++i)
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
    // The loop above gave the fade up to 200 tries, 10 ms apart in real time.
    EXPECT_FALSE(Mixer::IsDeviceOpen());
    music.SetMuted(false);
    EXPECT_TRUE(isOpenAfter(0));

    Mixer::SetPaused(true);
    // Read after pausing, so that it can be compared with the position two updates later.
    const int64_t position = music.Position();
    EXPECT_FALSE(isOpenAfter(0.1));
    EXPECT_FALSE(isOpenAfter(0.1));
    EXPECT_EQ(music.Position(), position);
    Mixer::SetPaused(false);
    EXPECT_TRUE(isOpenAfter(0));

    // The game returns while a phone call still uses the device. The music never ends, so no later sound would open it.
    Mixer::SetPaused(true);
    EXPECT_FALSE(isOpenAfter(0));
    // /dev/null is no folder, so opening a file in it fails like a busy device.
    setenv("SDL_DISKAUDIOFILE", "/dev/null/busy", 1);
    Mixer::SetPaused(false);
    EXPECT_FALSE(isOpenAfter(0));
    setenv("SDL_DISKAUDIOFILE", "/dev/null", 1);
    EXPECT_FALSE(isOpenAfter(0.1)) << "not in every frame";
    // The next try comes somewhere between 0.1 and 5.1 seconds after the failed one.
    EXPECT_TRUE(isOpenAfter(5));
    Mixer::Close();
}
