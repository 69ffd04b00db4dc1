#include "engine/Story/Story.h"

#include <fstream>
#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <sstream>

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

namespace {

std::string ReadChapter() {
    std::ifstream file(SOURCE_DIR "/tests/engine/Story/Chapter.json");
    std::ostringstream text;
    text << file.rdbuf();
    return text.str();
}

struct Line {
    std::string Text;
    std::vector<std::string> Tags;
    std::string Path;
    bool operator==(const Line&) const = default;
};
void PrintTo(const Line& line, std::ostream* out) {
    *out << "'" << line.Text << "' " << testing::PrintToString(line.Tags) << " -> " << line.Path;
}

std::vector<Line> TakeLines(Story& story) {
    std::vector<Line> lines;
    while (story.CanContinue() && lines.size() < 100) {
        story.Continue();
        lines.push_back({story.CurrentText(), story.CurrentTags(), story.CurrentPath()});
    }
    return lines;
}

}  // namespace

TEST(Story, PlaysAChapterLineByLine) {
    Story story(ReadChapter());
    EXPECT_TRUE(story.SetVariable("player_name", "Ann"));
    EXPECT_TRUE(story.SetVariable("character_name", "Mia"));
    EXPECT_EQ(story.CurrentText(), "");
    EXPECT_THAT(story.CurrentTags(), IsEmpty());

    EXPECT_THAT(TakeLines(story),
                ElementsAre(Line{"CMD", {"statusOnline"}, "S1.0.5"}, Line{"NPC: Hi Ann, I am Mia!", {}, ""}));
    ASSERT_EQ(story.CurrentChoices().size(), 2u);
    EXPECT_EQ(story.CurrentChoices()[0].Text, "ID s1_c1_a &Nice to meet you");
    EXPECT_EQ(story.CurrentChoices()[0].SourcePath, "S1.0.22");
    EXPECT_EQ(story.CurrentChoices()[1].Index, 1);
    EXPECT_EQ(story.CurrentChoices()[1].SourcePath, "S1.0.28");
    EXPECT_THAT(story.ChoicePaths(), ElementsAre("S1.0.22", "S1.0.28"));

    EXPECT_TRUE(story.Choose(1));
    EXPECT_EQ(story.CurrentText(), "NPC: Hi Ann, I am Mia!");
    EXPECT_THAT(story.CurrentChoices(), IsEmpty());
    EXPECT_THAT(
        TakeLines(story),
        ElementsAre(Line{"", {"charEmoji=kiss"}, "S1.0.c-1.5"}, Line{"NPC: Flatterer!", {}, "S1.0.c-1.7"},
                    Line{"CMD", {"image=p1"}, "S1.0.g-0.5"}, Line{"Player: &Wow", {"charEmoji=smile"}, "S1.0.g-0.10"},
                    Line{"CMD", {"statusInactive=minutes:1"}, "S1.0.g-0.15"}, Line{"CMD", {"statusOnline"}, "S2.5"},
                    Line{"NPC: Back again.",
                         {"id=s2_m1", "playerEmoji=(smile,choose_right_emoji)(heart,choose_wrong_emoji)"},
                         "S2.13"},
                    Line{"CMD", {"statusOffline"}, ""}));
    EXPECT_THAT(story.CurrentChoices(), IsEmpty());
}

TEST(Story, AnAnswerWithoutTagsGivesNoEmptyLine) {
    Story story(ReadChapter());
    TakeLines(story);
    story.Choose(0);
    EXPECT_EQ(story.Continue(), "NPC: You too.");
}
