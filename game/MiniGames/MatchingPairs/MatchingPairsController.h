#pragma once

#include "game/MiniGames/GeneralMiniGamesData.h"
#include "game/MiniGames/MatchingPairs/MatchingPairsConfig.h"
#include "game/MiniGames/MatchingPairs/MatchingPairsTile.h"

/// The board of "Pairs": each picture is on two tiles, and two tiles can be turned at a time.
class MatchingPairsController : public Component {
    COMPONENT(MatchingPairsController, Component, _blocker, _tileTemplate, _spacing)

public:
    static constexpr float ConstCellSize = 230;  ///< at most

    Event<MiniGameState> OnGameStateChanged;
    Event<int> OnMatchedPairsAmountChanged;

    /// Needs one picture for each pair of the level.
    void Init(const MatchingPairsConfig::LevelConfig& levelConfig, const std::vector<SpriteRef>& charactersSprites);
    /// Won if no pair is left, else lost. Before the first touch it only blocks further touches.
    void EndGame();
    MiniGameState State() const { return _state; }

protected:
    void OnSizeChanged() override { Arrange(); }

private:
    void Arrange();
    void SetState(MiniGameState state);
    void OnTileSelected(MatchingPairsTile& tile);
    void CompareFlippedTiles();

    Ref<Object> _blocker;
    std::string _tileTemplate;
    float _spacing = 21;

    int _columns = 0;
    int _rows = 0;
    std::vector<Ref<MatchingPairsTile>> _places;  ///< row by row from the top
    int _pairsLeft = 0;
    int _matchedPairsAmount = 0;
    Ref<MatchingPairsTile> _firstFlippedTile;
    Ref<MatchingPairsTile> _secondFlippedTile;
    MiniGameState _state = MiniGameState::None;
};
