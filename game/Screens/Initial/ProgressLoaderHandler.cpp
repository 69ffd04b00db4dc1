/*
 * Turns changes of the game state into a smoothly moving bar. Each listed state raises the target
 * by an equal step, and OnUpdate moves the shown value towards it by _currentLoadingDelta per
 * second. Close to a target that isn't the last, the speed shrinks with the distance. At the last
 * one the bar runs to the end, switches itself off and raises OnCompleted.
 */
#include "game/Screens/Initial/ProgressLoaderHandler.h"

#include "engine/Core/Alarm.h"
#include "engine/Core/Clock.h"
#include "game/Currencies/Amounts.h"

#include <cmath>

REGISTER_COMPONENT(ProgressLoaderHandler)

static constexpr float SlowZone = 0.1f;
static constexpr float Creeping = 0.005f;  // half a percent per second

// With four states, index 0 gives 0.25 and index 3 gives 1.
float ProgressLoaderHandler::ProgressAt(int checkpoint) const {
    return _checkpointNames.empty() ? 1
                                    : static_cast<float>(checkpoint + 1) / static_cast<float>(_checkpointNames.size());
}

void ProgressLoaderHandler::Init(std::vector<GameState> checkpointNames) {
    _checkpointNames = std::move(checkpointNames);
    _checkpointIndex = 0;
    _targetProgress = ProgressAt(0);
    _currentLoadingDelta = _targetProgress - _currentProgress;
    _isInitialized = true;
}

void ProgressLoaderHandler::OnCheckpointNameChanged(GameState state) {
    if (std::ranges::find(_checkpointNames, state) == _checkpointNames.end()) return;
    _checkpointIndex = std::min(_checkpointIndex + 1, static_cast<int>(_checkpointNames.size()) - 1);
    // An earlier step jumps to the target it hadn't reached yet. The last one runs from where the
    // bar stands: from 0.7 the speed becomes 0.3, so filling it takes about a second.
    if (!IsLast()) _currentProgress = _targetProgress;
    _targetProgress = ProgressAt(_checkpointIndex);
    _currentLoadingDelta = _targetProgress - _currentProgress;
}

void ProgressLoaderHandler::OnUpdate() {
    if (!_isInitialized) return;
    // At the slowest speed the frame loop may sleep, for example while a question is open.
    if (IsLast() || _currentLoadingDelta > Creeping) Alarm::StayAwake();
    const auto seconds = static_cast<float>(Clock::FrameSeconds());
    ShowProgress();
    if (_currentProgress < _targetProgress)
        _currentProgress = std::min(_currentProgress + _currentLoadingDelta * seconds, _targetProgress);

    const float rest = _targetProgress - _currentProgress;
    if (!IsLast()) {
        if (rest > SlowZone) return;
        // For a small rest the sine quotient is nearly 1, so part is about the frame time. A rest
        // of 0.1 and a frame of 0.02 s give a speed of about 0.098. The check for 0 avoids a
        // division by zero.
        const float part = rest > 0 ? std::clamp(std::sin(rest) / rest * seconds, 0.f, 1.f) : 0;
        _currentLoadingDelta = rest * (1 - part);
    } else if (rest <= 0) {
        ShowProgress();
        // Switched off before the event, because its listener may destroy this screen.
        SetEnabled(false);
        OnCompleted();
    }
}

void ProgressLoaderHandler::ShowProgress() {
    _loadingBar->SetValue(_currentProgress);
    // Halves are rounded to the even number.
    _loadingText->SetText(Amounts::WritePercent(std::lrint(_currentProgress * 100)));
}
