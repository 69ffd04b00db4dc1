/*
 * Declares a sale popup that plugs into the hooks of BaseEventPopup, which shows an event either
 * as running or as upcoming, with an override for each look. The purchase part is private to the
 * class and keeps one product identifier in the object between calls. The other fields refer to
 * scene elements, apart from the two header gradients.
 */
#pragma once

#include "engine/Ui/Plate.h"
#include "game/PopUps/LiveOps/BaseEventPopup.h"

class CurrenciesContainer;
class Label;

/// Sells unlimited swipes at the player's price during their sale.
class UnlimitedSwipesLiveOpsSalePopup : public BaseEventPopup {
    COMPONENT(UnlimitedSwipesLiveOpsSalePopup, BaseEventPopup, _headerBackground, _headerBackgroundActive,
              _headerBackgroundUpcoming, _titleTextLocalizer, _descriptionTextLocalizer, _discountBadge,
              _discountBadgeText, _priceWithoutDiscountText, _buyButton, _goods, _rewards)

public:
    static constexpr const char* Source = "UnlimitedSwipesLiveOpsSalePopup";

    std::string EventId() const override;
    void HideRemindToggle() override;
    void ShowAsUpcoming() override;

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;
    void ShowAsRunning() override;
    void HideDefaultElements() override;

private:
    // Not const, unlike EventId, so a call may change the popup; the returned reference must name
    // a string that outlives the call.
    const std::string& CurrentProductSku();
    void Refresh();
    void OnBuyButtonClick();

    Ref<Plate> _headerBackground;
    GradientRef _headerBackgroundActive;
    GradientRef _headerBackgroundUpcoming;
    Ref<TextLocalizer> _titleTextLocalizer;
    Ref<TextLocalizer> _descriptionTextLocalizer;
    Ref<Object> _discountBadge;
    Ref<Label> _discountBadgeText;
    Ref<Label> _priceWithoutDiscountText;
    Ref<Button> _buyButton;
    Ref<Object> _goods;
    Ref<CurrenciesContainer> _rewards;  ///< the additional rewards

    std::string _currentProductSku;  ///< kept even if the sale ends while the popup is open
};
