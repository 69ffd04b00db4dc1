#pragma once

#include "engine/Ui/Button.h"

/// A button that reports when the player starts and stops holding it.
class HoldableButton : public Button {
    COMPONENT(HoldableButton, Button)

public:
    Event<> OnStartedHolding;
    Event<> OnFinishedHolding;

    bool IsHeld() const { return _isHeld; }
    /// Ends the holding as if the player had released the button.
    void ForceRelease();

    void OnPointerDown(PointerEvent& event) override;
    void OnPointerUp(PointerEvent& event) override;

protected:
    void OnDisable() override;

private:
    void Finish();

    bool _isHeld = false;
};
