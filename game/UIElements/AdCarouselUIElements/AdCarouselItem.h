#pragma once

#include "game/UIElements/AdCarouselUIElements/AdCarouselItemBase.h"

class CurrencyItem;

/// One reward of the carousel before the final one.
class AdCarouselItem : public AdCarouselItemBase {
    COMPONENT(AdCarouselItem, AdCarouselItemBase, _titleText, _priceText, _currencyItem)

public:
    void Init(const AdCarouselItemData& item) override;
    /// An empty title hides the label.
    void SetTitle(std::string_view title);

private:
    Ref<Label> _titleText;
    Ref<Label> _priceText;  ///< the sign of a rewarded video, or empty for a free reward
    Ref<CurrencyItem> _currencyItem;
};
