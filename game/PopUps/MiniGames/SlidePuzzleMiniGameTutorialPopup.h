#pragma once

#include "game/MiniGames/SlidePuzzle/TileGrid.h"
#include "game/PopUps/MiniGames/MiniGameTutorialPopup.h"

#include <array>

/// Explains the sliding puzzle with an animation that solves one, again and again.
class SlidePuzzleMiniGameTutorialPopup : public MiniGameTutorialPopup {
    COMPONENT(SlidePuzzleMiniGameTutorialPopup, MiniGameTutorialPopup, _cursor, _tileTemplate, _tilesParent,
              _victoryParticles, _tileSpacing, _tileMoveTime, _tileMoveDelay, _initialDelay)

public:
    static constexpr int FieldSize = 3;
    /// The tiles that slide one after the other until all are in place. Tiles and places are numbered row by row from
    /// the upper left; the last place is empty in the end.
    static constexpr std::array SolutionMoves{6, 7, 3, 5, 4, 3, 7, 6, 3, 4, 5};

    void Setup(const MiniGameSettings& settings) override;

    /// The place of each tile, and last that of the gap.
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

    TileGrid _grid;
    std::array<Ref<Image>, FieldSize * FieldSize - 1> _tiles;
    Places _places{};
};
