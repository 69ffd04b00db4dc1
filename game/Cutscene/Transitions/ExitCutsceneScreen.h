#pragma once

#include "engine/Ui/Button.h"
#include "game/Cutscene/Transitions/BaseCutsceneTransitionScreen.h"

class ProgressControl;

/// Stands behind a date, whether it was played to its end or broken off, until the player goes back.
class ExitCutsceneScreen : public BaseCutsceneTransitionScreen {
    COMPONENT(ExitCutsceneScreen, BaseCutsceneTransitionScreen, _backButton, _closeness, _reliveNote)

public:
    /// The button works once, and only when all of it is there.
    void Show(CharacterInfo& characterInfo, std::string_view descriptionKey, Action onShowed,
              Action onBackButtonPressed, Action onHidden);
    /// Says where the button leads.
    void SetWayBack(std::string_view text, SpriteRef icon);
    /// Whether the page says that the date can be played again.
    void SetReliveNoteShown(bool isShown) { _reliveNote->GetObject().SetActive(isShown); }
    /// They are given on the way back, but seen here.
    void ShowEarnedPoints(int points);
    /// What its button does; nothing before all of it is there.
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
