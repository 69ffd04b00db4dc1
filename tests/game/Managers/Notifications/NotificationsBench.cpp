#include "tests/game/Managers/Notifications/NotificationWorld.h"

#include <benchmark/benchmark.h>

/// All that happens between the loss of focus and the save, with everybody away.
static void PlanWithTwoHundredChats(benchmark::State& state) {
    NotificationWorld world(200);
    for (int i = 0; i < 200; ++i)
        world.LetWait(i, i);
    Services::Notifications().RequestNotificationsPermissions();
    for ([[maybe_unused]] const auto step : state) {
        world.Notices->OnClose();
        state.PauseTiming();
        Services::Notifications().RemoveAllPendingNotifications();
        state.ResumeTiming();
    }
}
BENCHMARK(PlanWithTwoHundredChats)->Unit(benchmark::kMillisecond);
