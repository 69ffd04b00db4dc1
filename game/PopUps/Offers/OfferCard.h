#pragma once

#include "engine/Core/Event.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/Caption.h"
#include "game/Currencies/Reward.h"

class CurrenciesContainer;

/// The card of a popup that sells one pack: its title, its rewards and its price.
///
///     <Include name="Card" path="Prefabs/Offers/Card"/>
class OfferCard : public Component {
    COMPONENT(OfferCard, Component, _titleText, _descriptionText, _bonusPercentText, _rewards, _buyButton)

public:
    Event<> OnBuy;

    /// A booster's amount is in hours.
    void Show(std::string_view title, std::string_view description, int bonusPercent,
              const std::vector<Reward>& rewards, const std::string& sku);

protected:
    void OnCreate() override;

private:
    Ref<Label> _titleText;
    Ref<Label> _descriptionText;
    Ref<Caption> _bonusPercentText;
    Ref<CurrenciesContainer> _rewards;
    Ref<Button> _buyButton;
};
