#include "engine/Core/Memory.h"
#include "game/Screens/MainScreen.h"
#include "game/Tabs/CharacterChooserTab/CharacterChooserTab.h"
#include "tests/game/Characters/PeopleTest.h"

#include <benchmark/benchmark.h>

namespace {

/// The hub with three cards whose bundles are on the phone. A declined card is put below the others again.
struct EndlessDeck : PeopleTest {
    EndlessDeck() {
        KeepMemory();
        SetUp();
        Game::Player()->FinishTutorial();
        Game::Player()->SetWelcomeBonusCollected(true);
        for (const char* id : {"maren", "yuna", "imani"})
            Game::SwipesManager()->AddCharacterToQueue(&Person(id));
        Hub = Game::ScreenManager()->CreateScreenAndDestroyOthers<MainScreen>();
        Window.Pass(1);
    }
    ~EndlessDeck() override { TearDown(); }
    void TestBody() override {}

    /// Every frame from the choice until the card has gone, without the drawing itself.
    void MeasureFlight(benchmark::State& state) {
        constexpr int frames = CardSwiper::FlySeconds * 60;
        Ref<ISwipeableObject> flown;
        for (int frame = 0; state.KeepRunning(); frame = (frame + 1) % frames) {
            if (frame == 0) {
                CardSwiper* card = Hub->FindBelow<CharacterChooserTab>()->CurrentCard();
                if (!card || !card->IsDraggable()) return state.SkipWithError("no card lies ready");
                flown = &card->Card();
                card->Choose(CardChoose::Decline);
            }
            Window.Frame(1 / 60.);
            if (frame + 1 < frames) continue;
            state.PauseTiming();
            Game::SwipesManager()->AddCharacterToQueue(flown.Get());
            Window.Pass(0.5);
            state.ResumeTiming();
        }
    }

    Ref<MainScreen> Hub;
};

void FrameOfAFlyingCard(benchmark::State& state) {
    EndlessDeck().MeasureFlight(state);
}
BENCHMARK(FrameOfAFlyingCard)->Unit(benchmark::kMillisecond)->Iterations(300);

}  // namespace
