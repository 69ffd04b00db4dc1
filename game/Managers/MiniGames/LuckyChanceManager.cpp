/*
 * Counts finished chat sessions, offers a paid drum spin once enough have passed, and pays out
 * bought spins. A finished session goes through `IsOfferEarned` to `TryShowLuckyChance`, which
 * picks the group by the number of spins bought today. A successful purchase draws and grants the
 * reward at once. The drum plays it later, started by the end of the bank's popup or by
 * `ShowScreenInQueue`, and `_isRewardUnseen` lets just one of them do it. The counters and the
 * last ordered group are saved data, while the drawn reward is kept in memory.
 */
#include "game/Managers/MiniGames/LuckyChanceManager.h"

#include "engine/Core/Clock.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Chat/ChatScreen.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/DataClasses/Chat/ChatSettings.h"
#include "game/Game.h"
#include "game/GameState.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Screens/MiniGames/LuckyChanceScreen.h"
#include "game/Storage/Storage.h"

static constexpr const char* SourceName = "slots_minigame";

struct LuckyChanceManager::LuckyChanceManagerData {
    std::string lastFinishedChapterCharacter;
    int finishedChaptersSinceLastChance = 0;
    int finishedSameCharacterChaptersSinceLastChance = 0;
    int boughtLuckyChancesToday = 0;
    Date lastResetDate;
    Date lastShown;
    std::optional<SpinGroup> lastAttemptedPurchaseSpinGroup;  ///< a copy from the moment of the order

    RECORD(LuckyChanceManagerData, lastFinishedChapterCharacter, finishedChaptersSinceLastChance,
           finishedSameCharacterChaptersSinceLastChance, boughtLuckyChancesToday, lastResetDate, lastShown,
           lastAttemptedPurchaseSpinGroup)
    SAVE_ITEM("LuckyChanceManagerData")
};

Task<> LuckyChanceManager::Build(Game& game) {
    auto& manager = game.Build<LuckyChanceManager>(
        *Game::GameBalance()->GetConfig<LuckyChanceConfig>(LuckyChanceConfig::Key), *Game::Storage(),
        *Game::ChatsManager(), *Game::ScreenManager(), *Game::BankController(), *Game::TimeManager());
    game.CallEverySecond(SlowUpdateStep::LuckyChance, manager, &LuckyChanceManager::OnSecondPassed);
    co_return;
}

LuckyChanceManager::LuckyChanceManager(const LuckyChanceConfig& config, IStorage& storage, ChatsManager& chats,
                                       ScreenManager& screens, BankController& bank, const ITimeManager& time)
    : _config(config), _screens(screens), _bank(bank), _time(time), _data(storage.GetOrNew<LuckyChanceManagerData>()) {
    chats.OnChatReachedBlowAKiss.Add(this, &LuckyChanceManager::OnChatReachedBlowAKiss);
    bank.OnPurchaseSuccessReceived.Add(this, &LuckyChanceManager::OnPurchaseSuccessReceived);
    bank.OnPurchaseSuccessPopupClosed.Add(this, &LuckyChanceManager::OnPurchaseSuccessPopupClosed);
    // An order without a connection ends without a failure event, and a pending one doesn't end.
    bank.OnAnyPurchaseEnded.Add(this, &LuckyChanceManager::OfferAgain);
    bank.OnPendingPurchaseReceived.Add(this, [this](const PurchaseData&) { OfferAgain(); });
}

void LuckyChanceManager::OnSecondPassed() {
    const Date today = _time.Now().Midnight();
    if (today == _data->lastResetDate) return;
    _data->lastResetDate = today;
    _data->boughtLuckyChancesToday = 0;
}

// When it is offered --------------------------------------------------------------------------------------------------

void LuckyChanceManager::OnChatReachedBlowAKiss(const std::string& characterId, ChatState state) {
    const auto* chat = _screens.TryFindLastScreen<ChatScreen>();
    // The order matters: `IsOfferEarned` counts the session as it checks, so a session without a
    // chat screen isn't counted.
    if (!chat || !IsOfferEarned(characterId)) return;
    if (state == ChatState::Offline) {
        Routines::Start(chat, OfferOnceUncovered(*chat));
    } else {
        OfferForTalks();
    }
}

