/*
 * Carries a card game from its paid start to its payout, and ties its tokens and progress to a
 * live event. The derived game owns the saved data; this class keeps a reference to it and changes
 * the level, the round and the collected rewards there. A game runs from TryStartGame through
 * AddNewReward and EnterNextLevelIfDue to CompleteSuccessGame, which pays and resets. Review
 * compares the saved end date with the calendar and clears what an earlier event has left; Init
 * subscribes to purchases and makes the first such check.
 */
#include "game/Managers/LuckyHand/IMetaGameManager.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Currencies/RewardExtensions.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/LuckyHand/LuckyHandManager.h"
#include "game/Managers/LuckyHand/RiskFreeLuckyHandManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Storage/Storage.h"

// The levels are pointers into the configuration, so it must outlive the manager and keep its list
// unchanged.
IMetaGameManager::IMetaGameManager(std::string source, CurrencyType currency, const MetaGameConfig& values,
                                   Storage& storage, MetaGameData& saved)
    : _source(std::move(source)),
      _currency(currency),
      _values(values),
      _levels(values.Levels()),
      _storage(storage),
      _saved(saved) {
    FitIntoLevels();
}

/// The studio may have removed the level of an unfinished game.
void IMetaGameManager::FitIntoLevels() {
    // The level goes first, because CurrentLevel() uses it as an index. With three levels left, a
    // saved level 5 becomes 3, and the round is then cut to the rounds of level 3. At least one
    // level is needed.
    _saved.currentLevel = std::clamp(_saved.currentLevel, 1, static_cast<int>(_levels.size()));
    _saved.currentRound = std::clamp(_saved.currentRound, 0, CurrentLevel().roundsCount);
}

IMetaGameManager& IMetaGameManager::Of(CurrencyType token) {
    if (token == CurrencyType::LuckyToken) return *Game::LuckyHandManager();
    return *Game::RiskFreeLuckyHandManager();
}

// The event and its tokens --------------------------------------------------------------------------------------------

void IMetaGameManager::Init() {
    // Tokens that are bought after an event, in an open lobby or by a late payment, belong to the next event.
    Game::BankController()->OnPurchaseSuccessReceived.Add(this, [this](const PurchaseData& purchase) {
        // Outside an event this saves the empty date, which IsOver doesn't count as over, so
        // Review keeps the tokens until it can give them the next event's end.
        if (RewardExtensions::HasReward(purchase.Rewards, _currency)) _saved.eventExpirationDate = GetEventEndDate();
    });
    Game::UnlimitedSwipesManager()->onUnlimitedSwipesPurchased.Add(
        this, [this] { RewardExtensions::ProcessConversion(_saved.collectedRewards); });
    Review();
}

bool IMetaGameManager::isEventActual() const {
    return Game::EventManager()->IsEventActualNow(EventId());
}

Date IMetaGameManager::GetEventEndDate() const {
    return isEventActual() ? Game::EventManager()->GetEndDate(EventId()) : Date();
}

bool IMetaGameManager::IsOver(Date eventEnd) const {
    const Date now = Game::TimeManager()->Now();
    if (eventEnd == Date() || eventEnd >= now) return false;
    // A prolonged event has started before its former end. Without a schedule this isn't known: treat it as running.
    const EventManager& calendar = *Game::EventManager();
    const Date end = calendar.GetEndDate(EventId());
    // Say the saved end is day 10 and today is day 12. An event from day 5 to 15 is the prolonged
    // one, so the answer is no; one from day 11 to 20 is new, so the answer is yes.
    return end != Date() && (end < now || calendar.GetStartDate(EventId()) >= eventEnd);
}

/// Tokens and games last as long as their event, also when the game was closed at its end.
void IMetaGameManager::Review() {
    // Ask for the date first: this call can raise the event's start or end, which calls `Review` again.
    const Date end = GetEventEndDate();
    const bool isRunning = end != Date();
    // Nothing is taken away while a page is open. If a new event already runs then, the last line
    // of this method gives the leftovers its date.
    if (IsOver(_saved.eventExpirationDate) && !IsAnyScreenOpen()) {
        ForgetEarlierEvent(isRunning);
        // Tokens that are paid late belong to the next event.
        const bool isAnythingLeft = _saved.inProgress || Game::CurrenciesManager()->GetAmount(_currency) > 0;
        // Tokens or a game that remain keep the old date, so a later Review can still remove them.
        if (!isAnythingLeft) _saved.eventExpirationDate = {};
    }
    // Has to come last: with the new end saved, IsOver could no longer recognise the earlier
    // event.
    if (isRunning) _saved.eventExpirationDate = end;
}

void IMetaGameManager::ForgetEarlierEvent(bool isEventRunning) {
    // Between events an unfinished game protects the tokens, so the player can still pay with them
    // in it; the start of the next event ends that.
    if (AreTokensLostAfterEvent() && (isEventRunning || !_saved.inProgress)) BurnTokens();
}

void IMetaGameManager::BurnTokens() {
    const int amount = Game::CurrenciesManager()->GetAmount(_currency);
    if (amount < 1) return;
    if (!Game::CurrenciesManager()->TrySpend(_currency, amount, _source, GetSpendParameters(amount), false)) return;
    Game::AnalyticsController()->SendEvent("lucky_token_burned", "price", amount);
}

// Offers --------------------------------------------------------------------------------------------------------------

