/*
 * Claims the reward on a tap and lets the trail of gems close the popup.
 */
#include "game/PopUps/Synchronization/BindRewardClaimPopup.h"

#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Synchronization/BindRewardManager.h"

REGISTER_COMPONENT(BindRewardClaimPopup)

void BindRewardClaimPopup::OnStart() {
    Super::OnStart();
    _collectButton->OnClick.Add(this, &BindRewardClaimPopup::Claim);
}

void BindRewardClaimPopup::Claim() {
    // Prevents a second claim while the gems are flying.
    _collectButton->SetInteractable(false);
    BindRewardManager& present = *Game::BindRewardManager();
    const auto close = [popup = Ref(this)] {
        if (popup) popup->CloseScreen();
    };
    const bool flies = present.ClaimReward() &&
                       Game::CountersManager()->AnimateTrail(CurrencyType::Gems, present.GetRewardAmount(), close);
    // After a failed claim or without a trail, nothing else would close the popup.
    if (!flies) CloseScreen();
}
