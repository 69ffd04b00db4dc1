/*
 * Compiles small stories and plays them with the engine, so most checks are about what a reader
 * sees and not about the compiled form. Play compiles a source, answers by letters and writes
 * texts, tags, offered answers and errors into one string, which is compared with the table Cases.
 * Another test plays a compiled chapter beside a stored one and compares their paths too. The last
 * tests check how mistakes are worded and that deeply nested text is refused. A story goes from
 * compiler to engine as the JSON text of Root, which is null after a mistake.
 */
#include "engine/Story/Story.h"
#include "studio/Compiler/StoryCompiler.h"

#include <fstream>
#include <gmock/gmock.h>
#include <gtest/gtest.h>

namespace {

std::string MistakesOf(const CompiledStory& story) {
    std::string text;
    for (const StoryMistake& mistake : story.Mistakes)
        text += mistake.ToString() + "\n";
    return text;
}

/// Everything that a reader of the story sees, one line each: "text #tag", "? answer | answer", "! error".
std::string Play(std::string_view source, std::string_view answers) {
    CompiledStory compiled = CompileStory(source, "test");
    // The mistakes take the place of the played text, so a case that doesn't compile shows the
    // reason in its failure.
    if (!compiled.Mistakes.empty()) return MistakesOf(compiled);
    Story story(compiled.Root.dump());
    // The expected texts begin with the line break behind their opening bracket, so this one does
    // too.
    std::string seen = "\n";
    story.AddErrorHandler(
        [&](std::string_view message, StoryErrorType) { seen += "! " + std::string(message) + "\n"; });
    // The length is looked at between two answers, after all lines up to the next choice have been
    // read.
    while (seen.size() < 10'000) {
        while (story.CanContinue()) {
            seen += story.Continue();
            for (const std::string& tag : story.CurrentTags())
                seen += " #" + tag;
            seen += "\n";
        }
        const auto& choices = story.CurrentChoices();
        for (const StoryChoice& choice : choices)
            seen += (choice.Index ? " | " : "? ") + choice.Text;
        if (!choices.empty()) seen += "\n";
        // The offered answers are written down before this, so a text may end with answers that
        // nobody picks. Letters left over when the story ends are ignored.
        if (choices.empty() || answers.empty()) return seen;
        // A letter counts among the answers offered now, not among those in the source: 'b' is the
        // second one on the "? " line.
        story.Choose(answers[0] - 'a');
        answers.remove_prefix(1);
    }
    return seen + "and so on";
}

struct Case {
    const char* Name;
    const char* Source;
    // One letter for each choice on the way; an empty text stops at the first choice.
    const char* Answers;
    const char* Seen;
};
// GoogleTest finds this function through the namespace of Case, so it must stay beside the type.
// Without it a failure would print the bytes of the struct.
void PrintTo(const Case& one, std::ostream* out) {
    *out << one.Name;
}

class StoryCompiler : public testing::TestWithParam<Case> {};

// Must stay the same story as the stored Chapter.json, which is played beside it. The second
// answer has a tag behind its brackets and the first has none.
constexpr const char* ModelChapter = R"(
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
-> S1
=== S1
CMD # statusOnline
NPC: Hi {player_name}, I am {character_name}!
* [ID s1_c1_a &Nice to meet you]
  NPC: You too.
* [ID s1_c1_b $price_1 &You look stunning] # charEmoji=kiss
  NPC: Flatterer!
- CMD # image=p1
Player: &Wow # charEmoji=smile
CMD # statusInactive=minutes:1
-> S2
=== S2
CMD # statusOnline
NPC: Back again. # id=s2_m1 # playerEmoji=(smile,choose_right_emoji)(heart,choose_wrong_emoji)
CMD # statusOffline
-> END
)";

}  // namespace

// A failure shows the whole played text beside the expected one, since both are single strings.
TEST_P(StoryCompiler, MakesWhatItsAuthorMeant) {
    EXPECT_EQ(Play(GetParam().Source, GetParam().Answers), GetParam().Seen);
}

// Traces for the less obvious cases. "baaa" picks open, look and unlock: look needs room < 3 and
// is gone on the third visit, and then the answer without words is taken by itself, so the last
// letter stays unused. In "Alternatives" four rounds give a b c c for the plain list, a b a b for
// "&" and a, b and then nothing for "!". In "FunctionsAndVariables" y is 1 * 2 + 3 = 5, and x
// becomes 1 + 5 - 1 = 5 because add changes it through ref.
const Case Cases[] = {
    {"TextTagsAndComments", R"(
        One // not this
        /* nor
        this */ Two # tag one # two=(a,b)
        an \# and \{ and http:\/\/x
        glued <>
        together
        {2 + 3 * 4 - 1} {(2 + 3) * 4} {7 mod 4} {7 / 2.0} {"a" + "b"}
    )",
     "", R"(
One
Two #tag one #two=(a,b)
an # and { and http://x
glued together
13 20 3 3.5 ab
)"},
    {"AnswersAndGathers", R"(
        Hello
        * Good [morning] day # happy
          A
          ** [deeper] B
          ** [other]
             C
          -- together
        * (second) {false} never
        + [stay] # kiss
          D
        - (met) Met
        {second} {met}
        * -> last
        == last
        bye <- a thread stands alone on its line
        -> DONE
    )",
     "aa", R"(
