/*
 * Switches between the tutorial, whose example has fixed times, and the main view with the length
 * of the booster. The tutorial is open from creation until `SetTime` decides.
 */
#include "game/PopUps/Gifts/BoosterInfoPopup.h"

#include "game/Helpers/General.h"

REGISTER_COMPONENT(BoosterInfoPopup)

void BoosterInfoPopup::OnCreate() {
    Super::OnCreate();
    _okButton->OnClick.Add(this, &BoosterInfoPopup::CloseScreen);
    _infoButton->OnClick.Add(this, [this] { ShowTutorial(true); });
    ShowTutorial(true);
}

void BoosterInfoPopup::SetTime(double time, bool withTutorial) {
    // Rounded to two decimals: 20 minutes are 0.33 hours.
    _activeText->Localize(withTutorial ? "booster_active" : "booster_vip", {{"count", std::round(time * 100) / 100}});
    ShowTutorial(withTutorial);
}

void BoosterInfoPopup::OnStart() {
    _boosterTimerText->SetText(General::TimeLeftAsStringWithFormatting("time_format", BoosterTimeSpan));
    _outProfilesTimerText->SetText(General::TimeLeftAsStringWithFormatting("time_format", OutProfilesTimeSpan));
    Super::OnStart();
}

// Exactly one of the two views is shown. The info button goes with the main view, as it leads to
// the tutorial.
void BoosterInfoPopup::ShowTutorial(bool isShown) {
    _tutorial->SetActive(isShown);
    _main->SetActive(!isShown);
    _infoButton->GetObject().SetActive(!isShown);
}
