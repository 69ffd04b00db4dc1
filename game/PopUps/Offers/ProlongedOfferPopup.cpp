/*
 * Shows one popup for the whole life of a pack with daily rewards: first the offer to buy it, then
 * the claiming day by day. `Refresh` derives all that is visible from the manager's state, and
 * runs when the popup is enabled, after a purchase, after a claim and when the countdown ends. The
 * SKU has to be read before the first `Refresh`, which needs it for the price.
 */
#include "game/PopUps/Offers/ProlongedOfferPopup.h"

#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ProlongedOffer/ProlongedOfferManager.h"
#include "game/Managers/TimeManager.h"
#include "game/PopUps/Offers/RewardDays.h"
#include "game/UIElements/LocalizedTimer.h"

REGISTER_COMPONENT(ProlongedOfferPopup)

void ProlongedOfferPopup::OnCreate() {
    Super::OnCreate();
    _sku = Game::ProlongedOfferManager()->ActualOfferSku();
    _buyButton->OnClick.Add(this, [this] {
        Game::BankController()->PurchaseProduct(_sku, PurchaseSourceInfo("store_prolonged_offer"),
                                                Game::ProlongedOfferManager()->GetPayload(_sku));
    });
    _claimButton->OnClick.Add(this, &ProlongedOfferPopup::Claim);
    // Reacts to a purchase of any product; `Refresh` asks the manager again whether this pack is
    // bought.
    Game::BankController()->OnAnyPurchaseSuccess.Add(this, &ProlongedOfferPopup::Refresh);
}

void ProlongedOfferPopup::OnEnable() {
    Super::OnEnable();
    Refresh();
}

void ProlongedOfferPopup::ShowDays(RewardDays& days) {
    const ProlongedOfferManager& offer = *Game::ProlongedOfferManager();
    std::vector<RewardDays::Day> shown;
    for (const ProlongedRewardData& day : offer.GetRewards()) {
        shown.push_back(RewardDays::OfBought(day.reward, day.availableToClaimDate, day.isClaimed));
        // The day has been added already, so the size counts from 1: the first tile is day 1.
        shown.back().Name = Localize("extended_day", {{"dayIndex", shown.size()}});
        // Before the purchase the dates mean nothing to the player, so the state from `OfBought`
        // is replaced: `Promised` for day 1, `Later` for the others.
        if (!offer.IsOfferBought())
            shown.back().State = shown.size() == 1 ? RewardDayState::Promised : RewardDayState::Later;
    }
    days.Show(std::move(shown));
}

void ProlongedOfferPopup::Refresh() {
    const ProlongedOfferManager& offer = *Game::ProlongedOfferManager();
    const bool isBought = offer.IsOfferBought();
    const bool isDue = offer.IsAnyRewardAvailableToClaim();
    _bodyText->SetText(isBought ? Localize("extended_popup_subtitle3")
                                : Localize("extended_popup_subtitle1", {{"num", offer.GetRewards().size()}}));
    ShowDays(*_days);
    _buyButton->GetObject().SetActive(!isBought);
    if (!isBought) Store::ShowPrice(*_buyButton, _sku, "offer_buy");
    _claimButton->GetObject().SetActive(isDue);
    // The countdown makes sense only between two rewards: the pack is bought and nothing waits to
    // be claimed.
    _timerRoot->SetActive(isBought && !isDue);
    if (!isBought || isDue) return _localizedTimer->Stop();
    // Read once, because the offer's timer jumps to the last day as soon as a reward can be claimed.
    const TimeSpan left = offer.GetTimer();
    // Keeps the moment, not the duration. At 10:00 with 5 hours left it stores 15:00, so at 12:00
    // the label gets 3 hours.
    _localizedTimer->Launch([next = Game::TimeManager()->Now() + left] { return next - Game::TimeManager()->Now(); },
                            [this] { Refresh(); });
}

void ProlongedOfferPopup::Claim() {
    ProlongedOfferManager& offer = *Game::ProlongedOfferManager();
    offer.ClaimReward();
    // Once the manager no longer counts the pack as bought after a claim, there is nothing more to
    // show.
    offer.IsOfferBought() ? Refresh() : CloseScreen();
}
