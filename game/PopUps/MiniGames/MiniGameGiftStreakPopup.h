/*
 * Declares a popup that is created first and given its content by Setup. The data is kept in the
 * object because the popup draws itself again after a claim. The scene elements fall into two
 * groups: the look of the streak, and the rewards with the controls beneath them.
 */
#pragma once

#include "engine/Ui/Image.h"
#include "game/MiniGames/GeneralMiniGamesData.h"
#include "game/MiniGames/MiniGameRewardPanel.h"
#include "game/Screens/PopupScreen.h"
#include "game/UIElements/TextLocalizer.h"

struct MiniGameSettings;

/// Shows the prize for winning all levels of a day, beside the levels' own rewards, and lets the player claim it.
class MiniGameGiftStreakPopup : public PopupScreen {
    COMPONENT(MiniGameGiftStreakPopup, PopupScreen, _glowImage, _streakImage, _headerTextLocalizer,
              _streakTextLocalizer, _levelsReward, _streakReward, _okButton, _claimButton, _claimedText)

public:
    // Must be called before the claim button can be used, as it provides the settings that Claim
    // reads.
    void Setup(const MiniGameSettings& settings, StreakState state, const std::vector<Reward>& streakRewards,
               const std::vector<Reward>& levelsRewards);

protected:
    void OnCreate() override;

private:
    void Show(StreakState state);
    void Claim();

    Ref<Image> _glowImage;
    Ref<Image> _streakImage;
    Ref<TextLocalizer> _headerTextLocalizer;
    Ref<TextLocalizer> _streakTextLocalizer;
    Ref<MiniGameRewardPanel> _levelsReward;
    Ref<MiniGameRewardPanel> _streakReward;
    Ref<Button> _okButton;
    Ref<Button> _claimButton;
    Ref<Object> _claimedText;

    // Not owned; null until Setup.
    const MiniGameSettings* _settings = nullptr;
    std::vector<Reward> _streakRewards;
    std::vector<Reward> _levelsRewards;
};
