/*
 * Turns a click on a card into the offer screen for its character. The character is looked up
 * again by id, first among the premium ones and then among the epic ones, so an id found in both
 * opens the premium screen. The card is marked as viewed only if one of the lookups succeeds;
 * otherwise the click does nothing.
 */
#include "game/Tabs/WallTab/CharacterCards/CharacterCardClickHandler.h"

#include "engine/Ui/Button.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/EpicCharacter/EpicCharacterOfferScreen.h"
#include "game/Screens/MatchScreens/PremiumMatchScreen.h"
#include "game/Tabs/WallTab/CharacterCards/WallCharacterCard.h"

REGISTER_COMPONENT(CharacterCardClickHandler)

void CharacterCardClickHandler::OnCreate() {
    Get<Button>()->OnClick.Add(this, &CharacterCardClickHandler::Open);
}

void CharacterCardClickHandler::Open() {
    WallCharacterCard& card = *Get<WallCharacterCard>();
    // Character() is null until the card's Init, so the card has to be filled before it can be
    // clicked.
    const std::string& id = card.Character()->Id;
    // The character may have left the catalogue since the card was created.
    if (CharacterInfo* premium = Game::PremiumCharactersManager()->TryFindCharacterInfo(id)) {
        card.MarkViewed();
        // A match screen that is already open is closed first, so that the new one replaces it.
        Game::ScreenManager()->CloseScreenIfExists<PremiumMatchScreen>();
        PremiumMatchScreen::Open(*premium, PremiumCharacterMatchSource::STORE);
    } else if (CharacterInfo* epic = Game::EpicCharactersManager()->TryFindCharacterInfo(id)) {
        card.MarkViewed();
        EpicCharacterOfferScreen::Open(*epic);
    }
}
