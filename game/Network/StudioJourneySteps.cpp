/*
 * Adds the "studio" and "store" steps to a journey, and reports passing time to the studio. All of
 * them go through `SwitchStudio`, which posts one request and keeps the app running until the
 * answer is there. A missing studio, silence or a refusal raises an error.
 */
#include "game/Network/StudioJourneySteps.h"

#include "engine/App/Journey.h"
#include "engine/Core/Files.h"
#include "game/Network/Http.h"

#include <fmt/format.h>
#include <thread>

/// Turns a switch of the studio that was started for this journey.
static void SwitchStudio(App& app, const std::string& studio, const std::string& what, const std::string& body = "") {
    if (studio.empty()) throw Error("there is no studio");
    // The single nameless part makes this a POST even when `body` is empty.
    const Task<HttpResponse> answer =
        Http::Send({.Url = studio + "/studio/" + what, .Form = {{"", body, "text/plain", ""}}});
    app.Pass(0.01);
    // On a busy machine the app's own patience ends too soon.
    for (int i = 0; i < 3000 && !answer.IsDone(); ++i) {
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
        app.Pass(0.01);
    }
    if (!answer.IsDone()) throw Error("the studio doesn't answer");
    if (HttpResponse heard = answer.Get(); !heard.IsSuccess()) throw Error("the studio refuses: " + heard.Body);
}

void AddStudioJourneySteps(Journey& journey, App& app, const std::string& studio) {
    journey.AddStep("studio", [&app, studio](const Journey::Words& words) {
        // The step's own name is the first word, so "studio fail METHOD CODE" has four.
        if (words.size() == 4 && words[1] == "fail") {
            SwitchStudio(app, studio, "fail?at=" + words[2] + "&code=" + words[3]);
        } else if (words.size() == 3 && words[1] == "conflict") {
            SwitchStudio(app, studio, words[1], Files::Read(words[2]).value_or("there is no such save"));
        } else if (words.size() == 2) {
            SwitchStudio(app, studio, words[1]);
        } else {
            throw Error("studio up, down, slow, forget, conflict SAVE.json, or fail METHOD CODE");
        }
    });
    journey.AddStep("store", [&app, studio](const Journey::Words& words) {
        if (words.size() < 2) throw Error("store paid, fail CODE DOMAIN, off, on, hide SKU, end SKU, or forget");
        // Words left out become "", so "store off" sends "do=off&what=&domain=".
        const auto word = [&](std::size_t index) { return index < words.size() ? words[index] : ""; };
        SwitchStudio(app, studio, fmt::format("store?do={}&what={}&domain={}", word(1), word(2), word(3)));
    });
    journey.OnPass.Add(&app, [&app, studio](double seconds) {
        if (!studio.empty()) SwitchStudio(app, studio, fmt::format("pass?seconds={}", seconds));
    });
}
