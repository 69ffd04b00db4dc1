#pragma once

#include "game/Screens/PopupScreen.h"

/// Asks the player to update, and leads to the application's store. The gate for outdated versions uses a message of
/// its own; this popup is opened by the testers' menus alone.
class UICriticalContentUpdatePanel : public PopupScreen {
    COMPONENT(UICriticalContentUpdatePanel, PopupScreen, _goToStoreButtons)

public:
    static constexpr const char* Path = "PopUps/UICriticalContentUpdatePanel";

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    Ref<Button> _goToStoreButtons;
};
