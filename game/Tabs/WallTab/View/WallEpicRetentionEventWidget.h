/*
 * Declares a widget that its owner has to initialise again after a change of the event, since it
 * subscribes to none of the manager's events.
 */
#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"

class ProgressBar;

/// Shows the progress of the retention event on the epic wall, and opens its popup.
class WallEpicRetentionEventWidget : public Component, public IInitializable {
    COMPONENT(WallEpicRetentionEventWidget, Component, _icon, _button, _titleField, _statusField, _eventTimer,
              _progressBar)

public:
    void Initialize() override;

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    // Called from Initialize, from the slow update and when the character's localised info
    // arrives; the last can happen while the widget is disabled.
    void ShowWords();

    Ref<LoadableIcon> _icon;
    Ref<Button> _button;
    Ref<Label> _titleField;
    Ref<Label> _statusField;
    Ref<Label> _eventTimer;
    Ref<ProgressBar> _progressBar;
};
