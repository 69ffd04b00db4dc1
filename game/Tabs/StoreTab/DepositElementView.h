#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "game/Purchases/DepositConfig.h"

/// One kind of deposit on the plate: available, running, ready, or blocked because too many others run.
class DepositElementView : public Component {
    COMPONENT(DepositElementView, Component, _image, _periodDaysText, _percentText, _stateText, _depositButton,
              _moreInfoButton, _getButton, _canvasGroup, _inactiveAlpha)

public:
    void Init(DepositType type);
    void Refresh();

private:
    Ref<Image> _image;
    Ref<Label> _periodDaysText;
    Ref<Label> _percentText;
    Ref<Label> _stateText;
    Ref<Button> _depositButton;
    Ref<Button> _moreInfoButton;  ///< opens the popup with the time left
    Ref<Button> _getButton;
    Ref<CanvasGroup> _canvasGroup;
    float _inactiveAlpha = 0.5f;
    DepositType _type = DepositType::None;
};
