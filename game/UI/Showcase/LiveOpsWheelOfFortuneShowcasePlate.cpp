/*
 * Adapts the words of an event plate to the state of a wheel, which is looked up by the plate's
 * event.
 */
#include "game/UI/Showcase/LiveOpsWheelOfFortuneShowcasePlate.h"

#include "game/Game.h"
#include "game/Managers/LiveOpsEvents/LiveOpsWheelOfFortuneManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"

REGISTER_COMPONENT(LiveOpsWheelOfFortuneShowcasePlate)

ShowcasePlate::Words LiveOpsWheelOfFortuneShowcasePlate::GetWords() const {
    LiveOpsWheelOfFortuneManager& wheels = *Game::LiveOpsWheelOfFortuneManager();
    Words words = Super::GetWords();
    words.Button = Localize("wheel_spin_btn");
    words.IsButtonOn = wheels.HasSpinsAvailable(EventId());
    // There are three cases. Without spins the button is off and the text says so; with a count to
    // show, that count replaces the text; otherwise the event's own text stays.
    if (!words.IsButtonOn) {
        words.Text = Localize("ticketwheel_banner_out");
    } else if (wheels.NeedsToShowSpinsLeft(EventId())) {
        words.Text = Localize("ticketwheel_banner_spins_num", {{"num", wheels.GetSpinsLeftDisplayValue(EventId())}});
    }
    return words;
}

void LiveOpsWheelOfFortuneShowcasePlate::LearnMoreButtonAction() {
    Game::LiveOpsWheelOfFortuneManager()->OpenSpinScreen(EventId());
}
