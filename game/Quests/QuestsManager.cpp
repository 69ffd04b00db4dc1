/*
 * Keeps the quest list of one local day and renews it when the day is over. Init loads the saved
 * day, deals its quests again and lets Actualize fill in the rest; Update calls Actualize after a
 * day change. Deal is the one place where daily quests are created, restored and subscribed. They
 * live in the saved data, whose OnSave writes their state. Claims go through PayForClaim with a
 * callback that marks the reward as claimed.
 */
#include "game/Quests/QuestsManager.h"

#include "game/Currencies/PayForClaim.h"
#include "game/Extensions/DateExtensions.h"
#include "game/Managers/ITimeManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Quests/DailyQuests/QuestKind.h"
#include "game/Quests/QuestManagerData.h"
#include "game/Quests/QuestsConfig.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>

/// A quest for testers. It counts no action and is never chosen for a day.
static constexpr QuestKind CheatKind{"CheatQuest"};

QuestsManager::QuestsManager(const QuestsConfig& config, const ITimeManager& time) : _config(config), _time(time) {}

void QuestsManager::Init(IStorage& storage) {
    // Read only here: a save before this point would write the empty list `regularQuests`.
    _data = storage.GetOrNew<QuestManagerData>();
    // The stamp is put right before it is used, since a missing day is derived from it below.
    Date& stamp = _data->expirationTimeForDaily;
    if (stamp != stamp.ToUtc()) stamp = _time.UtcNow();
    if (_data->day == Date()) _data->day = GetDayDate(stamp.ToLocal());  // old saves have no day
    // Deal skips an id that is already in the list, so the list must be empty before the saved
    // states are dealt.
    _data->regularQuests.clear();
    // The loop needs its own copy: Deal can raise an event through Restore, and a save made by a
    // listener would rewrite questsData during the loop. Quests of a past day aren't dealt at all.
    if (!IsDayOver())
        for (const QuestData& saved : std::vector(_data->questsData))
            Deal(saved);
    Actualize();
}

void QuestsManager::Update() {
    if (IsDayOver()) Actualize();
}

// Ends the counting but keeps the quests and their progress readable.
void QuestsManager::Dispose() {
    for (const Own<Quest>& quest : RegularQuests())
        quest->Unsubscribe();
}

Date QuestsManager::ExpirationTimeForDaily() const {
    return _data->day + TimeSpan::Days(1);
}

// The leading :: reaches the free function, which this member of the same name would otherwise
// hide.
bool QuestsManager::IsDayOver() const {
    return ::IsDayOver(_data->day, _time.Now());
}

// Uses the stored day, not the clock, so between midnight and the next Update the old quests still
// go by their own weekday.
int QuestsManager::QuestDayOfWeek() const {
    return _data->day.DayOfWeek();
}

// Counted before the list is cleared, to notice below whether completed quests were dropped.
void QuestsManager::Actualize() {
    const int waiting = CountCompletedNotClaimedQuests();
    if (IsDayOver()) {
        _data->expirationTimeForDaily = _time.UtcNow();
        // The day must change before the final reward is looked up and quests are dealt, because
        // both depend on QuestDayOfWeek.
        _data->day = GetDayDate(_time.Now());
        _data->regularQuests.clear();
        _data->finalRewardData.reset();
    }
    // FinalRewardData dereferences this, so it must exist before IsFinalRewardReady is called.
    if (!_data->finalRewardData) _data->finalRewardData = QuestsFinalRewardData();
    // Only the amount follows the config; isClaimed is kept.
    _data->finalRewardData->reward = _config.GetFinalReward(QuestDayOfWeek());
    // A quest that has only now become possible must not take back a final reward that can already be claimed.
    const bool isRewardReady = !RegularQuests().empty() && IsFinalRewardReady();
    // The check for an empty list is needed because 0 completed of 0 counts as ready, and a new
    // day would then get no quests. Otherwise this also adds quests of the same day whose guard
    // failed earlier; those already present are skipped by Deal.
    if (!isRewardReady && !_data->finalRewardData->isClaimed)
        for (const QuestConfig& quest : _config.quests)
            Deal({quest.id});
    OnQuestsActualized();
    // If 2 rewards were waiting and the new day starts with 0, the event is raised.
    if (CountCompletedNotClaimedQuests() != waiting) OnNumOfCompletedQuestsChanged();
}

/// Adds a quest to the day, unless it is there already, isn't asked today or can't be done.
void QuestsManager::Deal(const QuestData& state) {
    const QuestKind* kind = QuestKind::Find(state.questTypeId);
    const QuestConfig* config = TryGetQuestConfigById(state.questTypeId);
    const QuestCondition* condition = config ? config->GetQuestCondition(QuestDayOfWeek()) : nullptr;
    if (!kind || !condition || TryGetQuestById(state.questTypeId)) return;
    // Completing a quest can make its guard fail, for example when the last photo was unlocked.
    const bool isDone = state.isCompleted || state.isClaimed || state.counter >= condition->actionsCountToComplete;
    // Only unfinished quests face the guard. One saved at 3 of 3 is dealt even when nothing is
    // left to unlock, so its reward can still be claimed.
    if (!isDone && kind->Guard && !kind->Guard()) return;
    // The quest joins the list before Restore, which may notify listeners that count the list. The
    // reference is to the quest itself, so it survives a growing vector.
    Quest& quest = *_data->regularQuests.emplace_back(MakeOwn<Quest>(*this, *kind, *condition));
    quest.Restore(state);
    // Must follow Restore, so that a completed quest gets no listener.
    quest.Subscribe();
}

