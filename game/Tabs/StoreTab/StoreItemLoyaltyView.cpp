/*
 * Shows the loyalty bonuses that belong to a set of rewards, and hides its object if there are
 * none or no loyalty manager exists.
 */
#include "game/Tabs/StoreTab/StoreItemLoyaltyView.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Managers/LoyaltySystem/LoyaltySystemManager.h"
#include "game/UIElements/Currency/LoyaltyBonusCurrencyItem.h"

REGISTER_COMPONENT(StoreItemLoyaltyView)

void StoreItemLoyaltyView::UpdateBonusIfNeed(const std::vector<Reward>& rewards) {
    const auto loyalty = Game::LoyaltySystemManager();
    std::vector<Reward> bonuses = loyalty ? loyalty->GetBonusesByOriginalRewards(rewards) : std::vector<Reward>();
    std::erase_if(bonuses, [](const Reward& bonus) { return bonus.amount == 0; });
    // The previous bonus goes first, so repeated calls don't pile up items.
    if (_instancedBonus) _instancedBonus->Destroy();
    GetObject().SetActive(!bonuses.empty());
    if (bonuses.empty()) return;
    auto& bonus = Template::Create<LoyaltyBonusCurrencyItem>(_bonusTemplate, &GetObject());
    bonus.SetUp(bonuses);
    _instancedBonus = &bonus.GetObject();
}
