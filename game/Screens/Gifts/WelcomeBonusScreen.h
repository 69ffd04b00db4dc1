#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Particles.h"
#include "game/Screens/BaseScreen.h"
#include "game/UIElements/Currency/CurrenciesContainer.h"

/// The present for a new player, once. It closes when the first of it has flown into its counter.
class WelcomeBonusScreen : public BaseScreen {
    COMPONENT(WelcomeBonusScreen, BaseScreen, _collectButton, _greetingHeader, _playerAvatarImage, _currenciesContainer,
              _confetti)

public:
    static constexpr const char* LogChannel = "WelcomeBonusScreen";

    /// True until the process ends, however long that is.
    static bool& WasShownInCurrentSession();
    /// Pays it, deals the first cards and saves; nothing when that has been done.
    static void MarkAsCollected();

    void CollectReward();
    void CloseScreen() override;

protected:
    void OnStart() override;

private:
    Routine CloseWhenOnTop();

    Ref<Button> _collectButton;
    Ref<Label> _greetingHeader;
    Ref<Image> _playerAvatarImage;
    Ref<CurrenciesContainer> _currenciesContainer;
    Ref<Particles> _confetti;

    std::vector<Reward> _rewards;
};
