/*
 * Fills the parts that the mini games' pages share and ties the back button to `CloseScreen`,
 * which derived pages override to report the end of the game.
 */
#include "game/Screens/MiniGamesScreens/BaseMiniGameScreen.h"

#include "game/Game.h"
#include "game/MiniGames/MiniGamesManager.h"

REGISTER_COMPONENT(BaseMiniGameScreen)

void BaseMiniGameScreen::OnCreate() {
    Super::OnCreate();
    _backButton->OnClick.Add(this, &BaseMiniGameScreen::CloseScreen);
}

// The sprites are ignored here; overrides that need them call this first and then use them.
void BaseMiniGameScreen::Setup(const MiniGameSettings& settings, int levelIndex, const std::vector<SpriteRef>&) {
    _background->SetSprite(Sprites::Find(settings.inMiniGameBackground));
    _gameNameTextLocalizer->Localize(settings.gameNameLocalizationKey);
    _levelIndex = levelIndex;
    _rewardPanel->SetReward(Game::MiniGamesManager()->GetProcessedLevelReward(MiniGameId(), levelIndex), true);
}