Hello
? Good morning | stay
Good day #happy
A
? deeper | other
B
together
Met
0 1
bye <- a thread stands alone on its line
)"},
    {"AnswersComeBackOnlyWhenSticky", R"(
        -> room
        == room
        + {room < 3} [look] Nothing.
        * (open) [open] Locked.
        * {open} [unlock] Click.
        * -> DONE
        - -> room
    )",
     "baaa", R"(

? look | open
Locked.
? look | unlock
Nothing.
? unlock
Click.
)"},
    {"JumpsTunnelsThreads", R"(
        VAR next = -> hall.end
        -> cellar -> hall
        == cellar
        Down -> stairs(2) ->
        Up
        ->->
        = stairs(n)
        {n} steps
        ->->
        == hall
        = start
        A hall
        <- visitor("Bo", -> start.leave)
        <- visitor("Cy", -> start.leave)
        -> DONE
        = end
        The end
        -> END
        == start
        = leave
        -> next
        == visitor(name, -> then)
        {name} waves
        * [greet {name}] {name}: hi
        - -> then
    )",
     "b", R"(
Down 2 steps
Up
A hall
Bo waves
Cy waves
? greet Bo | greet Cy
Cy: hi
The end
)"},
    {"Conditions", R"(
        VAR x = 2
        VAR name = "Mia"
        {x: yes|no} {x > 2: many} {not x == 3 and name == "Mia": {x == 2: inner|outer}|else}
        {x == 1: one}
        {
          - x == 1: one
          - x == 2:
            two
            ~ x = 5
          - else: many
        }
        {x:
          - 1: is one
          - 5: is five
          - else: is {x}
        }
        {x < 3:
          small
        - else:
          big
          * [grow] grown
        }
        * [shrink] shrunk
        - {x: NPC: well|NPC: no}
    )",
     "b", R"(
yes inner
two
is five
big
? grow | shrink
shrunk
NPC: well
)"},
    {"Alternatives", R"(
        VAR i = 0
        -> loop
        == loop
        ~ i++
        {a|b|c} {&a|b} {!a|b}.
        {stopping:
          - first
          - then
        }
        {i < 4: -> loop}
        {shuffle once:
          - only
        }
        -> DONE
    )",
     "", R"(
a a a.
first
b b b.
then
c a .
then
c b .
then
only
)"},
    {"FunctionsAndVariables", R"(
        CONST Most = 3
        VAR x = 1
        ~ temp y = double(x) + Most
        ~ add(x, y)
        ~ x -= 1
        {x} {y} {double(double(2))} {say("hi")}! {MAX(1, 2)} {INT(2.7)} {POW(2, 3)}
        ~ say("loud")
        == function double(n)
        ~ return n * 2
        == function add(ref to, n)
        ~ to += n
        == function say(what)
        <{what}>
    )",
     "", R"(
5 5 8 <hi>! 2 2 8
<loud>
)"},
    {"Lists", R"(
        LIST mood = calm, (happy), wild = 7
        LIST other = x
        {mood} {mood ? happy} {LIST_VALUE(wild)} {mood(7)} {LIST_ALL(mood)}
        ~ mood += (calm, mood.wild)
        {LIST_COUNT(mood)} {mood ^ (wild, x)} {mood !? calm} {LIST_RANGE(LIST_ALL(mood), 2, 7)}
        ~ mood = ()
        [{mood}] {LIST_INVERT(mood)}
    )",
     "", R"(
happy true 7 wild calm, happy, wild
3 wild false happy, wild
[] calm, happy, wild
)"},
    {"CountsAndTurns", R"(
        -> a
        == a
        {a} {TURNS_SINCE(-> b)} {READ_COUNT(-> a)} {TURNS()} {CHOICE_COUNT()}
        + [on] -> b
        == b
        + {b < 2} [back] -> a
        + [end] {TURNS_SINCE(-> a)} {TURNS_SINCE(-> b)} -> END
    )",
     "aaaa", R"(
1 -1 1 0 0
? on

? back | end
2 1 2 2 0
? on

? end
2 1
)"},
    {"AnswersKeepTheWordsThatWereRead", R"(
        -> a
        == a
        + {&Hi|Ho} [there] you # x
        - {a < 2: -> a}
        -> DONE
    )",
     "aa", R"(

? Hi there
Hi you #x
? Ho there
Ho you #x
)"},
};
// The names become parts of the tests' names, so each must be unique, without blanks or signs
// other than underscores.
INSTANTIATE_TEST_SUITE_P(Texts, StoryCompiler, testing::ValuesIn(Cases),
                         [](const auto& info) { return info.param.Name; });

