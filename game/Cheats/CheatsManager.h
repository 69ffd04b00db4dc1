#pragma once

#include "engine/Ui/Button.h"

class Cheats;

/// The testers' overlay: a small button that opens the menus. It is used only in the scene `Prefabs/Debug/`. It also
/// starts the log.
class CheatsManager : public Component {
    COMPONENT(CheatsManager, Component, _cheatButton, _cheatMenu)

protected:
    void OnCreate() override;

private:
    Ref<Button> _cheatButton;
    Ref<Cheats> _cheatMenu;
};
