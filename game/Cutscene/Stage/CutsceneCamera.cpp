/*
 * Each zoom that starts flips the direction: first to 1.04 for the place and 1.02 for the person,
 * then back to 1 for both.
 */
#include "game/Cutscene/Stage/CutsceneCamera.h"

REGISTER_COMPONENT(CutsceneCamera)

void CutsceneCamera::Breathe() {
    constexpr float PlaceZoom = 1.04f, PersonZoom = 1.02f;
    constexpr double BreathSeconds = 5;
    if (_breath && !_breath->IsOver()) return;
    _isNear = !_isNear;
    _breath = Tweens::Scale(*_place, _isNear ? PlaceZoom : 1, BreathSeconds)->SetEase(Ease::Curve::InOutSine);
    Tweens::Scale(*_person, _isNear ? PersonZoom : 1, BreathSeconds)->SetEase(Ease::Curve::InOutSine);
}
