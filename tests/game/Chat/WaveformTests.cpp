/*
 * Feeds made-up samples to the function that turns sound into bar heights, and checks the bars'
 * scale, silence, too short input and interleaved channels.
 */
#include "game/Chat/ChatObjects/Waveform.h"

#include <gtest/gtest.h>

TEST(Waveform, BarsFollowTheLoudnessAndSilenceHasNone) {
    std::vector<float> samples(3001, 0.1f);
    std::fill_n(samples.begin() + 1000, 1000, -0.4f);
    std::fill_n(samples.begin() + 2000, 1001, 0.f);
    // One channel in three bars gives about 1000 samples a bar. Heights are relative to the
    // loudest bar and ignore the sign: 0.1 / 0.4 = 0.25, then 1, then 0.
    const auto heights = Waveform::CreateBlockHeightMultipliers(samples, 1, 3);
    EXPECT_NEAR(heights[0], 0.25f, 1e-4);
    EXPECT_EQ(heights[1], 1);
    EXPECT_EQ(heights[2], 0);

    // Silence, three samples for four bars and no samples at all give four zeros, so there is no
    // division by a zero peak.
    const std::vector<float> flat(4);
    for (const std::vector<float>& none : {std::vector<float>(5000), std::vector<float>(3, 1), std::vector<float>()})
        EXPECT_EQ(Waveform::CreateBlockHeightMultipliers(none, 1, 4), flat) << none.size() << " samples";
}

TEST(Waveform, AVoiceOnOneOfTwoChannelsIsShown) {
    for (std::size_t count = 400; count < 1200; count += 100) {
        std::vector<float> samples(count);
        // Odd indices are the second channel. Reading at an even stride from 0 would meet nothing
        // but zeros, hence the several lengths.
        for (std::size_t i = 1; i < count; i += 2)
            samples[i] = 0.5f;
        EXPECT_GT(Waveform::CreateBlockHeightMultipliers(samples, 2, 2)[0], 0.9f) << count << " samples";
    }
}
