/*
 * Builds the plates of segment offers from the state of their managers. One kind looks its manager
 * up by the name in `_offer` at each use, buys straight from the button, and removes itself when
 * the offer is no longer active. The other reads one fixed manager, and its button only opens a
 * popup. Both describe their goods with the same helper.
 */
#include "game/UI/Showcase/SegmentOfferShowcasePlate.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Helpers/General.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/SegmentsOffers/SegmentOfferManagers.h"
#include "game/PopUps/Offers/ReconversionOfferPopup.h"

REGISTER_COMPONENT(PurchasedOfferShowcasePlate)
REGISTER_COMPONENT(ReconversionOfferShowcasePlate)

/// For example "600 gems, 1 d of booster".
static std::string DescribeGoods(int gems, int boosterHours) {
    // Either part may be missing. The comma is added only between two parts, and with neither gems
    // nor hours the text is empty.
    std::string text = gems > 0 ? Amounts::WriteGems(gems) : "";
    if (boosterHours <= 0) return text;
    if (!text.empty()) text += ", ";
    const TimeSpan time = TimeSpan::Hours(boosterHours);
    return text + Localize("offer_booster", {{"time", General::GetLocalizedTimer(time, TimerMode::Short, 1, 1)}});
}

void PurchasedOfferShowcasePlate::OnCreate() {
    _price = Game::BankController()->GetPriceText(Offer().Sku());
    Offer().OnBought.Add(this, [this] { SendAnalyticsEvent("offer_verification"); });
    // The handler asks for the state itself, so a change to active leaves the plate in place.
    Offer().OnIsActiveChanged.Add(this, [this] {
        if (!Offer().IsActive()) Release();
    });
}

SegmentOfferManagerBase& PurchasedOfferShowcasePlate::Offer() const {
    return Game::SegmentOfferManagers()->GetOffer(_offer);
}

ShowcasePlate::Words PurchasedOfferShowcasePlate::GetWords() const {
    const SegmentOfferManagerBase& offer = Offer();
    const int bonus = offer.BonusPercent();
    // The values are given by position, so they must follow the order of the members of `Words`;
    // the empty braces are `Progress`. A bonus of 0 adds nothing to the title. Without a price the
    // button is off and shows the text for an unavailable product.
    return {offer.Title() + (bonus > 0 ? ", +" + Amounts::WritePercent(bonus) : ""),
            DescribeGoods(offer.Gems(), offer.BoosterTimeHours()),
            _price.value_or(Localize("store_unavailable")),
            _price.has_value(),
            {}};
}

void PurchasedOfferShowcasePlate::OnButtonClick() {
    // For the offer "StarterOffer" the source is "StarterOfferShowcasePlate", the same text that
    // the analytics events carry.
    Offer().PurchaseOffer(PurchaseSourceInfo(_offer + "ShowcasePlate"));
    SendAnalyticsEvent("offer_selected");
}

void PurchasedOfferShowcasePlate::SendAnalyticsEvent(const char* eventName) const {
    Offer().SendAnalyticsEvent(eventName, _offer + "ShowcasePlate");
}

ShowcasePlate::Words ReconversionOfferShowcasePlate::GetWords() const {
    const ReconversionOfferManager& offer = Game::SegmentOfferManagers()->ReconversionOfferManager;
    const ReconversionOfferSpecialGift gift = offer.SpecialGift();
    // The gift is due once all packs are collected, until it is collected itself or the offer
    // ends. This changes the text and the button's label, but a click opens the popup in both
    // cases.
    const bool isGiftDue = offer.IsActive() && offer.AllPacksHasColleted() && !offer.SpecialGiftCollected();
    return {offer.Title(),
            isGiftDue ? DescribeGoods(gift.gems, gift.boosterTimeHours)
                      : DescribeGoods(offer.Gems(), offer.BoosterTimeHours()),
            Localize(isGiftDue ? "gift_collect" : "offer_look"),
            true,
            {}};
}

void ReconversionOfferShowcasePlate::OnButtonClick() {
    auto* popup = Game::ScreenManager()->CreateScreen<ReconversionOfferPopup>();
    if (popup) popup->Source = SegmentOfferPopupBase::AnalyticsSource::button_swipe_list_screen;
}
