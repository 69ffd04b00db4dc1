#pragma once

#include "game/Screens/PopupScreen.h"

class CurrenciesContainer;
class Label;
class LevelGate;

/// Opens after a level of "Kind hand" and asks the price of the next one.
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
