#include "game/Currencies/CountersManager.h"
#include "tests/game/Screens/BenchScene.h"

namespace {

/// One frame while five rewards fly at once, with thirty-five flyers.
void FrameOfFlyingRewards(benchmark::State& state) {
    BenchScene scene;
    for (int frame = 0; auto _ : state) {
        if (frame++ % 90 == 0)
            for (const int type : {0, 2, 3, 4, 5})
                if (!Game::CountersManager()->AnimateTrail(static_cast<CurrencyType>(type), 100))
                    return state.SkipWithError("nothing flies");
        scene.Frame();
    }
}
BENCHMARK(FrameOfFlyingRewards)->Unit(benchmark::kMillisecond);

}  // namespace
