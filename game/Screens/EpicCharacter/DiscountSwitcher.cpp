/*
 * Slides a knob and fades a glow between off and on, both driven by one value from 0 to 1.
 * _isActive changes when a slide starts, and the callback follows when it ends. Immediate changes
 * run no callback.
 */
#include "game/Screens/EpicCharacter/DiscountSwitcher.h"

#include "game/Managers/EpicCharacters/EpicCharactersManager.h"

REGISTER_COMPONENT(DiscountSwitcher)

void DiscountSwitcher::OnCreate() {
    _knobAtRest = _knob->Place().Position();
    _button->OnClick.Add(this, &DiscountSwitcher::Press);
    Show(0);
}

void DiscountSwitcher::Press() {
    if (_slide && _slide->IsPlaying()) return;
    if (!EpicCharactersManager::HasVipDiscount())
        return SetActive(!_isActive, true, [this](bool isActive) { OnSwitched(isActive); });
    // With VIP a tap can't turn the switch off; it only raises the event, without a slide.
    if (_isActive) OnSwitched(true);
}

void DiscountSwitcher::SetActive(bool value, bool withAnimation, std::function<void(bool)> onValueChanged) {
    if (value == _isActive) return;
    if (!withAnimation) return SetActiveImmediate(value);
    _isActive = value;
    if (_slide) _slide->Kill();
    // Starts from the glow's present alpha, so reversing halfway doesn't make it jump.
    _slide = Tweens::Value<float>(_glowImage->GetAlpha(), value ? 1.f : 0.f, _animationDuration,
                                  [this](float part) { Show(part); });
    _slide->SetEase(Ease::Out)->BindTo(*this);
    if (onValueChanged) _slide->OnComplete([value, onValueChanged] { onValueChanged(value); });
}

void DiscountSwitcher::SetActiveImmediate(bool value) {
    if (_slide) _slide->Kill();
    _isActive = value;
    Show(value ? 1 : 0);
}

void DiscountSwitcher::Show(float part) {
    _glowImage->SetAlpha(part);
    // With the default way of 56, a part of 0.5 puts the knob 28 from its resting place.
    _knob->Place().SetPosition(_knobAtRest + Vec2{part * _knobWay, 0});
}
