/*
 * Checks how versions are read from text and compared as numbers.
 */
#include "game/Chat/InkSave/Version.h"

#include <gtest/gtest.h>

TEST(VersionTest, ReadsWhatPeopleWrite) {
    const struct {
        const char* Text;
        const char* Version;
    } good[] = {{"2", "2.0.0"}, {"2.5", "2.5.0"}, {"1.2.3", "1.2.3"}, {"1.2.3.four", "1.2.3"}, {" 1.2 . +3 ", "1.2.3"}, {"-1.0.12", "-1.0.12"}};
    for (const auto& [text, version] : good) {
        ASSERT_TRUE(Version::FromString(text)) << text;
        EXPECT_EQ(Version::FromString(text)->ToString(), version);
    }
    // 2147483648 is one more than a 32-bit int can hold. Text after a third dot is ignored, as in
    // "1.2.3.four", but the first three parts must be numbers.
    for (const char* text : {"", ".", "1.2.x", "1..3", "1.2.", "v1", "1.2.3-beta", "1.2147483648", "+-1", " "})
        EXPECT_FALSE(Version::FromString(text)) << text;
}

TEST(VersionTest, ComparesNumbersNotText) {
    EXPECT_TRUE((Version{1, 10, 0}.IsGreaterThan({1, 9, 9})));
    EXPECT_LT((Version{-1, 9, 9}), Version::Zero);
    EXPECT_TRUE(Version::IsGreaterThanOrEqual({1, 2, 0}, {1, 2, 0}));
    // The second argument is the one that has to be greater or equal: 1.10.0 is at least 1.2.0.
    EXPECT_TRUE(Version::IsGreaterThanOrEqual({1, 2, 0}, {1, 10, 0}));
    EXPECT_FALSE(Version::IsGreaterThanOrEqual({1, 2, 1}, {1, 2, 0}));
}
