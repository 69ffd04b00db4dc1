#pragma once

#include "game/Managers/Deck/SwipesManager.h"
#include "game/Storage/IStorage.h"

/// What is saved of the deck. All dates are local, but for `lastSwipeAddDate`.
struct SwipesManager::CharactersStoreData {
    std::optional<Date> addSwipeDate;  ///< when the next free card is due
    // Nobody reads these any more; older saves have them.
    bool BlindDateShown = false;
    int purchaseLevel = 0;
    int purchaseCycleCount = 0;
    int swipesOutCounter = 0;
    int newFreeQuests = 0;
    int newFreeStubs = 0;
    int addedSwipesTodayCounter = 0;

    int addedFreeSwipesTodayCounter = 0;
    int PremiumCharacterDropChanceStep = 0;    ///< -1: the chance of the first start comes next
    int LegendaryCharacterDropChanceStep = 0;  ///< the same for epic people
    int StubsReceived = 0;                     ///< since the last card with a story
    Date dailyCharReceivingDate;               ///< when the first deck was dealt
    Date lastBlindDateTime;
    std::vector<CharQueue> charQueue;  ///< the top card first
    Date lastSwipeAddDate;             ///< when the free cards were last counted anew
    Date StartSwipeSessionDate;
    int BlindDateTodayQuantity = 0;
    OrderedMap<std::string, CharacterState> charStates;  ///< nobody is ever taken out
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
