/*
 * Runs the page after a date, whose back button acts once. Show stores the callbacks only when the
 * base class reports the page as shown; until then GoBack finds no action and returns. GoBack
 * takes the callbacks out, starts the hiding and then calls the button's action.
 */
#include "game/Cutscene/Transitions/ExitCutsceneScreen.h"

#include "game/UIElements/CharacterProgress/ProgressControl.h"

REGISTER_COMPONENT(ExitCutsceneScreen)

void ExitCutsceneScreen::OnCreate() {
    _backButton->OnClick.Add(this, &ExitCutsceneScreen::GoBack);
}

void ExitCutsceneScreen::SetWayBack(std::string_view text, SpriteRef icon) {
    _backButton->SetText(text);
    _backButton->SetIcon(std::move(icon));
}

void ExitCutsceneScreen::Show(CharacterInfo& characterInfo, std::string_view descriptionKey, Action onShowed,
                              Action onBackButtonPressed, Action onHidden) {
    // Blocks touches instead of disabling the button, which would grey it out.
    auto& group = _backButton->GetObject().GetOrAdd<CanvasGroup>();
    if (IsHidden()) group.SetCatchesTouches(false);
    Super::Show(characterInfo, descriptionKey, [=, this, &group] {
        _onBackButtonPressed = onBackButtonPressed;
        _onHidden = onHidden;
        group.SetCatchesTouches(true);
        onShowed();
    }).Forget();
}

void ExitCutsceneScreen::ShowEarnedPoints(int points) {
    if (points > 0) _closeness->Foretell(static_cast<float>(points));
}

void ExitCutsceneScreen::GoBack() {
    // Emptying the member before anything else makes a second press return at once, even while the
    // page is still hiding.
    const Action onPressed = std::exchange(_onBackButtonPressed, nullptr);
    if (!onPressed) return;
    Hide(std::exchange(_onHidden, nullptr));
    onPressed();
}
