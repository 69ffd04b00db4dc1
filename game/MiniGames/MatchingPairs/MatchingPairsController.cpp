/*
 * Lays out a shuffled board and runs the game on it. A tapped tile reports to OnTileSelected,
 * which remembers it as first or second and turns it; CompareFlippedTiles then waits until both
 * are face up and either turns them back or removes the pair. The last pair found ends the game.
 * EndGame can also be called from outside, which loses a started game that has pairs left.
 */
#include "game/MiniGames/MatchingPairs/MatchingPairsController.h"

#include "engine/Scene/Template.h"
#include "game/Extensions/RandomExtensions.h"

#include <algorithm>
#include <fmt/format.h>

REGISTER_COMPONENT(MatchingPairsController)

void MatchingPairsController::Init(const MatchingPairsConfig::LevelConfig& levelConfig,
                                   const std::vector<SpriteRef>& charactersSprites) {
    _columns = levelConfig.gameFieldWidth;
    _rows = levelConfig.gameFieldHeight;
    _pairsLeft = levelConfig.PairsCount();
    _blocker->SetActive(false);
    // Tiles 2n and 2n + 1 get picture n, so a picture list that is too short makes at() throw.
    for (int i = 0; i < 2 * _pairsLeft; ++i) {
        auto& tile = Template::Create<MatchingPairsTile>(_tileTemplate, &GetObject());
        tile.SetImageSprite(charactersSprites.at(static_cast<std::size_t>(i / 2)));
        tile.OnSelected.Add(this, &MatchingPairsController::OnTileSelected);
        tile.OnFlipped.Add(this, &MatchingPairsController::CompareFlippedTiles);
        _places.emplace_back(&tile);
    }
    Shuffle(_places);
    for (std::size_t i = 0; i < _places.size(); ++i)
        _places[i]->GetObject().SetName(fmt::format("Tile{}", i + 1));
    Arrange();
}

/// Centres square tiles that are as large as the field allows. They keep their places when others disappear.
void MatchingPairsController::Arrange() {
    // Also covers size changes before Init, when the counts below would still be zero and are
    // divided by.
    if (_places.empty()) return;
    const Vec2 gap{_spacing, _spacing};
    const Vec2 count{static_cast<float>(_columns), static_cast<float>(_rows)};
    // Adding one gap to the field gives each tile a gap of its own: a width of 600 with 3 columns
    // and a spacing of 21 leaves 621 / 3 - 21 = 186 for a tile.
    const Vec2 room = (Place().Size() + gap) * Vec2{1 / count.X, 1 / count.Y} - gap;
    const float cell = std::clamp(std::min(room.X, room.Y), 1.f, ConstCellSize);
    for (int i = 0; i < _columns * _rows; ++i) {
        Placement& place = _places[static_cast<std::size_t>(i)]->Place();
        // With 4 columns the offsets are -1.5, -0.5, 0.5 and 1.5. Rows are counted from the top,
        // so their sign is reversed.
        const Vec2 cellsFromMiddle{static_cast<float>(i % _columns) - (count.X - 1) / 2,
                                   (count.Y - 1) / 2 - static_cast<float>(i / _columns)};
        place.SetSize({cell, cell});
        place.SetPosition(cellsFromMiddle * (cell + _spacing));
    }
}

void MatchingPairsController::SetState(MiniGameState state) {
    if (std::exchange(_state, state) != state) OnGameStateChanged(state);
}

void MatchingPairsController::OnTileSelected(MatchingPairsTile& tile) {
    // A third tile may have been pressed before the blocker appeared.
    if (_secondFlippedTile) return;
    const bool isFirst = !_firstFlippedTile;
    (isFirst ? _firstFlippedTile : _secondFlippedTile) = &tile;
    _blocker->SetActive(!isFirst);
    tile.Flip();
    if (_state == MiniGameState::None) SetState(MiniGameState::Started);
}

void MatchingPairsController::CompareFlippedTiles() {
    // Called for each tile that finishes turning up, so it has to return until both have.
    if (!_secondFlippedTile || !_firstFlippedTile->IsFaceUp() || !_secondFlippedTile->IsFaceUp()) return;
    // Both fields are cleared before the blocker goes, so the next tap counts as a first tile.
    const Ref<MatchingPairsTile> first = std::exchange(_firstFlippedTile, nullptr);
    const Ref<MatchingPairsTile> second = std::exchange(_secondFlippedTile, nullptr);
    _blocker->SetActive(false);
    if (first->StoredSprite() != second->StoredSprite()) {
        first->FlipBack();
        second->FlipBack();
        return;
    }
    first->MarkAsMatched();
    second->MarkAsMatched();
    --_pairsLeft;
    OnMatchedPairsAmountChanged(++_matchedPairsAmount);
    if (_pairsLeft == 0) EndGame();
}

void MatchingPairsController::EndGame() {
    _blocker->SetActive(true);
    // Only a started game is decided, so a second call leaves the result alone.
    if (_state == MiniGameState::Started) SetState(_pairsLeft == 0 ? MiniGameState::Won : MiniGameState::Lost);
}
