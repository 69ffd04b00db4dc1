/*
 * Collects the characters that match the configured tag and hands them to a widget placed in the
 * container.
 */
#include "game/Tabs/StoreTab/StoreItemFactoryParts/EpicCharacterWidgetFactoryPart.h"

#include "game/Game.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Tabs/StoreTab/CharactersWIdget/StoreEpicCharacterWidget.h"

REGISTER_COMPONENT(EpicCharacterWidgetFactoryPart)

void EpicCharacterWidgetFactoryPart::Create(const std::string&, IStoreItemsContainer& container) const {
    std::vector<CharacterInfo*> characters;
    Game::EpicCharactersManager()->SelectCanBeMatchedCharacters(characters, _sexTag, {}, true, false, true);
    // The widget is placed only once the list is known to have entries, so an empty result leaves
    // no strip behind.
    if (!characters.empty()) container.PlaceItem(_widgetTemplate).Get<StoreEpicCharacterWidget>()->Init(characters);
}
