/*
 * Deals rounds of four cards, collects the prize of each and moves the player from level to level.
 * `GetRoundRewards` fills `_round`, and `TakePrize` books its first card, counts the round and
 * empties `_round` again. The progress lives in the stored data, while the dealt cards are only in
 * memory. A level after the first stays locked until `TryContinueGame` has paid for it. Changes
 * that belong together are made inside one `SaveTogether`.
 */
#include "game/Managers/LuckyHand/RiskFreeLuckyHandManager.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/RewardExtensions.h"
#include "game/Extensions/RandomExtensions.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/MiniGames/MetaGameInfoPopup.h"
#include "game/Screens/LuckyHand/MetaGameFinalScreen.h"
#include "game/Screens/LuckyHand/MetaGameLobbyScreen.h"
#include "game/Screens/LuckyHand/RiskFreeLuckyHandGameScreen.h"
#include "game/Storage/Storage.h"

struct RiskFreeLuckyHandManager::RiskFreeLuckyHandData : MetaGameData {
    int resetCount = 0;

    RECORD_OF(RiskFreeLuckyHandData, MetaGameData, resetCount)
    SAVE_ITEM("RiskFreeLuckyHandData")
};

Task<> RiskFreeLuckyHandManager::Build(::Game& game) {
    game.Build<RiskFreeLuckyHandManager>(
        *Game::GameBalance()->GetConfig<RiskFreeLuckyHandConfig>(RiskFreeLuckyHandConfig::Key), *Game::Storage());
    co_return;
}

RiskFreeLuckyHandManager::RiskFreeLuckyHandManager(const RiskFreeLuckyHandConfig& config, Storage& storage)
    : RiskFreeLuckyHandManager(config, storage, storage.GetOrNew<RiskFreeLuckyHandData>()) {}

// The base class is initialised before the members, so `*data` is read before the pointer is moved
// into `_data`.
RiskFreeLuckyHandManager::RiskFreeLuckyHandManager(const RiskFreeLuckyHandConfig& config, Storage& storage,
                                                   std::shared_ptr<RiskFreeLuckyHandData> data)
    : IMetaGameManager("risk_free_lucky_hand", CurrencyType::RiskFreeLuckyToken, config, storage, *data),
      _config(config),
      _data(std::move(data)) {
    // The studio may have shortened this level, or added another one after the last.
    EnterNextLevelIfDue();
}

void RiskFreeLuckyHandManager::ForgetEarlierEvent(bool isEventRunning) {
    // Tokens are kept while a game is unfinished, so they are burned one start later.
    IMetaGameManager::ForgetEarlierEvent(isEventRunning);
    if (!IsGameInProgress()) return;
    ResetProgress();
    _data->resetCount = 0;
}

const RiskFreeLuckyHandLevelConfig& RiskFreeLuckyHandManager::LevelConfig() const {
    // Levels count from 1: level 2 is `levels[1]`. The config's checks make number and position
    // agree.
    return _config.levels[static_cast<std::size_t>(Level() - 1)];
}

// A round -------------------------------------------------------------------------------------------------------------

RiskFreeLuckyHandReward RiskFreeLuckyHandManager::Draw(const std::vector<RiskFreeLuckyHandReward>& table,
                                                       bool includeMultiplier, bool includePlain) {
    const bool includeSwipes = !RewardExtensions::AreSwipesUnlimited();
    std::vector<RiskFreeLuckyHandReward> cards;
    float total = 0;
    for (const RiskFreeLuckyHandReward& card : table) {
        // With unlimited swipes a swipes card is left out, even if it is a multiplier. When only
        // multipliers may be drawn it stays, as there might be no other one.
        const bool isUseless = card.reward.currency == CurrencyType::Swipes && !includeSwipes && includePlain;
        if (isUseless || !(card.isMultiplier ? includeMultiplier : includePlain)) continue;
        cards.push_back(card);
        total += std::max(card.probability, 0.f);
    }
    // The last card must be a multiplier; all of them are equally likely.
    if (!includePlain) return GetRandomElement(cards);
    // Weights needn't add up to 1. With weights 1 and 3 a fraction of 0.5 gives 2: that is above
    // the first weight, the remaining 1 is within the second, so the second card is drawn.
    float left = Dice::Fraction() * total;
    for (const RiskFreeLuckyHandReward& card : cards) {
        if (card.probability <= 0) continue;
        if (left <= card.probability) return card;
        left -= card.probability;
    }
    // Reached when no card has a positive weight, or when rounding leaves a small rest. The
    // config's demand for a plain card keeps the list from being empty here.
    return cards.front();
}

