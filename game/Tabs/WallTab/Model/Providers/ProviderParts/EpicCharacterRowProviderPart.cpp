/*
 * Takes the characters of the row from EpicCharactersManager, which both makes the selection and
 * decides, by looking up the id, whether a single character still belongs there.
 */
#include "game/Tabs/WallTab/Model/Providers/ProviderParts/EpicCharacterRowProviderPart.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"

REGISTER_COMPONENT(EpicCharacterRowProviderPart)

void EpicCharacterRowProviderPart::Init() {
    Super::Init();
    Game::EpicCharactersManager()->OnEpicCharacterStatusChanged.Add(
        this, [this](const EpicCharacterStatusChangedData& data) {
            // The test compares ids and ignores the new status, so any status change of a
            // character makes it match.
            RemoveIf([&](const CharacterInfo& one) { return one.Id == data.CharacterId; });
        });
}

void EpicCharacterRowProviderPart::FillCharacters(std::vector<CharacterInfo*>& characters) const {
    Game::EpicCharactersManager()->SelectCanBeMatchedCharacters(characters, "", nullptr, true, true, false);
}

bool EpicCharacterRowProviderPart::IsSuited(const CharacterInfo& character) const {
    return Game::EpicCharactersManager()->TryFindCharacterInfo(character.Id);
}
