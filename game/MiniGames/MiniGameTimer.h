#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/ProgressBar.h"

/// The seconds of a round, as a number and a bar. It stands still until it is launched, and turns red near its end.
class MiniGameTimer : public Component {
    COMPONENT(MiniGameTimer, Component, _progressBar, _progressAnimation, _timeText, _inked, _restInk, _ink, _hurryInk)

public:
    static constexpr const char* LogChannel = "MiniGameTimer";

    /// Its listeners serve one launch.
    Event<> OnExpired;

    void Setup(float seconds);
    void Launch();
    void Stop();
    bool IsLaunched() const { return _countdown != nullptr; }

private:
    void Show(float seconds);
    void Expire();

    static constexpr float HurrySeconds = 10;

    Ref<ProgressBar> _progressBar;
    Ref<Object> _progressAnimation;  ///< only seen while the time runs
    Ref<Label> _timeText;
    std::vector<Ref<Graphic>> _inked;  ///< what changes its colour with the number
    Color _restInk;
    Color _ink;
    Color _hurryInk;

    float _seconds = 0;
    int _shownSeconds = -1;
    TweenRef _countdown;
};
