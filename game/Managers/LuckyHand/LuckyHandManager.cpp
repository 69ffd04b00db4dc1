/*
 * Plays a card game in which a round has four cards, one of which may be empty. GetRoundRewards
 * deals them and OpenCard either adds a reward to the pot or meets the empty card; after that,
 * TryPayFailure buys another try, or ExitGameAndResetProgress drops the game. Winning the last
 * round also fills the boxes, which FindPrizes adds to the payout of the base class. Both classes
 * work on one saved object, which holds the dealt cards too, so a restart can continue the same
 * round.
 */
#include "game/Managers/LuckyHand/LuckyHandManager.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Currencies/RewardExtensions.h"
#include "game/Extensions/RandomExtensions.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/PopUps/MiniGames/LuckyHandFailPopup.h"
#include "game/PopUps/MiniGames/MetaGameInfoPopup.h"
#include "game/PopUps/MiniGames/MetaGameLiveOpsPopup.h"
#include "game/Screens/LuckyHand/LuckyHandGameScreen.h"
#include "game/Screens/LuckyHand/MetaGameFinalScreen.h"
#include "game/Screens/LuckyHand/MetaGameLobbyScreen.h"
#include "game/Storage/Storage.h"
#include "game/Utils/TaskUtil.h"

static constexpr std::size_t CardsCount = 4;

struct LuckyHandManager::LuckyHandData : MetaGameData {
    bool isFreePackCollected = false;
    Date freePackExpirationDate;
    std::vector<LuckyHandRoundSaveData> savedRound;
    std::vector<Reward> wonBoxes;  ///< saved, so that a restart shows the same

    RECORD_OF(LuckyHandData, MetaGameData, isFreePackCollected, freePackExpirationDate, savedRound, wonBoxes)
    SAVE_ITEM("LuckyHandData")
};

Task<> LuckyHandManager::Build(::Game& game) {
    game.Build<LuckyHandManager>(*Game::GameBalance()->GetConfig<LuckyHandConfig>(LuckyHandConfig::Key),
                                 *Game::Storage());
    co_return;
}

// The data is fetched first and passed on, because the base is built before `_data` and already
// needs a reference to it.
LuckyHandManager::LuckyHandManager(const LuckyHandConfig& config, Storage& storage)
    : LuckyHandManager(config, storage, storage.GetOrNew<LuckyHandData>()) {}

LuckyHandManager::LuckyHandManager(const LuckyHandConfig& config, Storage& storage, std::shared_ptr<LuckyHandData> data)
    : IMetaGameManager("lucky_hand", CurrencyType::LuckyToken, config, storage, *data),
      _config(config),
      _data(std::move(data)) {}

void LuckyHandManager::Init() {
    const auto review = [this](const std::string& eventId) {
        if (eventId == EventId()) Review();
    };
    // Subscribed before the base Init, whose first Review may itself raise these events.
    Game::EventManager()->OnEventStarted.Add(this, review);
    Game::EventManager()->OnEventEnded.Add(this, review);
    IMetaGameManager::Init();
}

// The free pack -------------------------------------------------------------------------------------------------------

std::vector<std::string> LuckyHandManager::GetOfferNames() const {
    std::vector<std::string> names = IMetaGameManager::GetOfferNames();
    if (!IsStarterPackCollected()) names.insert(names.begin(), FreeStarterPack);
    return names;
}

const StoreData* LuckyHandManager::GetStoreData(const std::string& name) const {
    if (!IsFreeOffer(name)) return IMetaGameManager::GetStoreData(name);
    return IsStarterPackCollected() ? nullptr : &_config.freeOffer;
}

bool LuckyHandManager::IsStarterPackCollected() const {
    // A pack without rewards counts as collected, so it isn't offered.
    if (_config.freeOffer.ActualRewards().empty()) return true;
    // A pack taken in an event that ended on day 10 can be taken again once the next event has
    // begun, but not in the middle of a game. The pack has a date of its own, because Review
    // overwrites the one of the tokens.
    const bool isNewEvent = isEventActual() && IsOver(_data->freePackExpirationDate);
    return _data->isFreePackCollected && (IsGameInProgress() || !isNewEvent);
}

