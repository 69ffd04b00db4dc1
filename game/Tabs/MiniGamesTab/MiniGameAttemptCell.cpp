/*
 * A level without a result shows its number, framed if it can be played; otherwise the graphic of
 * its result replaces both. Half opacity depends on availability alone.
 */
#include "game/Tabs/MiniGamesTab/MiniGameAttemptCell.h"

REGISTER_COMPONENT(MiniGameAttemptCell)

void MiniGameAttemptCell::Setup(int index, LevelState levelState, bool isAvailableToPlay) {
    const bool isOpen = levelState == LevelState::None;
    _indexText->SetText(std::to_string(index));
    _indexText->GetObject().SetActive(isOpen);
    _defaultFrame->SetActive(isOpen && isAvailableToPlay);
    _failedGraphic->SetActive(levelState == LevelState::Failed);
    _completedGraphic->SetActive(levelState == LevelState::Completed);
    _canvasGroup->SetAlpha(isAvailableToPlay ? 1 : 0.5f);
}
