/*
 * Plays a looping demonstration in which a cursor solves a small sliding puzzle cut from the
 * header picture. Setup creates the tiles once, and PlaySolution puts them in their starting
 * places. PlayMove then schedules itself for each move, until Celebrate shows the result and
 * starts over.
 */
#include "game/PopUps/MiniGames/SlidePuzzleMiniGameTutorialPopup.h"

#include "engine/Motion/Tween.h"
#include "engine/Scene/Template.h"
#include "engine/Ui/Fade.h"

#include <numeric>

REGISTER_COMPONENT(SlidePuzzleMiniGameTutorialPopup)

SlidePuzzleMiniGameTutorialPopup::Places SlidePuzzleMiniGameTutorialPopup::InitialPlaces() {
    Places places;
    std::iota(places.begin(), places.end(), 0);
    // Tile 3 starts in the last place and the gap in place 3, so the first move, tile 6, slides up
    // from place 6.
    std::swap(places[3], places.back());
    return places;
}

static TilePosition CellOf(int place) {
    constexpr int size = SlidePuzzleMiniGameTutorialPopup::FieldSize;
    // Places count from the top, but Y grows upwards: place 0 is cell (0, 2) and place 5 is (2,
    // 1).
    return {place % size, size - 1 - place / size};
}

void SlidePuzzleMiniGameTutorialPopup::Setup(const MiniGameSettings& settings) {
    // Has to come first, because the tiles copy the sprite that it gives the header.
    Super::Setup(settings);
    _grid = {_tilesParent->Place().Size(), FieldSize, FieldSize, _tileSpacing};
    for (std::size_t i = 0; i < _tiles.size(); ++i) {
        const Vec4 whole = HeaderImage().Part();
        const Vec4 part = _grid.PicturePart(CellOf(static_cast<int>(i)));
        _tiles[i] = &Template::Create<Image>(_tileTemplate, _tilesParent.Get());
        _tiles[i]->SetSprite(HeaderImage().GetSprite());
        // Scales the tile's part into the header's own part: X 0.5 within a whole of X 0.2 and Z
        // 0.4 gives 0.2 + 0.5 × 0.4 = 0.4.
        _tiles[i]->SetPart(
            {whole.X + part.X * whole.Z, whole.Y + part.Y * whole.W, part.Z * whole.Z, part.W * whole.W});
        _tiles[i]->Place().SetSize(_grid.TileSize());
    }
    PlaySolution();
}

void SlidePuzzleMiniGameTutorialPopup::PlaySolution() {
    constexpr float BeneathAlpha = 0.22f;  // of the whole picture under the tiles
    _places = InitialPlaces();
    for (std::size_t i = 0; i < _tiles.size(); ++i)
        _tiles[i]->Place().SetPosition(_grid.Middle(CellOf(_places[i])));
    _victoryParticles->SetActive(false);
    HeaderImage().SetAlpha(BeneathAlpha);
    CallAfter(_initialDelay, [this] { PlayMove(0); });
}

void SlidePuzzleMiniGameTutorialPopup::PlayMove(std::size_t move) {
    if (move == SolutionMoves.size()) return Celebrate();
    const auto tile = static_cast<std::size_t>(SolutionMoves[move]);
    Placement& place = _tiles[tile]->Place();
    // The last entry is the gap, so the swap moves the tile into it and leaves the gap where the
    // tile was.
    std::swap(_places[tile], _places.back());
    const Vec2 target = _grid.Middle(CellOf(_places[tile]));

    Tweens::Move(*_cursor, place.Position(), _tileMoveDelay)->SetEase(Ease::Curve::InOutCubic);
    CallAfter(_tileMoveDelay, [this] { Tweens::Scale(*_cursor, 0.9f, _tileMoveTime / 2)->SetLoops(2, true); });
    // The tile jumps in the middle of the cursor's press, by default 0.5 + 0.15 = 0.65 s after the
    // move began.
    CallAfter(_tileMoveDelay + _tileMoveTime / 2, [&place, target] { place.SetPosition(target); });
    CallAfter(_tileMoveDelay + _tileMoveTime, [this, move] { PlayMove(move + 1); });
}

void SlidePuzzleMiniGameTutorialPopup::Celebrate() {
    constexpr double fadeTime = 0.5, pause = 3;
    Fade(HeaderImage(), 1, fadeTime);
    _victoryParticles->SetActive(true);
    CallAfter(pause, [this] { PlaySolution(); });
}
