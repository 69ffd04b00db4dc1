/*
 * Runs a cooldown on a button as a routine that ticks once a second. `SetTimeLeft` stores how to
 * compute the remaining time and starts the routine, which locks the button, updates the bar and
 * the countdown, and unlocks the button at the end. `OnEnable` starts the routine again from the
 * same stored values.
 */
#include "game/UIElements/ButtonWithCooldown.h"

#include "engine/Core/Clock.h"
#include "game/Game.h"
#include "game/Managers/TimeManager.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>
#include <fmt/format.h>

REGISTER_COMPONENT(ButtonWithCooldown)

/// Falls back to the device's clock when the game has none.
static Date Now() {
    const TimeManager* time = Game::TimeManager();
    return time ? time->UtcNow() : Clock::UtcNow();
}

::Button& ButtonWithCooldown::Button() const {
    return *Ref<::Button>(Get<::Button>());
}

void ButtonWithCooldown::OnEnable() {
    StartTimer();
}

void ButtonWithCooldown::SetTimeLeft(TimeSpan timeLeft, TimeSpan cooldownTime,
                                     std::function<void()> cooldownEndedCallback) {
    // The end is a fixed point in time, so each call gives what is left at that moment: 30 s,
    // asked again after 12 s, gives 18 s.
    _timeLeftHandler = [end = Now() + timeLeft] { return end - Now(); };
    _cooldownTime = cooldownTime;
    _onCooldownEnded = std::move(cooldownEndedCallback);
    StartTimer();
}

void ButtonWithCooldown::StartTimer() {
    const Object& object = GetObject();
    // `SetTimeLeft` has already stored its values by now, so a later `OnEnable` can start from
    // them.
    if (!object.IsActiveInScene()) {
        Tirvo::LogError(fmt::format("Unable to StartTimer, while gameObject is not active, activeSelf = {}, "
                                    "activeInHierarchy = {}",
                                    object.IsActive(), object.IsActiveInScene()),
                        LogChannel);
        return;
    }
    // Two routines at once would both write to the bar and the countdown.
    StopRoutine(_timerRoutine);
    if (!_timeLeftHandler) return;
    const RoutineRef started = Run(TimerRoutine());
    // A cooldown that has already ended may have started another one in its callback.
    if (started->IsRunning()) _timerRoutine = started;
}

Routine ButtonWithCooldown::TimerRoutine() {
    SetActive(false);
    for (TimeSpan left = _timeLeftHandler(); left > TimeSpan{}; left = _timeLeftHandler()) {
        const double whole = _cooldownTime.TotalSeconds();
        // With a cooldown of 60 s and 15 s left, the fill is 1 - 15 / 60 = 0.75. Without a
        // positive length there is nothing to divide by, and the bar stays at its start.
        UpdateFill(whole > 0 ? static_cast<float>(1 - left.TotalSeconds() / whole) : 0);
        if (_timer) _timer->SetTimer(left);
        co_await Wait::Seconds(1);
    }
    // Reached without any wait when no time is left, so the button is unlocked at once and the
    // callback still runs.
    UpdateFill(1);
    SetActive(true);
    // The callback may start the next cooldown, with a callback of its own.
    if (const auto ended = std::exchange(_onCooldownEnded, {})) ended();
}

void ButtonWithCooldown::SetActive() {
    UpdateFill(1);
    SetActive(true);
}

void ButtonWithCooldown::SetActive(bool isActive) {
    Button().SetInteractable(isActive);
    ShowTimer(!isActive);
    if (!_canvasGroup) return;
    _canvasGroup->SetAlpha(isActive ? ActiveAlpha : InactiveAlpha);
    _canvasGroup->SetCatchesTouches(isActive);
}

void ButtonWithCooldown::SetUnavailable(bool markAsInactive) {
    ShowTimer(false);
    // This has to follow `ShowTimer`, which makes the text look enabled again.
    if (_text && markAsInactive) _text->GetOrAdd<Selectable>().SetInteractable(false);
    UpdateFill(1);
}

void ButtonWithCooldown::ShowTimer(bool isShown) {
    if (_timer) _timer->GetObject().SetActive(isShown);
    if (!_text) return;
    _text->SetActive(!isShown);
    if (Selectable* looks = _text->Get<Selectable>()) looks->SetInteractable(true);
}

/// At least as wide as it is high, because its ends are round.
void ButtonWithCooldown::UpdateFill(float fill) {
    // Kept so that `OnSizeChanged` can lay out the bar again with the same fill.
    _fill = fill;
    if (!_rect) return;
    const Object* whole = _fillRect ? _fillRect.Get() : _rect->Parent();
    const Vec2 size = whole->Place().Size();
    Placement& bar = _rect->Place();
    bar.SetAnchors({0, 0}, {0, 0});
    bar.SetPivot({0, 0});
    bar.SetPosition({0, 0});
    // In a full bar of 200 by 40, a fill of 0.5 gives a width of 100, and a fill of 0.1 gives 40
    // instead of 20.
    bar.SetSize({std::max(Clamp01(fill) * size.X, size.Y), size.Y});
}
