/*
 * Shows the sign for a character that can be matched or already is, and checks again whenever the
 * number of pending matches changes.
 */
#include "game/Tabs/CharacterChooserTab/Card/CardStorySign.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Deck/SwipesManager.h"

REGISTER_COMPONENT(CardStorySign)

void CardStorySign::OnCreate() {
    Super::OnCreate();
    // This refreshes the sign even when the character itself hasn't changed.
    if (const auto deck = Game::SwipesManager()) deck->OnPendingMatchesNumChanged.Add(this, &CardStorySign::Refresh);
}

void CardStorySign::OnInfoUpdated(CharacterInfo& info) {
    const SwipesManager& deck = *Game::SwipesManager();
    _sign->SetActive(deck.IsCharCanBeMatched(info) || deck.IsMatched(info));
}
