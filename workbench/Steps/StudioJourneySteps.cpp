/*
 * Lets a journey control its studio server through HTTP requests and keep its clock in step. All
 * requests go through AskStudio, which runs the app's frames until the answer is there and throws
 * if it fails. The steps only turn their words into a path for SwitchStudio, while
 * SecondsUntilEvent also reads the studio's configuration to work out how long to wait for an
 * event.
 */
#include "workbench/Steps/StudioJourneySteps.h"

#include "engine/App/Journey.h"
#include "engine/Core/Clock.h"
#include "engine/Core/Files.h"
#include "game/Game.h"
#include "game/Managers/LiveOpsEvents/EventsConfig.h"
#include "game/Managers/TimeManager.h"
#include "game/Network/Http.h"
#include "game/Player/Player.h"

#include <chrono>
#include <fmt/format.h>
#include <thread>

/// Sends a request to the journey's studio and returns the answer.
static std::string AskStudio(App& app, HttpRequest request) {
    // Callers put the studio's address before a path, so a URL that begins with a slash means the
    // address was empty.
    if (request.Url.starts_with('/')) throw Error("there is no studio");
    const Task<HttpResponse> answer = Http::Send(std::move(request));
    app.Pass(0.01);
    // Wait in real time: on a busy machine the app's own frames would end too soon.
    for (int i = 0; i < 3000 && !answer.IsDone(); ++i) {
        // 3000 rounds of 10 milliseconds give the studio at least 30 seconds.
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
        app.Pass(0.01);
    }
    if (!answer.IsDone()) throw Error("the studio doesn't answer");
    HttpResponse heard = answer.Get();
    if (!heard.IsSuccess()) throw Error("the studio refuses: " + heard.Body);
    return heard.Body;
}

static void SwitchStudio(App& app, const std::string& studio, const std::string& what, const std::string& body = "") {
    AskStudio(app, {.Url = studio + "/studio/" + what, .Form = {{"", body, "text/plain", ""}}});
}

double SecondsUntilEvent(App& app, const std::string& studio, const Journey::Words& words) {
    const std::string name = words.size() > 1 ? words[1] : "", when = words.size() > 2 ? words[2] : "";
    // Moves the event near, so that the greetings on the way don't depend on today's date.
    SwitchStudio(app, studio, "events?soon");
    // Asked only after the switch above, so that the calendar already has the event's new date.
    // The configuration is a map of names to texts, and the calendar is itself JSON inside one of
    // them.
    const auto documents =
        ReadJson<std::map<std::string, std::string>>(AskStudio(app, {.Url = studio + "/remote-config"}));
    auto schedule = ReadJson<EventsConfig>(documents.at("events_config"));
    schedule.Initialize();
    const auto event = std::ranges::find(schedule.Events, name, &EventConfig::EventName);
    if (event == schedule.Events.end()) throw Error("the studio's calendar has no such event");
    const Date now = Game::TimeManager()->Now();
    for (const auto& [start, end] : event->Periods) {
        // For an event that starts at 12:00, `before` gives 06:00 and any other word, or none,
        // gives 13:00; `after` is an hour past the end.
        const Date then = when == "before"  ? start - TimeSpan::Hours(6)
                          : when == "after" ? end + TimeSpan::Hours(1)
                                            : start + TimeSpan::Hours(1);
        // The player's age when the event starts: installed 10 hours ago with 30 hours to go makes
        // 40. A period that starts before the launch delay is over is passed over for a later one.
        const TimeSpan installed = Game::Player()->GetTimeSinceInstall() + (start - now);
        if (then > now && installed.TotalHours() >= schedule.GetLaunchDelayHours(*event))
            return (then.ToUtc() - now.ToUtc()).TotalSeconds();
    }
    throw Error("it won't come within a year");
}

void AddStudioJourneySteps(Journey& journey, App& app, const std::string& studio) {
    // The address is copied into the handlers, which outlive this call; the app is only referenced
    // and must outlive the journey.
    journey.AddStep("studio", [&app, studio](const Journey::Words& words) {
        if (words.size() == 4 && words[1] == "fail") {
            SwitchStudio(app, studio, "fail?at=" + words[2] + "&code=" + words[3]);
        } else if (words.size() == 3 && words[1] == "conflict") {
            // The save file's contents travel as the body. If it can't be read, the replacement
            // text is sent instead.
            SwitchStudio(app, studio, words[1], Files::Read(words[2]).value_or("there is no such save"));
        } else if (words.size() == 2) {
            SwitchStudio(app, studio, words[1]);
        } else {
            throw Error("studio up, down, slow, forget, conflict SAVE.json, or fail METHOD CODE");
        }
    });
    journey.AddStep("store", [&app, studio](const Journey::Words& words) {
        if (words.size() < 2) throw Error("store paid, fail CODE DOMAIN, off, on, hide SKU, end SKU, or forget");
        // Missing words become empty, so `store off` asks for "store?do=off&what=&domain=".
        const auto word = [&](std::size_t index) { return index < words.size() ? words[index] : ""; };
        SwitchStudio(app, studio, fmt::format("store?do={}&what={}&domain={}", word(1), word(2), word(3)));
    });
    // Tells the studio how much time the journey has passed. Without a studio this is skipped,
    // because AskStudio would throw.
    journey.OnPass.Add(&app, [&app, studio](double seconds) {
        if (!studio.empty()) SwitchStudio(app, studio, fmt::format("pass?seconds={}", seconds));
    });
}

void BeginOnTuesday(App& app, const std::string& studio) {
    // The hour is local, so the journey begins at ten in the morning in any time zone. The clock
    // is held first, as the studio is then sent this same time.
    Clock::Hold(Date::Of(2026, 3, 10, 10, 0, 0, 0, DateKind::Local).ToUtc());
    if (!studio.empty()) SwitchStudio(app, studio, "now?date=" + Clock::UtcNow().ToText());
}
