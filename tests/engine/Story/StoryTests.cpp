/*
 * Checks the story player with a short chapter: its lines, tags, paths and choices, and how it
 * treats bad input. Lines are taken until a question or the end, then an answer is chosen and the
 * next lines are taken. Calls that fail must return false or an empty text, report to the handlers
 * and leave the story where it was. Saved states must bring back the same place and the same
 * future, also in another story made from the same chapter.
 */
#include "engine/Story/Story.h"

#include <fstream>
#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <sstream>

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;

namespace {

// A file that can't be opened gives an empty text, which the story then refuses as "no JSON".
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
    // Compares text, tags and path together, so a wrong path fails a test even when the words are
    // right.
    bool operator==(const Line&) const = default;
};
void PrintTo(const Line& line, std::ostream* out) {
    *out << "'" << line.Text << "' " << testing::PrintToString(line.Tags) << " -> " << line.Path;
}

// Stops at a question or the end, or after 100 lines if a story runs in circles. Tags and path
// belong to the line just taken, so they are read before the next one.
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
    // Nothing has been taken yet, so there is no current line.
    EXPECT_EQ(story.CurrentText(), "");
    EXPECT_THAT(story.CurrentTags(), IsEmpty());

    // The path is empty for the last line before a question or the end, as there is nothing more
    // to continue with.
    EXPECT_THAT(TakeLines(story),
                ElementsAre(Line{"CMD", {"statusOnline"}, "S1.0.5"}, Line{"NPC: Hi Ann, I am Mia!", {}, ""}));
    ASSERT_EQ(story.CurrentChoices().size(), 2u);
    EXPECT_EQ(story.CurrentChoices()[0].Text, "ID s1_c1_a &Nice to meet you");
    EXPECT_EQ(story.CurrentChoices()[0].SourcePath, "S1.0.22");
    EXPECT_EQ(story.CurrentChoices()[1].Index, 1);
    EXPECT_EQ(story.CurrentChoices()[1].SourcePath, "S1.0.28");
    EXPECT_THAT(story.ChoicePaths(), ElementsAre("S1.0.22", "S1.0.28"));

    EXPECT_TRUE(story.Choose(1));
    // Choosing removes the choices at once, but the last line stays current until the next one is
    // taken.
    EXPECT_EQ(story.CurrentText(), "NPC: Hi Ann, I am Mia!");
    EXPECT_THAT(story.CurrentChoices(), IsEmpty());
    // The second answer starts with a tag and no words, which still makes a line of its own with
    // an empty text.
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

TEST(Story, RefusesWhatIsNoStory) {
    struct {
        std::string Text, Message;
    } cases[] = {
        {"", "no JSON"},
        {"[1]", "no JSON object"},
        {R"({"inkVersion":17,"root":[null]})", "version 17"},
        {R"({"inkVersion":21})", "no 'root'"},
        {R"({"inkVersion":21,"root":[["^a",{"k":5}],null]})", "'k' in '0' is no container"},
        {R"({"inkVersion":21,"root":)" + std::string(1000, '[') + std::string(1000, ']') + "}", "too deep"},
    };
    for (auto& [text, message] : cases) {
        try {
            // Reading must throw. If it doesn't, the failure below is added, and an exception of
            // another type isn't caught here, so it fails the test as well.
            Story story(text);
            ADD_FAILURE() << "accepted " << text.substr(0, 60);
        } catch (const StoryError& error) {
            EXPECT_THAT(error.what(), HasSubstr(message));
        }
    }
}

TEST(Story, ReportsErrorsToEveryHandler) {
    Story story(ReadChapter());
    std::vector<std::string> told;
    for (const char* name : {"a ", "b "}) {
        // The name is captured by value because the loop variable changes, while both handlers
        // write to the same list. They are told in the order in which they were added.
        story.AddErrorHandler([&told, name](std::string_view message, StoryErrorType type) {
            told.push_back(name + std::string(NameOf(type)) + ": " + std::string(message));
        });
    }
    EXPECT_FALSE(story.SetVariable("shoe_size", "39"));
    EXPECT_THAT(told, ElementsAre("a Warning: the story has no variable 'shoe_size'",
                                  "b Warning: the story has no variable 'shoe_size'"));
    told.clear();
    TakeLines(story);
    EXPECT_FALSE(story.Choose(2));
    EXPECT_FALSE(story.Choose(-1));
    EXPECT_EQ(story.Continue(), "");
    // Two refused choices and one Continue at a question are three errors, each told to two
    // handlers.
    EXPECT_EQ(told.size(), 6u);
    // Variables that were not set show up as empty text without an error. The refused calls
    // changed neither the line nor the choices.
    EXPECT_EQ(story.CurrentText(), "NPC: Hi , I am !");
    EXPECT_EQ(story.CurrentChoices().size(), 2u);
}

