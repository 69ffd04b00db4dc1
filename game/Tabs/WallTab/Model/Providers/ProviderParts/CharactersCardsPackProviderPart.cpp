/*
 * Lists one item for the packs while the manager is available and has a pack to offer. Fill
 * remembers whether it added the item, and the handlers from Init raise OnChange only when that
 * answer has flipped. Pack data that changes without emptying or refilling the offer therefore
 * doesn't rebuild the wall.
 */
#include "game/Tabs/WallTab/Model/Providers/ProviderParts/CharactersCardsPackProviderPart.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/CharactersCardsPackManager/CharactersCardsPackManager.h"

REGISTER_COMPONENT(CharactersCardsPackProviderPart)

static bool AreThereAny() {
    const CharactersCardsPackManager& packs = *Game::CharactersCardsPackManager();
    return packs.IsAvailable() && packs.AnyPackAvailable();
}

void CharactersCardsPackProviderPart::Init() {
    const auto check = [this](auto...) {
        if (_isListed != AreThereAny()) OnChange();
    };
    Game::CharactersCardsPackManager()->OnCharactersCardsPackDataUpdated.Add(this, check);
    Game::CharactersCardsPackManager()->OnAvailabilityChanged.Add(this, check);
}

void CharactersCardsPackProviderPart::Fill(std::vector<WallItemModel>& items) {
    _isListed = AreThereAny();
    if (_isListed) items.push_back({WallItemModelType::EpicCharactersCardsPack});
}
