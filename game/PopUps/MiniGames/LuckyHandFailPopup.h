#pragma once

#include "game/Screens/PopupScreen.h"

class CurrenciesContainer;
class Label;

/// Opens after the empty card. The player pays for another card, or ends the game without the collected rewards.
class LuckyHandFailPopup : public PopupScreen {
    COMPONENT(LuckyHandFailPopup, PopupScreen, _exitButton, _continueButton, _text, _rewardContainer)

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    void Continue();
    static void AskToLeave();

    Ref<Button> _exitButton;
    Ref<Button> _continueButton;
    Ref<Label> _text;
    Ref<CurrenciesContainer> _rewardContainer;
};
