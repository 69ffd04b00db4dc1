/*
 * Measures how long screens take to open in the whole game. Boards borrows a test fixture without
 * a test runner, so it sets itself up and tears itself down, and MeasureOpening times one screen
 * again and again.
 */
#include "engine/Core/Memory.h"
#include "game/MiniGames/MiniGamesManager.h"
#include "game/Screens/MiniGamesScreens/BaseMiniGameScreen.h"
#include "tests/game/Quests/ActivitiesTest.h"

#include <benchmark/benchmark.h>

namespace {

/// The whole game, with boards that show packaged characters.
struct Boards : ActivitiesTest {
    Boards() {
        KeepMemory();
        SetUp();
    }
    ~Boards() override { TearDown(); }
    // The test base class leaves this pure virtual, so it needs a body before Boards can be
    // created.
    void TestBody() override {}

    /// From the call to the end of the first frame.
    void MeasureOpening(benchmark::State& state, const char* screenId, const std::function<void(BaseScreen&)>& setUp) {
        for (auto _ : state) {
            BaseScreen& screen = Game::ScreenManager()->CreateScreen(screenId);
            setUp(screen);
            Window.Frame(1 / 60.);
            // Closing is not measured, but it has to finish before the next round, or its work
            // would fall into the next opening.
            state.PauseTiming();
            screen.CloseScreen();
            Window.Pass(0.5);
            state.ResumeTiming();
        }
    }
};

void OpenABoard(benchmark::State& state, const char* gameId, const char* screenId) {
    std::vector<SpriteRef> people;
    Boards boards;
    for (const char* name : {"maren", "priya", "zola", "leonie", "yuna", "imani", "camila", "noor"})
        people.push_back(Sprites::Find(std::string("People/") + name));
    boards.MeasureOpening(state, screenId, [&](BaseScreen& screen) {
        const auto& settings = *Game::MiniGamesManager()->Settings.Get(gameId);
        // The cast throws if the screen id doesn't name a mini game. This setup is part of the
        // measured time, unlike the search for the sprites above.
        dynamic_cast<BaseMiniGameScreen&>(screen).Setup(settings, 2, people);
    });
}
BENCHMARK_CAPTURE(OpenABoard, Pairs, "matching_pairs", "MatchingPairsScreen")
    ->Unit(benchmark::kMillisecond)
    ->Iterations(20);
BENCHMARK_CAPTURE(OpenABoard, Puzzle, "slide_puzzle", "SlidePuzzleScreen")
    ->Unit(benchmark::kMillisecond)
    ->Iterations(20);

void OpenTheGames(benchmark::State& state) {
    // The temporary lives until the end of the whole statement, so the game is there for all
    // rounds.
    Boards().MeasureOpening(state, "ActivitiesScreen", [](BaseScreen&) {});
}
BENCHMARK(OpenTheGames)->Unit(benchmark::kMillisecond)->Iterations(20);

}  // namespace