// Each call replaces the dealt cards, and `TakePrize` empties the returned vector, so a caller
// that needs the cards afterwards must copy them.
const std::vector<RiskFreeLuckyHandReward>& RiskFreeLuckyHandManager::GetRoundRewards() {
    constexpr std::size_t cardsCount = 4;
    const RiskFreeLuckyHandLevelConfig& level = LevelConfig();
    // `Round()` counts the finished rounds, so a `multiplierAllowedRound` of 3 admits multipliers
    // once two rounds are done.
    const bool areMultipliersAllowed = Round() + 1 >= level.multiplierAllowedRound &&
                                       std::ranges::any_of(level.rewards, &RiskFreeLuckyHandReward::isMultiplier);
    // A round that allows multipliers gets exactly one: after it is drawn the others are shut out,
    // and if three cards came without it, the fourth is forced to be one. Since the first card is
    // the prize, the weights still decide how often a multiplier is won.
    bool needsMultiplier = areMultipliersAllowed;
    _round.clear();
    while (_round.size() < cardsCount) {
        const bool isLast = _round.size() + 1 == cardsCount;
        _round.push_back(Draw(level.rewards, needsMultiplier, !(isLast && needsMultiplier)));
        needsMultiplier &= !_round.back().isMultiplier;
    }
    return _round;
}

void RiskFreeLuckyHandManager::TakePrize() {
    // An empty `_round` means that nothing was dealt or the prize was already taken, so a second
    // touch wins nothing.
    if (!IsGameInProgress() || _round.empty()) return;
    GetStorage().SaveTogether([&] {
        ++_data->currentRound;
        // The payment is used up with the level's first round. Were it kept, the next level would
        // start unlocked.
        _data->isRoundPayed = false;
        AddPrize(_round.front());
        EnterNextLevelIfDue();
    });
    _round.clear();
}

void RiskFreeLuckyHandManager::AddPrize(const RiskFreeLuckyHandReward& prize) {
    // With nothing collected there is nothing to multiply, so the card pays its own reward, if it
    // has one.
    if (prize.multiplier < 2 || GetCollectedRewards().empty()) {
        if (prize.reward.amount > 0) AddNewReward(prize.reward.ConvertIfNeeded());
        return;
    }
    // Multiplied in 64 bits and then clamped, so a large amount can't overflow: 50 with a factor
    // of 3 becomes 150.
    for (Reward& reward : _data->collectedRewards)
        reward.amount = Amounts::Clamp(std::int64_t{reward.amount} * prize.multiplier);
}

// Between two levels --------------------------------------------------------------------------------------------------

bool RiskFreeLuckyHandManager::IsLevelLocked() const {
    // Locked only before the first round of a later level. A paid level stays open until that
    // round is taken, even if the player leaves in between.
    return IsGameInProgress() && Level() > 1 && Round() == 0 && !_data->isRoundPayed;
}

int RiskFreeLuckyHandManager::GetContinueGamePrice() const {
    return LevelConfig().levelStartPrice;
}

bool RiskFreeLuckyHandManager::TryContinueGame() {
    // An open level costs nothing, so calling this twice doesn't charge twice.
    if (!IsLevelLocked()) return true;
    GetStorage().SaveTogether([&] { _data->isRoundPayed = TryPay(GetContinueGamePrice()); });
    return _data->isRoundPayed;
}

int RiskFreeLuckyHandManager::GetResetGamePrice() const {
    // With a limit of 2, the counts 0 and 1 are free and the third restart costs `paidResetPrice`.
    return _data->resetCount < _config.freeResetLimit ? 0 : _config.paidResetPrice;
}

bool RiskFreeLuckyHandManager::TryRestartGame() {
    // Read before the counter grows, so that the price paid and the price reported are the same.
    const int price = GetResetGamePrice();
    bool isPaid = false;
    GetStorage().SaveTogether([&] {
        isPaid = TryPay(price);
        if (!isPaid) return;
        // Sent before `BeginGame`, while the lost game is still the current one.
        SendFinish(LuckyHandResult::Reset, price);
        BeginGame();
        ++_data->resetCount;
    });
    return isPaid;
}

// Its pages -----------------------------------------------------------------------------------------------------------

void RiskFreeLuckyHandManager::ContinueGame() {
    Game::ScreenManager()->CreateScreen<RiskFreeLuckyHandGameScreen>();
}

void RiskFreeLuckyHandManager::LeaveTable() {
    // Sent ahead of the reset, which would otherwise come before the report of the game being
    // left.
    SendFinish(LuckyHandResult::Left);
    if (GetCollectedRewards().empty()) ResetProgress();
    ShowLobby();
    CloseTable();
}

void RiskFreeLuckyHandManager::ShowLobby() const {
    Game::ScreenManager()->CreateScreen<RiskFreeLuckyHandLobbyScreen>();
}

void RiskFreeLuckyHandManager::ShowInfoPopup() const {
    Game::ScreenManager()->CreateScreen<RiskFreeLuckyHandInfoPopup>();
}

void RiskFreeLuckyHandManager::ShowFinalScreen() const {
    Game::ScreenManager()->CreateScreen<RiskFreeLuckyHandFinalScreen>();
}

void RiskFreeLuckyHandManager::CloseTable() const {
    Game::ScreenManager()->CloseScreenIfExists<RiskFreeLuckyHandGameScreen>();
}

bool RiskFreeLuckyHandManager::IsAnyScreenOpen() const {
    // The info popup isn't counted as a page of the game.
    const ScreenManager& screens = *Game::ScreenManager();
    return screens.HasScreen<RiskFreeLuckyHandLobbyScreen>() || screens.HasScreen<RiskFreeLuckyHandGameScreen>() ||
           screens.HasScreen<RiskFreeLuckyHandFinalScreen>();
}
