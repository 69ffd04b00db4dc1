#pragma once

#include "engine/Scene/Object.h"

/// Makes a card smaller that is higher than the screen, for example because of many packs. Its close button would
/// otherwise be out of reach.
class FitsScreen : public Component {
    COMPONENT(FitsScreen, Component, _above)

protected:
    void OnSizeChanged() override { Fit(); }
    void OnLateUpdate() override { Fit(); }  // the screen may have changed, for example because the phone was folded

private:
    void Fit();

    float _above = 0;  ///< stays free above the card, too, for a counter that would cover its close button
};
