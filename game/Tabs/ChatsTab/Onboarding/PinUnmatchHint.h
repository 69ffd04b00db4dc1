#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Pointer.h"

class OpenChatButton;
class SortingLayer;
class TextLocalizer;

/// The hint for pinning and unmatching: darkens all chats except one, and moves that row to both sides. A tap shows the
/// next step. The hint counts as seen only at its end.
class PinUnmatchHint : public Component, public ClickListener {
    COMPONENT(PinUnmatchHint, Component, _hintText, _tooltip, _canvasGroup, _unmatchHintKey, _pinHintKey,
              _startTimeoutSeconds, _dragTimeSeconds, _stepTimeSeconds, _fadeDurationSeconds, _order)

public:
    static constexpr const char* LogChannel = "PinUnmatchHint";

    /// Raised when the hint has been removed.
    Event<> OnFinish;

    void Init(OpenChatButton& openChatButton);
    /// Returns the row to normal use.
    void Release();

    void OnPointerClick(PointerEvent&) override { _isStepSkipped = true; }

protected:
    void OnLateUpdate() override;
    void OnDestroy() override { Release(); }

private:
    Routine Play();
    Routine PlayStep(std::string key, TweenRef slide);

    Ref<TextLocalizer> _hintText;
    Ref<Object> _tooltip;  ///< hangs below the row
    Ref<CanvasGroup> _canvasGroup;
    std::string _unmatchHintKey;
    std::string _pinHintKey;
    double _startTimeoutSeconds = 1;
    double _dragTimeSeconds = 1;
    double _stepTimeSeconds = 2;
    double _fadeDurationSeconds = 0.4;
    int _order = 100;

    Ref<OpenChatButton> _openChatButton;
    Ref<SortingLayer> _openChatButtonCanvas;
    bool _isStepSkipped = false;
};
