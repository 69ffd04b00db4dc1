/*
 * Keeps a wall's list of characters and cuts it into rows on request. Init takes the selection
 * from the subclass, and later events only drop those that IsSuited rejects. Fill leaves the list
 * alone, so a new row size just splits the same characters differently.
 */
#include "game/Tabs/WallTab/Model/Providers/ProviderParts/CharacterRowProviderPart.h"

#include "game/Characters/CharacterInfoDB.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/GameBalance.h"

REGISTER_COMPONENT(CharacterRowProviderPart)

void CharacterRowProviderPart::Init() {
    std::vector<CharacterInfo*> characters;
    FillCharacters(characters);
    _characters.assign(characters.begin(), characters.end());
    Follow(_tabResizer->OnChange);
    Game::GameBalance()->Characters()->OnCharactersListChanged.Add(this, &CharacterRowProviderPart::RemoveUnsuited);
    Game::ChatsManager()->OnChatStatusChanged.Add(this, &CharacterRowProviderPart::RemoveUnsuited);
}

void CharacterRowProviderPart::Fill(std::vector<WallItemModel>& items) {
    for (std::size_t i = 0; i < _characters.size(); ++i) {
        // Five characters with a row size of 2 give rows of 2, 2 and 1. Index 0 starts a row too,
        // so `items.back()` below is a row of this provider and not an earlier item. The size must
        // be above 0.
        if (i % _tabResizer->CharacterRowSize() == 0) items.push_back({WallItemModelType::CharacterRow});
        items.back().Characters.push_back(_characters[i]);
    }
}

void CharacterRowProviderPart::RemoveIf(const std::function<bool(const CharacterInfo&)>& hasLeft) {
    // OnChange is raised only if someone was removed, so other chat or catalogue events don't make
    // the wall refresh.
    if (std::erase_if(_characters, [&](const Ref<CharacterInfo>& one) { return hasLeft(*one); }) > 0) OnChange();
}

void CharacterRowProviderPart::RemoveUnsuited() {
    RemoveIf([this](const CharacterInfo& one) { return !IsSuited(one); });
}
