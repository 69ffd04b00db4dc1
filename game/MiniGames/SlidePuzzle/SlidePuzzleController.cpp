/*
 * Runs the board from its building to the result. Init places the tiles, a countdown lets the
 * player study the picture, and Shuffle then mixes it with legal moves and starts the game. Taps
 * and shuffling share Move, which swaps a tile with the gap in the coordinates; only a player's
 * move also updates the screen and checks for a win. The steps follow one another through delayed
 * calls, and SetState decides when the board takes touches.
 */
#include "game/MiniGames/SlidePuzzle/SlidePuzzleController.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Fade.h"
#include "game/Currencies/Amounts.h"
#include "game/Extensions/CollectionExtensions.h"
#include "game/Extensions/RandomExtensions.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/UIElements/SoundPlayer.h"

#include <algorithm>

REGISTER_COMPONENT(SlidePuzzleController)

void SlidePuzzleController::OnCreate() {
    _canvasGroup->SetCatchesTouches(false);
    _progress->SetActive(false);
    _watchCloselyText->SetAlpha(0);
}

// Meant for one call per board, since tiles are added to those already there. The grid must be set
// before CreateTile, which reads its columns and rows.
void SlidePuzzleController::Init(int columns, int rows, const SpriteRef& sprite, int secondsToWatch) {
    _grid = {Place().Size(), columns, rows, _tileSpacing};
    _backgroundImage->SetSprite(sprite);
    // Bit 0 of the number picks the side and the upper half picks the last row: on a 4x3 board, 3
    // gives {3, 2} and 1 gives {3, 0}.
    const int corner = Dice::Below(4);
    _emptyTilePosition = {corner % 2 == 1 ? columns - 1 : 0, corner < 2 ? 0 : rows - 1};
    for (int x = 0; x < columns; ++x)
        for (int y = 0; y < rows; ++y)
            if (TilePosition{x, y} != _emptyTilePosition) CreateTile({x, y}, sprite);
    Arrange();

    // The latest moment at which a tile can finish turning; 2 + 0.5 + 0.7 = 3.2 seconds with the
    // default values.
    const double isSeen = _tilesAppearanceTimeDifference + _rotationDelayMax + _rotationTime;
    CallAfter(isSeen, [this, secondsToWatch] {
        Fade(*_watchCloselyText, 1, TextFadeTime);
        CountDown(secondsToWatch);
    });
}

void SlidePuzzleController::CountDown(int left) {
    // Zero or less shuffles at once; 3 shows 3, 2 and 1 for a second each.
    if (left <= 0) {
        Fade(*_watchCloselyText, 0, TextFadeTime);
        return Shuffle();
    }
    _watchCloselyText->SetText(
        fmt::format("{} <b>{}{}</b>", Localize("slide_puzzle_watch"), left, Localize("timer_s")));
    CallAfter(1, [this, left] { CountDown(left - 1); });
}

void SlidePuzzleController::CreateTile(TilePosition position, const SpriteRef& sprite) {
    auto& tile = Template::Create<SlidePuzzleTile>(_tileTemplate, _tilesParent.Get());
    tile.GetObject().SetName(fmt::format("Piece{}{}", position.X, position.Y));
    tile.initialCoordinates = tile.currentCoordinates = position;
    tile.contentImage->SetSprite(sprite);
    // The coordinates are read at the tap, not here, because the tile will have moved by then.
    tile.button->OnClick.Add(this, [this, &tile] { Move(tile.currentCoordinates, true); });
    _tiles.emplace_back(&tile);

    // The tiles appear row by row from the upper left, and then turn one after the other.
    const int number = position.X + _grid.Columns * (_grid.Rows - 1 - position.Y);
    // On a 3x3 board {0, 2} has number 0 and starts at once, while {2, 0} has number 8 and waits 2
    // * 8 / 9, about 1.8 seconds.
    const double delay = _tilesAppearanceTimeDifference * number / (_grid.Columns * _grid.Rows);
    tile.Place().SetScale(0);
    tile.canvasGroup->SetAlpha(0);
    Tweens::Scale(tile.GetObject(), 1, _tileAppearanceTime)->SetDelay(delay)->SetEase(Ease::Spring);
    Fade(*tile.canvasGroup, 1, _tileAppearanceTime)->SetDelay(delay);
    const double pause = Mix(_rotationDelayMin, _rotationDelayMax, Dice::Fraction());
    tile.CallAfter(_tilesAppearanceTimeDifference + pause, [card = tile.card] { card->Turn(true); });
}

// Also runs when the size changes. The place follows the current coordinates but the picture part
// follows the initial ones, so a tile that has slid keeps its part.
void SlidePuzzleController::Arrange() {
    _grid.Area = Place().Size();
    for (const auto& tile : _tiles) {
        tile->Place().SetSize(_grid.TileSize());
        tile->Place().SetPosition(_grid.Middle(tile->currentCoordinates));
        tile->contentImage->SetPart(_grid.PicturePart(tile->initialCoordinates));
    }
}

