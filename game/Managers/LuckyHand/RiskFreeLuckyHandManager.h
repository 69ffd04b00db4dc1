#pragma once

#include "engine/Core/Task.h"
#include "game/Managers/LuckyHand/IMetaGameManager.h"
#include "game/Managers/LuckyHand/RiskFreeLuckyHandConfig.h"

class Game;

/// "Kind hand": every card wins, and the last one pays all of them. An unfinished game waits as long as the event runs;
/// the first start after it ends the game without a prize. A new level costs tokens, and so may starting over. What a
/// card holds is decided and saved when it is touched.
class RiskFreeLuckyHandManager : public IMetaGameManager {
public:
    static Task<> Build(::Game& game);
    RiskFreeLuckyHandManager(const RiskFreeLuckyHandConfig& config, Storage& storage);

    const RiskFreeLuckyHandConfig& Config() const { return _config; }

    int GetPlayAgainPrice() const override { return 0; }
    bool TryPlayAgain() override;
    void ContinueGame() override;
    /// The game waits, unless nothing has been won yet.
    void LeaveTable();

    bool IsGameWon() const { return IsLastLevel() && Round() == CurrentLevel().roundsCount; }
    /// Four new cards. The first one is the prize, whichever the player touches.
    const std::vector<RiskFreeLuckyHandReward>& GetRoundRewards();
    /// Ends the round.
    void TakePrize();

    /// At the border of a level that hasn't been paid yet.
    bool IsLevelLocked() const;
    int GetContinueGamePrice() const;
    bool TryContinueGame();
    int GetResetGamePrice() const;
    /// What lies on the table is given up.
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
