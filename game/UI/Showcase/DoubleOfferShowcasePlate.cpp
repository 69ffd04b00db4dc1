/*
 * Shows fixed words for the double offer and opens its popup on a press. Nothing is read from the
 * offer's state, so the words change only with the localization.
 */
#include "game/UI/Showcase/DoubleOfferShowcasePlate.h"

#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/Offers/DoubleOfferPopup.h"

REGISTER_COMPONENT(DoubleOfferShowcasePlate)

ShowcasePlate::Words DoubleOfferShowcasePlate::GetWords() const {
    return {.Title = Localize("double_offer_title"),
            .Text = Localize("double_offer_text"),
            .Button = Localize("liveops_learnmore")};
}

void DoubleOfferShowcasePlate::OnButtonClick() {
    Game::ScreenManager()->CreateScreen<DoubleOfferPopup>();
}
