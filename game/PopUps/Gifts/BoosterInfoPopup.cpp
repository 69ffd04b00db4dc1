#include "game/PopUps/Gifts/BoosterInfoPopup.h"

#include "game/Game.h"
#include "game/Helpers/General.h"
#include "game/Managers/Gifts/BoosterManager.h"

REGISTER_COMPONENT(BoosterInfoPopup)

/// What the two examples begin with.
static constexpr float SampleProgress = 5;
static constexpr double SampleWaitMinutes = 120;

static std::string ShortTime(double minutes) {
    const TimeSpan time = TimeSpan::Minutes(std::round(minutes));
    const std::string text = General::GetLocalizedTimer(time, TimerMode::Canonical, 1, 2, false, false);
    // A blank at its end would be struck through as well.
    return text.substr(0, text.find_last_not_of(' ') + 1);
}

void BoosterInfoPopup::OnCreate() {
    Super::OnCreate();
    _okButton->OnClick.Add(this, &BoosterInfoPopup::CloseScreen);
    _infoButton->OnClick.Add(this, [this] { ShowTutorial(true); });
    ShowTutorial(true);
}

void BoosterInfoPopup::SetTime(double time, bool withTutorial) {
    _hours = time;
    ShowTutorial(withTutorial);
}

void BoosterInfoPopup::OnStart() {
    const BoosterManager& booster = *Game::BoosterManager();
    const auto left = booster.TryGetTimeLeft();
    if (left && _hours > 0) {
        // Opened from the counter, part of those hours has gone.
        const double hours = std::min(_hours, std::ceil(left->TotalMinutes()) / 60);
        _activeText->Localize("booster_active", {{"count", ShortTime(hours * 60)}});
    } else {
        _activeText->Localize("booster_resting");
    }
    _boosterTimerText->SetText(General::TimeLeftAsStringWithFormatting("booster_left", left.value_or(TimeSpan())));
    _boostedProgressText->SetText(fmt::format("+{:.0f}", SampleProgress * booster.CHAT_PROGRESS_COEFFICIENT));
    _outProfilesTimerText->SetText(fmt::format("<s>{}</s>", ShortTime(SampleWaitMinutes)));
    _boostedWaitText->SetText(ShortTime(SampleWaitMinutes / booster.NEW_SWIPES_ACCELERATION));
    Super::OnStart();
}

void BoosterInfoPopup::ShowTutorial(bool isShown) {
    _tutorial->SetActive(isShown);
    _main->SetActive(!isShown);
    _infoButton->GetObject().SetActive(!isShown);
}
