/*
 * Measures the processor time of the calling thread for an answer in a chat, a change of gems and
 * a save without a change of its own, each for a new player and for one with a year of play.
 * Writer sets up the game and an open chat, and Measure runs one of its actions again and again.
 * The benchmarks at the end differ in the action and the number of rounds.
 */
#include "engine/Core/Memory.h"
#include "game/Chat/ChatBottomControls/ChatOptionButton.h"
#include "tests/CallingThread.h"
#include "tests/FastFolder.h"
#include "tests/game/Chat/ChatScreenTest.h"
#include "tests/game/Storage/YearOfPlay.h"

#include <benchmark/benchmark.h>

namespace {

/// A player in a chat that has enough answers ahead.
class Writer : FastFolder, ChatScreenTest {
public:
    static constexpr int Rounds = 45, Times = 5;

    explicit Writer(bool hasPlayedAYear) {
        KeepMemory();
        if (hasPlayedAYear) YearOfPlay::Write(Folder / "save");
        Switch("now?date=2027-03-01T19:00:00Z");
        Meet("thiago");
        std::string text;
        // Each measured click uses up one answer, so the story needs 45 * 5 = 225 of them, and one
        // more to follow the last click.
        for (int answer = 0; answer < Rounds * Times; ++answer)
            text += fmt::format("* [ID a{} &Answer {}]\n- NPC: Line {}\n", answer, answer, answer);
        WriteChapter(1, text + "* [ID end &The end]\n- NPC: The end\n");
        Open();
    }
    // The base is a test class, which can't be created without a body, even outside a test run.
    void TestBody() override {}

    void Answer() {
        const auto answers = Chat->GetObject().FindAllBelow<ChatOptionButton>(false);
        answers.at(0)->GetObject().Get<Button>()->Click();
    }
    void ChangeGems() { Game::Player()->AddGems(1, ""); }
    void LookForChanges() { Game::Storage()->Save(); }

    /// The processor's time without any waits: the median of the calmest round, since other programs can halve the
    /// speed for a second.
    void Measure(benchmark::State& state, void (Writer::*act)(), int rounds = Rounds) {
        for (auto _ : state) {
            // Also the highest time that can be reported, in seconds.
            double calmest = 1;
            for (int round = 0; round < rounds; ++round) {
                std::array<double, Times> seconds;
                for (double& one : seconds) {
                    // Half a second passes in the game before each action, outside the measured
                    // part.
                    Window.Pass(0.5);
                    one = CallingThreadSeconds([&] { (this->*act)(); });
                }
                // Puts the third smallest of five in the middle: 3, 9, 4, 5 and 3 ms give 4.
                std::ranges::nth_element(seconds, seconds.begin() + Times / 2);
                calmest = std::min(calmest, seconds[Times / 2]);
            }
            state.SetIterationTime(calmest);
        }
    }
};

void AnswerInAChat(benchmark::State& state) {
    Writer(state.range() > 0).Measure(state, &Writer::Answer);
}
void ChangeOfGems(benchmark::State& state) {
    Writer(state.range() > 0).Measure(state, &Writer::ChangeGems);
}
void SearchOfASecond(benchmark::State& state) {
    // Uses up no answers, so it can afford 180 rounds.
    Writer(state.range() > 0).Measure(state, &Writer::LookForChanges, 4 * Writer::Rounds);
}
void NewAndAfterAYear(benchmark::internal::Benchmark* one) {
    // One iteration only, since a second would find the answers of the chat used up. Manual time
    // makes the benchmark take the value that Measure sets.
    one->ArgName("year")->Arg(0)->Arg(1)->Iterations(1)->UseManualTime()->Unit(benchmark::kMillisecond);
}
BENCHMARK(AnswerInAChat)->Apply(NewAndAfterAYear);
BENCHMARK(ChangeOfGems)->Apply(NewAndAfterAYear);
BENCHMARK(SearchOfASecond)->Apply(NewAndAfterAYear);

}  // namespace
