/*
 * Measures how long one frame of the game takes when a second has passed on its clock. It borrows
 * the fixture of the people tests to build a well-filled game, then steps the clock outside the
 * measured time and draws a frame inside it.
 */
#include "engine/Core/Memory.h"
#include "game/Managers/ITimeManager.h"
#include "game/Managers/TimeManager.h"
#include "tests/game/Characters/PeopleTest.h"

#include <benchmark/benchmark.h>

namespace {

/// The middle of a month: thirty people are known, and most of them come online within the day.
struct MidMonth : PeopleTest {
    // No test runner is involved here, so SetUp is called by hand, as TearDown is in the
    // destructor.
    MidMonth() {
        KeepMemory();
        SetUp();
        int known = 0;
        // The loop runs over a copy of the list, so changes made by matching cannot disturb it.
        for (const CharacterInfo* one : std::vector(Game::GameBalance()->Characters()->AllCharInfos())) {
            if (one->IsSpecial() || ++known > 30) continue;
            CharacterInfo& person = Match(one->Id);
            // Numbers 4, 8 and so on up to 28 are matched but get no time to come online. The
            // other 23 come online after as many hours as their number, 18 of them within 24
            // hours.
            if (known % 4 == 0) continue;
            Game::ChatsManager()->SetNewChatStatus(person, ChatState::Inactive, true);
            Game::ChatsManager()->SetCharacterOnlineTime(person,
                                                         Game::TimeManager()->UtcNow() + TimeSpan::Hours(known));
        }
        Window.Pass(5);
    }
    ~MidMonth() override { TearDown(); }
    void TestBody() override {}

    void MeasureTick(benchmark::State& state) {
        for (auto _ : state) {
            state.PauseTiming();
            Clock::Step(1);
            state.ResumeTiming();
            Window.Frame(1 / 60.);
        }
    }
};

/// Including the frame in which it appears.
void TickOfASecond(benchmark::State& state) {
    MidMonth().MeasureTick(state);
}
// 600 steps of a second are ten minutes, well before the first person comes online after an hour.
BENCHMARK(TickOfASecond)->Unit(benchmark::kMillisecond)->Iterations(600);

}  // namespace
