/*
 * Fills the result page for a win or a loss and closes it after a delay. A win first sends the
 * reward flying and fades the page meanwhile; a loss closes it directly.
 */
#include "game/Screens/MiniGamesScreens/MiniGameEndScreen.h"

#include "engine/Ui/Fade.h"
#include "game/Game.h"
#include "game/MiniGames/MiniGamesManager.h"
#include "game/UIElements/SoundPlayer.h"

REGISTER_COMPONENT(MiniGameEndScreen)

void MiniGameEndScreen::Show(const std::string& miniGameId, int levelIndex, bool isVictory) {
    const MiniGameSettings& settings = *Game::MiniGamesManager()->Settings.Get(miniGameId);
    _background->SetSprite(Sprites::Find(settings.inMiniGameBackground));
    _winVfx->SetActive(isVictory);
    _loseVfx->SetActive(!isVictory);
    _victoryTitleText->Localize(settings.victoryLocalizationKey);
    _victoryTitleText->GetObject().SetActive(isVictory);
    _losingTitleText->SetActive(!isVictory);
    _descriptionText->Localize(isVictory ? VictoryDescriptionLocalizationKey : LosingDescriptionLocalizationKey);
    // Kept in a field because `AnimateReward` needs the same rewards once the delay is over.
    _rewards = Game::MiniGamesManager()->GetProcessedLevelReward(miniGameId, levelIndex);
    _rewardPanel->SetReward(_rewards, isVictory);
    if (isVictory) SoundPlayer::Play(_winSound);
    CallAfter(_delayToClose, [this, isVictory] { isVictory ? AnimateReward() : CloseScreen(); });
}

void MiniGameEndScreen::AnimateReward() {
    // The animation may outlast the page, so the callback holds a `Ref` and checks it before
    // closing.
    const auto close = [self = Ref(this)] {
        if (self) self->CloseScreen();
    };
    // On false no animation will call `close`, so the page has to close itself here.
    if (!MiniGamesManager::AnimateReward(_rewards, close)) return CloseScreen();
    Fade(*_safeAreaCanvasGroup, 0, _fadeDuration);
}
