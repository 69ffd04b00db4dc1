#pragma once

#include "engine/Ui/Toggle.h"
#include "game/Screens/PopupScreen.h"

/// Lets a tester choose the studio's servers before the start. Every build uses the players' servers all the same.
class ChooseServerEnv : public PopupScreen {
    COMPONENT(ChooseServerEnv, PopupScreen, _nameToggleGroup, _isCodeToggleGroup, _confirmButton,
              _chooseLocalConfigsButton, _localConfigsSetupScreen)

public:
    /// Completes when the popup is closed, or at once when it was already shown in this process.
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
