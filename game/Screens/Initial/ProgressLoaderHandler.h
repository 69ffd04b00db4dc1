#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/ProgressBar.h"
#include "game/GameState.h"

/// The progress bar of the start. It advances with each state, and slows down towards the next one.
class ProgressLoaderHandler : public Component {
    COMPONENT(ProgressLoaderHandler, Component, _loadingBar, _loadingText)

public:
    /// The bar is full.
    Event<> OnCompleted;

    float CurrentProgress() const { return _currentProgress; }
    float TargetProgress() const { return _targetProgress; }

    /// The states that are still to come, each one an equal step. An empty list fills the bar.
    void Init(std::vector<GameState> checkpointNames);
    /// Only the number of calls counts, not the state.
    void OnCheckpointNameChanged(GameState state);

protected:
    void OnEnable() override { ShowProgress(); }
    void OnUpdate() override;

private:
    float ProgressAt(int checkpoint) const;
    bool IsLast() const { return _checkpointIndex + 1 >= static_cast<int>(_checkpointNames.size()); }
    void ShowProgress();

    Ref<ProgressBar> _loadingBar;
    Ref<Label> _loadingText;

    std::vector<GameState> _checkpointNames;
    int _checkpointIndex = 0;
    float _currentProgress = 0;
    float _targetProgress = 0;
    float _currentLoadingDelta = 0;  ///< per second
    bool _isInitialized = false;
};
