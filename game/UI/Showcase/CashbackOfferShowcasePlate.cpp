/*
 * Describes the cashback offer by two facts: the gems that can be collected now and the next
 * reward, if there is one. The same two facts decide which popup a press opens.
 */
#include "game/UI/Showcase/CashbackOfferShowcasePlate.h"

#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Managers/CashbackOffer/CashbackOfferManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/Offers/GuaranteedCashbackOfferPopup.h"
#include "game/PopUps/Offers/ShopWithCashbackOfferPopup.h"

REGISTER_COMPONENT(CashbackOfferShowcasePlate)

ShowcasePlate::Words CashbackOfferShowcasePlate::GetWords() const {
    const CashbackOfferManager& offer = *Game::CashbackOfferManager();
    const int gems = offer.GetCollectableReward();
    const auto next = offer.GetNextReward();
    // The empty string is never shown, because both returns below check `next` again and use
    // another text without it.
    const std::string more =
        next ? Localize("cashback_offer_next", {{"num", Amounts::Write(next->reward.amount)}}) : std::string();
    if (gems > 0)
        return {.Title = Localize("cashback_offer_back", {{"gems", Amounts::WriteGems(gems)}}),
                .Text = next ? more : Localize("cashback_plate_last"),
                .Button = Localize("gift_collect")};
    return {.Title = Localize("cashback_offer_title"),
            .Text = next ? more : Localize("cashback_plate_text"),
            .Button = Localize("liveops_learnmore")};
}

void CashbackOfferShowcasePlate::OnButtonClick() {
    const CashbackOfferManager& offer = *Game::CashbackOfferManager();
    // The popup with the shop opens while there is something to collect or a next reward. The
    // other one opens only when both are gone, so collectable gems alone still lead to the shop.
    if (offer.GetCollectableReward() > 0 || offer.GetNextReward()) {
        Game::ScreenManager()->CreateScreen<ShopWithCashbackOfferPopup>();
    } else {
        Game::ScreenManager()->CreateScreen<GuaranteedCashbackOfferPopup>();
    }
}
