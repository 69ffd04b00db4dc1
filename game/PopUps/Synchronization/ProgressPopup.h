#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

/// Two ways to go on: saving what is on this phone, or loading what was saved elsewhere. Each shows how far one is
/// there.
class ProgressPopup : public PopupScreen {
    COMPONENT(ProgressPopup, PopupScreen, _gemsToSaveCount, _gemsToLoadCount, _chatsToSaveCount, _chatsToLoadCount,
              _photosToSaveCount, _photosToLoadCount, _saveButton, _loadButton)

public:
    void SetSaveProperties(int gemsCount, int chatsCount, int photosCount);
    void SetLoadProperties(int gemsCount, int chatsCount, int photosCount);
    void SetSaveProgressButtonClickedCB(std::function<void()> callback);
    void SetLoadProgressButtonClickedCB(std::function<void()> callback);
    /// Both close it first.
    void OnSaveProgress();
    void OnLoadProgress();

protected:
    void OnCreate() override;

private:
    Ref<Label> _gemsToSaveCount;
    Ref<Label> _gemsToLoadCount;
    Ref<Label> _chatsToSaveCount;
    Ref<Label> _chatsToLoadCount;
    Ref<Label> _photosToSaveCount;
    Ref<Label> _photosToLoadCount;
    Ref<Button> _saveButton;
    Ref<Button> _loadButton;
    std::function<void()> _onSave;
    std::function<void()> _onLoad;
};
