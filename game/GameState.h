#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Record.h"

#include <array>
#include <vector>

/// How far the start has come. The states are reached in the order 1, 3, 2, 4, 5.
enum class GameState {
    None = 0,
    OnFirebaseInited = 1,           ///< the analytics service is ready
    OnAppConfigLoaderPrepared = 2,  ///< the clock, the save files and the content's configuration are there
    OnRemoteConfigLoaded = 3,
    OnFirebaseLoaded = 4,  ///< all managers are built
    OnStartSession = 5
};
DESCRIBE_ENUM(GameState, None, OnFirebaseInited, OnAppConfigLoaderPrepared, OnRemoteConfigLoaded, OnFirebaseLoaded,
              OnStartSession)

/// Publishes how far the start has come.
class GameStateHandler : public Referable {
public:
    static constexpr std::array GameInitializationStates{
        GameState::OnFirebaseInited, GameState::OnAppConfigLoaderPrepared, GameState::OnRemoteConfigLoaded,
        GameState::OnFirebaseLoaded, GameState::OnStartSession};

    GameState State() const { return _currentState; }
    void SetGameState(GameState state);
    /// What stands behind the current state, in the order of the list; nothing once the session has started.
    std::vector<GameState> GetUnprocessedInitializationStateNames() const;

    Event<GameState> OnCurrentStateChanged;

private:
    GameState _currentState = GameState::None;
};
