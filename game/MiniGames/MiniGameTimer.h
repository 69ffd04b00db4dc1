#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/ProgressBar.h"

/// Counts down the seconds of a level, as a number and a bar, once it is launched. Turns red near its end.
class MiniGameTimer : public Component {
    COMPONENT(MiniGameTimer, Component, _progressBar, _progressAnimation, _timeText, _inked, _restInk, _ink, _hurryInk)

public:
    static constexpr const char* LogChannel = "MiniGameTimer";

    /// Its listeners are removed when the countdown ends.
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
    Ref<Object> _progressAnimation;  ///< shown while the countdown runs
    Ref<Label> _timeText;
    std::vector<Ref<Graphic>> _inked;  ///< these change their colour near the end
    Color _restInk;
    Color _ink;
    Color _hurryInk;

    float _seconds = 0;
    int _shownSeconds = -1;
    TweenRef _countdown;
};
