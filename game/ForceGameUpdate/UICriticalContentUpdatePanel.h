#pragma once

#include "game/Screens/PopupScreen.h"

/// Asks the player to update, and opens the application's store. Only the testers' menus use this popup; outdated
/// versions are stopped with another message.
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
