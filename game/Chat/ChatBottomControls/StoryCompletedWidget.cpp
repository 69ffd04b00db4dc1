/*
 * Connects the three buttons once in OnCreate, while Init sets the character and decides which way
 * out is offered. Init has to run before the restart button is used, because the popup needs the
 * character.
 */
#include "game/Chat/ChatBottomControls/StoryCompletedWidget.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/CharacterConfirm/ResetStoryConfirmPopup.h"
#include "game/Screens/MainScreen.h"

REGISTER_COMPONENT(StoryCompletedWidget)

void StoryCompletedWidget::OnCreate() {
    _goToChatListButton->OnClick.Add(this, [this] { LeaveFor(&MainScreen::ToChats); });
    _goToSwipesButton->OnClick.Add(this, [this] { LeaveFor(&MainScreen::ToSwipe); });
    _restartButton->OnClick.Add(this, &StoryCompletedWidget::OnRestartButtonClick);
}

void StoryCompletedWidget::Init(CharacterInfo& characterInfo) {
    _characterInfo = &characterInfo;
    _note->Show(characterInfo, "chat_completed_title", "chat_completed_text");
    // One of the two ways out is visible at a time: the chat list if it has something to show,
    // otherwise the deck.
    const bool hasOtherChats = !Game::ChatsManager()->GetOnlineOrInactiveCharacters().empty();
    _goToChatListButton->GetObject().SetActive(hasOtherChats);
    _goToSwipesButton->GetObject().SetActive(!hasOtherChats);
}

void StoryCompletedWidget::LeaveFor(void (MainScreen::*openTab)()) {
    auto* hub = Game::ScreenManager()->FindScreen<MainScreen>();
    // Without a main screen there is nowhere to go, so the chat stays open.
    if (!hub) return;
    (hub->*openTab)();
    // Also those below this chat, for example the store in which its character was bought.
    Game::ScreenManager()->CloseScreensExceptMain();
}

void StoryCompletedWidget::OnRestartButtonClick() {
    auto* popup = Game::ScreenManager()->CreateScreen<ResetStoryConfirmPopup>();
    if (!popup) return;
    popup->Init(*_characterInfo);
    // The popup passes the id, so the reset doesn't depend on the character that this control
    // holds by then.
    popup->OnConfirm.Add(this, [](const std::string& id) { Game::ChatsManager()->ResetChatHistory(id); });
}
