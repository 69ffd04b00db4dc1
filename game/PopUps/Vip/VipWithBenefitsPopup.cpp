/*
 * OnStart leaves the choice of the list to the virtual Fill, so the silver variant replaces that
 * one step and inherits the rest.
 */
#include "game/PopUps/Vip/VipWithBenefitsPopup.h"

#include "game/UIElements/Benefits/BenefitsWidget.h"

REGISTER_COMPONENT(VipWithBenefitsPopup)
REGISTER_COMPONENT(SilverVipWithBenefitsPopup)

void VipWithBenefitsPopup::OnStart() {
    Fill(*_benefitsWidget);
    Super::OnStart();
}

void VipWithBenefitsPopup::Fill(BenefitsWidget& benefits) const {
    benefits.ShowGold();
}

void SilverVipWithBenefitsPopup::Fill(BenefitsWidget& benefits) const {
    benefits.ShowSilver();
}
