/*
 * Counts down to zero by asking a caller's function for the time left, once a second, and writing
 * it in the current language. The launched flag is separate from the running routine: a launch on
 * a disabled object only sets the flag, and OnEnable starts the routine later. A change of
 * language redraws the text at once through the same update.
 */
#include "game/UIElements/LocalizedTimer.h"

#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/Localization/LocalizationManager.h"

REGISTER_COMPONENT(LocalizedTimer)

void LocalizedTimer::Launch(TimeSource getTimeSpan, std::function<void()> onCompletedCb,
                            std::function<void(TimeSpan)> onTimerUpdate) {
    Stop();
    _isLaunched = true;
    _getTimeSpan = std::move(getTimeSpan);
    _onCompletedCb = std::move(onCompletedCb);
    _onTimerUpdate = std::move(onTimerUpdate);
    if (IsWorking()) StartRoutine();
}

void LocalizedTimer::Stop() {
    _isLaunched = false;
    StopRoutines();
}

void LocalizedTimer::SetTimer(TimeSpan time) {
    const std::string ending = _mode == TimerMode::Canonical ? "_long" : "";
    const TimerTexts texts{Localize("timer_d" + ending), Localize("timer_h" + ending), Localize("timer_m" + ending),
                           Localize("timer_s" + ending)};
    Text().SetText(General::GetLocalizedTimer(time, texts, _minCounters, _maxCounters));
}

void LocalizedTimer::OnEnable() {
    LocalizationManager::OnLocalized.Add(this, &LocalizedTimer::UpdateTimerPeriodically);
    if (_isLaunched) StartRoutine();
}

void LocalizedTimer::OnDisable() {
    LocalizationManager::OnLocalized.Remove(this, &LocalizedTimer::UpdateTimerPeriodically);
    // The launched flag stays set here, unlike in Stop, so the countdown resumes when the object
    // is enabled again.
    StopRoutines();
}

Label& LocalizedTimer::Text() const {
    if (_text) return *_text;
    if (Label* label = Get<Label>()) return *label;
    throw Error("\"" + GetName() + "\" has no label for its countdown");
}

void LocalizedTimer::UpdateTimerPeriodically() {
    // A change of language can come before the first launch, when there is no source of time yet.
    if (!_getTimeSpan) return;
    const TimeSpan left = _getTimeSpan();
    if (_onTimerUpdate) _onTimerUpdate(left);
    SetTimer(left);
    if (left > TimeSpan{}) return;
    // This must precede the callback, or it would end a countdown that the callback has just
    // launched.
    Stop();
    // The callback may launch the timer again.
    if (const auto onCompleted = std::exchange(_onCompletedCb, nullptr)) onCompleted();
}

void LocalizedTimer::StartRoutine() {
    StopRoutines();
    Run(UpdateTimerRoutine());
}

Routine LocalizedTimer::UpdateTimerRoutine() {
    for (;;) {
        UpdateTimerPeriodically();
        co_await Wait::Seconds(1);
    }
}
