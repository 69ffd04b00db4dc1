#pragma once

#include "engine/Core/Date.h"
#include "engine/Ui/Label.h"
#include "game/Helpers/General.h"

#include <functional>

DESCRIBE_ENUM(TimerMode, Short, Canonical)

/// A countdown in the player's language. It is refreshed once a second while it is enabled.
///
///     <Label style="Chip" LocalizedTimer.mode="Canonical"/>
///     _timer->Launch([this] { return _offer->TimeLeft(); }, [this] { CloseScreen(); });
class LocalizedTimer : public Component {
    COMPONENT(LocalizedTimer, Component, _text, _minCounters, _maxCounters, _mode)

public:
    using TimeSource = std::function<TimeSpan()>;

    /// `onCompletedCb` is called once, when no time is left. A new launch replaces both functions.
    void Launch(TimeSource getTimeSpan, std::function<void()> onCompletedCb = {},
                std::function<void(TimeSpan)> onTimerUpdate = {});
    void Stop();
    bool IsLaunched() const { return _isLaunched; }
    /// Shows a time without starting a countdown.
    void SetTimer(TimeSpan time);
    /// Zero before the first launch.
    TimeSpan TimeLeft() const { return _getTimeSpan ? _getTimeSpan() : TimeSpan{}; }

    ::Color Color() const { return Text().GetColor(); }
    void SetColor(::Color color) { Text().SetColor(color); }

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    Label& Text() const;
    void UpdateTimerPeriodically();
    void StartRoutine();
    Routine UpdateTimerRoutine();

    Ref<Label> _text;  ///< the label of the same object, unless the template sets another one
    int _minCounters = 2;
    int _maxCounters = 2;
    TimerMode _mode = TimerMode::Short;

    TimeSource _getTimeSpan;
    std::function<void()> _onCompletedCb;
    std::function<void(TimeSpan)> _onTimerUpdate;
    bool _isLaunched = false;
};