TEST(Story, JumpsToAPlaceAndKeepsWhatHappened) {
    Story story(ReadChapter());
    story.SetVariable("player_name", "Ann");
    TakeLines(story);
    // Unknown knots, empty paths, an index beyond the end and a place below something that isn't a
    // container are refused, and the question stays open.
    for (const char* path : {"S3", "", ".", "S1.99", "S1.0.5.1", "^"})
        EXPECT_FALSE(story.Jump(path)) << path;
    EXPECT_EQ(story.CurrentChoices().size(), 2u);

    EXPECT_TRUE(story.Jump("S2"));
    EXPECT_TRUE(story.CanContinue());
    EXPECT_THAT(story.CurrentChoices(), IsEmpty());
    // A jump drops the choices but keeps the current line and the variables.
    EXPECT_EQ(story.CurrentText(), "NPC: Hi Ann, I am !");
    EXPECT_EQ(TakeLines(story).size(), 3u);

    // This is the path that came with the first line of the chapter. Jumping there gives the line
    // after it, so a path marks where the story goes on.
    EXPECT_TRUE(story.Jump("S1.0.5"));
    EXPECT_EQ(story.Continue(), "NPC: Hi Ann, I am !");
}

TEST(Story, GoesBackToASavedState) {
    Story story(ReadChapter());
    story.SetVariable("player_name", "Ann\xff");  // half a letter
    story.Continue();
    std::string start = story.SaveState();
    TakeLines(story);
    std::string choice = story.SaveState();
    story.Choose(1);
    auto end = TakeLines(story);

    EXPECT_TRUE(story.LoadState(choice));
    // Compares the 11 characters before the broken byte and leaves that byte out.
    EXPECT_EQ(story.CurrentText().substr(0, 11), "NPC: Hi Ann");
    ASSERT_EQ(story.CurrentChoices().size(), 2u);
    EXPECT_EQ(story.CurrentChoices()[1].SourcePath, "S1.0.28");
    // Saving what was just loaded must give the same text again, so nothing is lost or added on
    // the way.
    EXPECT_EQ(story.SaveState(), choice);
    story.Choose(1);
    EXPECT_EQ(TakeLines(story), end);

    // A state doesn't depend on the object that saved it. Tags and path of the current line come
    // with it.
    Story other(ReadChapter());
    EXPECT_TRUE(other.LoadState(start));
    EXPECT_THAT(other.CurrentTags(), ElementsAre("statusOnline"));
    EXPECT_EQ(other.CurrentPath(), "S1.0.5");

    // An empty object, no JSON at all, a state cut off after 100 characters, a choice moved to the
    // place before it, and a choice with a value for "how" that must be refused.
    for (std::string broken : {std::string("{}"), std::string("nonsense"), choice.substr(0, 100),
                               std::string(choice).replace(choice.find("S1.0.22"), 7, "S1.0.21"),
                               std::string(choice).insert(choice.find("[[{") + 3, R"("how":2,)")}) {
        EXPECT_FALSE(other.LoadState(broken)) << broken;
    }
    // None of the failed loads may leave a trace, so the story still has the state loaded first.
    EXPECT_EQ(other.SaveState(), start);
}

TEST(Story, LookingAheadChangesNothing) {
    // After each line, a variable, a visit, a random number and a choice are used before the next words come.
    Story story(R"({"inkVersion":21,"root":[["^a","\n",{"->":"k"},null],"done",{
        "k":["ev",{"VAR?":"x"},1,"+","/ev",{"VAR=":"x","re":true},"ev","str","^c","/str","/ev",{"*":"k","flg":4},
             "ev",1,1000,"rnd","/ev",{"temp=":"r"},
             "ev",{"VAR?":"x"},"out","^ ","out",{"CNT?":"k"},"out","^ ","out",{"VAR?":"r"},"out","/ev","\n",{"#f":1}],
        "global decl":["ev",0,{"VAR=":"x"},"/ev","end",null]}],"listDefs":{}})");
    EXPECT_EQ(story.Continue(), "a");
    std::string saved = story.SaveState();
    // The choice comes right after this line in the story, but it must not be in the state before
    // the next line is asked for.
    EXPECT_THAT(saved, Not(HasSubstr("choices")));
    std::string line = story.Continue();
    // The variable was raised once and the knot counted once. If looking ahead had left something
    // behind, there would be a 2.
    EXPECT_EQ(line.substr(0, 4), "1 1 ");
    EXPECT_EQ(story.CurrentChoices().size(), 1u);
    story.LoadState(saved);
    // The random number is a part of the line, so the state must also bring back what it is drawn
    // from.
    EXPECT_EQ(story.Continue(), line);
}
