#pragma once

#include "game/Tabs/StoreTab/StorePurchaseItem.h"

class RewardDays;

/// The pack whose rewards come day by day: what it brings, then what of it is due, or the wait for more.
class StorePurchaseItemProlongedOffer : public StorePurchaseItem {
    COMPONENT(StorePurchaseItemProlongedOffer, StorePurchaseItem, _days, _buyButton, _claimButton, _timerRoot,
              _localizedTimer, _getRewardRoot, _getRewardLocalizedTimer, _learnMoreButton)

protected:
    void OnCreate() override;
    void RefreshInfo() override;
    std::string GetPayload() const override;

private:
    Ref<RewardDays> _days;
    Ref<Object> _buyButton;
    Ref<Button> _claimButton;
    Ref<Object> _timerRoot;  ///< until the last reward
    Ref<LocalizedTimer> _localizedTimer;
    Ref<Object> _getRewardRoot;  ///< until the next one
    Ref<LocalizedTimer> _getRewardLocalizedTimer;
    Ref<Button> _learnMoreButton;
};
