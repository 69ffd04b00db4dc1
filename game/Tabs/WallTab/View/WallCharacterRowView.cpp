/*
 * Fills a row with cards borrowed from a pool. SetCharacters first gives back the cards it holds,
 * then takes one of the fitting type for each character, moves it under this row and initialises
 * it, so the cards stand in the order of the characters.
 */
#include "game/Tabs/WallTab/View/WallCharacterRowView.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

REGISTER_COMPONENT(WallCharacterRowView)

static WallCharacterCardType CardTypeOf(const CharacterInfo& character) {
    // Epic is tested first, and a character that is neither epic nor ultimate gets the premium
    // card.
    if (character.IsEpic()) return WallCharacterCardType::Epic;
    return character.IsUltimate() ? WallCharacterCardType::Ultimate : WallCharacterCardType::Premium;
}

void WallCharacterRowView::SetCharacters(WallCardPool& pool, const std::vector<Ref<CharacterInfo>>& characters,
                                         ViewedCharactersManager& viewed) {
    // The last card first, so that characters who stay get the same card again.
    for (; !_cards.empty(); _cards.pop_back())
        pool.Release(*_cards.back());
    for (const Ref<CharacterInfo>& character : characters) {
        WallCharacterCard& card = pool.Get(CardTypeOf(*character));
        card.GetObject().SetParent(&GetObject());
        card.Init(*character, viewed);
        _cards.emplace_back(&card);
    }
}
