/*
 * Measures the work of a frame while a long chat scrolls, of many tweens at once, and of opening a
 * screen. The benchmarks share one headless app, and each loads a scene of its own first, so that
 * what an earlier one left doesn't count. Preparation and clearing away stay outside the measured
 * time.
 */
#include "engine/App/App.h"
#include "engine/Assets/Resources.h"
#include "engine/Motion/Tween.h"
#include "engine/Scene/Scene.h"
#include "engine/Scene/Style.h"
#include "engine/Scene/Template.h"
#include "engine/Ui/Canvas.h"
#include "engine/Ui/Layout.h"

#include <benchmark/benchmark.h>
#include <chrono>

namespace {

// Made at the first call and never deleted, so later benchmarks find it ready. The folders must be
// added before the style is read from them.
App& HeadlessApp() {
    static App* const app = [] {
        Resources::AddFolder(SOURCE_DIR "/assets");
        Resources::AddFolder(BINARY_DIR "/assets");
        Resources::AddFolder(SOURCE_DIR "/workbench/assets");
        Style::Read(Resources::ReadText("Style.xml"), "Style.xml");
        return new App({.TakesPictures = true, .IsHeadless = true});
    }();
    return *app;
}

Object& MakeCanvas() {
    Object& canvas = Object::Create("Canvas", nullptr);
    canvas.Add<Canvas>();
    return canvas;
}

/// A chat of 300 messages that scrolls: a frame's own work, including what it hands to the device.
void FrameOfAChat(benchmark::State& state) {
    App& app = HeadlessApp();
    Object* list = nullptr;
    Scene::LoadNow([&] {
        Object& window = Template::CreateFrom(R"(
            <Plate style="Page" stretch="all"><Object name="window" stretch="all" Mask.radius="0">
              <Column name="list" anchor="top" width="984" spacing="32"/></Object></Plate>)",
                                              "chat", &MakeCanvas());
        list = window.FindChild("window/list");
        for (int i = 0; i < state.range(0); ++i) {
            Template::CreateFrom(
                i % 2
                    ? R"(<Plate style="Bubble"><Label style="Body" text="Guess what my radio picked up."/></Plate>)"
                    : R"(<Plate style="OwnBubble"><Label style="Body" text="A pirate station? Please tell me it is pirates, with a ship and a parrot."/></Plate>)",
                "bubble", list);
        }
    });
    // Lets the new chat settle and be drawn once before the measuring begins.
    app.Pass(0.2);
    app.Screenshot();
    float y = 0;
    for (auto _ : state) {
        // Moves the list by 7 units before each frame, so that no frame shows the same picture as
        // the last.
        list->Place().SetPosition({0, y += 7});
        const auto start = std::chrono::steady_clock::now();
        app.Frame(1 / 60.);
        const double frame = std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
        // The frame's own time and the drawing work are added by hand, which is why the benchmark
        // is registered with `UseManualTime`.
        state.SetIterationTime(frame + app.DrawingWork());
    }
    // An empty scene takes the place of the chat, which would otherwise remain for whatever runs
    // next.
    Scene::LoadNow([] {});
}
BENCHMARK(FrameOfAChat)->Arg(300)->UseManualTime()->Unit(benchmark::kMillisecond)->Iterations(100);

void TenThousandTweens(benchmark::State& state) {
    HeadlessApp();
    Scene::LoadNow([] {});
    Object& object = Object::Create("moved", nullptr);
    // Each tween lasts a million seconds, or 60 million steps of this size, so none ends and
    // lightens the work during the measurement.
    for (int i = 0; i < 10'000; ++i)
        Tweens::MoveX(object, 100, 1e6);
    for (auto _ : state)
        Tweens::Run(1 / 60.);
    // The tweens belong to the whole process and would go on in the next benchmark.
    Tweens::KillAll();
}
BENCHMARK(TenThousandTweens)->Unit(benchmark::kMillisecond);

/// From the call until everything is placed.
void OpenAScreen(benchmark::State& state) {
    HeadlessApp();
    Object* canvas = nullptr;
    Scene::LoadNow([&] { canvas = &MakeCanvas(); });
    for (auto _ : state) {
        Object& page = Template::Create("Catalogue/Style3", canvas);
        // No frame of the app runs here, so the starts and the layout are called by hand, in this
        // order.
        Scene::Current().RunStarts();
        Layout::Run();
        // Removing the page isn't part of opening it. It must still happen in each round, or the
        // canvas would fill with pages and every layout would take longer.
        state.PauseTiming();
        page.Destroy();
        Scene::Current().RunDestructions();
        state.ResumeTiming();
    }
}
BENCHMARK(OpenAScreen)->Unit(benchmark::kMillisecond);

}  // namespace
