#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Caption.h"
#include "engine/Ui/Ring.h"
#include "game/UIElements/LocalizedTimer.h"

class BlowKissOffer;

/// The control in a chat's bottom menu between two sessions: it shows the time left and the price of a kiss.
class BlowKissPopover : public Component {
    COMPONENT(BlowKissPopover, Component, _face, _clockFillSlider, _localizedTimer, _charInactiveText, _actionText,
              _freeButton, _liveOpsButton, _liveOpsPrice, _ticketsButton, _gemsButton, _watchAdButton, _portraitButton)

public:
    void Init(BlowKissOffer& offer);
    void RefreshUI();

protected:
    void OnCreate() override;
    void OnUpdate() override;

private:
    void ShowTexts(bool hasVideo);
    void GoToBlowKissScreen();

    Ref<Image> _face;
    Ref<Ring> _clockFillSlider;
    Ref<LocalizedTimer> _localizedTimer;
    Ref<Label> _charInactiveText;
    Ref<Label> _actionText;
    Ref<Button> _freeButton;
    Ref<Button> _liveOpsButton;
    Ref<Caption> _liveOpsPrice;  ///< the price without the event
    Ref<Button> _ticketsButton;
    Ref<Button> _gemsButton;
    Ref<Button> _watchAdButton;
    Ref<Button> _portraitButton;

    Ref<BlowKissOffer> _offer;
};
