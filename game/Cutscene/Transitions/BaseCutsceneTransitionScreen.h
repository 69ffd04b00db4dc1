#pragma once

#include "engine/Core/Task.h"
#include "engine/Motion/Tween.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Label.h"

class CharacterInfo;
class LoadableIcon;
class TextLocalizer;
class UITransitionCircle;

/// A curtain before or after a date, with her face on it. A circle closes, and the content fades in; it leaves the
/// other way round. It is a part of the date's screen, and no screen of the stack.
class BaseCutsceneTransitionScreen : public Component {
    COMPONENT(BaseCutsceneTransitionScreen, Component, _canvasGroup, _uiTransitionCircle, _characterNameText,
              _descriptionText, _characterIcon)

public:
    using Action = std::function<void()>;

    /// Nothing of it can be seen.
    bool IsHidden() const { return !GetObject().IsActive(); }
    /// Ends when it is wholly there, with false; at once with true when it wasn't hidden. Without a key, the
    /// description stays what it is.
    Task<bool> Show(CharacterInfo& characterInfo, std::string_view descriptionKey, Action onShowed = {});
    /// Nothing happens, nor is anybody called, when it is hidden already.
    void Hide(Action onHidden);
    void HideImmediately();

private:
    Ref<CanvasGroup> _canvasGroup;
    Ref<UITransitionCircle> _uiTransitionCircle;
    Ref<Label> _characterNameText;
    Ref<TextLocalizer> _descriptionText;
    Ref<LoadableIcon> _characterIcon;
};
