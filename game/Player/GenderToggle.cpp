/*
 * Holds a pending gender and LGBT choice in step with the toggles and writes it to the player only
 * on saving. Taps arrive through the toggles' events, while setup changes the toggles silently and
 * sets the pending values itself.
 */
#include "game/Player/GenderToggle.h"

#include "game/Game.h"
#include "game/Player/GenderConfig.h"
#include "game/Player/GenderExtensions.h"
#include "game/Player/Player.h"

REGISTER_COMPONENT(GenderToggle)

void GenderToggle::OnCreate() {
    ListenTo(*_everyoneToggle, Gender::Everyone);
    ListenTo(*_maleToggle, Gender::Male);
    ListenTo(*_femaleToggle, Gender::Female);
    _lgbtToggle->OnChanged.Add(this, [this](bool isOn) { _isLgbtToggleEnabled = isOn; });
}

void GenderToggle::ListenTo(Toggle& toggle, Gender gender) {
    toggle.OnChanged.Add(this, [this, gender](bool isOn) {
        // Only switching on records a gender, so a change from Male to Female ends at Female
        // whichever toggle reports first. The event is raised for switching off too, so listeners
        // can check again whether anything is selected.
        if (isOn) _selectedGender = gender;
        OnAnyToggleSelected();
    });
}

void GenderToggle::OnStart() {
    SetupLgbtToggle();
    // Passes the current choice back in, so a default set before the start is kept.
    SetupGenderToggles(_selectedGender);
}

void GenderToggle::SetupLgbtToggle() {
    _lgbtToggle->GetObject().SetActive(GenderConfig::Get().isLgbtToggleShow);
}

void GenderToggle::SetupGenderToggles(Gender defaultGender) {
    _selectedGender = defaultGender;
    _everyoneToggle->SetOnSilently(defaultGender == Gender::Everyone);
    _maleToggle->SetOnSilently(defaultGender == Gender::Male);
    _femaleToggle->SetOnSilently(defaultGender == Gender::Female);
    _lgbtToggle->SetOnSilently(Game::Player()->IsLgbtPreferred());
    // The silent change above doesn't reach the toggle's handler, so the pending flag is set by
    // hand.
    _isLgbtToggleEnabled = GenderConfig::Get().isLgbtToggleShow && Game::Player()->IsLgbtPreferred();
}

bool GenderToggle::IsAnyGenderToggleSelected() const {
    return _everyoneToggle->IsOn() || _maleToggle->IsOn() || _femaleToggle->IsOn();
}

void GenderToggle::SaveSelectedGender() {
    Player& player = *Game::Player();
    // Saving an unchanged choice sends no analytics event.
    if (player.PreferredGender() == _selectedGender && player.IsLgbtPreferred() == _isLgbtToggleEnabled) return;
    player.SetPreferredGender(_selectedGender);
    if (player.IsLgbtPreferred() != _isLgbtToggleEnabled) player.SetIsLgbtPreferred(_isLgbtToggleEnabled);
    Game::AnalyticsController()->SendEvent(
        "gender_preferred", {{"gender", std::string(GenderExtensions::GetAnalyticsValue(_selectedGender))},
                             {"lgbt", _isLgbtToggleEnabled ? "true" : "false"}});
}