std::vector<std::string> IMetaGameManager::GetOfferNames() const {
    std::vector<std::string> names;
    for (const StoreData& offer : _values.offers)
        if (RewardExtensions::HasAnyReward(offer.ActualRewards())) names.push_back(offer.Sku);
    return names;
}

const StoreData* IMetaGameManager::GetStoreData(const std::string& name) const {
    const auto found = std::ranges::find(_values.offers, name, &StoreData::Sku);
    return found == _values.offers.end() ? nullptr : &*found;
}

std::vector<BankStoreItem> IMetaGameManager::GetAllStoreItems() const {
    std::vector<BankStoreItem> items;
    for (const StoreData& offer : _values.offers)
        items.push_back({offer.Sku, ProductType::Consumable, offer.ActualRewards()});
    return items;
}

// A game --------------------------------------------------------------------------------------------------------------

AnalyticsController::Parameters IMetaGameManager::GetSpendParameters(int tokensCount) const {
    return {{"round", _saved.currentRound}, {"level", _saved.currentLevel}, {"price", tokensCount}};
}

bool IMetaGameManager::TryPay(int price) {
    if (price > 0 && !Game::CurrenciesManager()->TrySpend(_currency, price, _source, GetSpendParameters(price)))
        return false;
    // What is played after an event, in an open lobby, belongs to the next event, unless the tokens are lost anyway.
    const Date end = GetEventEndDate();
    // Without an event, tokens that will be lost keep their former date, so Review can still burn
    // them, while tokens that are kept get the empty date.
    if (end != Date() || !AreTokensLostAfterEvent()) _saved.eventExpirationDate = end;
    return true;
}

bool IMetaGameManager::TryStartGame(int price) {
    // A second press must not reset the game that has just started.
    if (_saved.inProgress) return true;
    bool isPaid = false;
    _storage.SaveTogether([&] {
        isPaid = TryPay(price);
        if (isPaid) BeginGame();
    });
    return isPaid;
}

void IMetaGameManager::BeginGame() {
    // Must come first, because it also clears inProgress. The launch count isn't touched by it.
    ResetProgress();
    _saved.inProgress = true;
    ++_saved.launchCount;
    Game::AnalyticsController()->SendEvent(_source + "_session_start");
}

void IMetaGameManager::ResetProgress() {
    _saved.inProgress = false;
    _saved.currentRound = 0;
    _saved.currentLevel = 1;
    _saved.collectedRewards.clear();
    _saved.isRoundPayed = false;
}

std::vector<int> IMetaGameManager::GetLevels() const {
    std::vector<int> rounds;
    for (const MetaGameLevel* level : _levels)
        rounds.push_back(level->roundsCount);
    return rounds;
}

int IMetaGameManager::GetTotalRoundsCount() const {
    int sum = 0;
    for (const int rounds : GetLevels())
        sum += rounds;
    return sum;
}

int IMetaGameManager::GetProgress() const {
    if (!_saved.inProgress) return 0;
    int sum = _saved.currentRound;
    // In round 2 of level 2, with levels of 3, 4 and 5 rounds, the sum is 2 + 3 = 5. The
    // levelNumber has to match the position in the list, which CurrentLevel() uses instead.
    for (const MetaGameLevel* level : _levels)
        if (level->levelNumber < _saved.currentLevel) sum += level->roundsCount;
    return sum;
}

void IMetaGameManager::EnterNextLevelIfDue() {
    // The last level keeps its full round count, by which a derived game can tell that all rounds
    // were dealt.
    if (_saved.currentRound < CurrentLevel().roundsCount || IsLastLevel()) return;
    ++_saved.currentLevel;
    _saved.currentRound = 0;
}

std::vector<Reward> IMetaGameManager::PossibleRewards() const {
    std::vector<Reward> rewards = _values.availableRewards;
    return RewardExtensions::RemoveSwipesIfNeed(rewards);
}

void IMetaGameManager::AddNewReward(Reward reward) {
    auto& pot = _saved.collectedRewards;
    // The pot has one entry per currency: 50 gems and then 30 become a single entry of 80.
    const auto same = std::ranges::find(pot, reward.currency, &Reward::currency);
    if (same == pot.end()) return pot.push_back(reward);
    same->amount = Amounts::Clamp(std::int64_t{same->amount} + reward.amount);
}

std::vector<Reward> IMetaGameManager::FindPrizes(LuckyHandResult /*result*/) const {
    return _saved.collectedRewards;
}

std::vector<Reward> IMetaGameManager::CompleteSuccessGame(LuckyHandResult result) {
    // A second call finds no game and so pays nothing.
    if (!_saved.inProgress) return {};
    // Copied out now, because ResetProgress clears the pot before the rewards are added.
    std::vector<Reward> prizes = FindPrizes(result);
    for (Reward& prize : prizes)
        prize = prize.ConvertIfNeeded();
    _storage.SaveTogether([&] {
        // Reports the round and the level, so it has to precede the reset.
        SendFinish(result);
        ResetProgress();
        Game::CurrenciesManager()->AddRewards(prizes, _source, BoosterUnits::Hours);
    });
    return prizes;
}

void IMetaGameManager::SendFinish(LuckyHandResult result, std::optional<int> price) const {
    AnalyticsController::Parameters parameters{{"round", _saved.currentRound},
                                               {"level", _saved.currentLevel},
                                               {"lucky_hand_result", std::string(NameOf(result))}};
    if (price) parameters.emplace_back("price", *price);
    Game::AnalyticsController()->SendEvent(_source + "_session_finish", parameters);
}