// Null for the gap and for places outside the board, as no tile has such coordinates.
SlidePuzzleTile* SlidePuzzleController::GetTileAt(TilePosition position) const {
    const auto found = std::ranges::find(_tiles, position, [](const auto& tile) { return tile->currentCoordinates; });
    return found == _tiles.end() ? nullptr : found->Get();
}

// The game ------------------------------------------------------------------------------------------------------------

bool SlidePuzzleController::Move(TilePosition position, bool isMovedByPlayer) {
    SlidePuzzleTile* tile = GetTileAt(position);
    if (!tile || !position.IsNextTo(_emptyTilePosition)) return false;
    // The tile takes the old gap and the gap takes the tile's old place. The position is a copy,
    // so changing the tile's coordinates doesn't affect it.
    tile->currentCoordinates = std::exchange(_emptyTilePosition, position);
    // Shuffling stops here, so it makes no sound and can't win the game; Shuffle animates the
    // tiles itself afterwards.
    if (!isMovedByPlayer) return true;
    tile->Place().SetPosition(_grid.Middle(tile->currentCoordinates));
    SoundPlayer::Play(_slideSound);
    ShowProgress();
    CheckWinCondition();
    return true;
}

void SlidePuzzleController::MoveRandomly() {
    const auto [x, y] = _emptyTilePosition;
    const TilePosition neighbours[] = {{x - 1, y}, {x + 1, y}, {x, y - 1}, {x, y + 1}};
    // Drops neighbours beyond the edge. On a board of at least 2x2 even a corner leaves two to
    // choose from.
    const auto movable = Where(neighbours, [this](TilePosition position) { return GetTileAt(position); });
    Move(GetRandomElement(movable), false);
}

void SlidePuzzleController::Shuffle() {
    constexpr int movesAtOnce = 1000, mostBlocks = 5;
    // The picture is still whole at first, so at least one block runs. Another follows only if the
    // last one happened to restore it. Legal moves can be undone, so the result can be solved.
    for (int block = 0; block < mostBlocks && IsWinConditionReached(); ++block)
        for (int i = 0; i < movesAtOnce; ++i)
            MoveRandomly();
    // If the even number of moves has restored the picture, one more changes it.
    if (IsWinConditionReached()) MoveRandomly();

    // The tiles gather at position zero and then spread to their new places, which takes 0.5
    // seconds by default and so ends before the game starts.
    for (const auto& tile : _tiles) {
        Tweens::Move(tile->GetObject(), {}, _shuffleAnimationStepTime);
        Tweens::Move(tile->GetObject(), _grid.Middle(tile->currentCoordinates), _shuffleAnimationStepTime)
            ->SetDelay(_shuffleAnimationStepTime);
    }
    CallAfter(1, [this] {
        ShowProgress();
        _progress->SetActive(true);
        SetState(MiniGameState::Started);
    });
}

// The gap doesn't count: a 3x3 board has 8 tiles, and 6 in place give 0.75. Needs tiles, since
// without them this is 0 / 0.
float SlidePuzzleController::GetProgress() const {
    const auto inPlace = std::ranges::count_if(_tiles, [](const auto& tile) { return tile->IsInPlace(); });
    return static_cast<float>(inPlace) / static_cast<float>(_tiles.size());
}

bool SlidePuzzleController::IsWinConditionReached() const {
    return std::ranges::all_of(_tiles, [](const auto& tile) { return tile->IsInPlace(); });
}

void SlidePuzzleController::ShowProgress() {
    // Halves go to the even number in the default rounding mode: 1 of 8 tiles is 12.5 and shows
    // 12, 3 of 8 is 37.5 and shows 38.
    _progressPercentText->SetText(Amounts::WritePercent(std::nearbyint(GetProgress() * 100)));
}

void SlidePuzzleController::SetState(MiniGameState state) {
    // Setting the same state again raises no event. The new state is stored first, so listeners
    // already see it in GameState.
    if (std::exchange(_state, state) == state) return;
    _canvasGroup->SetCatchesTouches(state == MiniGameState::Started);
    OnGameStateChanged(state);
}

void SlidePuzzleController::CheckWinCondition() {
    if (GameFinished() || !IsWinConditionReached()) return;
    SetState(MiniGameState::Won);
    // Fade from the tiles to the whole picture.
    Fade(*_backgroundImage, 1, _victoryFadeInTime);
    // Waits until the picture is fully visible, so the tiles don't vanish before it has replaced
    // them.
    Fade(*_canvasGroup, 0, _victoryFadeInTime)->SetDelay(_victoryFadeInTime);
    CallAfter(_victoryFadeInTime, [this] { _victoryParticles->SetActive(true); });
    CallAfter(CelebrationTime, [this] { OnGameResultAnimationCompleted(); });
}

void SlidePuzzleController::TimeOut() {
    // A time-out after a win changes nothing, so the win stands and the result isn't reported
    // twice. A loss has no animation and reports its end at once.
    if (GameFinished()) return;
    SetState(MiniGameState::Lost);
    OnGameResultAnimationCompleted();
}
