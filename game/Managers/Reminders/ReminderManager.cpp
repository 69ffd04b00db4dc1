/*
 * Keeps a queue of reminders sorted by due time and shows them one at a time with a pause between.
 * The Add methods all end in AddReminder(), where the config and the type's validator decide on
 * entry. Update() runs every second, takes due reminders from the front and asks the validator
 * again, since things may have changed during the wait. The Remove and Clean methods and
 * OnCharactersListChanged() take out reminders whose subject no longer matters.
 */
#include "game/Managers/Reminders/ReminderManager.h"

#include "game/AchievementsSystem/Achievement.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Reminders/SubscriptionReminderManager.h"
#include "game/Managers/Reminders/Validators/ReminderValidators.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/StartGameQueue/StartScreensQueueManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Quests/Quest.h"
#include "game/Storage/Storage.h"
#include "game/UIElements/Reminders/ReminderRoot.h"

#include <algorithm>
#include <functional>

ReminderManager::ReminderManager(ReminderRoot* root) : _reminderRoot(root) {
    const auto people = std::make_shared<CharacterReminderValidator>();
    const auto cashback = std::make_shared<CashbackLiveOpsReminderValidator>();
    // A type without an entry here is never queued, because AddReminder() turns it away. Types
    // about the same subject share one validator object.
    _validators = {{ReminderType::QuestCompleted, std::make_shared<QuestReminderValidator>()},
                   {ReminderType::CharacterOnline, people},
                   {ReminderType::ChatInterrupted, people},
                   {ReminderType::AchievementCompleted, std::make_shared<AchievementReminderValidator>()},
                   {ReminderType::VipSubscription, std::make_shared<SubscriptionReminderValidator>()},
                   {ReminderType::CashbackLiveOpsProgress, cashback},
                   {ReminderType::CashbackLiveOpsCompleted, cashback},
                   {ReminderType::DatingPassReward, std::make_shared<DatingPassReminderValidator>()}};
}

ReminderManager::~ReminderManager() = default;

Task<> ReminderManager::Build(Game& game) {
    GameBalance& balance = *Game::GameBalance();
    auto& reminders = game.Build<ReminderManager>(game.FindBelow<ReminderRoot>());
    reminders._subscriptionReminderManager = MakeOwn<::SubscriptionReminderManager>(
        *balance.SubscriptionReminderConfig(), *Game::Storage(), *Game::TimeManager(), *Game::BenefitsManager());
    // Reminders waiting for people who have left the list must go before Update() gets to them.
    balance.Characters()->OnCharactersListChanged.Add(&reminders, &ReminderManager::OnCharactersListChanged);
    game.CallEverySecond(SlowUpdateStep::Reminders, reminders, &ReminderManager::Update);
    co_return;
}

// Adding --------------------------------------------------------------------------------------------------------------

void ReminderManager::AddReminder(ReminderType type, ReminderData::Subject about) {
    const ReminderConfig& config = Game::GameBalance()->RemindersConfig()->GetReminderConfig(type);
    // The waiting time runs from now: with fireTimeoutSeconds of 30, a reminder added at 12:00:00
    // is due at 12:00:30.
    const Date due = Game::TimeManager()->UtcNow() + TimeSpan::Seconds(config.fireTimeoutSeconds);
    ReminderData reminder{type, std::move(about), due, config.extendDisplayTimeSeconds};
    const auto validator = _validators.find(type);
    if (!config.enabled || validator == _validators.end()) return;
    // The validator sees the queue as well, so it can judge the reminder against those already
    // waiting.
    if (!validator->second->CanBeAdded(reminder, _reminderQueue)) return;
    // Keeps the queue sorted, which lets Update() look at the front alone. Among equal times the
    // newcomer goes last: one due at 12:10 lands behind another of 12:10 and before one of 12:20.
    _reminderQueue.insert(std::ranges::upper_bound(_reminderQueue, due, {}, &ReminderData::FireDateTime),
                          std::move(reminder));
}

void ReminderManager::AddCharacterOnlineReminder(const CharacterInfo& character) {
    AddReminder(ReminderType::CharacterOnline, Ref(&character));
}

void ReminderManager::AddChatInterruptedReminder(const CharacterInfo& character) {
    AddReminder(ReminderType::ChatInterrupted, Ref(&character));
}

void ReminderManager::AddQuestCompletedReminder(const Quest& quest) {
    AddReminder(ReminderType::QuestCompleted, Ref(&quest));
}

void ReminderManager::AddAchievementCompletedReminder(const Achievement& achievement) {
    AddReminder(ReminderType::AchievementCompleted, Ref(&achievement));
}

void ReminderManager::AddVipSubscriptionReminder() {
    AddReminder(ReminderType::VipSubscription);
}

void ReminderManager::AddCashbackLiveOpsProgressReminder(const CashbackLiveOpsProgressReminderData& progress) {
    AddReminder(ReminderType::CashbackLiveOpsProgress, progress);
}

void ReminderManager::AddCashbackLiveOpsCompleteReminder() {
    AddReminder(ReminderType::CashbackLiveOpsCompleted);
}

