#pragma once

#include "game/Screens/PopupScreen.h"

class CurrenciesContainer;
class Label;

/// Nothing was under the card: another one for tokens, or the game ends without what lies on the table.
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
