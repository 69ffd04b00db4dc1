#pragma once

#include "game/Tabs/WallTab/CharacterCards/WallCharacterCard.h"

/// One row of cards, taken from the pool of its wall.
class WallCharacterRowView : public Component {
    COMPONENT(WallCharacterRowView, Component)

public:
    void SetCharacters(WallCardPool& pool, const std::vector<Ref<CharacterInfo>>& characters,
                       ViewedCharactersManager& viewed);

private:
    std::vector<Ref<WallCharacterCard>> _cards;
};
