#pragma once

#include "engine/Ui/Caption.h"
#include "game/Purchases/SilverVipMembershipConfig.h"
#include "game/UIElements/ResizeOnSelectBase.h"

/// The card of one option of the silver VIP.
class SilverVipOffer : public ResizeOnSelectBase {
    COMPONENT(SilverVipOffer, ResizeOnSelectBase, _daysText, _daysAmountText, _priceText, _badges)

public:
    void SetPurchaseData(const SilverVipMembershipConfig::PurchaseConfig& option);
    const SilverVipMembershipConfig::PurchaseConfig& PurchaseConfig() const { return _purchaseConfig; }

private:
    Ref<Label> _daysText;
    Ref<Label> _daysAmountText;
    Ref<Caption> _priceText;
    std::vector<Ref<Caption>> _badges;  ///< each has the name of its badge type
    SilverVipMembershipConfig::PurchaseConfig _purchaseConfig;
};
