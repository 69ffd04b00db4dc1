/*
 * Replaces the popup with the subscription screen when its button is tapped.
 */
#include "game/PopUps/Chat/FreeThemesPopup.h"

#include "engine/Ui/Button.h"
#include "game/Chat/ChatScreen.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/SubscriptionScreen/SubscriptionScreen.h"

REGISTER_COMPONENT(FreeThemesPopup)

void FreeThemesPopup::OnCreate() {
    Super::OnCreate();
    _moreInfoButton->OnClick.Add(this, &FreeThemesPopup::ShowVipStatusInfo);
}

// The subscription gets the character of the open chat. Without a chat screen it gets null and
// still opens.
void FreeThemesPopup::ShowVipStatusInfo() {
    const ChatScreen* chat = Game::ScreenManager()->FindScreen<ChatScreen>();
    CloseImmediately();
    SubscriptionScreen::Open("free_themes_popup", "", chat ? &chat->CharacterInfo() : nullptr);
}
