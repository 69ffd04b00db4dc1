/*
 * Starts an endless pulse of the rings on enable, from scale 0.95 to 1.03, and kills it on
 * disable.
 */
#include "game/Cutscene/Transitions/CallScreen.h"

REGISTER_COMPONENT(CallScreen)

void CallScreen::OnEnable() {
    _rings->Place().SetScale(0.95f);
    _breath = Tweens::Scale(*_rings, 1.03f, 1.2)->SetEase(Ease::Curve::InOutSine)->SetLoops(-1, true);
}

void CallScreen::OnDisable() {
    if (_breath) _breath->Kill();
}
