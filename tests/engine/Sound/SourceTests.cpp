/*
 * Checks how sources play, by their positions and by the frames that the mixer renders. No device
 * is opened: Update passes time without sound and has streams decoded, while Render, called
 * through a helper, gives the sound itself at 48000 frames a second. The clips are made so that
 * the expected sound can be worked out: a sine for pitch, a constant level for volumes and fades.
 */
#include "engine/Sound/Mixer.h"
#include "engine/Sound/Source.h"
#include "tests/engine/Sound/Wave.h"

#include <cmath>
#include <gmock/gmock.h>
#include <numbers>

using namespace testing;

namespace {

/// A second of a sine whose end fits its beginning.
ClipPtr Sine(int rate, double frequency) {
    // As many samples as the rate make one second, so a whole frequency gives whole periods. The
    // peak of 16384 is read back as 0.5.
    std::vector<int16_t> samples(rate);
    for (int i = 0; i < rate; i++) {
        samples[i] = static_cast<int16_t>(16384 * std::sin(2 * std::numbers::pi * frequency * i / rate));
    }
    return Clip::FromBytes("sine", Wave(rate, 1, samples));
}

/// One second whose samples are all the same.
ClipPtr Level(double level) {
    // The level must stay below 1, since 32768 doesn't fit into 16 bits; 0.5 is stored as 16384.
    return Clip::FromBytes("level", Wave(48000, 1, std::vector<int16_t>(48000, static_cast<int16_t>(level * 32768))));
}

/// The left channel of the next frames for the device.
std::vector<float> Hear(int frames) {
    // The mixer writes left and right in turn, so it needs room for two floats per frame, and the
    // left ones have even indices.
    std::vector<float> stereo(frames * 2), left(frames);
    Mixer::Render(stereo.data(), frames);
    for (int i = 0; i < frames; i++)
        left[i] = stereo[i * 2];
    return left;
}

// The largest jump between neighbours, which is heard as a click when it is big. Fewer than two
// samples give 0.
float LargestStep(const std::vector<float>& samples) {
    float largest = 0;
    for (size_t i = 1; i < samples.size(); i++)
        largest = std::max(largest, std::abs(samples[i] - samples[i - 1]));
    return largest;
}

struct SourceTest : Test {
    // The mixer outlives the test, so sounds started with PlayOnce must run out here. Ten seconds
    // are far more than the one-second clips last.
    void TearDown() override { Mixer::Update(10); }

    Source source;
};

}  // namespace

TEST_F(SourceTest, EndsByItselfWithoutADevice) {
    source.SetClip(Sine(22050, 440));
    source.Play();
    Mixer::Update(0.5);
    EXPECT_TRUE(source.IsPlaying());
    EXPECT_EQ(source.Position(), 11025);
    EXPECT_DOUBLE_EQ(source.Seconds(), 0.5);
    // 1.1 seconds in total are more than the clip has, so it stops and goes back to its beginning.
    Mixer::Update(0.6);
    EXPECT_FALSE(source.IsPlaying());
    EXPECT_EQ(source.Position(), 0);

    source.SetLooping(true);
    source.Play();
    Mixer::Update(3.25);
    EXPECT_TRUE(source.IsPlaying());
    // After three rounds a quarter of a second is left: 5512.5 frames, rounded down.
    EXPECT_DOUBLE_EQ(source.Seconds(), 5512 / 22050.);
    source.SetLooping(false);
    // From 0.25 to 0.75 seconds, still inside the clip; the next half second passes its end.
    Mixer::Update(0.5);
    EXPECT_TRUE(source.IsPlaying()) << "what no longer loops still plays to its end";
    Mixer::Update(0.5);
    EXPECT_FALSE(source.IsPlaying());
}

TEST_F(SourceTest, PausesSeeksAndStartsOver) {
    source.SetClip(Sine(48000, 440));
    // A position set before playing is where Play begins: 24000 and a quarter of 48000 give 36000.
    source.SetPosition(24000);
    source.Play();
    Mixer::Update(0.25);
    source.Pause();
    Mixer::Update(5);
    EXPECT_FALSE(source.IsPlaying());
    EXPECT_EQ(source.Position(), 36000);
    source.Play();
    Mixer::Update(0.125);
    EXPECT_EQ(source.Position(), 42000);
    source.SetPosition(12000);
    EXPECT_TRUE(source.IsPlaying());
    EXPECT_EQ(source.Position(), 12000);
    source.Play();
    EXPECT_EQ(source.Position(), 0) << "playing what plays starts it over";
    source.SetPosition(1'000'000);
    // A position beyond the end becomes the last frame, 48000 - 1.
    EXPECT_EQ(source.Position(), 47999);
    source.Stop();
    EXPECT_EQ(source.Position(), 0);
}

TEST_F(SourceTest, AnEmptySourceIsHarmless) {
    source.Play();
    source.SetPosition(5);
    source.PlayOnce(nullptr);
    EXPECT_FALSE(source.IsPlaying());
    EXPECT_EQ(source.Position(), 0);
    EXPECT_THAT(source.Spectrum(), Each(0));
}

