/*
 * Runs the chapter checks on one right chapter and then on copies of it with one small change
 * each, and compares the told mistakes word for word. CheckWith makes the changed copy,
 * CheckChapter reads it with the cast Mia, and ToText turns the mistakes into text that can be
 * compared. The expected line numbers count within the chapter, so a line added to it shifts the
 * numbers of those behind it. A second test checks two chapters in a row, where the sessions must
 * go on and a photo may not come twice.
 */
#include "studio/Compiler/ChapterRules.h"

#include <gtest/gtest.h>

namespace {

constexpr std::string_view Chapter = R"(VAR player_name = "you"
VAR character_name = "Mia"
VAR character_name_short = "Mia"
VAR soup = 0
-> S3
=== S3
CMD # statusOnline
NPC: Hi {player_name} <sprite name=food>
* [ID s3_c1_a &Soup] # charEmoji=kiss
  ~ soup = 1
  NPC: Good.
* [ID s3_c1_b $price_1 &Bread]
  CMD # pause=1.5
- CMD # image=miap1
{soup: NPC: Hot.|NPC: Dry.}
* [ID s3_c2_a &Yes]
* [ID s3_c2_b &No]
- CMD # startCutscene # cutscene_id=miad1
NPC: Come in. # emotion=shy
* [ID s3_c3_a &Take the spoon]
  CMD # action
* [ID s3_c3_b &Wait]
- CMD # endCutscene # progressPoints=20
Narrator: Night.
CMD # statusInactive=minutes:10
-> S4
=== S4
CMD # statusOnline
NPC: Back. # id=s4_m1 # playerEmoji=(heart,choose_right_emoji)(smile,choose_wrong_emoji)
CMD # audio_message=miav1
* [ID s4_c1_a &Good]
* [ID s4_c1_b &Bad]
- NPC: Bye.
CMD # statusOffline
-> END
)";

// What the chapter may name. It sends miap1 and miav1, uses the look shy and all four emoji, so
// taking one of these away makes the right chapter fail too.
const ChapterCast Mia{.Person = "mia",
                      .Photos = {"miap1"},
                      .Voices = {"miav1"},
                      .Places = {"cafe"},
                      .Looks = {"neutral", "shy"},
                      .Emoji = {"food", "heart", "kiss", "smile"}};

// Leaves the file name out, so in the test with two chapters the expected text doesn't show which
// one a line belongs to.
std::string ToText(const std::vector<StoryMistake>& mistakes) {
    std::string text;
    for (const StoryMistake& mistake : mistakes)
        text += std::to_string(mistake.Line) + ": " + mistake.Message + "\n";
    return text;
}

std::string CheckWith(std::string_view right, std::string_view wrong) {
    std::string text(Chapter);
    // Finds the first match only, so a case must name enough text to hit the line that it means.
    size_t at = text.find(right);
    // No case expects this answer, so one whose words are gone from the chapter fails and doesn't
    // pass unnoticed.
    if (at == text.npos) return "the chapter has no such text";
    text.replace(at, right.size(), wrong);
    return ToText(CheckChapter(text, "f", Mia));
}

}  // namespace

TEST(ChapterRules, TellWhatTheGameWouldNotUnderstand) {
    EXPECT_EQ(ToText(CheckChapter(Chapter, "f", Mia)), "");

    struct {
        std::string_view Right, Wrong, Told;
    } cases[] = {
        {"NPC: Good.", "NPC:Good.",
         "11: a line begins with 'NPC: ', 'Narrator: ' or 'Player: ', one blank after the colon\n"},
        {"NPC: Good.", "NPC: Good, {soup}.", "11: '{' in a text\n"},
        {"<sprite name=food>", "<sprite name=foot>", "8: '<' in a text\n"},
        {"Hot.", "Hot. # pause=1", "15: '#' in a text\n"},
        {"{soup:", "{soup",
         "4: variable soup is never used\n"
         "15: a condition is '{name: line}' or '{name: line|line}', without tags\n"
         "16: a choice without text before it\n"},
        {"~ soup = 1", "~ soup = 1 + 1", "4: variable soup is never set\n10: only '~ name = number' is used here\n"},
        {"charEmoji=kiss", "charEmoji=kis", "9: 'charEmoji=kis' is not understood\n"},
        {"s3_c1_b", "s3_c1_a", "12: id s3_c1_a stands already in line 9\n"},
        {"s3_c2_b", "s3_c2_c", "17: id s3_c2_c should be s3_c2_b\n"},
        {"$price_1", "$price_9", "12: unknown price 'price_9'\n"},
        {"[ID s3_c1_b $price_1 &Bread]", "Bread",
         "12: an answer stands wholly in square brackets\n12: an answer without id\n12: '*' in a text\n"},
        {"* [ID s3_c2_b &No]\n", "", "16: a choice has 2 or 3 answers\n"},
        {"- NPC: Bye.", "NPC: Bye.",
         "27: S4 must end with '-> END'\n27: S4 must end with 'CMD # statusOffline'\n"
         "31: branches don't come back: no '-' line after these answers\n"
         "35: this branch leaves and doesn't come back\n"},
        {"miap1", "miap2", "14: miap2 doesn't exist: mia has no such photo\n"},
        {"miav1", "v1", "30: 'audio_message=v1' is not understood\n"},
        {"emotion=shy", "emotion=shy # fillBar=emoji_char", "19: a tag of the chat in a date\n"},
        {" # cutscene_id=miad1", "", "18: a date without cutscene_id\n"},
        {"CMD # endCutscene # progressPoints=20", "NPC: Bye.",
         "18: this date has no end\n25: 'statusInactive' inside a date\n"},
        {"minutes:10", "10", "25: 'statusInactive=10' is not understood\n"},
        {"CMD # statusOffline\n", "", "27: S4 must end with 'CMD # statusOffline'\n"},
        {"-> S4", "-> S5", "6: S3 must end with '-> S4'\n"},
        {"Night.",
         std::string_view("Night. Night. Night. Night. Night. Night. Night. Night. Night. Night. Night. Night. Night. "
                          "Night. Night. Night. "
                          "Night. Night. Night. Night. Night."),
         "24: 146 characters: at most 140\n"},
    };
    for (const auto& one : cases)
        EXPECT_EQ(CheckWith(one.Right, one.Wrong), one.Told) << one.Right << " -> " << one.Wrong;
}

TEST(ChapterRules, ChaptersGoOnWhereTheLastOneEnded) {
    std::string next = R"(VAR player_name = "you"
VAR character_name = "Mia"
VAR character_name_short = "Mia"
-> S6
=== S6
CMD # statusOnline
CMD # image=miap1
CMD # statusOffline
-> END
)";
    EXPECT_EQ(ToText(CheckChapters({{Chapter, "1"}, {next, "2"}}, Mia)),
              "1: must go on after S4\n1: miap1 was already sent in 1\n");
}
