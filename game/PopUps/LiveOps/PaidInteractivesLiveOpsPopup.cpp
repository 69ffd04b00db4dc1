/*
 * Shows two kinds of discount in one popup. OnCreate stores the current discount, and the later
 * methods choose by its type: for a dynamic discount, the reminder setting and the view date go to
 * that discount's own manager, and otherwise the base class handles them.
 */
#include "game/PopUps/LiveOps/PaidInteractivesLiveOpsPopup.h"

#include "engine/Ui/Toggle.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/DynamicDiscountPaidInteractives/DynamicDiscountPaidInteractivesManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/UIElements/SoundPlayer.h"
#include "game/UIElements/TextLocalizer.h"

REGISTER_COMPONENT(PaidInteractivesLiveOpsPopup)

std::string PaidInteractivesLiveOpsPopup::EventId() const {
    return GameEventIds::PaidInteractivesLiveOpsSale;
}

void PaidInteractivesLiveOpsPopup::OnCreate() {
    Super::OnCreate();
    // The texts, the end time and the choice of manager all rest on this one copy, so they agree
    // with each other while the popup is open.
    _discount = PaidInteractivesDiscount::FindCurrent();
    Game::CountersManager()->RequestGlobalCounter(CurrencyType::Gems, *this, false);
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::BlockScreenChanges);
}

void PaidInteractivesLiveOpsPopup::OnStart() {
    Super::OnStart();
    // With neither a discount nor an upcoming sale there is nothing to show.
    if (_discount.Type == PaidInteractivesDiscountType::None && !IsUpcoming()) CloseImmediately();
}

void PaidInteractivesLiveOpsPopup::ShowAsRunning() {
    Super::ShowAsRunning();
    _headerBackground->SetGradient(_headerBackgroundDefault);
    _titleText->Localize("choices_sale_title");
    // The size is a fraction: 0.25 is written as 25 percent.
    _descriptionText->Localize("choices_sale_desc", {{"discount", Amounts::WritePercent(100. * _discount.Size)}});
    _okButtonText->Localize("choices_sale_button");
    _okButton->GetObject().SetActive(true);
}

void PaidInteractivesLiveOpsPopup::ShowAsUpcoming() {
    Super::ShowAsUpcoming();
    _headerBackground->SetGradient(_headerBackgroundUpcoming);
    _titleText->Localize("choices_sale_announce");
    _descriptionText->Localize("choices_sale_announce_desc");
    _okButtonText->Localize("choices_sale_ok");
}

/// Without a discount the popup may still be told to announce the next sale, so the base class decides.
Date PaidInteractivesLiveOpsPopup::FindEnd() const {
    return _discount.Type == PaidInteractivesDiscountType::None ? Super::FindEnd() : _discount.End;
}

void PaidInteractivesLiveOpsPopup::OnDontRemindValueChanged(bool isEnough) {
    if (_discount.Type != PaidInteractivesDiscountType::DynamicDiscount)
        return Super::OnDontRemindValueChanged(isEnough);
    // The base method isn't called on this path, so the sound is played here.
    _dontRemindToggle->Get<SoundPlayer>()->PlaySound();
    // The meaning is inverted: true from the toggle means no more notifications today.
    Game::DynamicDiscountPaidInteractivesManager()->SetNeedNotifyToday(!isEnough);
}

void PaidInteractivesLiveOpsPopup::RememberView(Date lastViewedDate) const {
    // The two dates are kept apart, so seeing the player's own discount isn't recorded as seeing
    // the sale.
    if (_discount.Type != PaidInteractivesDiscountType::DynamicDiscount) return Super::RememberView(lastViewedDate);
    Game::DynamicDiscountPaidInteractivesManager()->SetLastViewedDate(lastViewedDate);
}
