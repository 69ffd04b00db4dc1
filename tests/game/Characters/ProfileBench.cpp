/*
 * Measures how long a profile takes to open, and how long one frame takes while a photo grows into
 * the gallery. The test fixture is used as a plain object here, so its constructor and destructor
 * call SetUp() and TearDown() themselves. Closing a screen happens while the timer is paused.
 */
#include "engine/Core/Memory.h"
#include "game/Screens/People/CharacterGalleryScreen.h"
#include "game/Screens/People/ProfileScreen.h"
#include "tests/game/Characters/PeopleTest.h"

#include <benchmark/benchmark.h>

namespace {

/// A character whose profile was open before, so all of its content is on the disk.
struct KnownProfile : PeopleTest {
    KnownProfile() {
        KeepMemory();
        SetUp();
        Match("maren");
        // Leaves the profile open, as MeasureOpening() begins by closing it and MeasureGrowing()
        // starts from a photo on it.
        Open();
        Window.Pass(1);
    }
    ~KnownProfile() override { TearDown(); }
    // Test bodies are pure virtual in GoogleTest, so the struct couldn't be created without this.
    void TestBody() override {}
    void Open() {
        ProfileScreen::Show(Person("maren"));
        Window.Frame(1 / 60.);
    }
    void CloseTop() {
        Game::ScreenManager()->GetTopScreen()->CloseScreen();
        Window.Pass(0.2);
    }

    /// From the tap to the end of the first frame.
    void MeasureOpening(benchmark::State& state) {
        for (auto _ : state) {
            state.PauseTiming();
            Window.Pass(0.5);
            CloseTop();
            state.ResumeTiming();
            Open();
        }
    }
    /// One frame, without the drawing itself.
    void MeasureGrowing(benchmark::State& state) {
        constexpr int frames = 18;
        // Counts 0 to 17 and starts over. The gallery opens within the measured time of frame 0
        // and closes, unmeasured, after frame 17.
        for (int frame = 0; state.KeepRunning(); frame = (frame + 1) % frames) {
            if (frame == 0) CharacterGalleryScreen::Show(Person("maren"), "marenp2", {}, &OnTop("marenp2"));
            Window.Frame(1 / 60.);
            if (frame + 1 < frames) continue;
            state.PauseTiming();
            CloseTop();
            state.ResumeTiming();
        }
    }
};

void OpenAProfile(benchmark::State& state) {
    KnownProfile().MeasureOpening(state);
}
BENCHMARK(OpenAProfile)->Unit(benchmark::kMillisecond)->Iterations(10);

void FrameOfAGrowingPhoto(benchmark::State& state) {
    KnownProfile().MeasureGrowing(state);
}
// 180 iterations of 18 frames a round make 10 complete openings, so no gallery is left half grown.
BENCHMARK(FrameOfAGrowingPhoto)->Unit(benchmark::kMillisecond)->Iterations(180);

}  // namespace
