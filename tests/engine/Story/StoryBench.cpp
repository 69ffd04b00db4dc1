/*
 * Measures how long a story takes to be read, played through and saved. The chapters are generated
 * as ink JSON, so their length and the number of questions can be varied. One function plays them
 * to the end for the benchmarks that need a played story.
 */
#include "engine/Story/Story.h"

#include <benchmark/benchmark.h>
#include <cstdlib>
#include <fmt/format.h>

namespace {

/// A chapter like those of the game: so many lines, and after every few of them two answers that meet again.
std::string WriteChapter(int lines, int linesPerChoice) {
    // Needs at least 2 lines per choice, since each answer leads to two lines of its own. With
    // 1000 and 5 there are 200 questions, each with three lines before it and two after it.
    constexpr std::string_view Text =
        R"("^NPC: I mend old radios, ","ev",{"VAR?":"player_name"},"out","/ev","^.","\n",)";
    constexpr std::string_view Tagged = R"("^NPC: On foot.","#","^id=s1_m1","/#","\n",)";
    std::string knot;
    std::string gathers;
    for (int choice = 0; choice * linesPerChoice < lines; ++choice) {
        std::string part;
        for (int line = 2; line < linesPerChoice; ++line)
            part += line % 2 ? Text : Tagged;
        // Both answers get a branch with the same text, which leads on to the gather "g-" with the
        // number of this question.
        for (const char* answer : {"a", "b"}) {
            part += fmt::format(
                R"("ev","str","^ID c{0}_{1} &Are you all right?","/str","/ev",{{"*":"S1.0.c-{0}{1}","flg":20}},)",
                choice, answer);
            gathers += fmt::format(
                R"("c-{0}{1}":["\n","^NPC: Otherwise yes.","\n","^NPC: I think.","\n",{{"->":"S1.0.g-{0}"}},{{"#f":5}}],)",
                choice, answer);
        }
        // The first part opens the knot. A later one goes into the gather of the question before
        // it, so part 1 stands in "g-0", where the answers of question 0 meet.
        if (choice == 0) {
            knot = part;
        } else {
            gathers += fmt::format(R"("g-{}":[{}{{"#f":5}}],)", choice - 1, part);
        }
        // The last gather ends the story. No comma follows it, because it closes the JSON object.
        if ((choice + 1) * linesPerChoice >= lines) gathers += fmt::format(R"("g-{}":["end",null])", choice);
    }
    return fmt::format(R"({{"inkVersion":21,"root":[{{"->":"S1"}},"done",{{"S1":[[{}{{{}}}],{{"#f":1}}],
        "global decl":["ev","^",{{"VAR=":"player_name"}},"/ev","end",null]}}],"listDefs":{{}}}})",
                       knot, gathers);
}

// Plays until no choice is left or one is refused, and returns the number of lines. The remainder
// is 0 or 1, and both are valid because the questions have two answers.
int Play(Story& story) {
    int lines = 0;
    do {
        for (; story.CanContinue(); ++lines)
            benchmark::DoNotOptimize(story.Continue().data());
    } while (!story.CurrentChoices().empty() && story.Choose(lines % 2));
    return lines;
}

// What happens whenever a chat is opened.
void ReadAndReplay(benchmark::State& state) {
    std::string chapter = WriteChapter(static_cast<int>(state.range(0)), static_cast<int>(state.range(1)));
    for (auto _ : state) {
        // Made anew in each round, because a played story is at its end and because reading is a
        // part of opening a chat.
        Story story(chapter);
        state.counters["lines"] = Play(story);
        state.counters["saved"] = static_cast<double>(story.SaveState().size());
    }
}
BENCHMARK(ReadAndReplay)
    ->ArgNames({"lines", "perChoice"})
    ->Args({1000, 5})
    ->Args({2000, 2})
    ->Unit(benchmark::kMillisecond);

void Read(benchmark::State& state) {
    std::string chapter = WriteChapter(1000, 5);
    for (auto _ : state)
        Story story(chapter);
}
BENCHMARK(Read)->Unit(benchmark::kMillisecond);

// The cost of every accepted answer.
void Save(benchmark::State& state) {
    // Reading and playing stay outside the timed loop. The story is saved at its end, with the
    // whole chapter behind it.
    Story story(WriteChapter(2000, 2));
    Play(story);
    for (auto _ : state)
        benchmark::DoNotOptimize(story.SaveState());
}
BENCHMARK(Save)->Unit(benchmark::kMillisecond);

}  // namespace
