#pragma once

#include "engine/Ui/Button.h"

/// A button that tells how long it is held, for whoever repeats something meanwhile.
class HoldableButton : public Button {
    COMPONENT(HoldableButton, Button)

public:
    Event<> OnStartedHolding;
    Event<> OnFinishedHolding;

    bool IsHeld() const { return _isHeld; }
    /// As if the finger had let go.
    void ForceRelease();

    void OnPointerDown(PointerEvent& event) override;
    void OnPointerUp(PointerEvent& event) override;

protected:
    void OnDisable() override;

private:
    void Finish();

    bool _isHeld = false;
};
