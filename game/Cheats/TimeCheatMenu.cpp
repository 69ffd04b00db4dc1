/*
 * Shows both clocks and both offsets through the refresh of LiveText, and ties a toggle to a
 * setting of TimeManager.
 */
#include "game/Cheats/TimeCheatMenu.h"

#include "game/Game.h"
#include "game/Managers/TimeManager.h"

#include <fmt/format.h>

REGISTER_COMPONENT(TimeCheatMenu)

void TimeCheatMenu::OnCreate() {
    _keepBetweenLaunches->OnChanged.Add(this, [](bool keep) { Game::TimeManager()->KeepBetweenLaunches(keep); });
}

void TimeCheatMenu::OnEnable() {
    // The base method starts the refresh; without this call the text would not be updated.
    Super::OnEnable();
    // Set silently, so that showing the setting does not write it back through the handler from
    // OnCreate().
    _keepBetweenLaunches->SetOnSilently(Game::TimeManager()->KeepBetweenLaunches());
}

std::string TimeCheatMenu::Describe() const {
    const auto describe = [](const Date& date) {
        return fmt::format("{:04}.{:02}.{:02} {:02}:{:02}:{:02}", date.Year(), date.Month(), date.Day(), date.Hour(),
                           date.Minute(), date.Second());
    };
    const TimeManager& time = *Game::TimeManager();
    return fmt::format("UTC: {}\nLocal:{}\nOffset: {}\nNext session offset:\n{}", describe(time.UtcNow()),
                       describe(time.Now()), time.DebugOffset().ToText(), time.NextSessionDebugOffset().ToText());
}
