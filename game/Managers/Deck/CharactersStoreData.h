#pragma once

#include "game/Managers/Deck/SwipesManager.h"
#include "game/Storage/IStorage.h"

/// The saved record of the deck. All dates are local, except for `lastSwipeAddDate`.
struct SwipesManager::CharactersStoreData {
    std::optional<Date> addSwipeDate;  ///< when the next free card is due
    // Not read any more, but older saves have these members.
    bool BlindDateShown = false;
    int purchaseLevel = 0;
    int purchaseCycleCount = 0;
    int swipesOutCounter = 0;
    int newFreeQuests = 0;
    int newFreeStubs = 0;
    int addedSwipesTodayCounter = 0;

    int addedFreeSwipesTodayCounter = 0;
    int PremiumCharacterDropChanceStep = 0;    ///< -1: the first-launch chance comes next
    int LegendaryCharacterDropChanceStep = 0;  ///< the same for epic characters
    int StubsReceived = 0;                     ///< since the last card with a story
    Date dailyCharReceivingDate;               ///< when the first deck was dealt
    Date lastBlindDateTime;
    std::vector<CharQueue> charQueue;  ///< the top card first
    Date lastSwipeAddDate;             ///< when the day's count of free cards last began
    Date StartSwipeSessionDate;
    int BlindDateTodayQuantity = 0;
    OrderedMap<std::string, CharacterState> charStates;  ///< entries are never removed
    OrderedMap<std::string, std::string> characterMatchSources;
    std::vector<PendingMatchData> pendingMatches;
    std::vector<CharacterMatchVO> firstMatchesData;

    RECORD(CharactersStoreData, addSwipeDate, BlindDateShown, purchaseLevel, purchaseCycleCount, swipesOutCounter,
           newFreeQuests, newFreeStubs, addedSwipesTodayCounter, addedFreeSwipesTodayCounter,
           PremiumCharacterDropChanceStep, LegendaryCharacterDropChanceStep, StubsReceived, dailyCharReceivingDate,
           lastBlindDateTime, charQueue, lastSwipeAddDate, StartSwipeSessionDate, BlindDateTodayQuantity, charStates,
           characterMatchSources, pendingMatches, firstMatchesData)
    SAVE_ITEM("CharactersStoreData")
};
