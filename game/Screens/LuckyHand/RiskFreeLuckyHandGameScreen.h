#pragma once

#include "game/Managers/LuckyHand/RiskFreeLuckyHandConfig.h"
#include "game/Screens/LuckyHand/BaseLuckyHandGameScreen.h"

class LevelGate;

/// Where "Kind hand" is played. At the border of a level the table dims until it is paid, or the game starts over.
class RiskFreeLuckyHandGameScreen : public BaseLuckyHandGameScreen {
    COMPONENT(RiskFreeLuckyHandGameScreen, BaseLuckyHandGameScreen, _closeButton, _gameLockedGroup, _gate)

public:
    /// From the first card again.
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
