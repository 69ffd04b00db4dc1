#pragma once

#include "game/MiniGames/SlidePuzzle/SlidePuzzleController.h"
#include "game/Screens/MiniGamesScreens/BaseMiniGameScreen.h"

/// A picture to be put together against the clock. What it brings is paid as soon as it is whole, while it is still
/// being looked at.
class SlidePuzzleScreen : public BaseMiniGameScreen {
    COMPONENT(SlidePuzzleScreen, BaseMiniGameScreen, _controller)

public:
    const char* MiniGameId() const override;
    void Setup(const MiniGameSettings& settings, int levelIndex,
               const std::vector<SpriteRef>& charactersSprites) override;
    void CloseScreen() override;

protected:
    void OnCreate() override;

private:
    void OnGameStateChanged(MiniGameState state);

    Ref<SlidePuzzleController> _controller;
};
