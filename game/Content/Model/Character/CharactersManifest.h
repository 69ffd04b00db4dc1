#pragma once

#include "game/Content/Model/ForgivingList.h"
#include "game/Content/Model/Story/StoriesManifest.h"

enum class CharacterType { Common = 0, Premium = 1, Epic = 2, NotCharacter = 4 };
DESCRIBE_ENUM(CharacterType, Common, Premium, Epic, NotCharacter)

/// One published character.
struct CharacterInfoVO {
    std::string id;
    std::string rarity;  ///< the weight in the deck, as a number; any other text counts as 1
    std::string sexTag;  ///< "male" or "female"
    bool isLgbt = false;
    std::vector<std::string> passionTags;
    std::string zodiac;
    int heatLevel = 0;
    CharacterType characterType = CharacterType::Common;
    std::string epicPriceTier;  ///< turns an epic character into an ultimate one
    RECORD(CharacterInfoVO, id, rarity, sexTag, isLgbt, passionTags, zodiac, heatLevel, characterType, epicPriceTier)
};

template <>
struct JsonForm<std::vector<CharacterInfoVO>> : ForgivingListForm<std::vector<CharacterInfoVO>> {};

/// All characters of one language.
struct CharactersManifest {
    std::vector<CharacterInfoVO> characters;
    StoriesManifest storiesManifest;
    RECORD(CharactersManifest, characters, storiesManifest)
};
