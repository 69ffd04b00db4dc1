/*
 * Holds back the confirm button until _delay has passed, then waits for one answer. OnUpdate
 * compares the clock with _startTime and shows either the countdown bar or the button. Both ways
 * out share _isAnswered, so the first answer wins: a cancel after a confirm, or a second press,
 * does nothing.
 */
#include "game/PopUps/Synchronization/DeleteDataSecondPopup.h"

#include "engine/Core/Alarm.h"
#include "engine/Core/Clock.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Synchronization/AccountDeletion.h"

#include <cmath>

REGISTER_COMPONENT(DeleteDataSecondPopup)

void DeleteDataSecondPopup::OnStart() {
    Super::OnStart();
    _closeButton->OnClick.Add(this, &DeleteDataSecondPopup::CloseScreenAndSendCancelled);
    _cancelButton->OnClick.Add(this, &DeleteDataSecondPopup::CloseScreenAndSendCancelled);
    _confirmButton->OnClick.Add(this, &DeleteDataSecondPopup::DeleteData);
    _startTime = Clock::Awake();
    // Sets the first state at once, so the confirm button is hidden before the first regular
    // update.
    OnUpdate();
}

void DeleteDataSecondPopup::OnUpdate() {
    const auto elapsed = static_cast<float>(Clock::Awake() - _startTime);
    const bool waits = elapsed < _delay;
    _confirmButton->GetObject().SetActive(!waits);
    _confirmationProgressBar->GetObject().SetActive(waits);
    if (!waits) return;
    Alarm::StayAwake();
    _confirmationProgressBar->SetValues(elapsed, _delay);
    // Rounded up: with a delay of 5 and 0.2 s elapsed, 4.8 shows as 5, and 0 never appears while
    // waiting.
    const int secondsLeft = static_cast<int>(std::ceil(_delay - elapsed));
    _confirmationButtonText->SetText(Localize("delete_acc_timer", {{"seconds", std::to_string(secondsLeft)}}));
}

void DeleteDataSecondPopup::DeleteData() {
    if (std::exchange(_isAnswered, true)) return;
    CloseScreen();
    AccountDeletion::Run().Forget();
}

void DeleteDataSecondPopup::CloseScreenAndSendCancelled() {
    if (std::exchange(_isAnswered, true)) return;
    CloseScreen();
    Game::AnalyticsController()->SendEvent("delete_profile_confirmation", "result", std::string("cancelled"));
}
