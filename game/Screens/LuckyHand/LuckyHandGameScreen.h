/*
 * Plays "Lucky hand" on the shared card page and adds an early exit with the collected prizes and
 * a button for the bonus boxes.
 */
#pragma once

#include "game/Screens/LuckyHand/BaseLuckyHandGameScreen.h"

class LuckyHandManager;

/// The page on which "Lucky hand" is played.
class LuckyHandGameScreen : public BaseLuckyHandGameScreen {
    COMPONENT(LuckyHandGameScreen, BaseLuckyHandGameScreen, _claimAndLeaveButton, _bonusInfoButton)

protected:
    void OnCreate() override;
    void OnStart() override;

    IMetaGameManager& Manager() const override;
    void GoOn() override;
    bool TakeCard(std::size_t index) override;
    void UpdateButtons() override;
    void Collect(const Image& prize) override;

private:
    // Works from the saved round, so it serves both a new round and a resumed one.
    void LayOut();
    void ClaimAndLeave();

    Ref<Button> _claimAndLeaveButton;
    Ref<Button> _bonusInfoButton;
};
