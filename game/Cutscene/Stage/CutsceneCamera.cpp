#include "game/Cutscene/Stage/CutsceneCamera.h"

REGISTER_COMPONENT(CutsceneCamera)

void CutsceneCamera::Breathe() {
    if (_breath && !_breath->IsOver()) return;
    _isNear = !_isNear;
    _breath = Tweens::Scale(*_place, _isNear ? _placeZoom : 1, _breathSeconds)->SetEase(Ease::Curve::InOutSine);
    Tweens::Scale(*_person, _isNear ? _personZoom : 1, _breathSeconds)->SetEase(Ease::Curve::InOutSine);
}
