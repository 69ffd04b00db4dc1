/*
 * Draws the banner from the manager's current counts and final reward, in one of three states:
 * quests left, reward ready, or reward claimed. It doesn't listen to the manager, so Refresh must
 * be called after a change.
 */
#include "game/Tabs/DailyQuestsTab/QuestsProgressBanner.h"

#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/TimeManager.h"
#include "game/Quests/QuestManagerData.h"
#include "game/Quests/QuestsManager.h"

REGISTER_COMPONENT(QuestsProgressBanner)

void QuestsProgressBanner::Refresh() {
    const QuestsManager& quests = *Game::QuestsManager();
    const QuestsManager::QuestsCount count = quests.GetQuestsCount();
    const QuestsFinalRewardData& gift = quests.FinalRewardData();
    const bool isReady = quests.IsFinalRewardReady();
    // Claimed is tested first, so its words win whatever isReady says.
    if (gift.isClaimed) {
        ShowWords(Localize("quests_tomorrow"), Localize("quests_tomorrow_text"));
    } else if (isReady) {
        ShowWords(Localize("quests_all_done"), Localize("quests_all_done_text"));
    } else {
        // With 5 quests and 2 completed, the number is 3.
        ShowWords(Localize("quests_to_go", {{"num", count.total - count.completed}}), Localize("quests_to_go_text"));
    }
    ShowProgress(count.completed, count.total, gift.isClaimed);
    // A claimed gift shows an empty reward.
    _finalReward->SetReward(gift.isClaimed ? Reward() : gift.reward.ConvertIfNeeded());
    _gift->SetSprite(gift.isClaimed ? _openGiftSprite : _closedGiftSprite);
    _gemsFlareVfx->SetActive(isReady);
    _claimButton->GetObject().SetActive(isReady);
    _resetLocalizedTimer->Launch([end = quests.ExpirationTimeForDaily()] { return end - Game::TimeManager()->Now(); });
}

void QuestsProgressBanner::Claim() {
    Game::QuestsManager()->ClaimFinalReward();
    // Runs whether or not the claim succeeded, so the banner shows what the manager now holds.
    Refresh();
}
