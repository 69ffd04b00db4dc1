/*
 * Connects a character strip to the manager of epic characters: a click opens the character's
 * offer, and a status change takes the character out of the strip. Init has to come first, since
 * it fills the strip and makes the subscriptions that drive everything after it.
 */
#include "game/Tabs/StoreTab/CharactersWIdget/StoreEpicCharacterWidget.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Screens/EpicCharacter/EpicCharacterOfferScreen.h"
#include "game/UIElements/LiveOps/LiveOpsSaleBadge.h"

REGISTER_COMPONENT(StoreEpicCharacterWidget)

void StoreEpicCharacterWidget::Init(const std::vector<CharacterInfo*>& characters) {
    EpicCharactersManager& people = *Game::EpicCharactersManager();
    _characterWidget->Init(characters);
    _characterWidget->OnCharacterClick.Add(this, [&people](const std::string& id) {
        // A click carries only an id, so the character is looked up at that moment; an id that the
        // manager doesn't find opens nothing.
        if (CharacterInfo* character = people.TryFindCharacterInfo(id)) EpicCharacterOfferScreen::Open(*character);
    });
    people.OnEpicCharacterStatusChanged.Add(this, [this](const EpicCharacterStatusChangedData& data) {
        _characterWidget->RemoveItem(data.CharacterId);
        // The count is read after the removal, so the change that takes out the last character
        // also ends the strip.
        if (_characterWidget->Count() == 0) GetObject().Destroy();
    });
    Game::Instance()->OnSlowUpdate.Add(this, &StoreEpicCharacterWidget::RefreshSaleBadges);
    RefreshSaleBadges();
}

void StoreEpicCharacterWidget::RefreshSaleBadges() {
    // The badges are searched for anew on each call, so those in cells made since the last one are
    // included.
    for (LiveOpsSaleBadgeBase* badge : GetObject().FindAllBelow<LiveOpsSaleBadgeBase>())
        badge->Refresh();
}
