#include "game/Managers/ScreenManager/ScreenManager.h"
#include "tests/game/Screens/BenchScene.h"

namespace {

/// From the call to the end of the first frame, including closing.
void OpenScreen(benchmark::State& state, const char* path) {
    BenchScene scene;
    for (auto _ : state) {
        BaseScreen& screen = Game::ScreenManager()->CreateScreen(path, "");
        scene.Frame();
        Game::ScreenManager()->CloseScreen(screen);
        scene.Frame();
    }
}
BENCHMARK_CAPTURE(OpenScreen, Page, "LegalPageScreen")->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(OpenScreen, Message, "PopUps/UniversalPopup")->Unit(benchmark::kMillisecond);

}  // namespace
