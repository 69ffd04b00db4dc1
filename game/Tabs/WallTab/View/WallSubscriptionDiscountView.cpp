/*
 * Picks one of four texts for the VIP discount, depending on which kinds have eligible characters
 * outside a sale and whether their discounts are equal. The tests run in order and each returns,
 * so the later ones can rely on the earlier ones.
 */
#include "game/Tabs/WallTab/View/WallSubscriptionDiscountView.h"

#include "game/DataClasses/EpicCharacters/EpicCharactersConfig.h"
#include "game/Game.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"

REGISTER_COMPONENT(WallSubscriptionDiscountView)

void WallSubscriptionDiscountView::Initialize() {
    const EpicCharactersConfig& config = *Game::GameBalance()->EpicCharactersConfig();
    const int epic = config.SelectDiscountForEpicCharacter(true, false);
    const int ultimate =
        config.SelectDiscountForUltimateCharacter(config.DefaultUltimateCharacterPriceTierId, true, false);

    // During a sale the kind on sale is left out: the sale's own plate names its discount.
    if (Game::EventManager()->IsEventActualNow(GameEventIds::EpicCharactersLiveOpsSale) ||
        !Game::EpicCharactersManager()->IsAnyEpicCharacterEligibleForLiveOpsSale())
        return _discountField->Localize(_ultimateDiscountKey, {{"coefficient", ultimate}});
    // Here epic characters are known to be eligible and not on sale, so only the ultimates can
    // still drop out. When neither kind qualifies, the test above has already answered, but
    // DiscountProviderPart doesn't list the plate then.
    if (Game::EventManager()->IsEventActualNow(GameEventIds::UltimateCharactersLiveOpsSale) ||
        !Game::EpicCharactersManager()->IsAnyUltimateCharacterEligibleForLiveOpsSale())
        return _discountField->Localize(_epicDiscountKey, {{"coefficient", epic}});
    // Equal discounts, such as 20 and 20, need one number; 20 and 30 go to the text below as
    // coefficient and coefficient2.
    if (epic == ultimate) return _discountField->Localize(_epicAndUltimateDiscountKey, {{"coefficient", epic}});
    _discountField->Localize(_epicAndUltimateDifferentDiscountKey, {{"coefficient", epic}, {"coefficient2", ultimate}});
}