// Counts the session and tells whether it earns an offer, by the total or by a run with the same
// character. With limits of 2 and 5, the sessions A, A earn one at the second, and A, B, A, B, A
// at the fifth. Once the total is enough, the run isn't updated.
bool LuckyChanceManager::IsOfferEarned(const std::string& characterId) {
    if (++_data->finishedChaptersSinceLastChance >= _config.showAfterSessionsWithAnyCharacters) return true;
    // `std::exchange` stores the new character and returns the one before; this session is the
    // first of a new run if they differ.
    if (std::exchange(_data->lastFinishedChapterCharacter, characterId) != characterId) {
        _data->finishedSameCharacterChaptersSinceLastChance = 1;
        return false;
    }
    return ++_data->finishedSameCharacterChaptersSinceLastChance >= _config.showAfterSessionsWithOneCharacter;
}

/// The popup about a character who goes offline comes first. The offer waits for its end, up to a limit.
Routine LuckyChanceManager::OfferOnceUncovered(const BaseScreen& chat) {
    const double end = Clock::Awake() + 2 * ChatSettings::Current().DelayBeforeOfflinePopup;
    co_await Wait::Until([this, &chat, end] { return Clock::Awake() > end || !IsBelowPopup(chat); });
    // The wait also ends at the time limit, with the popup perhaps still open. Then no offer is
    // made.
    if (!IsBelowPopup(chat)) OfferForTalks();
}

bool LuckyChanceManager::IsBelowPopup(const BaseScreen& chat) const {
    const std::vector<BaseScreen*> screens = _screens.Screens();
    // If the chat is no longer in the list, the range is empty and the answer is false, which ends
    // the wait above.
    return std::any_of(std::ranges::find(screens, &chat), screens.end(), &ScreenManager::IsScreenPopup);
}

void LuckyChanceManager::OfferForTalks() {
    // Without a shown offer the counters stay: if the fifth session of five was refused, the sixth
    // earns the offer again.
    if (TryShowLuckyChance(false)) ResetChapterCounters();
}

void LuckyChanceManager::ResetChapterCounters() {
    _data->finishedChaptersSinceLastChance = 0;
    _data->finishedSameCharacterChaptersSinceLastChance = 0;
    _data->lastFinishedChapterCharacter.clear();
}

bool LuckyChanceManager::TryShowLuckyChance(bool isCheat) {
    // With a delay of 15 minutes, an offer 10 minutes ago blocks this one, and one exactly 15
    // minutes ago doesn't. A cheat skips the pause, but still needs a price and a screen.
    const TimeSpan pause = TimeSpan::Minutes(_config.nextChanceDelayMinutes);
    const TimeSpan since = _time.Now() - _data->lastShown;
    // After a change to a western time zone the last offer may lie in the future: don't wait then.
    if (!isCheat && since >= TimeSpan() && since < pause) return false;
    const SpinGroup& group = GetActiveSpinGroup();
    if (!_bank.GetPriceText(group.sku)) return false;
    auto* screen = _screens.CreateScreen<LuckyChanceScreen>();
    if (!screen) return false;
    // Set after the screen exists, so that a failed attempt doesn't start the pause.
    _data->lastShown = _time.Now();
    screen->SetSpinGroup(group);
    return true;
}

// The groups ----------------------------------------------------------------------------------------------------------

const LuckyChanceManager::SpinGroup& LuckyChanceManager::GetActiveSpinGroup() const {
    // Takes the daily limits off the purchases until they are used up. With limits of 1, 2 and 1,
    // no purchase gives the first group, one or two give the second, and three the third. From
    // four on the loop finds none and the last group stays on offer.
    int left = _data->boughtLuckyChancesToday;
    for (const SpinGroup& group : _config.spinGroups) {
        left -= group.spinsPerDay;
        if (left < 0) return group;
    }
    return _config.spinGroups.back();
}

// Looks at the saved order first, so that a purchase draws from the rewards it was ordered with
// even if the config has changed since. The pointer may therefore lead into the saved copy and is
// valid only until that is replaced or reset.
const LuckyChanceManager::SpinGroup* LuckyChanceManager::GetSpinGroup(const std::string& sku) const {
    const auto& attempted = _data->lastAttemptedPurchaseSpinGroup;
    if (attempted && attempted->sku == sku && !attempted->spinRewards.empty()) return &*attempted;
    const auto found = std::ranges::find(_config.spinGroups, sku, &SpinGroup::sku);
    return found == _config.spinGroups.end() ? nullptr : &*found;
}

Reward LuckyChanceManager::GetRandomReward(const SpinGroup& spinGroup) {
    return RewardWithProbabilityExtensions::GetRandomReward(spinGroup.spinRewards);
}

