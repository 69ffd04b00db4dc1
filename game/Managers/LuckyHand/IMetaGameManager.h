#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/KVOD/Bank/IStoreItemsProvider.h"
#include "game/Managers/LuckyHand/MetaGameConfig.h"

#include <optional>

class Storage;

enum class LuckyHandResult { Won = 0, Lost = 1, Left = 2, Reset = 3 };
DESCRIBE_ENUM(LuckyHandResult, Won, Lost, Left, Reset)

/// What is saved of a card game. Dates are the player's own.
struct MetaGameData {
    bool inProgress = false;
    int launchCount = 0;
    bool isInfoPopupShowed = false;
    Date eventExpirationDate;  ///< the end of the event to which the tokens and the game belong
    int currentRound = 0;
    int currentLevel = 1;
    std::vector<Reward> collectedRewards;  ///< what lies on the table; boosters are hours
    bool isRoundPayed = false;

    RECORD(MetaGameData, inProgress, launchCount, isInfoPopupShowed, eventExpirationDate, currentRound, currentLevel,
           collectedRewards, isRoundPayed)
};

/// A card game that is played for tokens while its event runs. Here is what both games share: the event and its tokens,
/// the levels, the table, and what is sold. Whatever costs or pays something is saved together with what it changes.
class IMetaGameManager : public Referable, public IStoreItemsProvider {
public:
    /// The game that is played for such tokens.
    static IMetaGameManager& Of(CurrencyType token);
    /// From where the calendar is known.
    virtual void Init();

    // The event and its tokens ----------------------------------------------------------------------------------------
    std::string EventId() const { return _source + "_live_ops"; }
    bool IsEventEnabled() const { return _values.isEnabled; }
    bool isEventActual() const;
    /// The very first date while it doesn't run.
    Date GetEventEndDate() const;
    bool AreTokensLostAfterEvent() const { return _values.isTokensNeedToBeClearedAfterEvent; }

    virtual std::vector<std::string> GetOfferNames() const;
    /// Null for what isn't offered now.
    virtual const StoreData* GetStoreData(const std::string& name) const;
    virtual bool IsFreeOffer(const std::string& /*name*/) const { return false; }
    virtual bool IsStarterPackCollected() const { return true; }
    virtual void CollectFreePack() {}
    Event<> OnStarterPackCollected;
    std::vector<BankStoreItem> GetAllStoreItems() const override;

    // A game ----------------------------------------------------------------------------------------------------------
    int GetStartGamePrice() const { return _values.sessionStartPrice; }
    /// Pays, and the game has begun, without anybody seeing it yet. When there are too few tokens, their store opens.
    bool TryStartGame();
    /// The same right after a game that was won.
    virtual int GetPlayAgainPrice() const { return GetStartGamePrice(); }
    virtual bool TryPlayAgain() { return TryStartGame(); }
    /// Opens the table, where a game begins or goes on.
    virtual void ContinueGame() = 0;
    bool IsGameInProgress() const { return _saved.inProgress; }

    int Round() const { return _saved.currentRound; }
    int Level() const { return _saved.currentLevel; }
    std::vector<int> GetLevels() const;
    int GetTotalRoundsCount() const;
    /// Counted over all levels; 0 without a game.
    int GetProgress() const;
    const std::vector<Reward>& GetCollectedRewards() const { return _saved.collectedRewards; }
    std::vector<Reward> PossibleRewards() const;

    /// Pays what lies on the table and ends the game. Gives what was paid; nothing when there was no game.
    std::vector<Reward> CompleteSuccessGame(LuckyHandResult result);

    // Its pages -------------------------------------------------------------------------------------------------------
    virtual void ShowLobby() const = 0;
    virtual void ShowInfoPopup() const = 0;
    virtual void ShowFinalScreen() const = 0;
    virtual void CloseTable() const = 0;
    /// True once.
    bool TakeFirstVisit() { return !std::exchange(_saved.isInfoPopupShowed, true); }
    virtual bool IsAnyScreenOpen() const = 0;

protected:
    IMetaGameManager(std::string source, CurrencyType currency, const MetaGameConfig& values, Storage& storage,
                     MetaGameData& saved);

    Storage& GetStorage() const { return _storage; }
    /// The event to which that end belongs is over, and no longer goes on.
    bool IsOver(Date eventEnd) const;
    /// An earlier event has left something behind.
    virtual void ForgetEarlierEvent(bool isEventRunning);
    /// Forgets an earlier event, and remembers which one runs now.
    void Review();

    /// A price of 0 is paid without a spend.
    bool TryPay(int price);
    virtual void BeginGame();
    virtual void ResetProgress();
    void SendFinish(LuckyHandResult result, std::optional<int> price = {}) const;
    /// What a game pays in the end.
    virtual std::vector<Reward> FindPrizes(LuckyHandResult result) const;

    const MetaGameLevel& CurrentLevel() const { return *_levels[static_cast<std::size_t>(_saved.currentLevel - 1)]; }
    bool IsLastLevel() const { return _saved.currentLevel == static_cast<int>(_levels.size()); }
    /// Once all rounds of a level are done.
    void EnterNextLevelIfDue();
    void AddNewReward(Reward reward);

private:
    void BurnTokens();
    AnalyticsController::Parameters GetSpendParameters(int tokensCount) const;
    void FitIntoLevels();

    const std::string _source;
    const CurrencyType _currency;
    const MetaGameConfig& _values;
    const std::vector<const MetaGameLevel*> _levels;
    Storage& _storage;
    MetaGameData& _saved;
};
