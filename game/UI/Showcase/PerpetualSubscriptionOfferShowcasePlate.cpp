/*
 * Advertises the subscription offer with its discount in the title, and opens the offer's popup on
 * a click.
 */
#include "game/UI/Showcase/PerpetualSubscriptionOfferShowcasePlate.h"

#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/PerpetualSubscriptionOffer/PerpetualSubscriptionOfferManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/Offers/PerpetualSubscriptionOfferPopup.h"

REGISTER_COMPONENT(PerpetualSubscriptionOfferShowcasePlate)

ShowcasePlate::Words PerpetualSubscriptionOfferShowcasePlate::GetWords() const {
    const std::string discount = Game::PerpetualSubscriptionOfferManager()->GetDiscountText();
    // The members that aren't named keep their defaults, so the button is on and the look's bar,
    // if it has one, stays hidden.
    return {.Title = Localize("vip_offer_plate", {{"discount", discount}}),
            .Text = Localize("vip_offer_plate_text"),
            .Button = Localize("liveops_learnmore")};
}

void PerpetualSubscriptionOfferShowcasePlate::OnButtonClick() {
    auto* popup = Game::ScreenManager()->CreateScreen<PerpetualSubscriptionOfferPopup>();
    // The toggle is disabled only on a popup that was really created, since the result may be
    // null.
    if (popup) popup->DisableDontRemindToggle();
}
