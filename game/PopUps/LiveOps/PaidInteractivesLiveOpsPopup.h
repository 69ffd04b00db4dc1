#pragma once

#include "engine/Ui/Plate.h"
#include "game/Managers/DynamicDiscountPaidInteractives/PaidInteractivesDiscount.h"
#include "game/PopUps/LiveOps/BaseEventPopup.h"

/// The popup of both discounts on paid answers: the scheduled sale, and the player's own discount of an hour.
class PaidInteractivesLiveOpsPopup : public BaseEventPopup {
    COMPONENT(PaidInteractivesLiveOpsPopup, BaseEventPopup, _headerBackground, _headerBackgroundDefault,
              _headerBackgroundUpcoming, _titleText, _descriptionText, _okButtonText)

public:
    std::string EventId() const override;
    void ShowAsUpcoming() override;
    bool DeactivateOnSleep() const override { return false; }

protected:
    void OnCreate() override;
    void OnStart() override;
    void ShowAsRunning() override;
    Date FindEnd() const override;
    void OnDontRemindValueChanged(bool isEnough) override;
    void RememberView(Date lastViewedDate) const override;

private:
    Ref<Plate> _headerBackground;
    GradientRef _headerBackgroundDefault;
    GradientRef _headerBackgroundUpcoming;
    Ref<TextLocalizer> _titleText;
    Ref<TextLocalizer> _descriptionText;
    Ref<TextLocalizer> _okButtonText;

    PaidInteractivesDiscount _discount;  ///< as it was when the popup opened
};
