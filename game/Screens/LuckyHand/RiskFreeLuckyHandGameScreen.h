#pragma once

#include "game/Managers/LuckyHand/RiskFreeLuckyHandConfig.h"
#include "game/Screens/LuckyHand/BaseLuckyHandGameScreen.h"

class LevelGate;

/// The page on which "Kind hand" is played. Between two levels it is locked until the next one is paid, or the game
/// restarts.
class RiskFreeLuckyHandGameScreen : public BaseLuckyHandGameScreen {
    COMPONENT(RiskFreeLuckyHandGameScreen, BaseLuckyHandGameScreen, _closeButton, _gameLockedGroup, _gate)

public:
    /// Replaces the page by a new one, for a game that was restarted.
    static void Reopen();

protected:
    void OnCreate() override;

    IMetaGameManager& Manager() const override;
    void GoOn() override;
    bool TakeCard(std::size_t index) override;
    void UpdateButtons() override;

private:
    void SetLocked(bool isLocked);

    Ref<Button> _closeButton;
    Ref<Object> _gameLockedGroup;
    Ref<LevelGate> _gate;
    std::vector<RiskFreeLuckyHandReward> _roundRewards;
};
