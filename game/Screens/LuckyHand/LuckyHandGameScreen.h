#pragma once

#include "game/Screens/LuckyHand/BaseLuckyHandGameScreen.h"

class LuckyHandManager;

/// Where "Lucky hand" is played, from the first card to the last, or to the one that holds nothing.
class LuckyHandGameScreen : public BaseLuckyHandGameScreen {
    COMPONENT(LuckyHandGameScreen, BaseLuckyHandGameScreen, _claimAndLeaveButton, _bonusInfoButton)

protected:
    void OnCreate() override;
    void OnStart() override;

    IMetaGameManager& Manager() const override;
    void GoOn() override;
    bool TakeCard(std::size_t index) override;
    void UpdateButtons() override;

private:
    void LayOut();
    void ClaimAndLeave();

    Ref<Button> _claimAndLeaveButton;
    Ref<Button> _bonusInfoButton;
};
