#pragma once

#include "engine/Ui/Caption.h"
#include "engine/Ui/Toggle.h"
#include "game/Screens/PopupScreen.h"

class EpicRetentionEventProgressWidget;
class LoadableIcon;
class Particles;

/// The popup of the epic retention event: shows the character, the days of the streak, and the next step. It is updated
/// while it is open.
///
///     Game::EpicRetentionEventManager()->OpenEventPopup(EpicRetentionEventManager::PopupShowSource::Widget);
class EpicRetentionEventPopup : public PopupScreen {
    COMPONENT(EpicRetentionEventPopup, PopupScreen, _face, _wonFace, _profileButton, _clock, _wonGround, _rays,
              _confetti, _titleText, _descriptionText, _progressWidget, _onHoldTimer, _onHoldClock, _mainButton,
              _restoreButton, _resetButton, _dontRemindToggle)

public:
    /// `isGreeting` is true at a start of the game: then the popup has a switch that keeps it away for the day.
    void Init(bool isGreeting);

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void Refresh();
    void ShowWords();
    void ShowButtons();
    void Celebrate(bool isWon);
    void OpenPreview();
    void GoOn();

    Ref<LoadableIcon> _face;
    Ref<LoadableIcon> _wonFace;
    Ref<Button> _profileButton;
    Ref<Caption> _clock;
    Ref<Object> _wonGround;
    Ref<Object> _rays;
    Ref<Particles> _confetti;
    Ref<Label> _titleText;
    Ref<Label> _descriptionText;
    Ref<EpicRetentionEventProgressWidget> _progressWidget;
    Ref<Object> _onHoldTimer;  ///< the line with its clock
    Ref<Caption> _onHoldClock;
    Ref<Button> _mainButton;
    Ref<Button> _restoreButton;
    Ref<Button> _resetButton;
    Ref<Toggle> _dontRemindToggle;
};
