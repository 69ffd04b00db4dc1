/*
 * Turns the gems spent in the cashback event into a title, a text, a button and a progress bar,
 * and opens the event's popup on a press.
 */
#include "game/UI/Showcase/CashbackLiveOpsPlate.h"

#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Managers/LiveOpsEvents/CashbackLiveOpsManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"

REGISTER_COMPONENT(CashbackLiveOpsPlate)

ShowcasePlate::Words CashbackLiveOpsPlate::GetWords() const {
    const CashbackLiveOpsManager& cashback = *Game::EventManager()->CashbackLiveOpsManager();
    // An unclaimed reward counts as reached even when IsGoalReached() is false, so the bar stays
    // full and the opened gift stays visible while the reward waits.
    const bool isWaiting = cashback.HasUnclaimedReward(), isReached = isWaiting || cashback.IsGoalReached();
    const char* begun = cashback.GemsSpent() > 0 ? "cashback_subtitle2" : "cashback_subtitle1";
    // The casts avoid integer division, and a goal of 0 is replaced by 1 as the divisor. With 30
    // gems spent of 120 the part is 0.25.
    const float part =
        static_cast<float>(cashback.GemsSpent()) / static_cast<float>(std::max(1, cashback.GetGemsGoal()));
    const int gems = cashback.GetRewardsForUI().Gems;
    return {.Title = gems > 0 ? Localize("cashback_plate_gems", {{"gems", Amounts::WriteGems(gems)}})
                              : Localize("cashback_plate_title"),
            .Text = Localize(isReached ? "cashback_subtitle3" : begun,
                             {{"num", Amounts::WriteGems(cashback.GetGemsGoalForUI())}}),
            .Button = Localize(isWaiting ? "daily_claim" : "liveops_learnmore"),
            .Progress = isReached ? 1 : part,
            .Picture = isReached ? _openedGift : nullptr};
}

void CashbackLiveOpsPlate::OnButtonClick() {
    Game::EventManager()->CashbackLiveOpsManager()->OpenPopup();
}
