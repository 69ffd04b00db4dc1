/*
 * Keeps, as one saved item, the characters already seen and two flags about the language window,
 * both false for a new player.
 */
#pragma once

#include "game/Storage/IStorage.h"

struct LanguageChangeProposalManagerData {
    std::set<std::string> seenCharacters;  ///< in the deck, in any language
    bool haveSeenLanguageWindowAfterSwipe = false;
    bool dontShowAgain = false;
    RECORD(LanguageChangeProposalManagerData, seenCharacters, haveSeenLanguageWindowAfterSwipe, dontShowAgain)
    SAVE_ITEM("LanguageChangeProposalManagerData")
};
