#pragma once

#include "game/PopUps/Store/StoreItemsBasePopup.h"

class Label;
class LocalizedTimer;
class RewardDays;

/// Pays out the cashback that is due, and shows when the next part follows.
class ShopWithCashbackOfferPopup : public StoreItemsBasePopup {
    COMPONENT(ShopWithCashbackOfferPopup, StoreItemsBasePopup, _receivedRewardAmountText, _days, _rewardPlanRoot,
              _nextRewardText, _nextRewardLocalizedTimer, _rewardsLeftText, _getButton)

protected:
    void OnCreate() override;
    void OnEnable() override;

private:
    void Refresh();
    void Collect();

    Ref<Label> _receivedRewardAmountText;
    Ref<RewardDays> _days;
    Ref<Object> _rewardPlanRoot;  ///< hidden when no more gems follow
    Ref<Label> _nextRewardText;
    Ref<LocalizedTimer> _nextRewardLocalizedTimer;
    Ref<Label> _rewardsLeftText;
    Ref<Button> _getButton;
};
