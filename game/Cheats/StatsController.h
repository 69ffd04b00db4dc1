#pragma once

#include "engine/Ui/Button.h"
#include "game/Cheats/LiveText.h"

/// Shows the work of the last frame above everything else. It stays on after a reload.
class StatsOverlay : public LiveText {
    COMPONENT(StatsOverlay, LiveText)

public:
    static inline bool IsShown = false;

protected:
    void OnCreate() override { GetObject().SetActive(IsShown); }
    std::string Describe() const override;
};

/// Switches it on and off.
class StatsController : public Component {
    COMPONENT(StatsController, Component, _toggleButton, _overlay)

protected:
    void OnCreate() override;

private:
    Ref<Button> _toggleButton;
    Ref<StatsOverlay> _overlay;
};
