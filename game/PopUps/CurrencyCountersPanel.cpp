/*
 * Slides the panel in and out and fades its counters, while the screen below remains usable. Once
 * started, it listens to the screen stack and to touches, and closes itself on either. A touch
 * beside the panel closes it with CloseScreen, another screen on top with CloseImmediately. The
 * show tween measures the height of the slide, and the hide tween uses it again.
 */
#include "game/PopUps/CurrencyCountersPanel.h"

#include "engine/Ui/Button.h"
#include "engine/Ui/Layout.h"
#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/PopupShade.h"
#include "game/UI/UILayers.h"

REGISTER_COMPONENT(CurrencyCountersPanel)

void CurrencyCountersPanel::OnStart() {
    Super::OnStart();
    // The panel may already be leaving after the base's start. Then it must not ask for the
    // counters or listen to anything.
    if (HasLeft()) return;
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::Inherit);
    Game::ScreenManager()->OnScreensStackChanged.Add(this, &CurrencyCountersPanel::CloseIfCovered);
    Pointers::Main().OnDown.Add(this, &CurrencyCountersPanel::CloseIfBeside);
    // A screen that opened before the subscription raised no event here, so the stack is checked
    // once by hand.
    CloseIfCovered();
}

TweenRef CurrencyCountersPanel::StartShowTween() {
    GetObject().SetParent(Game::UILayers()->SlidingPanels());
    Place().SetScale(1);
    // The shade would otherwise catch the touches meant for the screen below.
    FindBelow<PopupShade>()->SetCatchesTouches(false);
    // The height is read in the next line, and it is right just after the layout has been rebuilt.
    Layout::RebuildNow(GetObject());
    _slideHeight = _animationContainer->Place().Size().Y;
    _animationContainer->Place().SetPosition({0, _slideHeight});
    _countersParent->SetAlpha(0);
    // The counters appear late and end together with the slide. With 0.05 s and a point of 0.4,
    // they start at 0.02 s and fade for 0.03 s.
    return Tweens::MakeSequence()
        ->Insert(0, Tweens::MoveY(*_animationContainer, 0, _animationTime)->SetEase(Ease::Out))
        ->Insert(0, Tweens::Turn(*_closeButtonArrow, -180, _animationTime, true))
        ->Insert(_countersActivationPoint * _animationTime, FadeCounters(1));
}

TweenRef CurrencyCountersPanel::StartHideTween() {
    // The screen below has stayed awake, so the screen manager doesn't do this.
    if (const BaseScreen* below = Game::ScreenManager()->GetScreenByIndexFromTop(1))
        Button::HoldAfterReturn(below->GetObject());
    // Here the counters fade from the start, so they are gone before the panel has left.
    return Tweens::MakeSequence()
        ->Insert(0, Tweens::MoveY(*_animationContainer, _slideHeight, _animationTime)->SetEase(Ease::In))
        ->Insert(0, Tweens::Turn(*_closeButtonArrow, 0, _animationTime))
        ->Insert(0, FadeCounters(0));
}

TweenRef CurrencyCountersPanel::FadeCounters(float to) {
    return Tweens::To<float>([this] { return _countersParent->GetAlpha(); },
                             [this](float alpha) { _countersParent->SetAlpha(alpha); }, to,
                             (1 - _countersActivationPoint) * _animationTime);
}

void CurrencyCountersPanel::CloseIfCovered() {
    if (Game::ScreenManager()->GetTopScreen() != this) CloseImmediately();
}

// Further fingers are ignored. A touch inside the sliding container doesn't close the panel.
void CurrencyCountersPanel::CloseIfBeside(const PointerEvent& press) {
    if (press.IsPrimary && !_animationContainer->Place().WorldBox().Contains(press.Position)) CloseScreen();
}
