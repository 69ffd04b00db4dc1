#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/Screens/BaseScreen.h"

class Button;

/// After a card game that was won: another one, or enough for today.
class MetaGameFinalScreen : public BaseScreen {
    COMPONENT(MetaGameFinalScreen, BaseScreen, _token, _leaveButton, _playButton)

public:
    Reminders AllowedReminders() const override { return Reminders::None; }

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    void PlayAgain();

    CurrencyType _token = CurrencyType::LuckyToken;
    Ref<Button> _leaveButton;
    Ref<Button> _playButton;
};

class LuckyHandFinalScreen : public MetaGameFinalScreen {
    COMPONENT(LuckyHandFinalScreen, MetaGameFinalScreen)
};

class RiskFreeLuckyHandFinalScreen : public MetaGameFinalScreen {
    COMPONENT(RiskFreeLuckyHandFinalScreen, MetaGameFinalScreen)
};
