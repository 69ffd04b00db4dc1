/*
 * Covers the screen in two steps and uncovers it in reverse. Show closes the circle in 1 second
 * and then fades the contents in for 0.5, so its task completes after about 1.5 seconds. Hide
 * fades the contents out before the circle opens.
 */
#include "game/Cutscene/Transitions/BaseCutsceneTransitionScreen.h"

#include "engine/Ui/Fade.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/UIElements/Animations/UITransitionCircle.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"
#include "game/UIElements/TextLocalizer.h"

REGISTER_COMPONENT(BaseCutsceneTransitionScreen)

static constexpr double WipeSeconds = 1;
static constexpr double FadeSeconds = 0.5;

Task<bool> BaseCutsceneTransitionScreen::Show(CharacterInfo& characterInfo, std::string_view descriptionKey,
                                              Action onShowed) {
    Completion<bool> shown;
    // A screen that isn't hidden answers true at once, without calling onShowed; a full appearance
    // answers false.
    if (!IsHidden()) {
        shown.Complete(true);
        return shown.GetTask();
    }
    GetObject().SetActive(true);
    _characterIcon->SetupIcon(characterInfo);
    _characterNameText->SetText(characterInfo.CharNameShort);
    // An empty key keeps the current description.
    if (!descriptionKey.empty()) _descriptionText->Localize(descriptionKey, {{"name", characterInfo.CharNameShort}});
    _uiTransitionCircle->FadeIn(WipeSeconds, [self = Ref(this), shown, onShowed] {
        if (!self) return;
        Fade(*self->_canvasGroup, 1, FadeSeconds)->OnComplete([shown, onShowed]() mutable {
            // Runs before the task completes, so whoever awaits it finds the callback's work done.
            if (onShowed) onShowed();
            shown.Complete(false);
        });
    });
    return shown.GetTask();
}

void BaseCutsceneTransitionScreen::Hide(Action onHidden) {
    if (IsHidden()) return;
    Fade(*_canvasGroup, 0, FadeSeconds)->OnComplete([this, onHidden] {
        // Where the screen isn't active in the scene, the circle opens without a wipe.
        _uiTransitionCircle->FadeOut(GetObject().IsActiveInScene() ? WipeSeconds : 0, [self = Ref(this), onHidden] {
            if (!self) return;
            // Switched off before the callback, which therefore finds the screen inactive.
            self->GetObject().SetActive(false);
            if (onHidden) onHidden();
        });
    });
}

void BaseCutsceneTransitionScreen::HideImmediately() {
    _uiTransitionCircle->FadeOut(0);
    // Stops a fade from Show or Hide before the alpha is set, so it can't change it afterwards.
    Tweens::KillOf(*_canvasGroup);
    _canvasGroup->SetAlpha(0);
    GetObject().SetActive(false);
}
