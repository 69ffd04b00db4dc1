/*
 * Connects the sliding puzzle with its timer and the mini games' manager. A finished game is
 * handled in two steps: the change of state reports the result at once, and the page closes only
 * when the controller says that the result animation is over. Leaving before the end skips the
 * first step, so `CloseScreen` reports that case itself.
 */
#include "game/Screens/MiniGamesScreens/SlidePuzzleScreen.h"

#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/MiniGames/MiniGamesManager.h"
#include "game/MiniGames/SlidePuzzle/SlidePuzzleConfig.h"

REGISTER_COMPONENT(SlidePuzzleScreen)

const char* SlidePuzzleScreen::MiniGameId() const {
    return MiniGamesIds::SlidePuzzle;
}

void SlidePuzzleScreen::OnCreate() {
    Super::OnCreate();
    _controller->OnGameStateChanged.Add(this, &SlidePuzzleScreen::OnGameStateChanged);
    _controller->OnGameResultAnimationCompleted.Add(this, &SlidePuzzleScreen::CloseScreen);
}

void SlidePuzzleScreen::Setup(const MiniGameSettings& settings, int levelIndex,
                              const std::vector<SpriteRef>& charactersSprites) {
    Super::Setup(settings, levelIndex, charactersSprites);
    const auto& config = *Game::GameBalance()->SlidePuzzleConfig();
    const SlidePuzzleConfig::Level& level = config.GetLevel(Game::MiniGamesManager()->IsLaunchedForVip(), levelIndex);
    Timer().Setup(static_cast<float>(level.timeSeconds));
    // When time runs out the controller is told, and the ending then follows the same path as any
    // other result.
    Timer().OnExpired.Add(_controller.Get(), &SlidePuzzleController::TimeOut);
    // The puzzle uses only the first picture; `at` throws if the list is empty.
    _controller->Init(level.fieldWidth, level.fieldHeight, charactersSprites.at(0), config.startImageShowTimeSeconds);
}

void SlidePuzzleScreen::OnGameStateChanged(MiniGameState state) {
    if (state == MiniGameState::Started) {
        Game::MiniGamesManager()->NotifyMiniGameStarted(MiniGameId(), LevelIndex());
        Timer().Launch();
        return;
    }
    Timer().Stop();
    // With the button disconnected, the player can't cut the result animation short; the
    // controller's event closes the page instead.
    BackButton().OnClick.Clear();
    Game::MiniGamesManager()->NotifyMiniGameEnded(MiniGameId(), LevelIndex(), state, false, false);
}

void SlidePuzzleScreen::CloseScreen() {
    // Closing twice would report the end or open the end page a second time.
    if (HasLeft()) return;
    MiniGamesManager& games = *Game::MiniGamesManager();
    // The result of a finished game was already reported in `OnGameStateChanged`, so only the end
    // page is opened here. An unfinished game is reported now.
    if (_controller->GameFinished()) {
        games.ShowEndGameScreen(MiniGameId(), LevelIndex(), _controller->GameState());
        games.UnloadCharacters();
    } else {
        games.NotifyMiniGameEnded(MiniGameId(), LevelIndex(), _controller->GameState(), true, true);
    }
    Super::CloseScreen();
}
