#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Image.h"
#include "game/MiniGames/GeneralMiniGamesData.h"
#include "game/MiniGames/MiniGameRewardPanel.h"
#include "game/MiniGames/MiniGameTimer.h"
#include "game/Screens/BaseScreen.h"
#include "game/UIElements/TextLocalizer.h"

struct MiniGameSettings;

/// The base of the mini games' pages: the background, the game's name, the timer and the level's reward.
class BaseMiniGameScreen : public BaseScreen {
    COMPONENT(BaseMiniGameScreen, BaseScreen, _background, _gameNameTextLocalizer, _backButton, _timer, _rewardPanel)

public:
    virtual const char* MiniGameId() const = 0;
    /// Called right after the page was opened.
    virtual void Setup(const MiniGameSettings& settings, int levelIndex,
                       const std::vector<SpriteRef>& charactersSprites);
    Reminders AllowedReminders() const override { return Reminders::None; }

protected:
    void OnCreate() override;

    int LevelIndex() const { return _levelIndex; }
    Button& BackButton() const { return *_backButton; }
    MiniGameTimer& Timer() const { return *_timer; }

private:
    Ref<Image> _background;
    Ref<TextLocalizer> _gameNameTextLocalizer;
    Ref<Button> _backButton;
    Ref<MiniGameTimer> _timer;
    Ref<MiniGameRewardPanel> _rewardPanel;

    int _levelIndex = 0;
};
