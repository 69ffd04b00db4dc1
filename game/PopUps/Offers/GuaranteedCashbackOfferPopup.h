#pragma once

#include "game/PopUps/Offers/BaseOfferWithGoodsPopup.h"

class Image;
class Label;
class LocalizedTimer;
class RewardDays;
struct PurchaseData;

/// Packs whose gems come back day by day, for as long as the clock runs; or what that means for one of them.
class GuaranteedCashbackOfferPopup : public BaseOfferWithGoodsPopup {
    COMPONENT(GuaranteedCashbackOfferPopup, BaseOfferWithGoodsPopup, _bodyText, _packPicture, _packAmount, _plan,
              _localizedTimerRoot, _localizedTimer, _offersContainer, _okButton)

public:
    /// Right after opening.
    void ShowCashbackInfo(int gemsAmount, int totalDays);

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    /// When the gems of one pack come back.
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
