#pragma once

#include "game/Managers/Notifications/NotificationManager.h"
#include "game/Screens/PopupScreen.h"

class TextLocalizer;

/// Asks whether the game may write to the player while it is put away. A phone asks only once: who has said no there is
/// led to its settings.
class PushNotificationsPopup : public PopupScreen {
    COMPONENT(PushNotificationsPopup, PopupScreen, _closeButton, _continueButton, _openSettingsButton, _titleText,
              _descriptionText, _exampleTitle, _exampleText)

public:
    void Show(KVODAuthorization status, PushPopupSource source);

protected:
    void OnStart() override;

private:
    void PrepareUI(PushPopupSource source);
    void RememberSource();
    void OnContinueClick();
    void OnOpenSettingsClick();

    Ref<Button> _closeButton;
    Ref<Button> _continueButton;
    Ref<Button> _openSettingsButton;
    Ref<TextLocalizer> _titleText;
    Ref<TextLocalizer> _descriptionText;
    Ref<TextLocalizer> _exampleTitle;
    Ref<TextLocalizer> _exampleText;
    PushPopupSource _pushPopupSource = PushPopupSource::GameStart;
};
