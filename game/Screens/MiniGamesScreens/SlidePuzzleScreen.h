#pragma once

#include "game/MiniGames/SlidePuzzle/SlidePuzzleController.h"
#include "game/Screens/MiniGamesScreens/BaseMiniGameScreen.h"

/// The page of the sliding puzzle, with a time limit. The reward is paid as soon as the picture is whole, before its
/// animation ends.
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
