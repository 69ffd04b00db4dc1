/*
 * Declares a result page with a single entry point, `Show`, which fills the page and starts the
 * countdown to its closing. The caller has nothing to do afterwards.
 */
#pragma once

#include "engine/Assets/Sounds.h"
#include "engine/Ui/Image.h"
#include "game/MiniGames/MiniGameRewardPanel.h"
#include "game/Screens/BaseScreen.h"
#include "game/UIElements/TextLocalizer.h"

/// Shows the result of a level and its reward, which flies to the counters after a win. Closes by itself.
class MiniGameEndScreen : public BaseScreen {
    COMPONENT(MiniGameEndScreen, BaseScreen, _background, _winVfx, _loseVfx, _victoryTitleText, _losingTitleText,
              _descriptionText, _rewardPanel, _safeAreaCanvasGroup, _delayToClose, _fadeDuration, _winSound)

public:
    // The descriptions are the same for all mini games, whereas the victory title comes from the
    // settings of the game.
    static constexpr const char* VictoryDescriptionLocalizationKey = "minigames_won_reward";
    static constexpr const char* LosingDescriptionLocalizationKey = "minigames_lost_reward";

    void Show(const std::string& miniGameId, int levelIndex, bool isVictory);

private:
    void AnimateReward();

    Ref<Image> _background;
    Ref<Object> _winVfx;
    Ref<Object> _loseVfx;
    Ref<TextLocalizer> _victoryTitleText;
    Ref<Object> _losingTitleText;
    Ref<TextLocalizer> _descriptionText;
    Ref<MiniGameRewardPanel> _rewardPanel;
    Ref<CanvasGroup> _safeAreaCanvasGroup;
    // With the defaults, the result stands for 3 seconds, and after a win the page then fades over
    // 1 second.
    double _delayToClose = 3;
    double _fadeDuration = 1;
    ClipPtr _winSound;

    std::vector<Reward> _rewards;
};
