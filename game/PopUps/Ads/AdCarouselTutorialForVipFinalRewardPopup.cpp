/*
 * Fills a list when the popup is created, with one prize item for each entry of the loot box, and
 * closes on its button.
 */
#include "game/PopUps/Ads/AdCarouselTutorialForVipFinalRewardPopup.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Managers/AdCarousel/AdCarouselManager.h"
#include "game/UIElements/Currency/CurrencyItem.h"

REGISTER_COMPONENT(AdCarouselTutorialForVipFinalRewardPopup)

void AdCarouselTutorialForVipFinalRewardPopup::OnCreate() {
    Super::OnCreate();
    _okButton->OnClick.Add(this, &AdCarouselTutorialForVipFinalRewardPopup::CloseScreen);
    // The items show the reward after `ConvertIfNeeded`, not the raw entry.
    for (const auto& prize : Game::AdCarouselManager()->GetLootBoxItems())
        Template::Create<CurrencyItem>("Prefabs/AdCarousel/BoxPrize", _currencyItemsRoot.Get())
            .SetReward(prize.reward.ConvertIfNeeded());
}