void ReminderManager::AddDatingPassReminder(int passType, int rewardIndex) {
    AddReminder(ReminderType::DatingPassReward, DatingPassReminderData{passType, rewardIndex});
}

// Removing ------------------------------------------------------------------------------------------------------------

void ReminderManager::RemoveAllRemindersForCharacter(const std::string& characterId) {
    // Goes by the subject, not the type, so both online and interrupted chat reminders of this
    // character are removed. Reminders about anything else give null here and stay.
    std::erase_if(_reminderQueue, [&](const ReminderData& reminder) {
        const auto* character = reminder.TryGetReminderObject<CharacterInfo>();
        return character && character->Id == characterId;
    });
}

void ReminderManager::RemoveAllRemindersForAchievement(const std::string& achievementId) {
    std::erase_if(_reminderQueue, [&](const ReminderData& reminder) {
        const auto* achievement = reminder.TryGetReminderObject<Achievement>();
        return achievement && achievement->Id() == achievementId;
    });
}

void ReminderManager::CleanAllQuestReminders() {
    std::erase_if(_reminderQueue,
                  [](const ReminderData& reminder) { return reminder.Type == ReminderType::QuestCompleted; });
}

void ReminderManager::CleanCashbackLiveOpsReminders() {
    std::erase_if(_reminderQueue, std::mem_fn(&ReminderData::IsCashbackLiveOpsReminder));
}

// Removes character reminders whose character is no longer in the database or is only a dummy
// there. One that yields no character at all is removed as well.
void ReminderManager::OnCharactersListChanged() {
    const CharacterInfoDB& people = *Game::GameBalance()->Characters();
    std::erase_if(_reminderQueue, [&](const ReminderData& reminder) {
        if (!reminder.IsCharacterReminder()) return false;
        const auto* character = reminder.TryGetReminderObject<CharacterInfo>();
        // Looked up by id, because the list may now hold another object for the same character.
        const CharacterInfo* known = character ? people.GetCharInfoById(character->Id) : nullptr;
        return !known || known->IsDummy();
    });
}

// Showing -------------------------------------------------------------------------------------------------------------

BaseScreen::Reminders ReminderManager::AllowedReminders() {
    // Relies on the enum's values growing with strictness, so that the maximum over all open
    // screens is the strictest wish. Without any screen the answer is Lead.
    auto strictest = BaseScreen::Reminders::Lead;
    for (const BaseScreen* screen : Game::ScreenManager()->Screens())
        strictest = std::max(strictest, screen->AllowedReminders());
    return strictest;
}

/// When the clock is set back, moves the reminders' dates back, too, so that they don't wait longer.
void ReminderManager::FollowClock(Date now) {
    // Zero unless the clock went back. If the last update was at 12:00 and it is now 11:00, a
    // reminder due at 12:05 moves to 11:05 and still waits five minutes. All dates move by the
    // same amount, so the queue stays sorted.
    const TimeSpan back = std::max(TimeSpan(), std::exchange(_lastUpdate, now) - now);
    _nextReminderShowTimeStamp = _nextReminderShowTimeStamp - back;
    for (ReminderData& reminder : _reminderQueue)
        reminder.FireDateTime = reminder.FireDateTime - back;
}

void ReminderManager::StopForGood() {
    // Letting go of the root is what stops the showing: Update() returns early without it.
    if (const auto root = std::exchange(_reminderRoot, {})) root->GetObject().SetActive(false);
}

void ReminderManager::Update() {
    const Date now = Game::TimeManager()->UtcNow();
    // Must come before the early returns, or a clock set back during a pause would go unnoticed
    // until later.
    FollowClock(now);
    if (_nextReminderShowTimeStamp > now || !_reminderRoot) return;
    // While the start screens are still being shown, due reminders are kept, not dropped.
    if (_reminderQueue.empty() || !Game::StartScreensQueueManager()->IsQueueEnded()) return;
    // The front is the earliest, so the loop can stop at the first one that isn't due.
    while (!_reminderQueue.empty() && _reminderQueue.front().FireDateTime <= now) {
        const ReminderData reminder = std::move(_reminderQueue.front());
        // Taken out before the check, so a reminder that can't be shown now is dropped and the
        // next due one gets its chance in the same update.
        _reminderQueue.erase(_reminderQueue.begin());
        if (!CanShowReminder(reminder)) continue;
        _reminderRoot->ShowReminder(reminder);
        const double pause = Game::GameBalance()->RemindersConfig()->reminderTimeoutSeconds;
        // Only a reminder that was shown starts the pause. With a pause of 10 seconds, one shown
        // at 12:00:00 holds back the next until 12:00:10.
        _nextReminderShowTimeStamp = now + TimeSpan::Seconds(pause);
        return;
    }
}

bool ReminderManager::CanShowReminder(const ReminderData& reminder) const {
    // A single open screen that allows none is enough to refuse. The lookup with at() would throw
    // for a type without a validator, but AddReminder() lets no such type into the queue.
    return AllowedReminders() != BaseScreen::Reminders::None && _validators.at(reminder.Type)->CanBeShowed(reminder);
}
