/*
 * Gives the event popup its look in two states. Each state method lets the base class go first,
 * then sets its own header gradient, title, description and button label, so these values win over
 * the base ones.
 */
#include "game/PopUps/LiveOps/FreeBlowKissLiveOpsPopup.h"

#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/LiveOpsEvents/GameEventIds.h"
#include "game/UIElements/TextLocalizer.h"

REGISTER_COMPONENT(FreeBlowKissLiveOpsPopup)

std::string FreeBlowKissLiveOpsPopup::EventId() const {
    return GameEventIds::FreeBlowKissLiveOps;
}

void FreeBlowKissLiveOpsPopup::OnCreate() {
    Super::OnCreate();
    Game::CountersManager()->RequestGlobalCounter(CurrencyType::Gems, *this, false);
}

void FreeBlowKissLiveOpsPopup::ShowAsRunning() {
    Super::ShowAsRunning();
    _headerBackground->SetGradient(_headerBackgroundDefault);
    _titleText->Localize("blowkiss_free_title");
    _descriptionText->Localize("blowkiss_free_desc");
    _okButtonText->Localize("choices_sale_button");
    // The upcoming state changes only the label and leaves the button's visibility to the base
    // class.
    _okButton->GetObject().SetActive(true);
}

void FreeBlowKissLiveOpsPopup::ShowAsUpcoming() {
    Super::ShowAsUpcoming();
    _headerBackground->SetGradient(_headerBackgroundUpcoming);
    _titleText->Localize("liveops_free_blows_title");
    _descriptionText->Localize("liveops_free_blows_desc");
    _okButtonText->Localize("choices_sale_ok");
}
