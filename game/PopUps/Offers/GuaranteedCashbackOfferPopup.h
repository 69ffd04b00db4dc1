#pragma once

#include "game/PopUps/Offers/BaseOfferWithGoodsPopup.h"

class Image;
class Label;
class LocalizedTimer;
class RewardDays;
struct PurchaseData;

/// The popup of the cashback offer: sells packs whose gems are paid back in daily parts. It can also explain the
/// cashback of a single pack.
class GuaranteedCashbackOfferPopup : public BaseOfferWithGoodsPopup {
    COMPONENT(GuaranteedCashbackOfferPopup, BaseOfferWithGoodsPopup, _bodyText, _packPicture, _packAmount, _plan,
              _localizedTimerRoot, _localizedTimer, _offersContainer, _okButton)

public:
    /// Shows the explanation for one pack. Must be called right after the popup is created.
    void ShowCashbackInfo(int gemsAmount, int totalDays);

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    /// Shows on which days the gems of a pack are paid back.
    void ShowPlan(int gems, int days);
    void OnPurchaseSuccessPopupClosed(const PurchaseData& purchase);

    Ref<Label> _bodyText;
    Ref<Image> _packPicture;
    Ref<Label> _packAmount;
    Ref<RewardDays> _plan;
    Ref<Object> _localizedTimerRoot;
    Ref<LocalizedTimer> _localizedTimer;
    Ref<Object> _offersContainer;
    Ref<Button> _okButton;
    bool _isExplanation = false;
};
