#pragma once

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

#include <algorithm>

/// The kind of a card. All questions return false for null.
namespace ISwipeableObjectExtension {

inline CharacterInfo* TryCastToCharacter(ISwipeableObject* card) {
    return dynamic_cast<CharacterInfo*>(card);
}
inline const CharacterInfo* TryCastToCharacter(const ISwipeableObject* card) {
    return dynamic_cast<const CharacterInfo*>(card);
}
inline bool Is(const ISwipeableObject* card, bool (CharacterInfo::*kind)() const) {
    const CharacterInfo* character = TryCastToCharacter(card);
    return character && (character->*kind)();
}

inline bool IsCharacter(const ISwipeableObject* card) {
    return TryCastToCharacter(card);
}
inline bool IsCommon(const ISwipeableObject* card) {
    return Is(card, &CharacterInfo::IsCommon);
}
inline bool IsPremium(const ISwipeableObject* card) {
    return Is(card, &CharacterInfo::IsPremium);
}
inline bool IsEpic(const ISwipeableObject* card) {
    return Is(card, &CharacterInfo::IsEpic);
}
inline bool IsUltimate(const ISwipeableObject* card) {
    return Is(card, &CharacterInfo::IsUltimate);
}
inline bool IsHotCharacter(const ISwipeableObject* card) {
    return Is(card, &CharacterInfo::IsHot);
}
/// Whether the card belongs to a feature.
inline bool IsNotCharacter(const ISwipeableObject* card) {
    return card && !IsCharacter(card) && card->CharacterType == CharacterType::NotCharacter;
}

/// The first card with this id in a list of pointers or references; null when there is none.
template <class Card>
Card TryFindById(const std::vector<Card>& list, std::string_view characterId) {
    const auto found = std::ranges::find_if(list, [&](const Card& card) { return card && card->Id == characterId; });
    return found == list.end() ? Card() : *found;
}
/// Removes all cards with this id. False when there was none.
template <class Card>
bool RemoveById(std::vector<Card>& list, std::string characterId) {
    return std::erase_if(list, [&](const Card& card) { return card && card->Id == characterId; }) > 0;
}

}  // namespace ISwipeableObjectExtension
