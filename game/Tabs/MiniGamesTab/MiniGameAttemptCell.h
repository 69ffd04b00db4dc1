#pragma once

#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Label.h"
#include "game/MiniGames/GeneralMiniGamesData.h"

/// Shows the number or the result of one of the day's levels.
class MiniGameAttemptCell : public Component {
    COMPONENT(MiniGameAttemptCell, Component, _indexText, _defaultFrame, _failedGraphic, _completedGraphic,
              _canvasGroup)

public:
    void Setup(int index, LevelState levelState, bool isAvailableToPlay);

private:
    Ref<Label> _indexText;
    Ref<Object> _defaultFrame;
    Ref<Object> _failedGraphic;
    Ref<Object> _completedGraphic;
    Ref<CanvasGroup> _canvasGroup;
};
