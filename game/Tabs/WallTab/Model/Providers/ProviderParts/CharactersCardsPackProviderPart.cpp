#include "game/Tabs/WallTab/Model/Providers/ProviderParts/CharactersCardsPackProviderPart.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/CharactersCardsPackManager/CharactersCardsPackManager.h"

REGISTER_COMPONENT(CharactersCardsPackProviderPart)

void CharactersCardsPackProviderPart::Init() {
    const auto check = [this](auto...) {
        if (_isListed != Game::CharactersCardsPackManager()->AnyPackAvailable()) OnChange();
    };
    Game::CharactersCardsPackManager()->OnCharactersCardsPackDataUpdated.Add(this, check);
    Game::CharactersCardsPackManager()->OnAvailabilityChanged.Add(this, check);
}

void CharactersCardsPackProviderPart::Fill(std::vector<WallItemModel>& items) {
    _isListed = Game::CharactersCardsPackManager()->AnyPackAvailable();
    if (_isListed) items.push_back({WallItemModelType::EpicCharactersCardsPack});
}
