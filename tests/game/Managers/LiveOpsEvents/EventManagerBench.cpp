/*
 * Measures what one slow update of the event manager costs with eleven events of twelve periods
 * each. The clock is held and moved by hand, so real time has no say in which events run. The time
 * manager and the storage are built before the player, because the player is built from both.
 */
#include "engine/Core/Clock.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Storage/Storage.h"
#include "tests/game/Screens/BenchScene.h"

#include <fmt/format.h>

namespace {

struct PhoneClock : IServerTime {
    Task<std::int64_t> GetServerTime() override { co_return Clock::UtcNow().ToUnixMilliseconds(); }
};

/// Eleven events, each with a period every four weeks.
EventsConfig MakeYear() {
    EventsConfig year;
    for (int number = 0; number < 11; ++number) {
        EventConfig& event = year.Events.emplace_back();
        event.EventName = "event " + std::to_string(number);
        event.StartDate = event.EndDate = "01.01.2026 0:00";
        event.Languages = {"EN", "RU"};
        // The day comes from the event and the month from the period: event 0 runs from 01.01 to
        // 03.01, event 10 from 11.01 to 13.01. Neighbours overlap, and day 13 exists in any month.
        for (int month = 1; month <= 12; ++month)
            event.PeriodicityConfigs.push_back({fmt::format("{:02}.{:02}.2026 10:00", number + 1, month),
                                                fmt::format("{:02}.{:02}.2026 23:59", number + 3, month)});
    }
    year.Initialize();
    return year;
}

/// Each run is a minute later, because the events are updated once a minute.
void TickOverAYearOfEvents(benchmark::State& state) {
    Clock::Hold(Date::Of(2026, 3, 1, 12, 0, 0, 0, DateKind::Utc));
    BenchScene scene;
    Game& game = *Game::Instance();
    PhoneClock phone;
    auto& time = game.Build<TimeManager>(phone, [] { return Tasks::Delay(1); }, game.OnSlowUpdate);
    time.InitOnLoad().Forget();
    // The load was started without waiting for it, so a frame lets it go on before the player gets
    // this time manager.
    scene.Frame();
    auto& storage = game.Build<Storage>(Services::Device().DataFolder() + "/events");
    game.Build<Player>(storage, *Game::AnalyticsController(), time);
    const EventsConfig year = MakeYear();
    EventManager events(storage, year);
    events.Init();
    for ([[maybe_unused]] const auto step : state) {
        Clock::Step(60);
        events.SlowUpdate();
    }
    // The hold applies to the shared clock, so it has to end here or it would reach whatever runs
    // next in this process.
    Clock::Release();
}
BENCHMARK(TickOverAYearOfEvents)->Unit(benchmark::kMillisecond);

}  // namespace
