#pragma once

#include "game/Managers/Notifications/NotificationManager.h"
#include "game/Screens/PopupScreen.h"

class TextLocalizer;

/// Asks for the permission to send notifications. The phone's own question comes only once, so after a refusal the
/// popup opens the phone's settings.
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
