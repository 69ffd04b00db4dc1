#pragma once

#include "engine/Core/Task.h"
#include "game/Managers/LuckyHand/IMetaGameManager.h"
#include "game/Managers/LuckyHand/LuckyHandConfig.h"
#include "game/Managers/StartGameQueue/IStartGameProcess.h"

class Game;

/// One card on the table.
struct LuckyHandRoundSaveData {
    bool isOpen = false;
    bool isPaid = false;  ///< its reward has been added to what lies on the table
    Reward reward;        ///< nothing under the card that ends the game

    bool IsFail() const { return reward.amount == 0; }

    RECORD(LuckyHandRoundSaveData, isOpen, isPaid, reward)
};

/// "Lucky hand": four cards a round, and under one of them there may be nothing. Who finds it pays, or loses what lies
/// on the table. Everything is decided and saved when a card is touched; `LuckyHandGameScreen` only shows it.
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
    /// The cards on the table; none before the first round.
    const std::vector<LuckyHandRoundSaveData>& GetSavedRound() const;
    /// A reward was found: the next step is a new round, or the end.
    bool IsRoundWon() const;
    bool IsGameWon() const;
    /// The empty card is open, and another one hasn't been paid for yet.
    bool IsFailureOpen() const;
    /// Deals the next round.
    void GetRoundRewards();
    void OpenCard(std::size_t index);

    int GetFailurePrice() const;
    /// For another card of the same round.
    bool TryPayFailure();
    /// The game is lost, with all that lies on the table.
    void ExitGameAndResetProgress();

    int LootBoxesCount() const { return _config.lootBoxesCount; }
    std::vector<Reward> GetAllBoxRewards() const;
    /// What is in the boxes of a game that is won.
    const std::vector<Reward>& GetWonBoxes() const;

    void ShowLobby() const override;
    void ShowInfoPopup() const override;
    void ShowFinalScreen() const override;
    void CloseTable() const override;
    bool IsAnyScreenOpen() const override;

    // A game that waits comes before the greetings.
    std::string Id() const override { return EventId(); }
    bool IsNeedToAwait() const override { return IsGameInProgress(); }
    void StartProcess() override;

protected:
    void ResetProgress() override;
    std::vector<Reward> FindPrizes(LuckyHandResult result) const override;

private:
    struct LuckyHandData;

    LuckyHandManager(const LuckyHandConfig& config, Storage& storage, std::shared_ptr<LuckyHandData> data);
    const LuckyHandLevelConfig& LevelOfNextRound() const;
    void FillBoxes();
    Task<> CompleteWhenLeft();

    const LuckyHandConfig& _config;
    const std::shared_ptr<LuckyHandData> _data;
};
