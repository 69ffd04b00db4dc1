/*
 * Connects the pairs game with its timer, its progress text and the mini games' manager. `Setup`
 * prepares the level, but the timer is launched only when the controller reports `Started`. Any
 * other reported state closes the page, and closing stops the timer and passes the controller's
 * last state to the manager. The back button takes the same way out, so both kinds of ending are
 * reported in one place.
 */
#include "game/Screens/MiniGamesScreens/MatchingPairsScreen.h"

#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/MiniGames/MiniGamesManager.h"
#include "game/UIElements/SoundPlayer.h"

REGISTER_COMPONENT(MatchingPairsScreen)

const char* MatchingPairsScreen::MiniGameId() const {
    return MiniGamesIds::MatchingPairs;
}

void MatchingPairsScreen::OnCreate() {
    Super::OnCreate();
    _matchingPairsController->OnGameStateChanged.Add(this, &MatchingPairsScreen::OnGameStateChanged);
    _matchingPairsController->OnMatchedPairsAmountChanged.Add(this, &MatchingPairsScreen::OnMatchedPairsAmountChanged);
}

void MatchingPairsScreen::Setup(const MiniGameSettings& settings, int levelIndex,
                                const std::vector<SpriteRef>& charactersSprites) {
    Super::Setup(settings, levelIndex, charactersSprites);
    const MatchingPairsConfig::LevelConfig& level =
        Game::GameBalance()->MatchingPairsConfig()->GetLevel(Game::MiniGamesManager()->IsLaunchedForVip(), levelIndex);
    // Must be set before `ShowProgress`, which prints it as the total.
    _totalPairsAmount = level.PairsCount();
    ShowProgress(0);
    _matchingPairsController->Init(level, charactersSprites);
    Timer().Setup(level.secondsToPass);
    // Running out of time doesn't close the page directly: it ends the game in the controller,
    // whose change of state then leads to `CloseScreen`.
    Timer().OnExpired.Add(_matchingPairsController.Get(), &MatchingPairsController::EndGame);
}

void MatchingPairsScreen::OnGameStateChanged(MiniGameState state) {
    if (state != MiniGameState::Started) return CloseScreen();
    Game::MiniGamesManager()->NotifyMiniGameStarted(MiniGameId(), LevelIndex());
    Timer().Launch();
}

void MatchingPairsScreen::OnMatchedPairsAmountChanged(int amount) {
    ShowProgress(amount);
    _vori->Cheer();
    SoundPlayer::Play(_pairSound);
}

void MatchingPairsScreen::ShowProgress(int amount) {
    // With 3 of 8 pairs found the text is "3<alpha=#80>/8": the tag dims the slash and the total,
    // and the found amount stays bright.
    _progressAmountText->SetText(fmt::format("{}<alpha=#80>/{}", amount, _totalPairsAmount));
}

void MatchingPairsScreen::CloseScreen() {
    Timer().Stop();
    Game::MiniGamesManager()->NotifyMiniGameEnded(MiniGameId(), LevelIndex(), _matchingPairsController->State(), true,
                                                  true);
    Super::CloseScreen();
}