// Searches the config alone, unlike `GetSpinGroup`: an ordered product that has left the config
// gives -1 here, though its group may still be found there.
int LuckyChanceManager::GetSpinGroupNumberForAnalytics(const std::string& sku) const {
    const auto found = std::ranges::find(_config.spinGroups, sku, &SpinGroup::sku);
    return found == _config.spinGroups.end() ? -1 : static_cast<int>(found - _config.spinGroups.begin()) + 1;
}

// Holds one order; the next one replaces it.
void LuckyChanceManager::SetLastAttemptedPurchase(const SpinGroup& spinGroup) {
    _data->lastAttemptedPurchaseSpinGroup = spinGroup;
}

std::vector<BankStoreItem> LuckyChanceManager::GetAllStoreItems() const {
    // Without rewards for the bank to grant: this manager draws and grants them.
    std::vector<BankStoreItem> items;
    for (const SpinGroup& group : _config.spinGroups)
        items.push_back({group.sku, ProductType::Consumable, {}});
    // A product that is no longer sold, but was ordered and may still be paid.
    const auto& attempted = _data->lastAttemptedPurchaseSpinGroup;
    if (attempted && GetSpinGroupNumberForAnalytics(attempted->sku) < 0)
        items.push_back({attempted->sku, ProductType::Consumable, {}});
    return items;
}

// A bought spin -------------------------------------------------------------------------------------------------------

void LuckyChanceManager::OnPurchaseSuccessReceived(const PurchaseData& data) {
    const SpinGroup* group = GetSpinGroup(data.ProductID);
    if (!group) return;
    OnSecondPassed();  // count the purchase for today, also right after midnight
    ++_data->boughtLuckyChancesToday;
    // Drawn once and kept in a member, because the drum has to stop at this same reward when it
    // spins later.
    _selectedReward = GetRandomReward(*group);
    _isRewardUnseen = true;
    // The counters show the reward only after the drum has stopped.
    if (const auto* screen = _screens.FindScreen<LuckyChanceScreen>())
        Game::CountersManager()->ModifyDisplayValue(_selectedReward.currency, -_selectedReward.amount, *screen,
                                                    BoosterUnits::Minutes, false);
    Game::CurrenciesManager()->AddCurrency(_selectedReward, SourceName);
    Game::AnalyticsController()->SendEvent("slots_minigame_receive_reward",
                                           {{"slot_number", GetSpinGroupNumberForAnalytics(data.ProductID)},
                                            {"slot_reward_type", _selectedReward.currency},
                                            {"slot_reward_amount", _selectedReward.amount}});
    // During a start the bank shows no popup whose end would spin the drum: use the start's queue.
    if (Game::GameStateHandler()->State() == GameState::OnStartSession) return;
    _queuedRestorationSku = data.ProductID;
    _needToShowRestorationInQueue = true;
}

void LuckyChanceManager::OnPurchaseSuccessPopupClosed(const PurchaseData& data) {
    ShowRewardAnimation(GetSpinGroup(data.ProductID));
}

void LuckyChanceManager::ShowRewardAnimation(const SpinGroup* group) {
    // A null group returns before the flag is touched. Otherwise the first call clears it, so a
    // second one, from the popup or the queue, doesn't spin again for the same purchase.
    if (!group || !std::exchange(_isRewardUnseen, false)) return;
    auto* screen = _screens.FindScreen<LuckyChanceScreen>();
    if (!screen) screen = _screens.CreateScreen<LuckyChanceScreen>();
    if (screen) {
        screen->SetSpinGroup(*group);
        screen->SetBuyButtonEnabled(false);
        // The lambda takes a copy of the reward, as a further purchase could overwrite
        // `_selectedReward` before the drum starts.
        screen->SetAppearanceAnimationCompletedCallback(
            [screen, reward = _selectedReward] { screen->StartSpinAnimation(reward); });
    }
    // Comes last because `group` may point into this copy. It is dropped even without a screen:
    // the reward was granted with the purchase.
    _data->lastAttemptedPurchaseSpinGroup.reset();
}

void LuckyChanceManager::OfferAgain() {
    auto* screen = _screens.FindScreen<LuckyChanceScreen>();
    // While a drawn reward waits for its spin or the drum is turning, the button stays as it is.
    if (screen && !_isRewardUnseen && !screen->IsSpinning()) screen->SetBuyButtonEnabled(true);
}

BaseScreen* LuckyChanceManager::ShowScreenInQueue() {
    if (!std::exchange(_needToShowRestorationInQueue, false)) return nullptr;
    // If the popup's end has already played the reward, this starts nothing, and a drum that is
    // open is simply returned.
    ShowRewardAnimation(GetSpinGroup(std::exchange(_queuedRestorationSku, "")));
    return _screens.FindScreen<LuckyChanceScreen>();
}
