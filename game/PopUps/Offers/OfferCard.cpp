/*
 * Fills a card with the texts, rewards and price of one pack, and passes a click on its button on
 * as `OnBuy`, so that the owner decides how to purchase.
 */
#include "game/PopUps/Offers/OfferCard.h"

#include "game/Currencies/Amounts.h"
#include "game/Helpers/Store.h"
#include "game/UIElements/Currency/CurrenciesContainer.h"

REGISTER_COMPONENT(OfferCard)

void OfferCard::OnCreate() {
    _buyButton->OnClick.Add(this, [this] { OnBuy(); });
}

void OfferCard::Show(std::string_view title, std::string_view description, int bonusPercent,
                     const std::vector<Reward>& rewards, const std::string& sku) {
    _titleText->SetText(title);
    _descriptionText->SetText(description);
    // Without a bonus the caption is hidden, so the text set next isn't seen.
    _bonusPercentText->GetObject().SetActive(bonusPercent > 0);
    _bonusPercentText->SetText("+" + Amounts::WritePercent(bonusPercent));
    _rewards->SetUp(rewards, BoosterUnits::Hours);
    Store::ShowPrice(*_buyButton, sku, "offer_buy");
}
