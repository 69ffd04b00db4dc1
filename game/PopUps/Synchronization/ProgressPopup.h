#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

/// Offers to save this phone's progress or to load another one, and shows the counts of both.
class ProgressPopup : public PopupScreen {
    COMPONENT(ProgressPopup, PopupScreen, _gemsToSaveCount, _gemsToLoadCount, _chatsToSaveCount, _chatsToLoadCount,
              _photosToSaveCount, _photosToLoadCount, _saveButton, _loadButton)

public:
    void SetSaveProperties(int gemsCount, int chatsCount, int photosCount);
    void SetLoadProperties(int gemsCount, int chatsCount, int photosCount);
    void SetSaveProgressButtonClickedCB(std::function<void()> callback);
    void SetLoadProgressButtonClickedCB(std::function<void()> callback);
    /// Both close the popup first.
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
