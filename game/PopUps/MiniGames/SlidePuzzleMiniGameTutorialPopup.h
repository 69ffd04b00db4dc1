#pragma once

#include "game/MiniGames/SlidePuzzle/TileGrid.h"
#include "game/PopUps/MiniGames/MiniGameTutorialPopup.h"

#include <array>

/// Shows how the puzzle is done: a finger slides the tiles until the picture is whole, over and over.
class SlidePuzzleMiniGameTutorialPopup : public MiniGameTutorialPopup {
    COMPONENT(SlidePuzzleMiniGameTutorialPopup, MiniGameTutorialPopup, _cursor, _tileTemplate, _tilesParent,
              _victoryParticles, _tileSpacing, _tileMoveTime, _tileMoveDelay, _initialDelay, _beneathAlpha)

public:
    static constexpr int FieldSize = 3;
    /// Which tile slides next, from the starting position until all are in place. Tiles and places are counted line
    /// after line from the upper left; the last place is the gap in the end.
    static constexpr std::array SolutionMoves{6, 7, 3, 5, 4, 3, 7, 6, 3, 4, 5};

    void Setup(const MiniGameSettings& settings) override;

    /// Where each tile stands; the gap comes last.
    using Places = std::array<int, FieldSize * FieldSize>;
    static Places InitialPlaces();

private:
    void PlaySolution();
    void PlayMove(std::size_t move);
    void Celebrate();

    Ref<Object> _cursor;
    std::string _tileTemplate;
    Ref<Object> _tilesParent;
    Ref<Object> _victoryParticles;
    float _tileSpacing = 8;
    double _tileMoveTime = 0.3;
    double _tileMoveDelay = 0.5;
    double _initialDelay = 1;
    float _beneathAlpha = 0.22f;  ///< of the whole picture under the tiles

    TileGrid _grid;
    std::array<Ref<Image>, FieldSize * FieldSize - 1> _tiles;
    Places _places{};
};
