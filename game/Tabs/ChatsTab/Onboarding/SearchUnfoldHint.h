#pragma once

#include "engine/Motion/ClipPlayer.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Pointer.h"

class ChatSearchFolder;

/// The hint for the search: a finger pulls the list down, and the search field unfolds and folds again. A tap ends the
/// hint.
class SearchUnfoldHint : public Component, public ClickListener {
    COMPONENT(SearchUnfoldHint, Component, _canvasGroup, _animation, _unfoldDurationSeconds, _fadeDurationSeconds,
              _targetShowCount, _animationSpeedModifier, _cooldownBeforeUnfoldSeconds, _cooldownAfterUnfoldSeconds)

public:
    /// Raised when the hint has been removed.
    Event<> OnFinish;

    /// Begins at once.
    void Init(ChatSearchFolder& searchFolder);

    void OnPointerClick(PointerEvent&) override { _skip = true; }

private:
    Routine Play();
    void IncShowCount() { ++_currentShowCount; }

    Ref<CanvasGroup> _canvasGroup;
    Ref<ClipPlayer> _animation;
    double _unfoldDurationSeconds = 0.5;
    double _fadeDurationSeconds = 0.4;
    int _targetShowCount = 1;
    float _animationSpeedModifier = 0.7f;
    double _cooldownBeforeUnfoldSeconds = 0.4;
    double _cooldownAfterUnfoldSeconds = 0.4;

    Ref<ChatSearchFolder> _searchFolder;
    bool _skip = false;
    int _currentShowCount = 0;
};
