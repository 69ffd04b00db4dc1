#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "game/UIElements/LocalizedTimer.h"

#include <functional>

/// Makes the button beside it wait: it counts down, a bar fills, and then it can be pressed again.
///
///     _claim->SetTimeLeft(_ads->TimeLeft(), _ads->Cooldown(), [this] { Refresh(); });
///
/// The template is UIElements/ButtonWithCooldown. The time goes on while it is hidden.
class ButtonWithCooldown : public Component {
    COMPONENT(ButtonWithCooldown, Component, _text, _timer, _rect, _fillRect, _canvasGroup)

public:
    static constexpr const char* LogChannel = "ButtonWithCooldown";
    static constexpr float ActiveAlpha = 1;
    static constexpr float InactiveAlpha = 0.5f;

    ::Button& Button() const;
    /// `cooldownTime` is the whole wait, for the bar. The callback is called once.
    void SetTimeLeft(TimeSpan timeLeft, TimeSpan cooldownTime, std::function<void()> cooldownEndedCallback = {});
    /// Ready at once.
    void SetActive();
    /// There is nothing to wait for. It can look as if it was switched off, and still answer.
    void SetUnavailable(bool markAsInactive);

protected:
    void OnEnable() override;
    void OnSizeChanged() override { UpdateFill(_fill); }
    void OnDestroy() override { _onCooldownEnded = {}; }

private:
    void SetActive(bool isActive);
    void ShowTimer(bool isShown);
    void UpdateFill(float fill);
    void StartTimer();
    Routine TimerRoutine();

    /// What it says while it can be pressed. A `Selectable` there knows how it looks switched off.
    Ref<Object> _text;
    Ref<LocalizedTimer> _timer;
    Ref<Object> _rect;      ///< the bar that grows
    Ref<Object> _fillRect;  ///< as large as the full bar; what is around the bar, when nobody says otherwise
    Ref<CanvasGroup> _canvasGroup;

    float _fill = 1;
    TimeSpan _cooldownTime;
    std::function<TimeSpan()> _timeLeftHandler;
    std::function<void()> _onCooldownEnded;
    RoutineRef _timerRoutine;
};
