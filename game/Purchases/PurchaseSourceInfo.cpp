/*
 * Fills the character's part of a purchase context from the game's character objects.
 */
#include "game/Purchases/PurchaseSourceInfo.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

PurchaseSourceInfo::PurchaseSourceInfo(std::string source, const ISwipeableObject& info)
    : CharName(info.CharName), CharId(info.Id), Source(std::move(source)) {}

// Overwrites four fields and leaves the source, type, id and level as they were.
void PurchaseSourceInfo::CopyCharacterInfo(const CharacterInfo& info) {
    CharName = info.CharName;
    CharId = info.Id;
    SexTag = info.SexTag;
    IsLgbtCharacter = info.IsLgbt;
}
