#pragma once

#include "game/Screens/PopupScreen.h"

class Label;
class LocalizedTimer;
class RewardDays;
struct PurchaseData;

/// The pack that brings something every day: here it is explained, bought, and collected.
class ProlongedOfferPopup : public PopupScreen {
    COMPONENT(ProlongedOfferPopup, PopupScreen, _bodyText, _days, _buyButton, _claimButton, _timerRoot, _localizedTimer)

public:
    /// All that the pack brings, or what of it is taken, due and still to come.
    static void ShowDays(RewardDays& days);

protected:
    void OnCreate() override;
    void OnEnable() override;

private:
    void Refresh();
    void Claim();

    Ref<Label> _bodyText;
    Ref<RewardDays> _days;
    Ref<Button> _buyButton;
    Ref<Button> _claimButton;
    Ref<Object> _timerRoot;
    Ref<LocalizedTimer> _localizedTimer;
    std::string _sku;  ///< stays, whatever becomes of the player's cohort
};
