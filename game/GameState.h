#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Record.h"

#include <array>
#include <vector>

/// The states of the start. They are reached in the order 1, 3, 2, 4, 5.
enum class GameState {
    None = 0,
    OnFirebaseInited = 1,           ///< the analytics service is ready
    OnAppConfigLoaderPrepared = 2,  ///< the clock, the save files and the content's configuration are ready
    OnRemoteConfigLoaded = 3,
    OnFirebaseLoaded = 4,  ///< all managers are built
    OnStartSession = 5
};
DESCRIBE_ENUM(GameState, None, OnFirebaseInited, OnAppConfigLoaderPrepared, OnRemoteConfigLoaded, OnFirebaseLoaded,
              OnStartSession)

/// Publishes the current state of the start.
class GameStateHandler : public Referable {
public:
    static constexpr std::array GameInitializationStates{
        GameState::OnFirebaseInited, GameState::OnAppConfigLoaderPrepared, GameState::OnRemoteConfigLoaded,
        GameState::OnFirebaseLoaded, GameState::OnStartSession};

    GameState State() const { return _currentState; }
    void SetGameState(GameState state);
    /// The states after the current one, in the order of the list; empty once the session has started.
    std::vector<GameState> GetUnprocessedInitializationStateNames() const;

    Event<GameState> OnCurrentStateChanged;

private:
    GameState _currentState = GameState::None;
};
