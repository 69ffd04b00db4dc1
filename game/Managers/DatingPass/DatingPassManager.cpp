/*
 * Runs two dating passes: timed periods in which completed daily quests give points, points reach
 * levels, and a bought pass lets the player claim the rewards of those levels. A period is stored
 * with a copy of the configuration it began with, so a new configuration affects the next one.
 * SlowUpdate ends and begins periods, bank events mark a pass as ordered or bought, and TakeReward
 * pays. Characters behind rewards are chosen again when something about them or the player
 * changes. Readers go through Get, which copes with an absent period; writers dereference Stored
 * and need one.
 */
#include "game/Managers/DatingPass/DatingPassManager.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Extensions/CollectionExtensions.h"
#include "game/Extensions/RandomExtensions.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/StartGameQueue/WaitForLaunchManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/LiveOps/DatingPassInfoPopup.h"
#include "game/Quests/QuestsManager.h"
#include "game/Screens/EpicCharacter/EpicCharacterOfferScreen.h"
#include "game/Storage/Storage.h"
#include "game/Utils/Tirvo.h"
#include "services/Bank.h"

#include <fmt/format.h>
#include <limits>
#include <numeric>

using PassType = DatingPassManager::PassType;
using Ids = std::vector<std::string>;

/// The state of one pass in its current period. The period keeps the configuration with which it began.
struct DatingPassManager::SingleDatingPassData {
    using CharacterIds = std::map<DatingPassRewardType, Ids>;

    // ResetIfNeeded also moves this date to prolong a period or to correct a date in the future,
    // so it may differ from the real start.
    Date activationDate;            ///< the beginning of the period, in UTC
    // A 2 at index 4 means that level 4 gives config.rewards[2]. The order is drawn once, when the
    // period begins.
    std::vector<int> rewardsOrder;  ///< for each level, the index of its reward in the configuration
    int passProgress = 0;           ///< points; they keep growing after the last level
    // Indexed by level, like rewardsOrder, and not by the place of the reward in the
    // configuration.
    std::vector<bool> claimedRewards;
    bool isPurchased = false;
    // While this is set and the pass isn't bought, ResetIfNeeded puts off the end of the period
    // instead of discarding the reached levels.
    bool isOrdered = false;           ///< a payment may be pending
    bool isOrderUnconfirmed = false;  ///< until a restore has reached the store; not saved
    /// The characters behind the rewards of each type, in the order of the levels. An id is empty when there is none.
    CharacterIds currentCharactersIds;
    // Empty until OnPurchase copies the characters that were on offer at that moment.
    CharacterIds charactersIdsAtPurchase;  ///< restored when they can be met again
    DatingPassConfig::Pass config;
    std::vector<std::string> formerSkus;  ///< of earlier periods, because a payment for them may still arrive

