#pragma once

#include "engine/Core/Task.h"
#include "engine/Motion/Tween.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Label.h"

class CharacterInfo;
class LoadableIcon;
class TextLocalizer;
class UITransitionCircle;

/// A transition before or after a date, with the character's face. A circle closes and the content fades in; hiding
/// does the reverse. It is a part of the date's screen, not a screen of the stack.
class BaseCutsceneTransitionScreen : public Component {
    COMPONENT(BaseCutsceneTransitionScreen, Component, _canvasGroup, _uiTransitionCircle, _characterNameText,
              _descriptionText, _characterIcon)

public:
    using Action = std::function<void()>;

    /// True when nothing of it is visible.
    bool IsHidden() const { return !GetObject().IsActive(); }
    /// The task ends with false when the transition is complete, or at once with true when it was shown already.
    /// Without a key, the description stays.
    Task<bool> Show(CharacterInfo& characterInfo, std::string_view descriptionKey, Action onShowed = {});
    /// Does nothing when it is hidden already, and doesn't call back.
    void Hide(Action onHidden);
    void HideImmediately();

private:
    Ref<CanvasGroup> _canvasGroup;
    Ref<UITransitionCircle> _uiTransitionCircle;
    Ref<Label> _characterNameText;
    Ref<TextLocalizer> _descriptionText;
    Ref<LoadableIcon> _characterIcon;
};
