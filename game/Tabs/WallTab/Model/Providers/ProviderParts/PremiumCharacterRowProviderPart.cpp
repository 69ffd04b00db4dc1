/*
 * Leaves both the choice of characters and the test of a single one to the store widget queries of
 * PremiumCharactersManager, so a change to those reaches this row too.
 */
#include "game/Tabs/WallTab/Model/Providers/ProviderParts/PremiumCharacterRowProviderPart.h"

#include "game/Game.h"
#include "game/Managers/People/PremiumCharactersManager.h"

REGISTER_COMPONENT(PremiumCharacterRowProviderPart)

void PremiumCharacterRowProviderPart::FillCharacters(std::vector<CharacterInfo*>& characters) const {
    Game::PremiumCharactersManager()->FillCharactersForStoreWidget(characters, true);
}

bool PremiumCharacterRowProviderPart::IsSuited(const CharacterInfo& character) const {
    return Game::PremiumCharactersManager()->IsCharacterSuitedForStoreWidget(character, false);
}
