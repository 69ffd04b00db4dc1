/*
 * Times two things on a chat of 5000 lines: opening it up to the end of the first frame, and a
 * fast scroll through it. A benchmark builds its own fixture, whose constructor writes the chat
 * before the timed loop starts.
 */
#include "engine/Core/Memory.h"
#include "tests/game/Chat/ChatScreenTest.h"

#include <benchmark/benchmark.h>

namespace {

// GoogleTest doesn't run this fixture, so its constructor prepares the chat, and the empty
// TestBody() just makes the type concrete.
struct LongChat : ChatScreenTest {
    LongChat() {
        KeepMemory();
        Meet();
        WriteLongChat(5000);
    }
    void TestBody() override {}

    /// From the tap, with the content loaded, to the end of the first frame.
    void MeasureOpening(benchmark::State& state) {
        for (auto _ : state) {
            state.PauseTiming();
            const std::vector<BundleRef> bundles = LoadBundles();
            state.ResumeTiming();
            Chat = ChatScreen::Open(*Her, bundles);
            Window.Frame(1 / 60.);
            state.PauseTiming();
            // The age warning takes index 0 and line i takes i + 1, so 5000 lines end at index
            // 5000.
            if (Scroll().LastViewDataIndex() < 5000) state.SkipWithError("the messages are missing");
            Chat->CloseScreen();
            Window.Pass(0.1);
            state.ResumeTiming();
        }
    }
    /// An endless fast scroll: a new message every other frame.
    void MeasureScrolling(benchmark::State& state) {
        Open();
        auto& view = *Scroll().FindBelow<ScrollView>();
        for (auto _ : state) {
            // Set again in each frame so that the glide can't slow down: 4500 / 60 = 75 units a
            // frame.
            view.SetVelocity({0, -4500});
            Window.Pass(1 / 60.);
        }
        state.counters["passed"] = Scroll().LastViewDataIndex() - Scroll().TryGetVisibleLastIndex().value_or(0);
    }
};

void OpenALongChat(benchmark::State& state) {
    LongChat().MeasureOpening(state);
}
BENCHMARK(OpenALongChat)->Unit(benchmark::kMillisecond)->Iterations(10);

void ScrollALongChat(benchmark::State& state) {
    LongChat().MeasureScrolling(state);
}
BENCHMARK(ScrollALongChat)->Unit(benchmark::kMillisecond)->Iterations(3000);

}  // namespace
