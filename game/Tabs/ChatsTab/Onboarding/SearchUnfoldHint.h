#pragma once

#include "engine/Motion/ClipPlayer.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Pointer.h"

class ChatSearchFolder;

/// A finger pulls the list down, the search field comes, and goes again. A tap cuts it short.
class SearchUnfoldHint : public Component, public ClickListener {
    COMPONENT(SearchUnfoldHint, Component, _canvasGroup, _animation, _unfoldDurationSeconds, _fadeDurationSeconds,
              _targetShowCount, _animationSpeedModifier, _cooldownBeforeUnfoldSeconds, _cooldownAfterUnfoldSeconds)

public:
    /// It is gone by then.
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
