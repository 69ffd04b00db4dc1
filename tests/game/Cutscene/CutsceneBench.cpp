/*
 * Measures two moments of a date: its opening and a change of expression. `Evening` uses the
 * fixture of the date tests without a test run, so its constructor writes and offers the date, and
 * a benchmark calls the measuring method on a fresh object. The clock is stopped for everything
 * except a tap and the one frame after it.
 */
#include "tests/game/Cutscene/DateTest.h"

#include <benchmark/benchmark.h>

namespace {

struct Evening : DateTest {
    Evening() {
        std::string lines = "CMD # changeBG=beach\n";
        // Thirty pairs make sixty lines, enough for the fifty timed taps, and neighbours differ in
        // emotion so that a tap starts a cross-fade.
        for (int i = 0; i < 30; ++i)
            lines += "NPC: Hello # emotion=laugh\nNPC: Oh # emotion=shy\n";
        Invite(lines);
    }
    void TestBody() override {}

    /// From the tap to the end of the curtain's first frame.
    void MeasureOpening(benchmark::State& state) {
        for (auto _ : state) {
            Chat->GetObject().FindByName("GoOnDate")->Get<Button>()->Click();
            Window.Frame(1 / 60.);
            // Breaking the date off leaves it on offer, so the next round finds the button again.
            state.PauseTiming();
            if (!Play("until \"Got a few minutes?\"\ntap \"Yes\"\npass 1") || !BreakOff())
                state.SkipWithError("no date");
            state.ResumeTiming();
        }
    }
    /// The tap that brings another expression, with the first frame of its cross-fade.
    void MeasureExpression(benchmark::State& state) {
        if (!Go()) return state.SkipWithError("no date");
        for (auto _ : state) {
            Screen()->FindBelow<InputHandler>()->OnPointerClickedEvent();
            Window.Frame(1 / 60.);
            state.PauseTiming();
            Window.Pass(0.5);
            state.ResumeTiming();
        }
    }
};

void OpenADate(benchmark::State& state) {
    Evening().MeasureOpening(state);
}
BENCHMARK(OpenADate)->Unit(benchmark::kMillisecond)->Iterations(5);

void ChangeAnExpression(benchmark::State& state) {
    Evening().MeasureExpression(state);
}
BENCHMARK(ChangeAnExpression)->Unit(benchmark::kMillisecond)->Iterations(50);

}  // namespace
