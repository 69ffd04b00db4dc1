#pragma once

#include "game/Tabs/StoreTab/StorePurchaseItem.h"

/// The pack whose rewards come day by day: all of them before it is bought, then the wait or what is due.
class StorePurchaseItemProlongedOffer : public StorePurchaseItem {
    COMPONENT(StorePurchaseItemProlongedOffer, StorePurchaseItem, _badgeRoot, _getRewardLocalizedTimer, _localizedTimer,
              _prolongedOfferCurrenciesContainer, _learnMoreButton, _claimButton)

protected:
    void OnStart() override;

private:
    void RefreshOffer();

    Ref<Object> _badgeRoot;
    Ref<LocalizedTimer> _getRewardLocalizedTimer;  ///< until the next reward
    Ref<LocalizedTimer> _localizedTimer;           ///< until the last one
    Ref<CurrenciesContainer> _prolongedOfferCurrenciesContainer;
    Ref<Button> _learnMoreButton;
    Ref<Button> _claimButton;
    std::vector<Reward> _rewards;  ///< that are shown
};
