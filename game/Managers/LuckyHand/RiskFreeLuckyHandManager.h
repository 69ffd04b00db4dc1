#pragma once

#include "engine/Core/Task.h"
#include "game/Managers/LuckyHand/IMetaGameManager.h"
#include "game/Managers/LuckyHand/RiskFreeLuckyHandConfig.h"

class Game;

/// Runs "Kind hand": every card wins, and the collected rewards are paid after the last round. An unfinished game can
/// be resumed while its event runs; the first start after the event ends it without a prize. A new level costs tokens,
/// and so may a restart. A card's result is saved when it is touched.
class RiskFreeLuckyHandManager : public IMetaGameManager {
public:
    static Task<> Build(::Game& game);
    RiskFreeLuckyHandManager(const RiskFreeLuckyHandConfig& config, Storage& storage);

    const RiskFreeLuckyHandConfig& Config() const { return _config; }

    int GetPlayAgainPrice() const override { return 0; }
    void ContinueGame() override;
    /// The game can be resumed later, unless nothing is collected yet: then it ends.
    void LeaveTable();

    bool IsGameWon() const { return IsLastLevel() && Round() == CurrentLevel().roundsCount; }
    /// Deals four new cards. The player wins the first one, whichever card is touched.
    const std::vector<RiskFreeLuckyHandReward>& GetRoundRewards();
    /// Ends the round and collects its reward.
    void TakePrize();

    /// Whether the next level must be paid first.
    bool IsLevelLocked() const;
    int GetContinueGamePrice() const;
    bool TryContinueGame();
    int GetResetGamePrice() const;
    /// The collected rewards are lost.
    bool TryRestartGame();

    void ShowLobby() const override;
    void ShowInfoPopup() const override;
    void ShowFinalScreen() const override;
    void CloseTable() const override;
    bool IsAnyScreenOpen() const override;

protected:
    void ForgetEarlierEvent(bool isEventRunning) override;

private:
    struct RiskFreeLuckyHandData;

    RiskFreeLuckyHandManager(const RiskFreeLuckyHandConfig& config, Storage& storage,
                             std::shared_ptr<RiskFreeLuckyHandData> data);
    const RiskFreeLuckyHandLevelConfig& LevelConfig() const;
    static RiskFreeLuckyHandReward Draw(const std::vector<RiskFreeLuckyHandReward>& table, bool includeMultiplier,
                                        bool includePlain = true);
    void AddPrize(const RiskFreeLuckyHandReward& prize);

    const RiskFreeLuckyHandConfig& _config;
    const std::shared_ptr<RiskFreeLuckyHandData> _data;
    std::vector<RiskFreeLuckyHandReward> _round;
};
