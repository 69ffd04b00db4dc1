#pragma once

#include "engine/Scene/Object.h"
#include "game/Purchases/PurchaseSourceInfo.h"

class Button;
class Label;
class StorePurchaseItem;
class SwipesManager;
enum class GemsSpentReason;

/// The panel of an empty deck: the time until the next free card, and the ways to get cards at once. It sells only what
/// the deck can deal.
class MoreCardHandler : public Component {
    COMPONENT(MoreCardHandler, Component, _watchAdsButton, _buyOneButton, _buyForSwipes, _buyManyButton, _digits,
              _meetTimer, _meetTimerBooster, _timerDescription, _purchaseItem, _fadeDuration, _defaultTimerColor,
              _boosterActiveTimerColor)

protected:
    void OnCreate() override;
    void OnEnable() override;

private:
    Routine KeepFresh();
    void RefreshTimer();
    void RefreshButtons();
    void RefreshOffer();
    void Buy(int cards, int price, GemsSpentReason reason, void (SwipesManager::*deal)());
    void BuyOne();
    void BuyMany();
    void BuyForSwipe();
    void WatchAd();

    Ref<Button> _watchAdsButton;
    Ref<Button> _buyOneButton;
    Ref<Button> _buyForSwipes;
    Ref<Button> _buyManyButton;
    std::vector<Ref<Label>> _digits;  ///< hours, minutes, seconds
    Ref<Object> _meetTimer;
    Ref<Object> _meetTimerBooster;
    Ref<Label> _timerDescription;
    Ref<StorePurchaseItem> _purchaseItem;  ///< unlimited swipes
    double _fadeDuration = 0.3;
    Color _defaultTimerColor;
    Color _boosterActiveTimerColor;

    PurchaseSourceInfo _sourceInfo{"out_of_profiles"};
};
