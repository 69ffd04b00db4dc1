#pragma once

#include "engine/Ui/Toggle.h"
#include "game/Screens/PopupScreen.h"

/// Lets a tester choose the studio's servers, before anything else. Every build keeps to those for players.
class ChooseServerEnv : public PopupScreen {
    COMPONENT(ChooseServerEnv, PopupScreen, _nameToggleGroup, _isCodeToggleGroup, _confirmButton,
              _chooseLocalConfigsButton, _localConfigsSetupScreen)

public:
    /// Done when it is closed; at once when it has been shown since the program began.
    static Task<> ShowAndWait();

protected:
    void OnStart() override;

private:
    static inline bool _windowShownThisSession = false;

    Ref<ToggleGroup> _nameToggleGroup;
    Ref<ToggleGroup> _isCodeToggleGroup;
    Ref<Button> _confirmButton;
    Ref<Button> _chooseLocalConfigsButton;
    Ref<Object> _localConfigsSetupScreen;
};
