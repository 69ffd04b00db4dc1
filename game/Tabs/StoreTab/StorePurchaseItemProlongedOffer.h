#pragma once

#include "game/Tabs/StoreTab/StorePurchaseItem.h"

class RewardDays;

/// The tile of the prolonged offer: first its days and price, then the rewards to collect or the time until the next
/// one.
class StorePurchaseItemProlongedOffer : public StorePurchaseItem {
    COMPONENT(StorePurchaseItemProlongedOffer, StorePurchaseItem, _days, _buyButton, _claimButton, _timerRoot,
              _localizedTimer, _getRewardRoot, _getRewardLocalizedTimer, _learnMoreButton)

protected:
    void OnCreate() override;
    void RefreshInfo() override;
    bool BringsAnything() const override { return true; }
    std::string GetPayload() const override;

private:
    void ShowRewards();

    Ref<RewardDays> _days;
    Ref<Object> _buyButton;
    Ref<Button> _claimButton;
    Ref<Object> _timerRoot;  ///< the time until the last reward
    Ref<LocalizedTimer> _localizedTimer;
    Ref<Object> _getRewardRoot;  ///< the time until the next reward
    Ref<LocalizedTimer> _getRewardLocalizedTimer;
    Ref<Button> _learnMoreButton;
};
