#include "engine/Draw/Renderer.h"

#include <benchmark/benchmark.h>
#include <chrono>

namespace {

/// A busy screen: 300 plates with their shadows, and 2,000 letters in 100 labels.
/// Only recording is measured: what the device does with it afterwards is left out, as most machines that run this have
/// no graphics card.
void BusyFrame(benchmark::State& state) {
    Renderer renderer(nullptr);
    const auto letters = std::make_shared<Texture>(Pixels::Blank(512, 512));
    Mesh label;
    for (int i = 0; i < 20; ++i) {
        const float x = static_cast<float>(i);
        label.AddQuad(Box::At({x * 20, 0}, {18, 30}), {{x / 32, 0}, {(x + 1) / 32, 0.1f}}, Color::White);
    }
    for (auto _ : state) {
        renderer.Begin({1080, 2340}, {108, 234}, Color::White);
        const auto start = std::chrono::steady_clock::now();
        for (int i = 0; i < 300; ++i) {
            const Vec2 at{static_cast<float>(i % 3) * 360, static_cast<float>(i / 3) * 23};
            renderer.Push(Affine::Move(at));
            renderer.Draw({.Place = {{20, 0}, {340, 20}},
                           .Radii = {10, 10, 10, 10},
                           .Below = {{0, -8}, 24, {0.16f, 0.11f, 0.2f, 0.06f}}});
            if (i % 3 == 0) renderer.Draw(label, letters);
            renderer.Pop();
        }
        state.SetIterationTime(std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count());
        renderer.End();
    }
    state.counters["batches"] = renderer.LastFrame().Batches;
}
BENCHMARK(BusyFrame)->UseManualTime()->Unit(benchmark::kMicrosecond)->MinTime(0.2);

}  // namespace
