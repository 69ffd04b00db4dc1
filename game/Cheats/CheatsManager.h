#pragma once

#include "engine/Ui/Button.h"

class Cheats;

/// The testers' overlay: a small button that opens the menus. It stands in a scene of its own, `Prefabs/Debug/`, and
/// nowhere else. It also starts the log.
class CheatsManager : public Component {
    COMPONENT(CheatsManager, Component, _cheatButton, _cheatMenu)

protected:
    void OnCreate() override;

private:
    Ref<Button> _cheatButton;
    Ref<Cheats> _cheatMenu;
};
