/*
 * Puts the current size of the discount on paid answers into the plate's text, and leaves opening
 * the popup to the manager of the discount.
 */
#include "game/UI/Showcase/DynamicDiscountPaidInteractivesShowcasePlate.h"

#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Managers/DynamicDiscountPaidInteractives/DynamicDiscountPaidInteractivesManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"

REGISTER_COMPONENT(DynamicDiscountPaidInteractivesShowcasePlate)

ShowcasePlate::Words DynamicDiscountPaidInteractivesShowcasePlate::GetWords() const {
    // DiscountSize() is a fraction and the text needs a percentage: 0.25 becomes 25.
    const double percent = 100. * Game::DynamicDiscountPaidInteractivesManager()->DiscountSize();
    return {.Title = Localize("choices_sale_title"),
            .Text = Localize("choices_sale_plate", {{"discount", Amounts::WritePercent(percent)}}),
            .Button = Localize("liveops_learnmore")};
}

void DynamicDiscountPaidInteractivesShowcasePlate::OnButtonClick() {
    Game::DynamicDiscountPaidInteractivesManager()->OpenPopup();
}
