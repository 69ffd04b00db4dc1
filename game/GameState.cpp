/*
 * Stores the current state of the start and notifies listeners only when it really changes, so
 * setting the same state twice raises one event.
 */
#include "game/GameState.h"

#include <algorithm>

void GameStateHandler::SetGameState(GameState state) {
    if (state == _currentState) return;
    _currentState = state;
    OnCurrentStateChanged(state);
}

std::vector<GameState> GameStateHandler::GetUnprocessedInitializationStateNames() const {
    const auto& states = GameInitializationStates;
    const auto current = std::find(states.begin(), states.end(), _currentState);
    // `None` is not in the list, so it gives the whole list; `OnFirebaseLoaded` gives only
    // `OnStartSession`.
    return {current == states.end() ? states.begin() : current + 1, states.end()};
}
