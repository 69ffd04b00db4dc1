/*
 * Measures one slow update of the retention event while its search finds nobody. The fixture is
 * built by hand, outside the test runner, so its constructor and destructor call the set-up and
 * tear-down themselves.
 */
#include "engine/Core/Memory.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"
#include "game/Managers/TimeManager.h"
#include "tests/game/Characters/PeopleTest.h"

#include <benchmark/benchmark.h>

namespace {

/// The event searches for a character, but all of them are matched already.
struct LonelyEvent : PeopleTest {
    LonelyEvent() {
        KeepMemory();
        SetUp();
        // Walks a copy of the list, so that marking characters as purchased can't disturb the
        // loop.
        for (const CharacterInfo* one : std::vector(Game::GameBalance()->Characters()->AllCharInfos()))
            if (one->IsEpic()) Game::EpicCharactersManager()->SetCharacterPurchased(one->Id, false);
        Game::TimeManager()->DebugOffset(TimeSpan::Days(2));
    }
    ~LonelyEvent() override {
        Game::TimeManager()->DebugOffset({});
        TearDown();
    }
    // Pure virtual in the test framework; without it the fixture couldn't be created.
    void TestBody() override {}
};

void TickOfTheRetentionEvent(benchmark::State& state) {
    const LonelyEvent lonely;
    for (auto _ : state)
        Game::EpicRetentionEventManager()->SlowUpdate();
}
BENCHMARK(TickOfTheRetentionEvent)->Unit(benchmark::kMicrosecond);

}  // namespace
