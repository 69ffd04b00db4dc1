#pragma once

#include "game/Content/Model/ForgivingList.h"
#include "game/Content/Model/Story/StoriesManifest.h"

enum class CharacterType { Common = 0, Premium = 1, Epic = 2, NotCharacter = 4 };
DESCRIBE_ENUM(CharacterType, Common, Premium, Epic, NotCharacter)

/// One person, as the studio describes her to the game.
struct CharacterInfoVO {
    std::string id;
    std::string rarity;  ///< a number is her weight in the deck; a word stands for 1
    std::string sexTag;  ///< "male" or "female"
    bool isLgbt = false;
    std::vector<std::string> passionTags;
    std::string zodiac;
    int heatLevel = 0;
    CharacterType characterType = CharacterType::Common;
    std::string epicPriceTier;  ///< makes an epic person an ultimate one
    RECORD(CharacterInfoVO, id, rarity, sexTag, isLgbt, passionTags, zodiac, heatLevel, characterType, epicPriceTier)
};

template <>
struct JsonForm<std::vector<CharacterInfoVO>> : ForgivingListForm<std::vector<CharacterInfoVO>> {};

/// Everybody who can be met in one language.
struct CharactersManifest {
    std::vector<CharacterInfoVO> characters;
    StoriesManifest storiesManifest;
    RECORD(CharactersManifest, characters, storiesManifest)
};
