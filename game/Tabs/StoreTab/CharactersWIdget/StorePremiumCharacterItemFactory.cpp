/*
 * Picks the cell template by one test, whether the character is premium; a caller has to be ready
 * for null.
 */
#include "game/Tabs/StoreTab/CharactersWIdget/StorePremiumCharacterItemFactory.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(StorePremiumCharacterItemFactory)

const std::string* StorePremiumCharacterItemFactory::FindTemplate(const CharacterInfo& character) const {
    // This is the address of a field, so it must not be kept longer than this component lives.
    if (character.IsPremium()) return &_premiumTemplate;
    Tirvo::LogError(fmt::format("Unsupported character type = {}", NameOf(character.CharacterType)), LogChannel);
    return nullptr;
}
