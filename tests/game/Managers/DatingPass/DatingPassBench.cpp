/*
 * Measures how long the screen of the passes takes to open and how long one slow update of their
 * manager takes. Both benchmarks borrow a test fixture and drive it by hand: the constructor calls
 * SetUp and the destructor TearDown.
 */
#include "engine/Core/Memory.h"
#include "game/Managers/DatingPass/DatingPassManager.h"
#include "game/Screens/LiveOps/DatingPassScreen.h"
#include "tests/game/Characters/PeopleTest.h"

#include <benchmark/benchmark.h>

namespace {

struct RunningPasses : PeopleTest {
    RunningPasses() {
        KeepMemory();
        SetUp();
    }
    ~RunningPasses() override { TearDown(); }
    void TestBody() override {}

    /// From the call to the end of the first frame.
    void MeasureOpening(benchmark::State& state) {
        for (auto _ : state) {
            BaseScreen& screen = *Game::ScreenManager()->CreateScreen<DatingPassScreen>();
            Window.Frame(1 / 60.);
            // Closing isn't part of the measurement, but each round needs it so that the screens
            // don't pile up.
            state.PauseTiming();
            screen.CloseScreen();
            Window.Pass(0.5);
            state.ResumeTiming();
        }
    }
};

void OpenThePasses(benchmark::State& state) {
    RunningPasses().MeasureOpening(state);
}
BENCHMARK(OpenThePasses)->Unit(benchmark::kMillisecond)->Iterations(20);

void TickOfThePasses(benchmark::State& state) {
    const RunningPasses running;
    for (auto _ : state)
        Game::DatingPassManager()->SlowUpdate();
}
BENCHMARK(TickOfThePasses)->Unit(benchmark::kMicrosecond);

}  // namespace
