/*
 * Declares one final page for both card games; the derived classes add no behaviour, only a
 * component type of their own for each game.
 */
#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/Screens/BaseScreen.h"

class Button;

/// Offers another game after a won card game.
class MetaGameFinalScreen : public BaseScreen {
    COMPONENT(MetaGameFinalScreen, BaseScreen, _token, _leaveButton, _playButton)

public:
    Reminders AllowedReminders() const override { return Reminders::None; }

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    void PlayAgain();

    // Selects the manager through IMetaGameManager::Of. The derived classes don't set it in code.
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
