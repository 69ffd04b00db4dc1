#pragma once

#include "engine/Core/Date.h"
#include "engine/Ui/Label.h"
#include "game/Helpers/General.h"

#include <functional>

DESCRIBE_ENUM(TimerMode, Short, Canonical)

/// Counts down in the player's language, once a second while it can be seen.
///
///     <Label style="Chip" LocalizedTimer.mode="Canonical"/>
///     _timer->Launch([this] { return _offer->TimeLeft(); }, [this] { CloseScreen(); });
class LocalizedTimer : public Component {
    COMPONENT(LocalizedTimer, Component, _text, _minCounters, _maxCounters, _mode)

public:
    using TimeSource = std::function<TimeSpan()>;

    /// `onCompletedCb` is called once, when no time is left. Launching again forgets the old functions.
    void Launch(TimeSource getTimeSpan, std::function<void()> onCompletedCb = {},
                std::function<void(TimeSpan)> onTimerUpdate = {});
    void Stop();
    bool IsLaunched() const { return _isLaunched; }
    /// Shows a time at once, also without being launched.
    void SetTimer(TimeSpan time);
    /// Zero before it was launched.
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

    Ref<Label> _text;  ///< the label beside it, when nobody says otherwise
    int _minCounters = 2;
    int _maxCounters = 2;
    TimerMode _mode = TimerMode::Short;

    TimeSource _getTimeSpan;
    std::function<void()> _onCompletedCb;
    std::function<void(TimeSpan)> _onTimerUpdate;
    bool _isLaunched = false;
};
