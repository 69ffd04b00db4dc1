#pragma once

#include "engine/Ui/Label.h"
#include "game/MiniGames/GeneralMiniGamesData.h"
#include "game/MiniGames/SlidePuzzle/SlidePuzzleTile.h"

/// The board of the sliding puzzle: a picture in tiles with one of them missing. It is shown whole for a moment and
/// then shuffled. The player restores it by sliding tiles into the gap.
class SlidePuzzleController : public Component {
    COMPONENT(SlidePuzzleController, Component, _tileTemplate, _tilesParent, _backgroundImage, _canvasGroup,
              _watchCloselyText, _progressPercentText, _progress, _victoryParticles, _tileSpacing,
              _tilesAppearanceTimeDifference, _tileAppearanceTime, _rotationDelayMin, _rotationDelayMax, _rotationTime,
              _victoryFadeInTime, _shuffleAnimationStepTime, _slideSound)

public:
    Event<MiniGameState> OnGameStateChanged;
    /// The animation of a won or lost level has ended.
    Event<> OnGameResultAnimationCompleted;

    /// Builds the board, shows the whole picture and shuffles it.
    void Init(int columns, int rows, const SpriteRef& sprite, int secondsToWatch);
    /// Slides the tile at this place into the gap. False when it isn't beside the gap.
    bool Move(TilePosition position, bool isMovedByPlayer);
    void TimeOut();

    MiniGameState GameState() const { return _state; }
    bool GameFinished() const { return _state == MiniGameState::Won || _state == MiniGameState::Lost; }
    /// The share of tiles that are in their right place, from 0 to 1.
    float GetProgress() const;
    bool IsWinConditionReached() const;
    SlidePuzzleTile* GetTileAt(TilePosition position) const;

protected:
    void OnCreate() override;
    void OnSizeChanged() override { Arrange(); }

private:
    static constexpr double TextFadeTime = 0.2;
    static constexpr double CelebrationTime = 2.5;

    void CreateTile(TilePosition position, const SpriteRef& sprite);
    void Arrange();
    /// Shows the seconds that are left to watch the picture, and then shuffles it.
    void CountDown(int left);
    void Shuffle();
    void MoveRandomly();
    void ShowProgress();
    void CheckWinCondition();
    void SetState(MiniGameState state);

    std::string _tileTemplate;
    Ref<Object> _tilesParent;
    Ref<Image> _backgroundImage;
    Ref<CanvasGroup> _canvasGroup;
    Ref<Label> _watchCloselyText;
    Ref<Label> _progressPercentText;
    Ref<Object> _progress;  ///< the percentage and its label
    Ref<Object> _victoryParticles;
    float _tileSpacing = 12;
    double _tilesAppearanceTimeDifference = 2;
    double _tileAppearanceTime = 0.4;
    float _rotationDelayMin = 0.3f;
    float _rotationDelayMax = 0.5f;
    double _rotationTime = 0.7;  ///< seconds in which a tile turns
    double _victoryFadeInTime = 0.5;
    double _shuffleAnimationStepTime = 0.25;
    ClipPtr _slideSound;

    TileGrid _grid;
    std::vector<Ref<SlidePuzzleTile>> _tiles;
    TilePosition _emptyTilePosition;
    MiniGameState _state = MiniGameState::None;
};
