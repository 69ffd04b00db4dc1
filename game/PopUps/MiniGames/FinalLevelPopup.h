#pragma once

#include "game/Screens/PopupScreen.h"

class CurrenciesContainer;
class Label;
class LevelGate;

/// A level of "Kind hand" is done, and the next one costs tokens.
class FinalLevelPopup : public PopupScreen {
    COMPONENT(FinalLevelPopup, PopupScreen, _steps, _title, _gameRewardContainer, _gate)

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    Ref<Object> _steps;
    Ref<Label> _title;
    Ref<CurrenciesContainer> _gameRewardContainer;
    Ref<LevelGate> _gate;
};
