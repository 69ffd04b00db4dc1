#pragma once

#include "engine/Ui/Toggle.h"
#include "game/Cheats/LiveText.h"

/// Shows the game's clock, and by how much it has been moved.
class TimeCheatMenu : public LiveText {
    COMPONENT(TimeCheatMenu, LiveText, _keepBetweenLaunches)

protected:
    void OnCreate() override;
    void OnEnable() override;
    std::string Describe() const override;

private:
    Ref<Toggle> _keepBetweenLaunches;
};