void LuckyHandManager::CollectFreePack() {
    if (IsStarterPackCollected()) return;
    const std::vector<Reward>& gifts = _config.freeOffer.ActualRewards();
    const Date end = GetEventEndDate();
    GetStorage().SaveTogether([&] {
        _data->isFreePackCollected = true;
        // Outside an event the present time is saved: IsOver is false for an empty date, so the
        // pack would not come back.
        _data->freePackExpirationDate = end == Date() ? Game::TimeManager()->Now() : end;
        Game::CurrenciesManager()->AddRewards(gifts, "free", BoosterUnits::Hours);
    });
    for (const Reward& gift : gifts)
        Game::CountersManager()->AnimateTrail(gift, {}, BoosterUnits::Hours);
    OnStarterPackCollected();
}

// A round -------------------------------------------------------------------------------------------------------------

const std::vector<LuckyHandRoundSaveData>& LuckyHandManager::GetSavedRound() const {
    return _data->savedRound;
}

bool LuckyHandManager::IsRoundWon() const {
    return std::ranges::any_of(_data->savedRound, &LuckyHandRoundSaveData::isPaid);
}

bool LuckyHandManager::IsGameWon() const {
    // The round is counted when it is dealt, so the number alone would call the last round won
    // before a card is opened.
    return IsLastLevel() && Round() == CurrentLevel().roundsCount && IsRoundWon();
}

bool LuckyHandManager::IsFailureOpen() const {
    const auto isOpenFail = [](const LuckyHandRoundSaveData& card) { return card.isOpen && card.IsFail(); };
    return !_data->isRoundPayed && std::ranges::any_of(_data->savedRound, isOpenFail);
}

bool LuckyHandManager::IsRoundPayed() const {
    return _data->isRoundPayed;
}

const LuckyHandLevelConfig& LuckyHandManager::LevelConfig() const {
    return _config.levels[static_cast<std::size_t>(Level() - 1)];
}

void LuckyHandManager::GetRoundRewards() {
    // Goes before LevelConfig(), so that after a finished level the rules of the next one apply.
    EnterNextLevelIfDue();
    const LuckyHandLevelConfig& level = LevelConfig();
    ++_data->currentRound;
    _data->isRoundPayed = false;
    _data->savedRound.clear();
    const std::vector<Reward> possible = PossibleRewards();
    // With firstUnsafeRound 3, rounds 1 and 2 have four rewards; from round 3 there are three, and
    // a default card as the empty one.
    if (_data->currentRound >= level.firstUnsafeRound) _data->savedRound.emplace_back();
    while (_data->savedRound.size() < CardsCount) {
        // Each card is drawn independently, so a round can show the same reward twice.
        Reward reward = GetRandomElement(possible);
        // A reward of 50 becomes 150 on level 3. The product is taken in 64 bits, because it could
        // overflow an int before Clamp sees it.
        reward.amount = Amounts::Clamp(std::int64_t{reward.amount} * level.levelNumber);
        _data->savedRound.push_back({false, false, reward});
    }
    // The empty card was put in first, so without shuffling its place would be known.
    Shuffle(_data->savedRound);
}

/// The reward is saved before the card has turned, so a restart neither changes it nor adds it again.
void LuckyHandManager::OpenCard(std::size_t index) {
    // One reward ends the round, and an open empty card blocks the others until it is paid for.
    if (!IsGameInProgress() || IsRoundWon() || IsFailureOpen() || index >= _data->savedRound.size()) return;
    LuckyHandRoundSaveData& card = _data->savedRound[index];
    if (card.isOpen) return;
    GetStorage().SaveTogether([&] {
        card.isOpen = true;
        // After the last round of a level, another card already costs the price of the next level.
        if (card.IsFail()) return EnterNextLevelIfDue();
        // Set before IsGameWon() is asked, which looks for a paid card.
        card.isPaid = true;
        AddNewReward(card.reward);
        if (IsGameWon()) FillBoxes();
    });
}

