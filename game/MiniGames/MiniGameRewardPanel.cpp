/*
 * Passes the rewards on to their container and dims the whole group when they are unavailable.
 */
#include "game/MiniGames/MiniGameRewardPanel.h"

REGISTER_COMPONENT(MiniGameRewardPanel)

void MiniGameRewardPanel::SetReward(const std::vector<Reward>& rewards, bool isAvailable) {
    _canvasGroup->SetAlpha(isAvailable ? 1 : _unavailableAlpha);
    _rewards->SetUp(rewards);
}
