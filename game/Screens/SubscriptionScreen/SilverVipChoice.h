#pragma once

#include "engine/Ui/Button.h"
#include "game/Purchases/SilverVipMembershipConfig.h"
#include "game/UIElements/ResizeOnSelectGroup.h"

/// The cards with the options of the silver VIP, and the button that buys the selected one.
class SilverVipChoice : public Component {
    COMPONENT(SilverVipChoice, Component, _silverOffersGroup, _offerTemplate, _buyButton, _buyKey)

public:
    Event<> OnBought;

protected:
    void OnStart() override;

private:
    void OnOfferSelected(ResizeOnSelectBase& card);
    void Buy();

    Ref<ResizeOnSelectGroup> _silverOffersGroup;
    std::string _offerTemplate = "Prefabs/Vip/SilverCard";
    Ref<Button> _buyButton;
    std::string _buyKey;  ///< has the placeholder "days"
    SilverVipMembershipConfig::PurchaseConfig _selected;
};
