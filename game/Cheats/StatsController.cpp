/*
 * The button flips a static flag and applies it to the overlay, which also reads it when created.
 */
#include "game/Cheats/StatsController.h"

#include "engine/App/App.h"

#include <fmt/format.h>

REGISTER_COMPONENT(StatsOverlay)
REGISTER_COMPONENT(StatsController)

std::string StatsOverlay::Describe() const {
    // Seconds become milliseconds: 0.0125 gives "12.50 ms".
    return fmt::format("{:.2f} ms", 1000 * App::Current().LastFrameWork());
}

void StatsController::OnCreate() {
    _toggleButton->OnClick.Add(this, [this] {
        StatsOverlay::IsShown = !StatsOverlay::IsShown;
        _overlay->GetObject().SetActive(StatsOverlay::IsShown);
    });
}
