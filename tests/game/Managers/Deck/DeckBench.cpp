/*
 * Measures the time to draw the next card from a large cast, and simulates a month of play for
 * each kind of player to report how the deck treats them.
 */
#include "tests/game/Managers/Deck/DeckSimulation.h"

#include <benchmark/benchmark.h>

static void NextOf500People(benchmark::State& state) {
    TestDeck deck;
    InventCast(deck, 13);
    deck.OnCharactersListChanged();
    // The card is declined at once, so the queue doesn't grow from step to step.
    for ([[maybe_unused]] const auto step : state)
        deck.DislikeCharacter(*deck.AddCharacterToPool());
}
BENCHMARK(NextOf500People)->Unit(benchmark::kMillisecond);

/// Two hundred players of each kind. The counters are averages for one player.
static void DeckThirtyDays(benchmark::State& state) {
    // Doubles keep the averages from being cut to whole numbers: 9000 cards / 200 / 30 = 1.5.
    constexpr double players = 200, days = 30;
    const Habits& habits = AllHabits[state.range()];
    Tally tally;
    for ([[maybe_unused]] const auto step : state)
        tally = Simulate(habits, players, days);
    state.SetLabel(habits.Name);
    state.counters = {{"cards/day", tally.Cards / players / days},
                      {"matches/day", tally.Matches / players / days},
                      {"matches:day1", tally.MatchesOnFirstDay / players},
                      {"matches:week1", tally.MatchesInFirstWeek / players},
                      {"gems/day", tally.Gems / players / days},
                      {"epics", tally.EpicsBought / players},
                      {"empty%", 100. * tally.EmptyVisits / tally.Visits},
                      {"stuck", tally.Stuck},
                      {"paidInVain", tally.PaidInVain}};
}
// The end of DenseRange is included, hence the - 1.
BENCHMARK(DeckThirtyDays)->DenseRange(0, std::size(AllHabits) - 1)->Iterations(1)->Unit(benchmark::kMillisecond);
