#pragma once

#include "game/Screens/PopupScreen.h"

class Label;
class LocalizedTimer;
class RewardDays;
struct PurchaseData;

/// The popup of the pack whose rewards come one per day: explains it, sells it, and lets the player claim the rewards.
class ProlongedOfferPopup : public PopupScreen {
    COMPONENT(ProlongedOfferPopup, PopupScreen, _bodyText, _days, _buyButton, _claimButton, _timerRoot, _localizedTimer)

public:
    /// Shows the rewards of the pack; for a bought pack also which of them are claimed, due or still to come.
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
    std::string _sku;  ///< doesn't change with the player's payer cohort
};
