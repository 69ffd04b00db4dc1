/*
 * Pins down what counts as a version text, how versions compare and how one looks as JSON. Parsing
 * gives an empty optional for text it refuses, so a refusal can't be confused with 0.0.0.
 */
#include "engine/Core/RecordJson.h"
#include "game/Chat/InkSave/Version.h"

#include <gtest/gtest.h>

TEST(Version, IsReadFromText) {
    // Missing numbers become 0, and what follows a third dot is dropped even if it is no number.
    // Spaces and a single sign are accepted. 2147483647 is the largest int, so one more is refused
    // instead of wrapping round.
    const std::pair<const char*, std::optional<Version>> cases[]{
        {"2", Version{2, 0, 0}},
        {"2.5", Version{2, 5, 0}},
        {"1.2.3", Version{1, 2, 3}},
        {"1.2.3.4", Version{1, 2, 3}},
        {"1.2.3.beta", Version{1, 2, 3}},
        {" 1.2 . 3", Version{1, 2, 3}},
        {"-1.+2", Version{-1, 2, 0}},
        {"2147483647", Version{2147483647, 0, 0}},
        {"2147483648", {}},
        {"", {}},
        {".", {}},
        {"1.", {}},
        {"1..3", {}},
        {"1.2.x", {}},
        {"v1", {}},
        {"1.2.3-rc", {}},
        {"+-1", {}},
    };
    for (const auto& [text, version] : cases)
        EXPECT_EQ(Version::FromString(text), version) << text;
    EXPECT_EQ(Version::FromString(Version{0, 0, 12}.ToString()), (Version{0, 0, 12}));
}

TEST(Version, IsComparedNumberByNumber) {
    EXPECT_GT((Version{1, 10, 0}), (Version{1, 9, 9}));
    EXPECT_LT((Version{-1, 5, 0}), Version::Zero);
    EXPECT_TRUE(Version::IsGreaterThanOrEqual({1, 2, 0}, {1, 2, 0}));
    // The second argument is the one that has to be greater or equal: 1.10.0 is at least 1.2.0,
    // but below, 1.2.0 is not at least 1.2.1.
    EXPECT_TRUE(Version::IsGreaterThanOrEqual({1, 2, 0}, {1, 10, 0}));
    EXPECT_FALSE(Version::IsGreaterThanOrEqual({1, 2, 1}, {1, 2, 0}));
    EXPECT_EQ(ToJson(Version::Default).dump(), R"({"major":1,"minor":0,"patch":0})");
}
