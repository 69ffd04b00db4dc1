/*
 * Runs the small value helpers through tables of inputs and expected results: text comparison,
 * emoji tags, noun forms, colours and nearly equal floats. The tables concentrate on the borders,
 * where a simpler implementation would give another answer. Only the emoji test needs shared
 * state, namely the asset folder and a listener on the log.
 */
#include "engine/Assets/Resources.h"
#include "game/Extensions/ColorExtension.h"
#include "game/Extensions/StringExtensions.h"
#include "game/Extensions/VectorExtensions.h"
#include "game/Utils/GameEmojiToUnicode.h"
#include "game/Utils/Tirvo.h"

#include <gmock/gmock.h>

using testing::ElementsAre;

TEST(StringExtensions, CapitalsMakeNoDifference) {
    // Letters outside ASCII are folded as well. '@' and '`' differ by the same single bit as 'A'
    // and 'a', so a comparison that merely ignores that bit would take them for equal.
    const std::tuple<const char*, const char*, bool> cases[]{
        {"EN", "en", true},   {"", "", true},     {"ПРИВЕТ", "привет", true},
        {"Éva", "éVA", true}, {"a", "ab", false}, {"@home", "`home", false},
        {"é", "e", false},
    };
    for (const auto& [a, b, isEqual] : cases) {
        EXPECT_EQ(EqualsIgnoreCase(a, b), isEqual) << a;
        EXPECT_EQ(EqualsIgnoreCase(b, a), isEqual) << b;
    }
    EXPECT_TRUE(ContainsIgnoreCase(std::vector<std::string>{"Ru", "EN"}, "en"));
    // Excluded words are matched without regard to case, while the order and the duplicates of the
    // remaining ones are kept.
    EXPECT_THAT(Except({"Ab", "cd", "Ef", "cd"}, {"ab", "ef"}), ElementsAre("cd", "cd"));
}

TEST(StringExtensions, SpriteTagsBecomeEmoji) {
    Resources::AddFolder(SOURCE_DIR "/assets");
    std::vector<std::string> errors;
    const Referable owner;
    // The listener writes into errors, which is declared before owner and so outlives it.
    Tirvo::logMessageReceived.Add(&owner, [&](const std::string& message, const std::string& channel) {
        errors.push_back(channel + ": " + message);
    });

    // A tag without its closing bracket stays in the text as it is, and the check after the loop
    // shows that it is not logged as an error.
    const std::pair<const char*, const char*> cases[]{
        {"no tags, 1 > 0", "no tags, 1 > 0"},
        {"a = b <sprite name=gem>!<sprite name=gem>", "a = b \U0001F48E!\U0001F48E"},
        {"<sprite name=heart><sprite name=cooking>", "\u2764\uFE0F\U0001F468\u200D\U0001F373"},
        {"<sprite name=gem> then <sprite name=", "\U0001F48E then <sprite name="},
        {"<sprite name=", "<sprite name="},
    };
    for (const auto& [phrase, result] : cases)
        EXPECT_EQ(ReplaceSpriteNameTagsToEmojiUnicode(phrase), result);
    EXPECT_TRUE(errors.empty());

    // Names are case-sensitive: "gem" is known, "Gem" is not. An unknown tag is removed from the
    // text, and two of the same name in one phrase are logged once.
    EXPECT_EQ(ReplaceSpriteNameTagsToEmojiUnicode("x<sprite name=Gem>y<sprite name=Gem>z"), "xyz");
    EXPECT_THAT(errors, ElementsAre("GameEmojiToUnicode: Can't find emoji unicode by emoji name: [Gem]"));
    Resources::Clear();
}

TEST(StringExtensions, NounsFollowTheirNumber) {
    // The last digit decides, except for 11 to 14 and the same endings after a hundred: 21 takes
    // the first form, but 11 and 111 take the third. Negative numbers take the third form too.
    const std::pair<std::string_view, std::vector<int>> cases[]{
        {"one", {1, 21, 101}},
        {"two", {2, 3, 4, 22, 104}},
        {"five", {0, 5, 11, 12, 14, 19, 111, 112, -1, -2}},
    };
    for (const auto& [form, numbers] : cases)
        for (const int number : numbers)
            EXPECT_EQ(GetNumeralDeclensionForm(number, "one", "two", "five"), form) << number;
}

TEST(ColorExtension, ReadsColoursOfPages) {
    const Color red{1, 0, 0, 1}, other{0, 1, 0, 1};
    // A short form doubles its digits, so the alpha of #F008 is 0x88 = 136. The fallback is
    // returned for a missing #, a wrong number of digits and a sign, which a lenient number parser
    // might accept.
    const std::pair<const char*, Color> cases[]{
        {"#F00", red},
        {"#FF0000", red},
        {"#ff0000ff", red},
        {"#F008", {1, 0, 0, 136 / 255.f}},
        {"#FF000080", {1, 0, 0, 128 / 255.f}},
        {"", other},
        {"#", other},
        {"#12345", other},
        {"FF0000", other},
        {"#-F0000", other},
    };
    for (const auto& [text, color] : cases)
        EXPECT_EQ(ParseHtmlColor(text, other), color) << text;
}

TEST(VectorExtensions, RoundingErrorsMakeNoDifference) {
    // The tolerance grows with the values: a difference of 0.0005 is ignored at 1000, while
    // 0.00001 already counts at 1. Next to zero almost nothing is ignored.
    const std::tuple<float, float, bool> cases[]{
        {1000, 1000.0005f, true}, {3, 3.000001f, true}, {0, 0, true},
        {0, 0.000001f, false},    {1, 1.00001f, false}, {1, -1, false},
    };
    for (const auto& [a, b, isEqual] : cases) {
        EXPECT_EQ(Approximately(a, b), isEqual) << a << " " << b;
        EXPECT_EQ(Approximately(Vec2{1, b}, Vec2{1, a}), isEqual) << a << " " << b;
        EXPECT_EQ(Approximately(Vec2{b, 1}, Vec2{a, 1}), isEqual) << a << " " << b;
    }
}
