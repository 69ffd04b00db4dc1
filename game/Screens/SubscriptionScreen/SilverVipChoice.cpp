/*
 * Makes a card for each configured option and keeps the buy button in step with the chosen one.
 * Selecting a card runs OnOfferSelected, which copies the card's option into _selected; Buy hands
 * that copy to the manager and raises OnBought if the activation succeeds.
 */
#include "game/Screens/SubscriptionScreen/SilverVipChoice.h"

#include "engine/Scene/Template.h"
#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Helpers/SubscriptionHelper.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Purchases/SilverVipMembershipManager.h"
#include "game/Screens/BaseScreen.h"
#include "game/Screens/SubscriptionScreen/SilverVipOffer.h"

REGISTER_COMPONENT(SilverVipChoice)

void SilverVipChoice::OnStart() {
    const SilverVipMembershipConfig& config = Game::SilverVipMembershipManager()->Config();
    _buyButton->SetInteractable(!config.purchaseConfigs.empty());
    // Returning before the click handler is added means that Buy can't run with an unfilled
    // _selected.
    if (config.purchaseConfigs.empty()) return _buyButton->SetText(Localize("store_unavailable"));

    _buyButton->OnClick.Add(this, &SilverVipChoice::Buy);
    // Subscribed before the first Select below, which has to fill _selected and the button's text
    // and price.
    _silverOffersGroup->OnItemSelected.Add(this, &SilverVipChoice::OnOfferSelected);
    for (const auto& option : config.purchaseConfigs) {
        auto& card = Template::Create<SilverVipOffer>(_offerTemplate, &_silverOffersGroup->InstantiateRoot());
        card.SetPurchaseData(option);
        _silverOffersGroup->Add(card);
    }
    Layout::RebuildNow(FindAbove<BaseScreen>()->GetObject());
    const int last = static_cast<int>(config.purchaseConfigs.size()) - 1;
    // A configured index outside the list still selects a card: with 3 options, 5 becomes 2 and -1
    // becomes 0.
    _silverOffersGroup->Select(std::clamp(config.selectedByDefaultIndex, 0, last), true);
}

void SilverVipChoice::OnOfferSelected(ResizeOnSelectBase& card) {
    _selected = card.Get<SilverVipOffer>()->PurchaseConfig();
    _buyButton->SetText(Localize(_buyKey, {{"days", SubscriptionHelper::GetDaysText(_selected.days)}}));
    _buyButton->SetPrice(Amounts::Write(_selected.price));
}

void SilverVipChoice::Buy() {
    if (Game::SilverVipMembershipManager()->TryActivating(_selected, FindAbove<BaseScreen>())) OnBought();
}
