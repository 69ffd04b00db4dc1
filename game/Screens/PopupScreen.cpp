/*
 * Runs a popup from its opening animation to its destruction. Appear puts it in the popup layer
 * and scales it up, CloseScreen scales it down, and both CloseScreen and CloseImmediately finish
 * in End. _hideInvoked lets the closing animation start once, _isEnding lets End run once, and
 * _tween holds the scale animation in progress.
 */
#include "game/Screens/PopupScreen.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/PopupShade.h"
#include "game/UI/UILayers.h"

#include <fmt/format.h>

REGISTER_COMPONENT(PopupScreen)

namespace {

/// Ends `ClosedAsync` for a popup that is destroyed without being closed.
class CloseWatch : public Component {
    COMPONENT(CloseWatch, Component)

public:
    Completion<bool> Source;

protected:
    void OnDestroy() override { Source.Complete(false); }
};
REGISTER_COMPONENT(CloseWatch)

}  // namespace

Task<bool> PopupScreen::ClosedAsync() {
    // Repeated calls share one watch and one source.
    GetObject().GetOrAdd<CloseWatch>().Source = _onCloseSource;
    return _onCloseSource.GetTask();
}

void PopupScreen::OnEnable() {
    Super::OnEnable();
    if (_baseCloseButton) _baseCloseButton->OnClick.Add(this, &PopupScreen::CloseScreen);
}

void PopupScreen::OnDisable() {
    // Undoes the subscription of OnEnable, so that turning the popup off and on leaves one
    // listener.
    if (_baseCloseButton) _baseCloseButton->OnClick.Remove(this, &PopupScreen::CloseScreen);
    Super::OnDisable();
}

void PopupScreen::OnStart() {
    if (!_hideInvoked) return Super::OnStart();
    // It was closed before it was shown, so it doesn't appear. The end waits until the `OnStart` of the derived class
    // has used its parts.
    SendOpenEvent();
    if (_tween) _tween->Kill();
    Place().SetScale(0);
    CallAfter(0, [this] { End(true); });
}

void PopupScreen::Appear() {
    GetObject().SetParent(Game::UILayers()->Popups());
    Place().SetScale(0);
    AddRaycastBlocker();
    ShowWindowSmoothly();
}

void PopupScreen::SendOpenEvent() {
    AnalyticsController::Parameters parameters{{"name", std::string(GetClass().Name)}};
    if (!_subType.empty()) parameters.emplace_back("sub_type", _subType);
    Game::AnalyticsController()->SendEvent("create_popup", parameters);
}

void PopupScreen::AddRaycastBlocker() {
    Object& blocker = Object::Create("TouchHandlerBase", &GetObject());
    // First among the siblings, so the shade is drawn behind the popup's content and doesn't cover
    // its buttons.
    blocker.SetSiblingIndex(0);
    blocker.Add<PopupShade>();
}

TweenRef PopupScreen::StartShowTween() {
    return Tweens::Scale(GetObject(), 1, ShowPopupDuration)->SetEase({Ease::Curve::OutBack, 2});
}

TweenRef PopupScreen::StartHideTween() {
    return Tweens::Scale(GetObject(), 0, HidePopupDuration)->SetEase(Ease::Curve::InQuart);
}

void PopupScreen::FadeDim(float to) {
    Tweens::To<float>([this] { return _dimming; }, [this](float dimming) { _dimming = dimming; }, to, HidePopupDuration)
        ->BindTo(*this);
}

void PopupScreen::ShowWindowSmoothly() {
    if (!_isNeedDisableAppearSound) OnSound("PopupAppear");
    FadeDim(1);
    Animate(&PopupScreen::StartShowTween, [this] { OnScreenShowed(); });
}

void PopupScreen::CloseScreen() {
    HideWindowSmoothly();
}

void PopupScreen::HideWindowSmoothly() {
    if (!_isNeedDisableCloseSound) OnSound("PopupClose");
    // A second call ends here, so the running closing animation isn't restarted and End isn't
    // scheduled again.
    if (std::exchange(_hideInvoked, true)) return;
    Group().SetInteractable(false);
    FadeDim(0);
    Animate(&PopupScreen::StartHideTween, [this] { End(true); });
}

/// Opens and closes the popup also when its own animation fails.
void PopupScreen::Animate(TweenRef (PopupScreen::*start)(), std::function<void()> onEnd) {
    // The opening and closing tweens change the same scale, so the old one has to stop first.
    if (_tween) _tween->Kill();
    try {
        _tween = (this->*start)()->BindTo(GetObject())->OnComplete(onEnd);
    } catch (...) {
        ReportEscaped(fmt::format("the animation of {} failed", GetClass().Name));
        // The popup may still be at scale 0 from Appear, so without this a failed opening would
        // leave it invisible.
        Place().SetScale(1);
        onEnd();
    }
}

void PopupScreen::CloseImmediately() {
    End(false);
}

void PopupScreen::End(bool isHidden) {
    // A repeated call, such as one from a listener to the popup's own end, stops here.
    if (std::exchange(_isEnding, true) || HasLeft()) return;
    Game::ScreenManager()->CloseScreen(*this);
    _onCloseSource.Complete(true);
    // OnHide is left out for CloseImmediately, which passes false; OnPopupClose comes in both
    // cases.
    if (isHidden) OnHide();
    OnPopupClose();
    GetObject().Destroy();
}

void PopupScreen::Discard() {
    // The listeners may belong to the popup, so it is destroyed after them.
    if (!_isEnding) GetObject().Destroy();
}
