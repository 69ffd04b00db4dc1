#pragma once

#include "game/UIElements/AdCarouselUIElements/AdCarouselItemBase.h"

class CurrencyItem;

/// One of the presents on the way.
class AdCarouselItem : public AdCarouselItemBase {
    COMPONENT(AdCarouselItem, AdCarouselItemBase, _titleText, _priceText, _currencyItem)

public:
    void Init(const AdCarouselItemData& item) override;
    /// Without one its place is free.
    void SetTitle(std::string_view title);

private:
    Ref<Label> _titleText;
    Ref<Label> _priceText;  ///< an advert, or nothing
    Ref<CurrencyItem> _currencyItem;
};