// Saved chats hold these paths, and the chat finds its session from them.
TEST(StoryCompilerOutput, LaysAChapterOutAsTheGameExpects) {
    // The compiled story must have the same paths as the stored one, not just the same words, or a
    // saved chat would point to the wrong place.
    CompiledStory compiled = CompileStory(ModelChapter, "model.story");
    ASSERT_EQ(MistakesOf(compiled), "");
    std::ifstream file(SOURCE_DIR "/tests/engine/Story/Chapter.json");
    Json expected = Json::parse(file);

    // Both answers are tried, since each branch has paths of its own.
    for (int answer : {0, 1}) {
        Story made(compiled.Root.dump()), model(expected.dump());
        EXPECT_EQ(made.ChoicePaths(), model.ChoicePaths());
        int lines = 0;
        // The stored story sets the pace. The compiled one is read in step with it and must have
        // nothing left at the end, which is checked behind the loop.
        for (; model.CanContinue(); lines++) {
            EXPECT_EQ(made.Continue(), model.Continue());
            EXPECT_EQ(made.CurrentTags(), model.CurrentTags());
            EXPECT_EQ(made.CurrentPath(), model.CurrentPath()) << "behind " << model.CurrentText();
            if (model.CurrentChoices().empty()) continue;
            // Both stories must take the answer, or they would go on along different branches.
            EXPECT_TRUE(made.Choose(answer) && model.Choose(answer));
        }
        // Both branches share eight lines and have one spoken line each, which makes 9. The tag
        // behind the second answer's brackets is read as a line of its own, which makes 10.
        EXPECT_EQ(lines, answer ? 10 : 9);
        EXPECT_FALSE(made.CanContinue());
    }
}

TEST(StoryCompilerMistakes, AreToldWithLineAndWhatWasExpected) {
    // The whole list is compared, so a mistake told too often fails as well. The second source
    // uses b, which nobody declares, yet only its brackets are told. Two constants that need each
    // other are told once, and a header such as "== k" ends the search for a missing '}'.
    struct {
        const char* Source;
        const char* Told;
    } cases[] = {
        {"* [yes\n* no]", "f:1: expected ']' at the end of the answer, found the end of the line\n"},
        {"a {b\nc }",
         "f:1: expected '}' to close the '{' of line 1, found the end of the line\nf:2: expected '{' before this "
         "'}'\n"},
        {"{1:\n  a\n== k\n-> END", "f:3: expected '}' to close the '{' of line 1, found '== k'\n"},
        {"-> nowhere\n== k\n{x + 1}\n~ y = 2\n-> END",
         "f:1: unknown place 'nowhere'\nf:3: unknown variable or place 'x'\nf:4: unknown variable 'y'\n"},
        {"== k\ntext\n== k\n* a -> END\n* b",
         "f:2: the story stops here: expected a jump such as '-> knot', '-> DONE' or '-> END'\nf:3: 'k' stands twice\n"
         "f:5: the story stops here: expected a jump such as '-> knot', '-> DONE' or '-> END'\n"},
        {"~ f(1)\n-> k(2)\n-> f\n== function f(a, b)\n-> k\n== k\n-> END",
         "f:1: 'f' expected 2 values, found 1\nf:2: 'k' expected 0 values, found 1\n"
         "f:3: 'f' is a function: expected '~ f()'\nf:3: 'f' expected 2 values, found 0\nf:5: expected no jumps in a "
         "function\n"},
        {"CONST a = b\nCONST b = a\n{a}\nVAR c = 99999999999",
         "f:2: constant 'a' is worked out from itself\nf:4: expected a smaller number than 99999999999\n"},
        {"ok\n\xff", "f:2: expected text in UTF-8\n"},
        {"a\n/* b", "f:2: expected '*/' at the end of this comment\n"},
    };
    for (const auto& one : cases) {
        CompiledStory story = CompileStory(one.Source, "f");
        EXPECT_EQ(MistakesOf(story), one.Told) << one.Source;
        // One mistake is enough to leave no story at all, so nothing half compiled can be played.
        EXPECT_TRUE(story.Root.is_null());
    }
}

TEST(StoryCompilerMistakes, HostileTextEndsQuickly) {
    // Each part is repeated 5000 times, so that brackets, answers, conditions or sums nest very
    // deep. A compiler that went one call deeper for each of them without a limit could run out of
    // stack.
    for (const char* part : {"{", "(", "{\"", "{a|", "*", "-", "{x:\n", "~ -", "{!", "{a:", "# {", "~ 1+", "{1+"}) {
        std::string source;
        for (int i = 0; i < 5000; i++)
            source += part;
        // A lone '}' is a mistake, so parts that open no bracket, such as "*" and "-", must be
        // refused too.
        source += "}";
        EXPECT_FALSE(CompileStory(source, "f").Mistakes.empty()) << part;
    }
}
