/*
 * Picks the one discount that applies to paid answers now, asking the dynamic discount manager
 * only when no scheduled sale is running.
 */
#include "game/Managers/DynamicDiscountPaidInteractives/PaidInteractivesDiscount.h"

#include "game/Game.h"
#include "game/Managers/DynamicDiscountPaidInteractives/DynamicDiscountPaidInteractivesManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"

PaidInteractivesDiscount PaidInteractivesDiscount::FindCurrent() {
    const char* sale = GameEventIds::PaidInteractivesLiveOpsSale;
    if (Game::EventManager()->IsEventActualNow(sale)) {
        const EventConfig* config = Game::EventManager()->TryGetEventConfig(sale);
        // A configured 1.5 becomes 1 and -0.2 becomes 0. Even at 0 the sale is returned with its
        // own type and end, so the dynamic discount doesn't step in.
        return {PaidInteractivesDiscountType::LiveOpsSale, config ? Clamp01(config->Discount) : 0,
                Game::EventManager()->GetEndDate(sale)};
    }
    const DynamicDiscountPaidInteractivesManager& discount = *Game::DynamicDiscountPaidInteractivesManager();
    if (!discount.IsActive()) return {};
    return {PaidInteractivesDiscountType::DynamicDiscount, discount.DiscountSize(), discount.DiscountEndDate()};
}
