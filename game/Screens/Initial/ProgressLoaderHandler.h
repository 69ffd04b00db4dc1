#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/ProgressBar.h"
#include "game/GameState.h"

/// A bar that moves on with every state of the start, and slows down before those that are still to come.
class ProgressLoaderHandler : public Component {
    COMPONENT(ProgressLoaderHandler, Component, _loadingBar, _loadingText)

public:
    /// The bar has reached its end.
    Event<> OnCompleted;

    float CurrentProgress() const { return _currentProgress; }
    float TargetProgress() const { return _targetProgress; }

    /// The states still to come, each an equal step. Without any there is nothing to wait for.
    void Init(std::vector<GameState> checkpointNames);
    /// Which of them it is doesn't matter, only how many there have been.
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
    float _currentLoadingDelta = 0;  ///< a second
    bool _isInitialized = false;
};
