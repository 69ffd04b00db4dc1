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

/// The saved state of a card game. Dates are local.
struct MetaGameData {
    bool inProgress = false;
    int launchCount = 0;
    bool isInfoPopupShowed = false;
    Date eventExpirationDate;  ///< end of the event of the tokens and the game
    int currentRound = 0;
    int currentLevel = 1;
    std::vector<Reward> collectedRewards;  ///< boosters are in hours
    bool isRoundPayed = false;

    RECORD(MetaGameData, inProgress, launchCount, isInfoPopupShowed, eventExpirationDate, currentRound, currentLevel,
           collectedRewards, isRoundPayed)
};

/// The rules that both card games share: the event, its tokens, the levels, the collected rewards and the offers. A
/// price or a reward is always saved together with the step of the game that it belongs to.
class IMetaGameManager : public Referable, public IStoreItemsProvider {
public:
    /// The game that is played for this currency.
    static IMetaGameManager& Of(CurrencyType token);
    /// Called once the calendar of events is known.
    virtual void Init();

    // The event and its tokens ----------------------------------------------------------------------------------------
    std::string EventId() const { return _source + "_live_ops"; }
    bool IsEventEnabled() const { return _values.isEnabled; }
    bool isEventActual() const;
    /// The minimum date while the event doesn't run.
    Date GetEventEndDate() const;
    bool AreTokensLostAfterEvent() const { return _values.isTokensNeedToBeClearedAfterEvent; }

    virtual std::vector<std::string> GetOfferNames() const;
    /// Null for an offer that isn't available now.
    virtual const StoreData* GetStoreData(const std::string& name) const;
    virtual bool IsFreeOffer(const std::string& /*name*/) const { return false; }
    virtual bool IsStarterPackCollected() const { return true; }
    virtual void CollectFreePack() {}
    Event<> OnStarterPackCollected;
    std::vector<BankStoreItem> GetAllStoreItems() const override;

    // A game ----------------------------------------------------------------------------------------------------------
    int GetStartGamePrice() const { return _values.sessionStartPrice; }
    /// Pays for a new game and saves it, but opens no page. When there are too few tokens, their store opens.
    bool TryStartGame() { return TryStartGame(GetStartGamePrice()); }
    /// For a new game right after a won one.
    virtual int GetPlayAgainPrice() const { return GetStartGamePrice(); }
    bool TryPlayAgain() { return TryStartGame(GetPlayAgainPrice()); }
    /// Opens the page on which the game is played.
    virtual void ContinueGame() = 0;
    bool IsGameInProgress() const { return _saved.inProgress; }

    int Round() const { return _saved.currentRound; }
    int Level() const { return _saved.currentLevel; }
    std::vector<int> GetLevels() const;
    int GetTotalRoundsCount() const;
    /// The rounds played in all levels; 0 without a game.
    int GetProgress() const;
    const std::vector<Reward>& GetCollectedRewards() const { return _saved.collectedRewards; }
    std::vector<Reward> PossibleRewards() const;

    /// Grants the collected rewards, ends the game and returns what was granted; empty without a game.
    std::vector<Reward> CompleteSuccessGame(LuckyHandResult result);

    // Its pages -------------------------------------------------------------------------------------------------------
    virtual void ShowLobby() const = 0;
    virtual void ShowInfoPopup() const = 0;
    virtual void ShowFinalScreen() const = 0;
    virtual void CloseTable() const = 0;
    /// True only for the first call ever.
    bool TakeFirstVisit() { return !std::exchange(_saved.isInfoPopupShowed, true); }
    virtual bool IsAnyScreenOpen() const = 0;

protected:
    IMetaGameManager(std::string source, CurrencyType currency, const MetaGameConfig& values, Storage& storage,
                     MetaGameData& saved);

    Storage& GetStorage() const { return _storage; }
    /// Whether the event that was to end on this date is over, and wasn't prolonged.
    bool IsOver(Date eventEnd) const;
    /// Removes the tokens, and in one game the progress, that are left from an earlier event.
    virtual void ForgetEarlierEvent(bool isEventRunning);
    /// Removes what is left from an earlier event, and saves the end of the current one.
    void Review();

    /// A price of 0 succeeds without a spend.
    bool TryPay(int price);
    virtual void BeginGame();
    virtual void ResetProgress();
    void SendFinish(LuckyHandResult result, std::optional<int> price = {}) const;
    /// The rewards that a game pays at its end.
    virtual std::vector<Reward> FindPrizes(LuckyHandResult result) const;

    const MetaGameLevel& CurrentLevel() const { return *_levels[static_cast<std::size_t>(_saved.currentLevel - 1)]; }
    bool IsLastLevel() const { return _saved.currentLevel == static_cast<int>(_levels.size()); }
    /// Moves to the next level once all rounds of this one are played.
    void EnterNextLevelIfDue();
    void AddNewReward(Reward reward);

private:
    bool TryStartGame(int price);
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
