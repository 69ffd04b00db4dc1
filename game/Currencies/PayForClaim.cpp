/*
 * Pays a reward if its claim succeeds, and then shows the payment. The balance changes inside the
 * joint save, and the trail afterwards only displays it.
 */
#include "game/Currencies/PayForClaim.h"

#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Game.h"
#include "game/Storage/Storage.h"

bool PayForClaim(const std::function<bool()>& claim, Reward reward, std::string_view source, BoosterUnits boosterUnits,
                 const std::function<void()>& onLanded) {
    // Converted once up front, so that the balance and the trail use the same currency and amount.
    const Reward paid = reward.ConvertIfNeeded();
    bool isClaimed = false;
    Game::Storage()->SaveTogether([&] {
        isClaimed = claim();
        if (isClaimed) Game::CurrenciesManager()->AddCurrency(paid, source, boosterUnits);
    });
    if (!isClaimed) return false;
    const bool isFlying = Game::CountersManager()->AnimateTrail(paid, onLanded, boosterUnits);
    // Without a trail nothing can land, so the callback runs right here.
    if (!isFlying && onLanded) onLanded();
    return true;
}
