#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "game/UIElements/LocalizedTimer.h"

#include <functional>

/// Disables a button for a time: a countdown runs and a bar fills, then the button can be pressed again.
///
///     _claim->SetTimeLeft(_ads->TimeLeft(), _ads->Cooldown(), [this] { Refresh(); });
///
/// The template is UIElements/ButtonWithCooldown. The time also passes while the button is disabled or hidden.
class ButtonWithCooldown : public Component {
    COMPONENT(ButtonWithCooldown, Component, _text, _timer, _rect, _fillRect, _canvasGroup)

public:
    static constexpr const char* LogChannel = "ButtonWithCooldown";
    static constexpr float ActiveAlpha = 1;
    static constexpr float InactiveAlpha = 0.5f;

    ::Button& Button() const;
    /// `cooldownTime` is the length of the whole cooldown, for the bar. The callback is called once.
    void SetTimeLeft(TimeSpan timeLeft, TimeSpan cooldownTime, std::function<void()> cooldownEndedCallback = {});
    /// Ends the cooldown at once.
    void SetActive();
    /// Shows the button without a countdown. With `markAsInactive` it looks disabled but still reacts to a press.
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

    /// The text of the button between cooldowns. A `Selectable` on it shows whether the button is disabled.
    Ref<Object> _text;
    Ref<LocalizedTimer> _timer;
    Ref<Object> _rect;      ///< the bar that fills
    Ref<Object> _fillRect;  ///< the size of the full bar; the parent of the bar, unless the template sets another one
    Ref<CanvasGroup> _canvasGroup;

    float _fill = 1;
    TimeSpan _cooldownTime;
    std::function<TimeSpan()> _timeLeftHandler;
    std::function<void()> _onCooldownEnded;
    RoutineRef _timerRoutine;
};
