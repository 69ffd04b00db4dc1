/*
 * Asks for permission to send notifications, with texts that depend on where the popup was opened
 * from. Show must follow creation: it picks the button by the status of the permission and keeps
 * the source. Both ways of accepting hand that source to the notification manager before the popup
 * closes, while the close button records nothing.
 */
#include "game/PopUps/Notices/PushNotificationsPopup.h"

#include "game/Game.h"
#include "game/UIElements/TextLocalizer.h"
#include "services/SystemTools.h"

REGISTER_COMPONENT(PushNotificationsPopup)

void PushNotificationsPopup::OnStart() {
    Super::OnStart();
    _closeButton->OnClick.Add(this, &PushNotificationsPopup::CloseScreen);
    _continueButton->OnClick.Add(this, &PushNotificationsPopup::OnContinueClick);
    _openSettingsButton->OnClick.Add(this, &PushNotificationsPopup::OnOpenSettingsClick);
}

void PushNotificationsPopup::Show(KVODAuthorization status, PushPopupSource source) {
    _pushPopupSource = source;
    // At most one of the two buttons shows: the phone's question while the player is undecided,
    // the settings after a refusal. Another status hides both.
    _continueButton->GetObject().SetActive(status == KVODAuthorization::NotDetermined);
    _openSettingsButton->GetObject().SetActive(status == KVODAuthorization::Denied);
    PrepareUI(source);
}

void PushNotificationsPopup::PrepareUI(PushPopupSource source) {
    const bool isGift = source == PushPopupSource::Reward;
    const bool isStart = source == PushPopupSource::GameStart;
    // A source other than GameStart and Reward gets the match texts.
    _titleText->Localize(isStart ? "notifs_title" : isGift ? "notifs_reward_title" : "notifs_match_title");
    _descriptionText->Localize(isStart ? "notifs_subtitle" : isGift ? "notifs_reward_desc" : "notifs_match_desc");
    _exampleTitle->Localize(isGift ? "notifs_example_gift_title" : "notifs_example_title");
    _exampleText->Localize(isGift ? "notifs_example_gift_text" : "notifs_example_text");
}

void PushNotificationsPopup::RememberSource() {
    using Source = NotificationManager::NotificationEnablingSource;
    // The cast needs the manager's enum to list the sources in the same order with values one
    // higher, so a source of 0 becomes 1 there. A new source has to be added to both enums.
    Game::NotificationManager()->SetNotificationEnablingSource(
        static_cast<Source>(static_cast<int>(_pushPopupSource) + 1));
}

void PushNotificationsPopup::OnContinueClick() {
    Services::Notifications().RequestNotificationsPermissions();
    RememberSource();
    CloseScreen();
}

void PushNotificationsPopup::OnOpenSettingsClick() {
    RememberSource();
    Services::SystemTools().OpenSystemSettings();
    CloseScreen();
}