const std::vector<Own<Quest>>& QuestsManager::RegularQuests() const {
    return _data->regularQuests;
}

Quest* QuestsManager::TryGetQuestById(std::string_view id) const {
    for (const Own<Quest>& quest : RegularQuests())
        if (quest->Id() == id) return quest.Get();
    // Null as well when no cheat quest has been made.
    return id == CheatKind.Id ? _cheatQuest.Get() : nullptr;
}

const Quest& QuestsManager::MakeCheatQuest(const Reward& reward, bool isCompleted) {
    _cheatQuest = MakeOwn<Quest>(*this, CheatKind, QuestCondition{.actionsCountToComplete = 1, .reward = reward});
    // The flag is passed twice, as the counter (0 or 1, against a target of 1) and as isCompleted;
    // isClaimed stays false. Subscribe must not be called on this quest, since CheatKind has no
    // Action. Without a listener its missing GoTo isn't called either.
    _cheatQuest->Restore({std::string(CheatKind.Id), isCompleted, isCompleted});
    return *_cheatQuest;
}

const QuestConfig* QuestsManager::TryGetQuestConfigById(std::string_view id) const {
    const auto found = std::ranges::find(_config.quests, id, &QuestConfig::id);
    return found == _config.quests.end() ? nullptr : &*found;
}

const QuestSettingsData* QuestsManager::GetQuestSettingsById(const std::string& id) const {
    // Static, so that the returned pointer stays valid.
    static const QuestSettingsData cheatSettings{std::string(CheatKind.Id), "Icons/settings"};
    return id == CheatKind.Id ? &cheatSettings : _settings.GetQuestSettingsById(id);
}

std::string QuestsManager::GetQuestLocalizedTitle(const std::string& id) const {
    if (id == CheatKind.Id) return id;
    const QuestConfig* config = TryGetQuestConfigById(id);
    const Quest* quest = TryGetQuestById(id);
    if (!config || !quest) {
        Tirvo::LogError("Can't get localized title for quest with id: [" + id + "]! Can't find " +
                            (config ? "quest." : "quest config."),
                        LogChannel);
        return "";
    }
    const int target = quest->TargetCount();
    // The last digit decides: 3 and 22 take the low title, 5 and 21 the general one. A target of 1
    // is tested first.
    const bool isLow = target % 10 >= 2 && target % 10 <= 4;
    const std::string& key = target == 1 ? config->singleTitleLocalizationKey
                             : isLow     ? config->multipleLowTitleLocalizationKey
                                         : config->multipleTitleLocalizationKey;
    return Localize(key, {{"num", target}});
}

QuestsManager::QuestsCount QuestsManager::GetQuestsCount() const {
    QuestsCount count;
    for (const Own<Quest>& quest : RegularQuests()) {
        count.completed += quest->IsCompleted();
        count.claimed += quest->IsClaimed();
        ++count.total;
    }
    return count;
}

// Not negative, because Restore marks a claimed quest as completed and Claim accepts only
// completed ones.
int QuestsManager::CountCompletedNotClaimedQuests() const {
    const QuestsCount count = GetQuestsCount();
    return count.completed - count.claimed;
}

const QuestsFinalRewardData& QuestsManager::FinalRewardData() const {
    return *_data->finalRewardData;
}

// The quests need only be completed; their own rewards may still be unclaimed.
bool QuestsManager::IsFinalRewardReady() const {
    const QuestsCount count = GetQuestsCount();
    return count.completed >= count.total && !FinalRewardData().isClaimed;
}

bool QuestsManager::ClaimQuestReward(const std::string& id, std::string_view source) {
    Quest* quest = TryGetQuestById(id);
    if (!quest) {
        Tirvo::LogError("Can't find quest with id: [" + id + "]! Unable to claim reward.", LogChannel);
        return false;
    }
    // Quest::Claim returns true just once, so repeated calls don't pay again.
    return PayForClaim([quest] { return quest->Claim(); }, quest->reward, source, quest->boosterUnits);
}

bool QuestsManager::ClaimFinalReward() {
    if (!IsFinalRewardReady()) return false;
    // The assignment yields true, which reports the claim as made.
    const auto claim = [this] { return _data->finalRewardData->isClaimed = true; };
    return PayForClaim(claim, FinalRewardData().reward, "quest_reward");
}

bool QuestsManager::CanShowNotifications() const {
    return _data->canShowNotifications;
}

void QuestsManager::SetCanShowNotifications(bool canShow) {
    _data->canShowNotifications = canShow;
}
