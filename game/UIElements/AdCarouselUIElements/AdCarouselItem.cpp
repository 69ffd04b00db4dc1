/*
 * Shows one reward with its price sign on top of the common card look, which the base class sets
 * first. The title is set separately, and Init leaves it as it is.
 */
#include "game/UIElements/AdCarouselUIElements/AdCarouselItem.h"

#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/UIElements/Currency/CurrencyItem.h"

REGISTER_COMPONENT(AdCarouselItem)

void AdCarouselItem::Init(const AdCarouselItemData& item) {
    Super::Init(item);
    _priceText->SetText(Localize(item.isFree ? "carousel_free" : "carousel_watch"));
    // A claimed reward has no price to show.
    _priceText->GetObject().SetActive(!item.isClaimed);
    _currencyItem->SetReward(item.reward.ConvertIfNeeded(), item.isClaimed || item.isSelected);
}

void AdCarouselItem::SetTitle(std::string_view title) {
    _titleText->SetText(title);
    _titleText->GetObject().SetActive(!title.empty());
}
