#pragma once

#include "engine/Core/Task.h"
#include "game/Managers/LuckyHand/IMetaGameManager.h"
#include "game/Managers/LuckyHand/LuckyHandConfig.h"
#include "game/Managers/StartGameQueue/IStartGameProcess.h"

class Game;

/// One card on the table.
struct LuckyHandRoundSaveData {
    bool isOpen = false;
    bool isPaid = false;  ///< its reward was added to the collected ones
    Reward reward;        ///< an amount of 0 for the empty card

    bool IsFail() const { return reward.amount == 0; }

    RECORD(LuckyHandRoundSaveData, isOpen, isPaid, reward)
};

/// Runs "Lucky hand": four cards a round, one of which may be empty. After the empty card the player pays to go on, or
/// loses the collected rewards. A card's result is saved when it is touched; `LuckyHandGameScreen` only shows it.
class LuckyHandManager : public IMetaGameManager, public IStartGameProcess {
public:
    static constexpr const char* FreeStarterPack = "FreeStarterPack";

    static Task<> Build(::Game& game);
    LuckyHandManager(const LuckyHandConfig& config, Storage& storage);
    void Init() override;

    std::vector<std::string> GetOfferNames() const override;
    const StoreData* GetStoreData(const std::string& name) const override;
    bool IsFreeOffer(const std::string& name) const override { return name == FreeStarterPack; }
    bool IsStarterPackCollected() const override;
    void CollectFreePack() override;

    void ContinueGame() override;
    /// The cards of the current round; empty before the first one.
    const std::vector<LuckyHandRoundSaveData>& GetSavedRound() const;
    /// A card with a reward is open: a new round follows, or the end.
    bool IsRoundWon() const;
    bool IsGameWon() const;
    /// The empty card is open, and its price hasn't been paid.
    bool IsFailureOpen() const;
    /// Another card of this round was paid for.
    bool IsRoundPayed() const;
    /// Deals the next round.
    void GetRoundRewards();
    void OpenCard(std::size_t index);

    int GetFailurePrice() const;
    /// Pays for another card of the same round.
    bool TryPayFailure();
    /// Ends a lost game; the collected rewards are lost.
    void ExitGameAndResetProgress();

    int LootBoxesCount() const { return _config.lootBoxesCount; }
    std::vector<Reward> GetAllBoxRewards() const;
    /// The rewards in the boxes of a won game.
    const std::vector<Reward>& GetWonBoxes() const;

    void ShowLobby() const override;
    void ShowInfoPopup() const override;
    void ShowFinalScreen() const override;
    void CloseTable() const override;
    bool IsAnyScreenOpen() const override;

    // An unfinished game is resumed before the greetings.
    std::string Id() const override { return EventId(); }
    bool IsNeedToAwait() const override { return IsGameInProgress(); }
    void StartProcess() override;

protected:
    void ResetProgress() override;
    std::vector<Reward> FindPrizes(LuckyHandResult result) const override;

private:
    struct LuckyHandData;

    LuckyHandManager(const LuckyHandConfig& config, Storage& storage, std::shared_ptr<LuckyHandData> data);
    const LuckyHandLevelConfig& LevelConfig() const;
    void FillBoxes();
    Task<> CompleteWhenLeft();

    const LuckyHandConfig& _config;
    const std::shared_ptr<LuckyHandData> _data;
};
