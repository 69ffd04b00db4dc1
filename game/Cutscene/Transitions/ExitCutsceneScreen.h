#pragma once

#include "engine/Ui/Button.h"
#include "game/Cutscene/Transitions/BaseCutsceneTransitionScreen.h"

class ProgressControl;

/// The page after a date, completed or interrupted, until the player goes back.
class ExitCutsceneScreen : public BaseCutsceneTransitionScreen {
    COMPONENT(ExitCutsceneScreen, BaseCutsceneTransitionScreen, _backButton, _closeness, _reliveNote)

public:
    /// The button works once, and only when the page is completely shown.
    void Show(CharacterInfo& characterInfo, std::string_view descriptionKey, Action onShowed,
              Action onBackButtonPressed, Action onHidden);
    /// Sets the text and the icon of the back button.
    void SetWayBack(std::string_view text, SpriteRef icon);
    /// Whether the page says that the date can be played again.
    void SetReliveNoteShown(bool isShown) { _reliveNote->GetObject().SetActive(isShown); }
    /// Shows the progress of the date. It is given when the player goes back, or puts the game away.
    void ShowEarnedPoints(int points);
    /// The action of the back button. Does nothing before the page is completely shown.
    void GoBack();

protected:
    void OnCreate() override;

private:
    Ref<Button> _backButton;
    Ref<ProgressControl> _closeness;
    Ref<Label> _reliveNote;

    Action _onBackButtonPressed;
    Action _onHidden;
};
