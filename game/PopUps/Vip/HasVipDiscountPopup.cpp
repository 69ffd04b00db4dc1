/*
 * Writes the discount into the localized body text; a later Init replaces it.
 */
#include "game/PopUps/Vip/HasVipDiscountPopup.h"

#include "game/Managers/Localization/LocalizationExtension.h"

REGISTER_COMPONENT(HasVipDiscountPopup)

void HasVipDiscountPopup::Init(int discount) {
    _bodyText->SetText(Localize("vip_discount_has_text", {{"coefficient", discount}}));
}
