/*
 * Declares a plate with one text field and a localisation key for each combination of discounts,
 * of which every Initialize uses one.
 */
#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/UIElements/TextLocalizer.h"

/// Shows the VIP discounts on epic and ultimate characters.
class WallSubscriptionDiscountView : public Component, public IInitializable {
    COMPONENT(WallSubscriptionDiscountView, Component, _discountField, _epicAndUltimateDiscountKey, _epicDiscountKey,
              _ultimateDiscountKey, _epicAndUltimateDifferentDiscountKey)

public:
    void Initialize() override;

private:
    Ref<TextLocalizer> _discountField;
    // For equal discounts, so its text gets a single number, unlike the key for different ones,
    // which gets two.
    std::string _epicAndUltimateDiscountKey;
    std::string _epicDiscountKey;
    std::string _ultimateDiscountKey;
    std::string _epicAndUltimateDifferentDiscountKey;
};
