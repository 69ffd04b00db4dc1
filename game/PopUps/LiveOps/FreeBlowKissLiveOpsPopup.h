/*
 * Declares an event popup that differs from its base in the header, the texts and a gems counter;
 * the base class supplies the rest.
 */
#pragma once

#include "engine/Ui/Plate.h"
#include "game/PopUps/LiveOps/BaseEventPopup.h"

/// The popup of the event during which kisses are free.
class FreeBlowKissLiveOpsPopup : public BaseEventPopup {
    COMPONENT(FreeBlowKissLiveOpsPopup, BaseEventPopup, _headerBackground, _headerBackgroundDefault,
              _headerBackgroundUpcoming, _titleText, _descriptionText, _okButtonText)

public:
    std::string EventId() const override;
    void ShowAsUpcoming() override;

protected:
    void OnCreate() override;
    void ShowAsRunning() override;

private:
    Ref<Plate> _headerBackground;
    // ShowAsRunning applies this gradient and ShowAsUpcoming the other one.
    GradientRef _headerBackgroundDefault;
    GradientRef _headerBackgroundUpcoming;
    Ref<TextLocalizer> _titleText;
    Ref<TextLocalizer> _descriptionText;
    Ref<TextLocalizer> _okButtonText;
};