TEST_F(SourceTest, OverlappingSoundsAddUpAndFollowTheirSource) {
    const ClipPtr level = Level(0.25);
    source.SetVolume(0.5);
    source.PlayOnce(level);
    source.PlayOnce(level, 0.5);
    // 0.25 * 0.5 is 0.125, and the second sound has half of that. The first frame is already at
    // full level, so sounds that start at their beginning aren't faded in.
    EXPECT_THAT(Hear(100), Each(FloatEq(0.125f + 0.0625f)));
    source.SetMuted(true);
    // Muting fades, so what counts is the last frame.
    EXPECT_THAT(Hear(1000).back(), 0);
    Mixer::Update(0.5);
    source.SetMuted(false);
    EXPECT_THAT(Hear(1000).back(), FloatEq(0.1875f)) << "muted sounds go on in silence";
    Mixer::Update(0.5);
    // The two updates together last as long as the clip. It is over because the muted half second
    // counted too.
    EXPECT_THAT(Hear(100), Each(0));
}

TEST_F(SourceTest, NothingClicks) {
    const ClipPtr level = Level(0.5);
    source.SetClip(level);
    // Starting in the middle of a sound would jump from 0 to 0.5 without a fade.
    source.SetPosition(1000);
    source.Play();
    // The silence before the first frame belongs to the recording, so that the start is measured
    // too.
    std::vector<float> heard = {0};
    const auto hear = [&] {
        const std::vector<float> next = Hear(1024);
        heard.insert(heard.end(), next.begin(), next.end());
    };
    // The order matters, as each change works on what the one before it left behind, and the last
    // must end in silence.
    const std::function<void()> changes[] = {
        [&] { source.SetVolume(0.2f); }, [&] { source.Pause(); },
        [&] { source.Play(); },          [&] { source.SetPosition(9000); },
        [&] { source.SetMuted(true); },  [&] { source.SetMuted(false); },
        [&] { source.Stop(); },
    };
    hear();
    EXPECT_FLOAT_EQ(heard.back(), 0.5f);
    for (const auto& change : changes) {
        change();
        hear();
    }
    EXPECT_EQ(heard.back(), 0);
    // Going from 0 to 0.5 in steps this small takes at least 167 frames.
    EXPECT_LT(LargestStep(heard), 0.003f);
}

TEST_F(SourceTest, OtherRatesKeepTheirPitch) {
    source.SetClip(Sine(22050, 441));
    source.Play();
    const std::vector<float> heard = Hear(48000);
    // The first and last 1000 frames are left out. Steps of 997 meet the wave at different places
    // of its period, so a shift in time would show as well as a wrong pitch.
    for (int i = 1000; i < 47000; i += 997) {
        EXPECT_NEAR(heard[i], 0.5 * std::sin(2 * std::numbers::pi * 441 * i / 48000), 0.002);
    }
}

TEST_F(SourceTest, AStreamSoundsLikeTheDecodedClipAlsoAcrossItsEnd) {
    const std::string file = SOURCE_DIR "/tests/engine/Sound/Tone.ogg";
    const auto record = [&](Clip::Kind kind) {
        Mixer::Update(1);  // nothing of the last one is left
        Source music("Music");
        music.SetClip(Clip::Load(file, kind));
        music.SetLooping(true);
        music.SetPosition(1000);
        music.Play();
        std::vector<float> heard;
        // 300 * 512 frames are 3.2 seconds, so the tone of 0.6 seconds passes its end several
        // times.
        for (int i = 0; i < 300; i++) {
            // Lets the stream decode more without moving the time.
            Mixer::Update(0);
            const std::vector<float> next = Hear(512);
            heard.insert(heard.end(), next.begin(), next.end());
        }
        return heard;
    };
    const std::vector<float> decoded = record(Clip::Kind::Decoded);
    // Two silent recordings would be equal too, so one must be loud.
    EXPECT_THAT(decoded, Contains(Gt(0.4f)));
    EXPECT_THAT(record(Clip::Kind::Streamed), Pointwise(FloatNear(1e-3f), decoded));
}

TEST_F(SourceTest, AStreamWaitsForWhatIsNotDecodedYet) {
    source.SetClip(Clip::Load(SOURCE_DIR "/tests/engine/Sound/Tone.ogg", Clip::Kind::Streamed));
    source.Play();
    // Nothing is decoded before the first Update, so the source is silent and keeps its place
    // instead of skipping ahead.
    EXPECT_THAT(Hear(512), Each(0));
    EXPECT_EQ(source.Position(), 0);
    Mixer::Update(0);
    EXPECT_THAT(Hear(4096), Contains(Gt(0.1f)));
    Mixer::Update(1);
    EXPECT_FALSE(source.IsPlaying());
}

TEST_F(SourceTest, TheSpectrumShowsWhereASoundIs) {
    // The bands are 375 Hz apart, so this sine of 7500 Hz falls into band 20, and 64 bands reach
    // 24000 Hz, half the rate.
    source.SetClip(Sine(48000, 375 * 20));
    EXPECT_THAT(source.Spectrum(), Each(0));
    // The spectrum shows the sound even when it is muted.
    source.SetMuted(true);
    source.Play();
    Mixer::Update(0.1);
    const auto spectrum = source.Spectrum();
    for (int i = 0; i < 64; i++)
        EXPECT_NEAR(spectrum[i], i == 20 ? 0.5 : 0, 0.001) << i;
}
