/*
 * Fades a reminder in, waits for the configured seconds and fades it out. The gems counter of the
 * profile screen above is switched on by Show and off when the reminder is disabled.
 */
#include "game/Cutscene/Entries/ProfileCutsceneReminder.h"

#include "game/DataClasses/Reminders/RemindersConfig.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Screens/People/ProfileScreen.h"

REGISTER_COMPONENT(ProfileCutsceneReminder)

void ProfileCutsceneReminder::Show() {
    if (GetObject().IsActive()) return;
    SetGemsShown(true);
    _animator->FadeIn([this] {
        if (IsWorking()) Run(CloseAfterAWhile());
    });
}

Routine ProfileCutsceneReminder::CloseAfterAWhile() {
    co_await Wait::Seconds(Game::GameBalance()->RemindersConfig()->reminderShowSeconds);
    _animator->FadeOut([this] { GetObject().SetActive(false); });
}

// Clears the object's own active flag, which Show tests, so a reminder that was cut short can be
// shown again.
void ProfileCutsceneReminder::OnDisable() {
    if (HasLeft()) return;
    GetObject().SetActive(false);
    SetGemsShown(false);
}

void ProfileCutsceneReminder::SetGemsShown(bool areShown) const {
    if (auto* profile = FindAbove<ProfileScreen>()) profile->SetLocalGemsCounterActive(areShown);
}
