/*
 * Checks what a clip holds after it is read from bytes in memory or from a file on disk. Waves are
 * built in memory from known samples, so their values can be compared exactly, while the Vorbis
 * file is checked by its length and loudness. Input that can't be read must still give a usable,
 * silent clip and one logged error.
 */
#include "engine/Core/Files.h"
#include "engine/Core/Log.h"
#include "engine/Sound/Clip.h"
#include "tests/engine/Sound/Wave.h"

#include <gmock/gmock.h>

using namespace testing;

namespace {

const std::string Tone = SOURCE_DIR "/tests/engine/Sound/Tone.ogg";

}  // namespace

TEST(Clip, ReadsWaves) {
    // Four interleaved samples in two channels make a length of 2. Each is divided by 32768, so
    // 16384 becomes 0.5 and -32768 becomes -1.
    const ClipPtr clip = Clip::FromBytes("steps", Wave(22050, 2, {0, 16384, -32768, 8192}));
    EXPECT_EQ(clip->Name(), "steps");
    EXPECT_EQ(clip->Length(), 2);
    EXPECT_EQ(clip->Rate(), 22050);
    EXPECT_EQ(clip->Channels(), 2);
    EXPECT_THAT(clip->Samples(), ElementsAre(0, 0.5f, -1, 0.25f));
}

TEST(Clip, AWaveIsAsLongAsItIsWhateverItClaims) {
    std::string wave = Wave(22050, 1, {1, 2, 3});
    // The size stands right after the "data" tag, lowest byte first, so the wave now claims
    // 4294967280 bytes but has 6.
    wave.replace(wave.find("data") + 4, 4, "\xF0\xFF\xFF\xFF");
    EXPECT_EQ(Clip::FromBytes("boast", wave)->Length(), 3);
}

TEST(Clip, ReadsVorbis) {
    for (const auto kind : {Clip::Kind::Decoded, Clip::Kind::Streamed}) {
        const ClipPtr clip = Clip::Load(Tone, kind);
        EXPECT_EQ(clip->Name(), "Tone");
        EXPECT_EQ(clip->Length(), 26460);
        // 26460 frames in 0.6 seconds mean a rate of 44100.
        EXPECT_DOUBLE_EQ(clip->Seconds(), 0.6);
        // A streamed clip knows its length but keeps no samples; a decoded one has two for each
        // frame, one per channel.
        EXPECT_EQ(clip->Samples().size(), kind == Clip::Kind::Decoded ? 26460 * 2 : 0);
    }
    EXPECT_THAT(Clip::Load(Tone)->Samples(), Contains(FloatNear(0.5f, 0.02f)));
}

TEST(Clip, AnUnreadableFileIsSilentAndLoggedOnce) {
    const std::string ogg = Files::Read(Tone).value();
    const std::string wave = Wave(48000, 1, {1, 2, 3});
    // The lambdas capture nothing, so they fit one plain function pointer type. That is why the
    // files come in as parameters, even where a case ignores them.
    const std::pair<const char*, ClipPtr (*)(const std::string&, const std::string&)> cases[] = {
        {"missing", [](auto&, auto&) { return Clip::Load("/nowhere/missing.ogg"); }},
        {"folder", [](auto&, auto&) { return Clip::Load(SOURCE_DIR "/engine"); }},
        {"empty", [](auto&, auto&) { return Clip::FromBytes("empty", ""); }},
        {"text", [](auto&, auto&) { return Clip::FromBytes("text", "<html>Not found</html>"); }},
        {"header", [](auto& ogg, auto&) { return Clip::FromBytes("header", ogg.substr(0, 500)); }},
        {"riff", [](auto&, auto& wave) { return Clip::FromBytes("riff", wave.substr(0, 30)); }},
        {"no samples", [](auto&, auto&) { return Clip::FromBytes("no samples", Wave(48000, 1, {})); }},
        {"six channels", [](auto&, auto&) { return Clip::FromBytes("six", Wave(48000, 6, {1, 2, 3, 4, 5, 6})); }},
        {"slow", [](auto&, auto&) { return Clip::FromBytes("slow", Wave(1, 1, {1, 2, 3})); }},
    };
    for (const auto& [name, load] : cases) {
        SCOPED_TRACE(name);
        int lines = 0;
        // The listener refers to a counter of this round, so it must be removed before the round
        // ends.
        const int listener = Log::Listen([&](const LogLine& line) { lines += line.Level == LogLevel::Error; });
        const ClipPtr clip = load(ogg, wave);
        Log::Remove(listener);
        EXPECT_EQ(lines, 1);
        EXPECT_TRUE(clip->IsStandIn());
        EXPECT_DOUBLE_EQ(clip->Seconds(), 1);
        EXPECT_THAT(clip->Samples(), Each(0));
    }
}
