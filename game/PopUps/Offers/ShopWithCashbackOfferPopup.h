#pragma once

#include "game/PopUps/Store/StoreItemsBasePopup.h"

class Label;
class LocalizedTimer;
class RewardDays;

/// Pays out the gems that have come back, and says when there are more.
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
    Ref<Object> _rewardPlanRoot;  ///< gone when no more gems are to come
    Ref<Label> _nextRewardText;
    Ref<LocalizedTimer> _nextRewardLocalizedTimer;
    Ref<Label> _rewardsLeftText;
    Ref<Button> _getButton;
};
