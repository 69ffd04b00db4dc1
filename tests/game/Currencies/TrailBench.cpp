#include "game/Currencies/CountersManager.h"
#include "tests/game/Screens/BenchScene.h"

namespace {

/// One frame of five rewards that fly at once, thirty-five pictures, from their start to their sparks.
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
