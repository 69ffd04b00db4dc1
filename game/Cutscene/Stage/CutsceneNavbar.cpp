/*
 * Fades the bar in and out, and remembers whether it was forced to show. The showing flag changes
 * at once, while the alpha follows over the fade.
 */
#include "game/Cutscene/Stage/CutsceneNavbar.h"

#include "engine/Ui/Fade.h"
#include "game/Currencies/CountersManager.h"
#include "game/Game.h"

REGISTER_COMPONENT(CutsceneNavbar)

void CutsceneNavbar::OnCreate() {
    // A date that begins with a priced answer calls `Show` before the bar becomes active.
    _canvasGroup->SetAlpha(_isShowing ? 1.f : 0.f);
    _canvasGroup->SetCatchesTouches(_isShowing);
    _backButton->OnClick.Add(this, [this] { OnBackPressed(); });
}

void CutsceneNavbar::Show(bool isForce) {
    if (_isShowing) return;
    Game::CountersManager()->UpdateDisplayValue(CurrencyType::Gems);
    FadeTo(true, 0);
    _isForcedShowing = isForce;
}

void CutsceneNavbar::Hide(bool isForce, double delay) {
    if (!_isShowing) return;
    FadeTo(false, delay);
    if (isForce) _isForcedShowing = false;
}

void CutsceneNavbar::OnPointerClick(PointerEvent&) {
    // A tap on the bar's area forces it, so it stays while the player taps through the story,
    // until it is tapped again.
    _isShowing ? Hide(true) : Show(true);
}

void CutsceneNavbar::FadeTo(bool isShowing, double delay) {
    _isShowing = isShowing;
    _canvasGroup->SetCatchesTouches(isShowing);
    // Also drops a fade out that is still waiting for its delay, so a new Show isn't undone by it.
    Tweens::KillOf(*_canvasGroup);
    Fade(*_canvasGroup, isShowing ? 1.f : 0.f, _fadeDuration)->SetDelay(delay);
}