int LuckyHandManager::GetFailurePrice() const {
    return LevelConfig().failurePrice;
}

bool LuckyHandManager::TryPayFailure() {
    // Nothing to pay is a success, so a second press doesn't cost tokens again.
    if (!IsFailureOpen()) return true;
    GetStorage().SaveTogether([&] { _data->isRoundPayed = TryPay(GetFailurePrice()); });
    return _data->isRoundPayed;
}

// The end -------------------------------------------------------------------------------------------------------------

std::vector<Reward> LuckyHandManager::GetAllBoxRewards() const {
    std::vector<Reward> rewards = _config.lootBoxRewards;
    return RewardExtensions::RemoveSwipesIfNeed(rewards);
}

const std::vector<Reward>& LuckyHandManager::GetWonBoxes() const {
    return _data->wonBoxes;
}

void LuckyHandManager::FillBoxes() {
    std::vector<Reward> boxes = GetAllBoxRewards();
    Shuffle(boxes);
    // Taking the front of the shuffled list draws without repeating an entry. Removing swipes can
    // leave fewer rewards than boxes, say 2 for 3; without the minimum, resize would add default
    // ones.
    boxes.resize(std::min(boxes.size(), static_cast<std::size_t>(_config.lootBoxesCount)));
    _data->wonBoxes = std::move(boxes);
}

std::vector<Reward> LuckyHandManager::FindPrizes(LuckyHandResult result) const {
    std::vector<Reward> prizes = IMetaGameManager::FindPrizes(result);
    // The boxes belong to a won game; with another result the pot is paid alone.
    if (result == LuckyHandResult::Won) prizes.insert(prizes.end(), _data->wonBoxes.begin(), _data->wonBoxes.end());
    return prizes;
}

void LuckyHandManager::ResetProgress() {
    IMetaGameManager::ResetProgress();
    _data->savedRound.clear();
    _data->wonBoxes.clear();
}

void LuckyHandManager::ExitGameAndResetProgress() {
    if (!IsFailureOpen()) return;
    GetStorage().SaveTogether([&] {
        // Sent before the reset, which clears the round and the level that it reports. The
        // collected rewards are dropped, not granted.
        SendFinish(LuckyHandResult::Lost);
        ResetProgress();
    });
    ShowLobby();
    if (auto* popup = Game::ScreenManager()->FindScreen<LuckyHandFailPopup>()) popup->CloseImmediately();
    CloseTable();
}

// Its pages -----------------------------------------------------------------------------------------------------------

void LuckyHandManager::ContinueGame() {
    Game::ScreenManager()->CreateScreen<LuckyHandGameScreen>();
}

void LuckyHandManager::ShowLobby() const {
    Game::ScreenManager()->CreateScreen<MetaGameLobbyScreen>();
}

void LuckyHandManager::ShowInfoPopup() const {
    Game::ScreenManager()->CreateScreen<LuckyHandInfoPopup>();
}

void LuckyHandManager::ShowFinalScreen() const {
    Game::ScreenManager()->CreateScreen<LuckyHandFinalScreen>();
}

void LuckyHandManager::CloseTable() const {
    Game::ScreenManager()->CloseScreenIfExists<LuckyHandGameScreen>();
}

bool LuckyHandManager::IsAnyScreenOpen() const {
    const ScreenManager& screens = *Game::ScreenManager();
    return screens.HasScreen<LuckyHandLiveOpsPopup>() || screens.HasScreen<LuckyHandLobbyScreen>() ||
           screens.HasScreen<LuckyHandGameScreen>() || screens.HasScreen<LuckyHandFinalScreen>();
}

void LuckyHandManager::StartProcess() {
    // Opened before the wait begins; with no page open, the wait could end at once.
    ContinueGame();
    // Not awaited, so this method returns while the game is still being played.
    CompleteWhenLeft().Forget();
}

/// The greetings wait until all pages of the game are closed.
Task<> LuckyHandManager::CompleteWhenLeft() {
    co_await TaskUtil::WaitUntil(*this, [this] { return !IsAnyScreenOpen(); });
    OnComplete();
}
