/*
 * Measures how long a frame takes while cards, drums or a wheel move. Each benchmark hands a
 * template path and a callback that sets the movement going to one shared function. That function
 * builds the page in a headless app, runs it until its pictures are loaded, and then reports a
 * time of its own for each frame.
 */
#include "engine/App/App.h"
#include "engine/Assets/Resources.h"
#include "engine/Scene/Scene.h"
#include "engine/Scene/Style.h"
#include "engine/Scene/Template.h"
#include "engine/Ui/Canvas.h"
#include "game/Screens/LuckyHand/LuckyHandCard.h"
#include "game/Screens/WheelOfFortune/WheelDisc.h"
#include "game/UIElements/Animations/TurningCard.h"
#include "game/UIElements/DrumView.h"

#include <benchmark/benchmark.h>
#include <chrono>

namespace {

constexpr const char* Page = "Catalogue/Widgets-Turning";

/// A page on which something turns: a frame's own work, with what it hands to the device.
void MeasureTurning(benchmark::State& state, const char* path, const std::function<void(Object&)>& turn) {
    Resources::AddFolder(SOURCE_DIR "/assets");
    Resources::AddFolder(BINARY_DIR "/assets");
    Resources::AddFolder(SOURCE_DIR "/workbench/assets");
    Style::Read(Resources::ReadText("Style"), "Style.xml");
    App app({.TakesPictures = true, .IsHeadless = true});
    Object* page = nullptr;
    // The builder has to run before LoadNow returns, because the loop below already uses the page
    // it stores.
    Scene::LoadNow([&] {
        Object& canvas = Object::Create("Canvas", nullptr);
        canvas.Add<Canvas>();
        page = &Template::Create(path, &canvas);
    });
    // The pictures of both sides are handed to the device before the measurement.
    for (int side = 0; side < 2; ++side) {
        turn(*page);
        for (int frame = 0; frame < 60; ++frame) {
            app.Frame(1 / 60.);
            app.DrawingWork();
        }
    }
    for (int frame = 0; auto _ : state) {
        // Starts a new movement every 60 frames, outside the timed part. With 300 iterations this
        // happens at frames 0, 60, 120, 180 and 240.
        if (frame++ % 60 == 0) turn(*page);
        const auto start = std::chrono::steady_clock::now();
        app.Frame(1 / 60.);
        const double work = std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
        // The clock covers only the frame itself, so the drawing work is added as a number. The
        // benchmarks need UseManualTime for this sum to be what they report.
        state.SetIterationTime(work + app.DrawingWork());
    }
    // Replaces the page by an empty scene while the app still exists; the app ends with this
    // function.
    Scene::LoadNow([] {});
}

void FrameOfTurningTiles(benchmark::State& state) {
    MeasureTurning(state, Page, [&](Object& page) {
        Object& grid = *page.FindByName("Cards");
        // Fills the grid up to the wanted number, counting the tiles it already has. Later calls
        // find it full and only turn the cards.
        while (grid.ChildCount() < static_cast<std::size_t>(state.range(0)))
            Template::Create("Catalogue/TurningTile", &grid);
        // Each call turns every card to its other side, so the two rounds before the measurement
        // show both.
        for (TurningCard* card : page.FindAllBelow<TurningCard>())
            card->Turn(!card->IsFaceUp());
    });
}
BENCHMARK(FrameOfTurningTiles)->Arg(16)->UseManualTime()->Unit(benchmark::kMillisecond)->Iterations(300);

void FrameOfADeal(benchmark::State& state) {
    MeasureTurning(state, "Prefabs/MiniGames/HandGround", [](Object& page) {
        constexpr std::size_t cards = 4;
        while (page.FindAllBelow<LuckyHandCard>().size() < cards)
            Template::Create("Prefabs/MiniGames/HandCard", &page);
        // The delay grows before it is used: four cards fade in after 0.08, 0.16, 0.24 and 0.32.
        for (double delay = 0; LuckyHandCard * card : page.FindAllBelow<LuckyHandCard>()) {
            card->Prepare(1);
            card->FadeIn(delay += 0.08);
        }
    });
}
BENCHMARK(FrameOfADeal)->UseManualTime()->Unit(benchmark::kMillisecond)->Iterations(300);

void FrameOfThreeDrums(benchmark::State& state) {
    MeasureTurning(state, Page, [](Object& page) {
        for (DrumView* drum : page.FindAllBelow<DrumView>())
            drum->Spin(0, 2, 1);
    });
}
BENCHMARK(FrameOfThreeDrums)->UseManualTime()->Unit(benchmark::kMillisecond)->Iterations(300);

void FrameOfTheWheel(benchmark::State& state) {
    MeasureTurning(state, "Prefabs/MiniGames/WheelDisc", [](Object& page) {
        WheelDisc& disc = *page.Get<WheelDisc>();
        for (const auto& petal : disc.Petals())
            petal->Init({CurrencyType::Gems, 5});
        // A call that comes while the wheel still turns sets the petals again but leaves the turn
        // alone.
        if (!disc.IsTurning()) disc.Turn(3, 3, [] {});
    });
}
BENCHMARK(FrameOfTheWheel)->UseManualTime()->Unit(benchmark::kMillisecond)->Iterations(300);

}  // namespace
