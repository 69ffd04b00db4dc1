/*
 * Writes the cashback's gems and days on the tile and opens a popup with the same numbers on a
 * tap. Setup has to come before a tap, or the popup is given zeros.
 */
#include "game/UIElements/Icons/StoreCashbackOfferIcon.h"

#include "engine/Ui/Button.h"
#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/Offers/GuaranteedCashbackOfferPopup.h"
#include "game/UIElements/Animations/ScaleAnimation.h"
#include "game/UIElements/TextLocalizer.h"

REGISTER_COMPONENT(StoreCashbackOfferIcon)

void StoreCashbackOfferIcon::OnCreate() {
    if (_button) _button->OnClick.Add(this, &StoreCashbackOfferIcon::Explain);
}

void StoreCashbackOfferIcon::Setup(int gemsAmount, int totalDays) {
    _gemsAmount = gemsAmount;
    _totalDays = totalDays;
    // The gems go in as text already written by Amounts, the days as a plain number.
    _text->Localize({{"gems", Amounts::Write(gemsAmount)}, {"days", totalDays}});
}

void StoreCashbackOfferIcon::PlayAnimation() {
    // The animation is optional: without a ScaleAnimation on the same object nothing happens.
    if (auto* animation = Get<ScaleAnimation>()) animation->Animate();
}

void StoreCashbackOfferIcon::Explain() {
    if (auto* popup = Game::ScreenManager()->CreateScreen<GuaranteedCashbackOfferPopup>())
        popup->ShowCashbackInfo(_gemsAmount, _totalDays);
}
