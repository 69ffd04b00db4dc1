/*
 * Fills the cards that announce new content and takes the player to it on a click. The base card
 * sets the label and message, and the two derived cards each choose their own destination. Both
 * raise OnClick before they navigate, so subscribers react first.
 */
#include "game/PopUps/NewContentNotification/NewContentCard.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/NewContentNotification/NewContentNotificationManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/MainScreen.h"
#include "game/Tabs/ProfileTab/ProfileTab.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"
#include "game/UIElements/People/CharacterNameField.h"
#include "game/UIElements/People/CharacterTypeBackground.h"
#include "game/UIElements/TextLocalizer.h"

REGISTER_COMPONENT(NewContentCard)
REGISTER_COMPONENT(NewCharacterContentCard)
REGISTER_COMPONENT(NewLanguageContentCard)

void NewContentCard::OnStart() {
    Super::OnStart();
    _button->OnClick.Add(this, &NewContentCard::OnButtonClick);
}

void NewContentCard::SetData(NewContentType type, std::string_view messageKey) {
    _newLabel->SetActive(type == NewContentType::Character);
    _messageText->Localize(messageKey);
}

void NewCharacterContentCard::SetData(CharacterInfo& character, NewContentType type) {
    // Kept for the click, so the character must outlive the card.
    _characterInfo = &character;
    _characterIcon->SetupIcon(character);
    _nameField->Init(character);
    _characterType->UpdateState(character);
    // Any type other than Character gets the chapter message.
    Super::SetData(type, type == NewContentType::Character ? "new_content_character" : "new_content_chapter");
}

void NewCharacterContentCard::OnButtonClick() {
    OnClick();
    // Without SetData there is no character, and a click does no more than raise OnClick.
    if (_characterInfo) Game::NewContentNotificationManager()->GoToCard(_characterInfo->Id);
}

void NewLanguageContentCard::OnButtonClick() {
    OnClick();
    ScreenManager& screens = *Game::ScreenManager();
    // The main screen is created if needed before going to the profile tab.
    if (!screens.HasScreen<MainScreen>()) screens.CreateScreen<MainScreen>();
    // GoTo can return null, in which case the languages screen is not opened.
    if (ProfileTab* tab = ProfileTab::GoTo()) tab->OpenLanguagesScreen();
}