    /// Limited, because an endless period wouldn't fit into a date.
    TimeSpan Length() const { return TimeSpan::Days(std::min(config.durationDays, 36'500.f)); }
    Date End() const { return activationDate + Length(); }
    bool IsSoldAs(const std::string& sku) const { return config.sku == sku || std::ranges::count(formerSkus, sku); }
    // Both lookups use at, so a level outside the period throws instead of reading past the end.
    const DatingPassReward& GetRewardAt(int index) const { return config.rewards.at(rewardsOrder.at(index)); }

    /// The levels of all rewards of a type.
    std::vector<int> FindRewards(DatingPassRewardType type) const {
        // The levels come out in ascending order, and the n-th of them belongs to the n-th id in
        // currentCharactersIds. A change of this order would give rewards the wrong characters.
        std::vector<int> found;
        for (int i = 0; i < std::ssize(rewardsOrder); ++i)
            if (GetRewardAt(i).type == type) found.push_back(i);
        return found;
    }

    /// False for a save that was damaged or changed by hand.
    bool IsSound() const {
        // With three rewards, places is 0, 1, 2. An order of 2, 0, 1 passes, while 0, 0, 2 or 0, 1
        // fails, so each reward sits on exactly one level. The other methods index by level
        // relying on this.
        std::vector<int> places(config.rewards.size());
        std::iota(places.begin(), places.end(), 0);
        return config.FindFault().empty() && std::ranges::is_permutation(rewardsOrder, places) &&
               claimedRewards.size() == places.size() && passProgress >= 0 && activationDate != Date();
    }

    RECORD(SingleDatingPassData, activationDate, rewardsOrder, passProgress, claimedRewards, isPurchased, isOrdered,
           currentCharactersIds, charactersIdsAtPurchase, config, formerSkus)
};

// An absent optional means that the pass has no period, as for a new player or after a reset with
// an invalid configuration.
struct DatingPassManager::DatingPassData {
    std::optional<SingleDatingPassData> crushPassData;
    std::optional<SingleDatingPassData> lovePassData;
    bool hasSeenInfoWindow = false;

    RECORD(DatingPassData, crushPassData, lovePassData, hasSeenInfoWindow)
    SAVE_ITEM("DatingPassData")
};

static constexpr std::array CharacterRewardTypes{DatingPassRewardType::EpicCharacter,
                                                 DatingPassRewardType::UltimateCharacter};

static PassType GetOtherPassType(PassType passType) {
    return passType == PassType::CrushPass ? PassType::LovePass : PassType::CrushPass;
}

// The services passed to the constructor are dereferenced here, so they have to exist before this
// runs. The call every second is what ends and begins periods while the game is open.
Task<> DatingPassManager::Build(Game& game) {
    auto& passes =
        game.Build<DatingPassManager>(*Game::GameBalance()->GetConfig<DatingPassConfig>(DatingPassConfig::Key),
                                      *Game::Storage(), *Game::BankController(), *Game::TimeManager());
    game.CallEverySecond(SlowUpdateStep::DatingPass, passes, &DatingPassManager::SlowUpdate);
    Game::ShowcaseManager()->AddTimer(passes);
    Game::ShowcaseManager()->AddUpdater(passes);
    co_return;
}

DatingPassManager::DatingPassManager(const DatingPassConfig& config, Storage& storage, BankController& bank,
                                     const ITimeManager& time)
    : _config(config),
      _storage(storage),
      _bank(bank),
      _time(time),
      _data(storage.GetOrNew<DatingPassData>()),
      _isConfigValid(config.IsValid()) {
    // Unusable saves are replaced first, because the steps below read levels and rewards without
    // checking the saved data again.
    for (const PassType passType : PassTypes)
        MendDamage(passType);
    SlowUpdate();
    FollowPeople();
    Game::QuestsManager()->OnDailyCompleted.Add(this, &DatingPassManager::OnDailyQuestCompleted);
    bank.OnPurchaseSuccessReceived.Add(this, &DatingPassManager::OnPurchase);
    bank.OnPendingPurchaseReceived.Add(this, [this](const PurchaseData& order) { NoteOrder(order.ProductID, true); });
    bank.OnCanceledPurchaseReceived.Add(
        this, [this](const BankPurchaseResult& order) { NoteOrder(order.ProductIdentifier, false); });
    bank.OnFailedPurchaseReceived.Add(this, &DatingPassManager::OnFailedPurchase);
    // A restore that has reached the store has reported all pending payments.
    bank.OnPurchasesRestored.Add(this, [this] {
        // An order that is still unconfirmed is closed here, so it stops prolonging its period.
        for (const PassType passType : PassTypes)
            if (_bank.HasRestoreReachedStore() && Get(passType).isOrderUnconfirmed) NoteOrder(GetSku(passType), false);
    });
}

std::optional<DatingPassManager::SingleDatingPassData>& DatingPassManager::Stored(PassType passType) const {
    // Gives write access although the method is const, because constness doesn't reach through
    // _data. Whoever changes the pass has to see to it that it is saved.
    return passType == PassType::CrushPass ? _data->crushPassData : _data->lovePassData;
}

const DatingPassManager::SingleDatingPassData& DatingPassManager::Get(PassType passType) const {
    // Stands in for a pass without a period: not bought, no rewards, no points and an empty sku.
    // Thanks to it the getters needn't check whether a period exists.
    static const SingleDatingPassData nothing;
    const auto& pass = Stored(passType);
    return pass ? *pass : nothing;
}

// The configuration from which the next period will be made. The running one has its own copy in
// Get(passType).config, and the two may differ in product, length and rewards.
const DatingPassConfig::Pass& DatingPassManager::ConfigOf(PassType passType) const {
    return passType == PassType::CrushPass ? _config.crushPass : _config.lovePass;
}

// --- Levels and rewards ----------------------------------------------------------------------------------------------

bool DatingPassManager::IsPurchased(PassType passType) const {
    return Get(passType).isPurchased;
}

int DatingPassManager::GetRewardsCount(PassType passType) const {
    return static_cast<int>(Get(passType).config.rewards.size());
}

// Gives the points needed after the previous level, not the sum since the beginning. With
// requirements 0, 3, 5 the result for index 2 is 5. An index out of range throws, and a negative
// one does too, because the cast makes it huge.
int DatingPassManager::GetTotalProgressRequirementForLevel(PassType passType, int index) const {
    return Get(passType).config.pointsRequirements.at(static_cast<std::size_t>(index));
}

const std::string& DatingPassManager::GetSku(PassType passType) const {
    return Get(passType).config.sku;
}

// Takes the requirements off the points one by one until one can't be paid. With requirements 0,
// 3, 5 and 4 points, 0 and 3 are paid, so two levels are reached, and the result has Progress 1
// and ToNext 5. Index is that of the last reached level, which is why other methods add 1 to it to
// get a count.
DatingPassManager::Level DatingPassManager::GetCurrentAvailableLevel(PassType passType) const {
    const SingleDatingPassData& pass = Get(passType);
    Level level{.Progress = pass.passProgress};
    for (const int points : pass.config.pointsRequirements) {
        level.ToNext = points;
        if (level.Progress < points) return level;
        level.Progress -= points;
        ++level.Index;
    }
    // All levels are reached, so the surplus points are dropped and the progress equals the last
    // requirement, which shows as full.
    level.Progress = level.ToNext;
    return level;
}

DatingPassManager::RewardState DatingPassManager::GetRewardState(PassType passType, int rewardIndex) const {
    // The index isn't checked here, so the caller has to pass an existing level; TakeReward does
    // so before it asks. Whether the pass is bought plays no part in the state.
    if (Get(passType).claimedRewards[rewardIndex]) return RewardState::Claimed;
    return rewardIndex <= GetCurrentAvailableLevel(passType).Index ? RewardState::Available : RewardState::Locked;
}

// Gives what the player would receive now. A character who can't be won turns into gems, with the
// type changed to Currency and the quality level kept, so the result may differ from the
// configured reward.
DatingPassReward DatingPassManager::GetRewardOrReplacement(PassType passType, int rewardIndex) const {
    DatingPassReward reward = Get(passType).GetRewardAt(rewardIndex);
    if (reward.type == DatingPassRewardType::Currency) {
        reward.currencyReward = reward.currencyReward.ConvertIfNeeded();
    } else if (!GetCharacterInfo(passType, rewardIndex)) {
        const int gems = reward.type == DatingPassRewardType::UltimateCharacter
                             ? _config.ultimateCharacterReplacementGems
                             : _config.epicCharacterReplacementGems;
        reward = {reward.qualityLevel, DatingPassRewardType::Currency, {CurrencyType::Gems, gems}};
    }
    return reward;
}

CharacterInfo* DatingPassManager::GetCharacterInfo(PassType passType, int rewardIndex) const {
    const SingleDatingPassData& pass = Get(passType);
    const DatingPassRewardType type = pass.GetRewardAt(rewardIndex).type;
    const auto ids = pass.currentCharactersIds.find(type);
    // Ids are stored for the character types, so a currency reward leaves here.
    if (ids == pass.currentCharactersIds.end()) return nullptr;
    const std::vector<int> places = pass.FindRewards(type);
    // Translates the level into a place among the levels of the same type. If epic characters are
    // on levels 2, 5 and 7, level 5 has place 1 and therefore the second id.
    const auto index = std::ranges::find(places, rewardIndex) - places.begin();
    if (index >= std::ssize(ids->second)) return nullptr;

    CharacterInfo* character = Game::GameBalance()->Characters()->GetCharInfoById(ids->second[index]);
    // A claimed reward keeps its character. By now the player has it, and the checks below would
    // turn the reward into gems.
    if (!character || pass.claimedRewards[rewardIndex]) return character;
    // The saved character may have been won elsewhere since the last choice.
    const EpicCharactersManager& epic = *Game::EpicCharactersManager();
    const bool canBeWon = epic.IsCharacterSuitedToStoreWidget(*character) &&
                          !epic.ContainsInPurchasedCharacters(character->Id) &&
                          !epic.IsCharacterPending(character->Id) &&
                          !Game::EpicRetentionEventManager()->IsCharacterEligibleToClaim(character->Id);
    return canBeWon ? character : nullptr;
}

std::optional<int> DatingPassManager::FindLastAvailableReward(PassType passType) const {
    // Starts at the highest reached level, so of several unclaimed rewards the latest is found. A
    // purchase isn't required here, but TakeReward refuses the reward without one.
    for (int i = GetCurrentAvailableLevel(passType).Index; i >= 0; --i)
        if (!Get(passType).claimedRewards[i]) return i;
    return {};
}

int DatingPassManager::CountRewardsThatCanBeClaimed(PassType passType) const {
    const SingleDatingPassData& pass = Get(passType);
    // Nothing can be claimed before the purchase. This also covers a pass without a period, which
    // has no marks to count.
    if (!pass.isPurchased) return 0;
    const int reached = GetCurrentAvailableLevel(passType).Index + 1;
    // Counts the marks that are false up to the last reached level. With levels 0 to 3 reached and
    // only level 1 claimed, the result is 3.
    return static_cast<int>(std::count(pass.claimedRewards.begin(), pass.claimedRewards.begin() + reached, false));
}

int DatingPassManager::GetUpdater() const {
    return CountRewardsThatCanBeClaimed(PassType::CrushPass) + CountRewardsThatCanBeClaimed(PassType::LovePass);
}

// --- Periods ---------------------------------------------------------------------------------------------------------

TimeSpan DatingPassManager::GetTimeLeft(PassType passType) const {
    // A running pass has at least one second left, even when the clock has passed its end and the
    // next SlowUpdate hasn't come yet. Zero thus means that the pass isn't running.
    return IsRunning(passType) ? std::max(TimeSpan::Seconds(1), Get(passType).End() - _time.UtcNow()) : TimeSpan();
}

bool DatingPassManager::IsOver(PassType passType) const {
    return Get(passType).End() <= _time.UtcNow();
}

TimeSpan DatingPassManager::GetTimer() const {
    // The shorter of the two times, and therefore zero as soon as one of the passes isn't running.
    return std::min(GetTimeLeft(PassType::CrushPass), GetTimeLeft(PassType::LovePass));
}

void DatingPassManager::SlowUpdate() {
    for (const PassType passType : PassTypes)
        ResetIfNeeded(passType);
}

/// Starts a new period in place of unusable data. A bought pass stays bought.
void DatingPassManager::MendDamage(PassType passType) {
    const auto& pass = Stored(passType);
    if (!pass || pass->IsSound()) return;
    Tirvo::LogError(fmt::format("The saved {} can't be used, and begins anew", NameOf(passType)), LogChannel);
    // The flag is passed by value, so it outlives the data it is read from. Points and claimed
    // marks are not carried over.
    ResetPassData(passType, pass->isPurchased);
    _storage.Save();
}

void DatingPassManager::ResetIfNeeded(PassType passType) {
    auto& pass = Stored(passType);
    const bool hasBegun = pass.has_value();
    // After the clock was set back, a date in the future would make the period endless. A pass that is bought or
    // ordered keeps its date, because the clock may be wrong only now.
    if (hasBegun && !pass->isPurchased && !pass->isOrdered)
        pass->activationDate = std::min(pass->activationDate, _time.UtcNow());
    // A period that has begun is left alone until it is over. Without one, a start is tried only
    // if the configuration is valid; otherwise each second would run a reset that leads nowhere.
    if (hasBegun ? !IsOver(passType) : !_isConfigValid) return;
    // A pending payment is for the rewards that are reached now, so the period goes on for another day. Each start of
    // the game reports the pending payments again: one that never arrives delays the next period by a day.
    if (hasBegun && !pass->isPurchased && pass->isOrdered) {
        // The unconfirmed flag isn't saved, so after a restart it is set again here until a
        // restore has reached the store.
        pass->isOrderUnconfirmed |= !_bank.HasRestoreReachedStore();
        // The order stays open while its fate is unknown or the bank still reports it as pending.
        // Once it is closed, the period still gets this last day, and the next end begins a new
        // one.
        pass->isOrdered = pass->isOrderUnconfirmed || _bank.IsPending(pass->config.sku);
        // The end is the start plus the length, so the start is set to make the end fall one day
        // from now. For a length of 7 days it becomes 6 days ago.
        pass->activationDate = _time.UtcNow() + TimeSpan::Days(1) - pass->Length();
        return _storage.Save();
    }
    // Claiming and starting anew are saved as one, so that paid rewards can't be stored beside a
    // period that still counts them as unclaimed.
    _storage.SaveTogether([&] {
        // This has to come before the reset, which erases the points and marks that tell which
        // rewards are due.
        if (hasBegun && pass->isPurchased) ClaimUnclaimedRewards(passType);
        // Claiming the last reward has already begun the next period.
        if (!hasBegun || IsOver(passType)) ResetPassData(passType);
    });
}

void DatingPassManager::ResetPassData(PassType passType, bool isPurchased) {
    auto& stored = Stored(passType);
    // A copy, because the stored pass is destroyed below. For a pass without a period the list is
    // empty.
    std::vector<std::string> formerSkus = Get(passType).formerSkus;
    const std::string& sku = ConfigOf(passType).sku;
    if (stored && !stored->config.sku.empty()) formerSkus.push_back(stored->config.sku);
    // The current product is kept out of the list of former ones. If periods are sold as A, then
    // B, then A again, the third has only B here.
    std::erase(formerSkus, sku);
    stored.reset();
    // With an invalid configuration the pass stays without a period, and ResetIfNeeded doesn't
    // begin one. The listeners below are told in either case.
    if (_isConfigValid) {
        SingleDatingPassData& pass = stored.emplace();
        pass.config = ConfigOf(passType);
        pass.formerSkus = std::move(formerSkus);
        pass.activationDate = _time.UtcNow();
        pass.isPurchased = isPurchased;
        pass.claimedRewards.resize(pass.config.rewards.size());

        // Highlighted rewards keep their levels; the others are shuffled among the remaining levels.
        pass.rewardsOrder.resize(pass.config.rewards.size());
        // At first each level has the reward of the same index, so in the filter below a value is
        // both a level and a place in the configuration.
        std::iota(pass.rewardsOrder.begin(), pass.rewardsOrder.end(), 0);
        const std::vector<int> ordinary =
            Where(pass.rewardsOrder, [&](int place) { return !pass.config.rewards[place].IsGreat(); });
        // If only reward 1 of four is highlighted, ordinary is 0, 2, 3. Shuffled into 3, 0, 2, it
        // gives the order 3, 1, 0, 2: level 1 is untouched and no reward is lost or doubled.
        std::vector<int> shuffled = ordinary;
        Shuffle(shuffled);
        for (std::size_t i = 0; i < ordinary.size(); ++i)
            pass.rewardsOrder[ordinary[i]] = shuffled[i];
        // Needs the finished order, because it looks up which levels have characters.
        UpdateCurrentCharacters(passType);
    }
    OnPassReset(passType);
    OnPassProgressChanged(passType);
    _updaterForShowcaseEvent();
}

void DatingPassManager::OnDailyQuestCompleted() {
    // AddPassProgress dereferences the stored pass, so a pass that isn't running has to be left
    // out.
    for (const PassType passType : PassTypes)
        if (IsRunning(passType)) AddPassProgress(passType);
    _storage.Save();
}

void DatingPassManager::AddPassProgress(PassType passType) {
    SingleDatingPassData& pass = *Stored(passType);
    // One point can reach at most one new level, because after the first level each requirement is
    // at least 1. Comparing the level before and after is therefore enough.
    const int before = GetCurrentAvailableLevel(passType).Index;
    // Stops at the greatest int, since going beyond it would be undefined behaviour.
    if (pass.passProgress < std::numeric_limits<int>::max()) ++pass.passProgress;
    const int level = GetCurrentAvailableLevel(passType).Index;
    if (level != before) {
        // The event reports what the player would get at this moment, so a character who can't be
        // won appears as gems.
        const auto [quality, type, currencyReward] = GetRewardOrReplacement(passType, level);
        const bool isCurrency = type == DatingPassRewardType::Currency;
        Game::AnalyticsController()->SendEvent(
            "dating_pass_sector_completed",
            {{"dating_pass_type", std::string(NameOf(passType))},
             {"dating_pass_length", pass.config.durationDays},
             {"sector_id", level + 1},
             {"reward_type", std::string(isCurrency ? NameOf(currencyReward.currency) : NameOf(type))},
             {"amount", isCurrency ? currencyReward.amount : 1},
             {"start_date", pass.activationDate}});
        OnRewardStateChanged(passType, level);
        Game::ReminderManager()->AddDatingPassReminder(static_cast<int>(passType), level);
        // Without a purchase the new level adds nothing to the number given by GetUpdater.
        if (pass.isPurchased) _updaterForShowcaseEvent();
    }
    OnPassProgressChanged(passType);
}

// --- Taking rewards --------------------------------------------------------------------------------------------------

void DatingPassManager::ClaimReward(PassType passType, int rewardIndex, bool showClaimedReward) {
    std::optional<Claimed> claimed;
    // The mark and the payment go into one save, so that one can't be stored without the other.
    _storage.SaveTogether([&] { claimed = TakeReward(passType, rewardIndex); });
    if (!claimed || !showClaimedReward) return;
    // The claimed data was copied before the payment, so it can be shown even if taking the last
    // reward has already replaced the period.
    if (claimed->Character) {
        EpicCharacterOfferScreen::Open(*claimed->Character);
    } else {
        Game::CountersManager()->AnimateTrail(claimed->Reward);
    }
}

/// Marks the reward as claimed, then pays it; the caller saves both together. May begin a new period.
std::optional<DatingPassManager::Claimed> DatingPassManager::TakeReward(PassType passType, int rewardIndex) {
    // The range is checked first, because GetRewardState indexes the marks without a check. A pass
    // without a period has no rewards and is refused here as well.
    const bool isThere = rewardIndex >= 0 && rewardIndex < GetRewardsCount(passType);
    if (!isThere || !IsPurchased(passType) || GetRewardState(passType, rewardIndex) != RewardState::Available)
        return {};
    // Both are read before the mark is set. Once the reward counts as claimed, GetCharacterInfo
    // returns its character without asking whether the player can still win it, and gems would no
    // longer replace the character.
    const Claimed claimed{GetCharacterInfo(passType, rewardIndex),
                          GetRewardOrReplacement(passType, rewardIndex).currencyReward};
    SingleDatingPassData& pass = *Stored(passType);
    // Set before the payment: should the payment lead to OnCharactersChanged, the claimed level is
    // skipped there and keeps its character.
    pass.claimedRewards[rewardIndex] = true;
    if (claimed.Character) {
        Game::EpicCharactersManager()->SetCharacterPurchased(claimed.Character->Id, false);
        Game::SwipesManager()->SendMatchCharacterEvent(*claimed.Character, {{"match_type", Source}});
    } else {
        Game::CurrenciesManager()->AddCurrency(claimed.Reward, Source);
    }
    OnRewardStateChanged(passType, rewardIndex);
    // With the last reward taken, the next period begins at once, without waiting for the date.
    // The reference pass must not be used after this reset, which destroys the old data.
    if (std::ranges::count(pass.claimedRewards, false) == 0) {
        ResetPassData(passType);
    } else {
        _updaterForShowcaseEvent();
    }
    return claimed;
}

/// Claims the reached rewards at the end of a period. The counters show them once the popups at the start are over.
void DatingPassManager::ClaimUnclaimedRewards(PassType passType) {
    // Read once before the loop, because taking the last reward resets the points.
    const int reached = GetCurrentAvailableLevel(passType).Index;
    std::map<CurrencyType, int> totals;
    for (int i = 0; i <= reached; ++i) {
        // Levels that were claimed earlier give an empty result. So do those that follow a reset
        // within the loop, because the new period isn't bought.
        const auto claimed = TakeReward(passType, i);
        // Sums are kept per currency: rewards of 50 and 30 gems become a single entry of 80.
        // Characters have no counter and are left out.
        if (claimed && !claimed->Character) totals[claimed->Reward.currency] += claimed->Reward.amount;
    }
    if (totals.empty()) return;

    // Shared with the show below, which captures it, so it lives at least as long as the show can
    // still be started.
    const auto link = std::make_shared<Referable>();
    // TakeReward has already added the amounts to the balance. The displayed values are lowered by
    // the same sums, so the growth can be seen later.
    for (const auto& [currency, amount] : totals)
        Game::CountersManager()->ModifyDisplayValue(currency, -amount, *link, BoosterUnits::Minutes, false);
    const auto show = [totals, link](const std::function<void(bool)>& onComplete) {
        // The number of trails still under way, shared by the callbacks. If the calls below return
        // 3 and 2, onComplete is called when the fifth trail lands.
        const auto flying = std::make_shared<int>(0);
        const auto land = [flying, onComplete] {
            if (--*flying == 0 && onComplete) onComplete(true);
        };
        for (const auto& [currency, amount] : totals)
            *flying += Game::CountersManager()->AnimateTrail(currency, amount, land);
        // Without any trail no callback would come, and whoever waits for onComplete would wait
        // forever.
        if (*flying == 0 && onComplete) onComplete(true);
    };
    Game::WaitForLaunchManager()->ShowInstantlyOrInLaunchQueue(show, WaitForLaunchManager::WillNotStopQueuePriority,
                                                               link.get());
}

// --- Buying ----------------------------------------------------------------------------------------------------------

std::vector<BankStoreItem> DatingPassManager::GetAllStoreItems() const {
    // A set, because the current, running and former products often coincide, and each is to be
    // listed once.
    std::set<std::string> skus;
    for (const PassType passType : PassTypes) {
        // The running period may have begun with another product.
        skus.insert({ConfigOf(passType).sku, GetSku(passType)});
        skus.insert(Get(passType).formerSkus.begin(), Get(passType).formerSkus.end());
    }
    // A pass without a period contributes an empty sku, which is no product.
    skus.erase("");
    std::vector<BankStoreItem> items;
    for (const std::string& sku : skus)
        items.push_back({sku, ProductType::Consumable, {}});
    return items;
}

void DatingPassManager::PurchaseDatingPass(PassType passType) {
    if (IsPurchased(passType))
        return Tirvo::LogError(fmt::format("Dating pass with type {} is already purchased", NameOf(passType)),
                               LogChannel);
    // The period may end while the store's purchase dialog is open.
    NoteOrder(GetSku(passType), true);
    // The order is noted before this call, so that even an answer given at once finds it open and
    // can close it.
    _bank.PurchaseProduct(GetSku(passType), PurchaseSourceInfo(), "",
                          [this, passType] { return !IsPurchased(passType); });
}

void DatingPassManager::NoteOrder(const std::string& sku, bool isOpen, bool isUnconfirmed) {
    for (const PassType passType : PassTypes) {
        // Former products are ignored here, because an order for an earlier period must not
        // prolong the running one.
        if (!IsRunning(passType) || GetSku(passType) != sku) continue;
        Stored(passType)->isOrderUnconfirmed = isUnconfirmed;
        // Saves only when the order was opened or closed. A change of the unconfirmed flag alone
        // needs no save, as the flag isn't stored.
        if (std::exchange(Stored(passType)->isOrdered, isOpen) != isOpen) _storage.Save();
    }
}

// Closes the order only if the failure surely means that nothing was paid. If the outcome is
// unknown, the product is already owned, or no restore has reached the store, the order stays open
// and unconfirmed, and the period is prolonged instead of lost.
void DatingPassManager::OnFailedPurchase(const BankPurchaseResult& order) {
    // During a restore this is a paid purchase that couldn't be delivered yet.
    const bool mayBePaid = _bank.IsRestoringPurchases() || !_bank.HasRestoreReachedStore() ||
                           order.HasError(KVODBank::OutcomeUnknown, KVODBank::Domain) ||
                           order.HasError(KVODBank::ItemAlreadyOwned, KVODBank::StoreDomain);
    NoteOrder(order.ProductIdentifier, mayBePaid, mayBePaid);
}

/// A payment that arrives after the end of its period buys the next one.
void DatingPassManager::OnPurchase(const PurchaseData& purchase) {
    bool isOurs = false;
    bool isUsed = false;
    for (const PassType passType : PassTypes) {
        // Accepts former products too, so a payment that was made for an earlier period still buys
        // the running one.
        const bool isForThisPeriod = IsRunning(passType) && Get(passType).IsSoldAs(purchase.ProductID);
        // A payment may be for the configured product while the running period is sold as another.
        // It is then ours but buys nothing, and is made good below.
        isOurs |= isForThisPeriod || ConfigOf(passType).sku == purchase.ProductID;
        if (!isForThisPeriod || IsPurchased(passType)) continue;
        isUsed = true;
        SingleDatingPassData& pass = *Stored(passType);
        // From now on an open order no longer matters: at the end of the period ResetIfNeeded sees
        // the purchase first, claims the rewards and begins anew.
        pass.isPurchased = true;
        // Remembers which characters the player saw when paying, so that they can return after a
        // time in which they couldn't be won.
        pass.charactersIdsAtPurchase = pass.currentCharactersIds;
        Game::AnalyticsController()->SendEvent("dating_pass_activated",
                                               {{"dating_pass_type", std::string(NameOf(passType))},
                                                {"dating_pass_length", pass.config.durationDays},
                                                {"last_completed_sector", GetCurrentAvailableLevel(passType).Index + 1},
                                                {"start_date", pass.activationDate}});
        OnPassPurchased(passType);
        _updaterForShowcaseEvent();
    }
    // The same pass was bought on two phones.
    if (isOurs && !isUsed) Store::MakeGood(purchase.ProductID);
}

BaseScreen* DatingPassManager::ShowInfoPopupIfNeeded() {
    if (!AreRunning() || _data->hasSeenInfoWindow || Game::Player()->IsFirstSession()) return nullptr;
    // Noted before the popup is created, so a second call gives null.
    _data->hasSeenInfoWindow = true;
    return Game::ScreenManager()->CreateScreen<DatingPassInfoPopup>();
}

// --- The characters behind the rewards -------------------------------------------------------------------------------

void DatingPassManager::FollowPeople() {
    // Takes any arguments and ignores them, so that one function fits events with different
    // signatures.
    const auto choose = [this](const auto&...) { OnCharactersChanged(); };
    Game::Player()->OnPreferredGenderChanged.Add(this, choose);
    Game::Player()->OnLgbtStatusChanged.Add(this, choose);
    Game::GameBalance()->Characters()->OnCharactersListChanged.Add(this, choose);
    Game::SwipesManager()->OnAnyCharacterMatched.Add(this, choose);
    Game::EpicCharactersManager()->OnEpicCharacterStatusChanged.Add(this, choose);
    _bank.OnCanceledPurchaseReceived.Add(this, choose);
    Game::EpicRetentionEventManager()->OnStateChanged.Add(this, choose);
    Game::EpicRetentionEventManager()->OnCharacterChanged.Add(this, choose);
    // This leaves the characters as they are, so only the listeners are told to show the rewards
    // again.
    Game::UnlimitedSwipesManager()->onUnlimitedSwipesPurchased.Add(this, [this] { OnRewardsChosen(); });
    // Something may have changed before these subscriptions.
    OnCharactersChanged();
}

void DatingPassManager::OnCharactersChanged() {
    const auto chosen = [this] {
        // The pair holds copies, not references; otherwise the state before and after would be the
        // same object and a change would go unnoticed.
        return std::pair(Get(PassType::CrushPass).currentCharactersIds, Get(PassType::LovePass).currentCharactersIds);
    };
    const auto before = chosen();
    // Both passes get their promised characters back before either chooses new ones. In a single
    // loop the crush pass could pick a character that the love pass is about to restore, and both
    // would offer the same one.
    for (const PassType passType : PassTypes)
        TrySettingCharactersToIdsAtPurchase(passType);
    for (const PassType passType : PassTypes)
        UpdateCurrentCharacters(passType);
    // Most events change nothing here, and then neither a save nor a redraw is needed.
    if (chosen() == before) return;
    _storage.Save();
    OnRewardsChosen();
}

/// The characters of a type that the player can still win, by priority.
static std::vector<CharacterInfo*> FindCandidates(DatingPassRewardType type) {
    const auto isOfKind =
        type == DatingPassRewardType::EpicCharacter ? &CharacterInfo::IsEpic : &CharacterInfo::IsUltimate;
    std::vector<CharacterInfo*> candidates;
    Game::EpicCharactersManager()->SelectCanBeMatchedCharacters(candidates, "", isOfKind, true, true, true);
    return candidates;
}

void DatingPassManager::TrySettingCharactersToIdsAtPurchase(PassType passType) {
    // Does nothing for a pass that isn't bought, whose map is empty. The loop changes
    // currentCharactersIds, a different map, so the iteration stays valid.
    for (const auto& [type, idsAtPurchase] : Get(passType).charactersIdsAtPurchase) {
        SingleDatingPassData& pass = *Stored(passType);
        const std::vector<CharacterInfo*> candidates = FindCandidates(type);
        const std::vector<int> rewards = pass.FindRewards(type);
        Ids& ids = pass.currentCharactersIds[type];
        ids.resize(rewards.size());
        // The saved list may be shorter or longer than the levels of this type, so only the places
        // that exist in both are restored.
        for (std::size_t i = 0; i < std::min(rewards.size(), idsAtPurchase.size()); ++i) {
            const bool canBeMet = std::ranges::count(candidates, idsAtPurchase[i], &CharacterInfo::Id) > 0;
            // A claimed level keeps the character it paid, and a promised one who can't be met
            // leaves the present choice as it is.
            if (canBeMet && !pass.claimedRewards[rewards[i]]) ids[i] = idsAtPurchase[i];
        }
    }
}

/// Keeps each character for as long as the player can win it.
void DatingPassManager::UpdateCurrentCharacters(PassType passType) {
    // Also called for passes without a period, which must not be dereferenced.
    if (!IsRunning(passType)) return;
    SingleDatingPassData& pass = *Stored(passType);
    for (const DatingPassRewardType type : CharacterRewardTypes) {
        const std::vector<int> rewards = pass.FindRewards(type);
        if (rewards.empty()) continue;
        const auto& others = Get(GetOtherPassType(passType)).currentCharactersIds;
        // The characters of the other pass are excluded from new choices only; an id that is
        // already on this pass isn't compared with them.
        const Ids used = others.contains(type) ? others.at(type) : Ids();
        std::vector<CharacterInfo*> candidates = FindCandidates(type);
        Ids& ids = pass.currentCharactersIds[type];
        ids.resize(rewards.size());
        for (std::size_t i = 0; i < rewards.size(); ++i) {
            // The id of a claimed level stays, because GetCharacterInfo still needs it to show who
            // was won.
            if (pass.claimedRewards[rewards[i]]) continue;
            // Suppose the candidates are A, B, C, the other pass has A, and this one has B and
            // someone who can't be won any more. B is found and kept; for the second level B is
            // gone from the list and A is used, so C is chosen.
            auto chosen = std::ranges::find(candidates, ids[i], &CharacterInfo::Id);
            if (chosen == candidates.end())
                chosen = std::ranges::find_if(
                    candidates, [&](const CharacterInfo* one) { return !std::ranges::count(used, one->Id); });
            // With no candidate left the id becomes empty, and the reward is replaced by gems.
            ids[i] = chosen == candidates.end() ? "" : (*chosen)->Id;
            // Keeps the next levels from getting the same character. The id has to be read before,
            // because erasing invalidates the iterator.
            if (chosen != candidates.end()) candidates.erase(chosen);
        }
    }
}
