#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Particles.h"
#include "game/Screens/BaseScreen.h"
#include "game/UIElements/Currency/CurrenciesContainer.h"

/// The screen with the welcome present for a new player. It closes when the first reward has reached its counter.
class WelcomeBonusScreen : public BaseScreen {
    COMPONENT(WelcomeBonusScreen, BaseScreen, _collectButton, _greetingHeader, _playerAvatarImage, _currenciesContainer,
              _confetti)

public:
    static constexpr const char* LogChannel = "WelcomeBonusScreen";

    /// True from the first opening until the process ends.
    static bool& WasShownInCurrentSession();
    /// Pays the present, deals the first cards and saves. Does nothing when the present was already paid.
    static void MarkAsCollected();

    void CollectReward();
    void CloseScreen() override;

protected:
    void OnStart() override;

private:
    Ref<Button> _collectButton;
    Ref<Label> _greetingHeader;
    Ref<Image> _playerAvatarImage;
    Ref<CurrenciesContainer> _currenciesContainer;
    Ref<Particles> _confetti;

    std::vector<Reward> _rewards;
};
