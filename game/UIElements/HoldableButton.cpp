/*
 * Turns presses of the primary pointer into one start and one finish event, whether the holding
 * ends by release, by ForceRelease or by disabling.
 */
#include "game/UIElements/HoldableButton.h"

REGISTER_COMPONENT(HoldableButton)

void HoldableButton::OnPointerDown(PointerEvent& event) {
    Super::OnPointerDown(event);
    if (!event.IsPrimary || _isHeld) return;
    _isHeld = true;
    OnStartedHolding();
}

void HoldableButton::OnPointerUp(PointerEvent& event) {
    Super::OnPointerUp(event);
    if (event.IsPrimary) Finish();
}

void HoldableButton::ForceRelease() {
    if (!_isHeld) return;
    PointerEvent release;
    OnPointerUp(release);
}

/// A disabled button receives no release event.
void HoldableButton::OnDisable() {
    Super::OnDisable();
    Finish();
}

void HoldableButton::Finish() {
    // The flag is cleared before the event, so a listener that calls ForceRelease does not raise
    // it again.
    if (std::exchange(_isHeld, false)) OnFinishedHolding();
}
