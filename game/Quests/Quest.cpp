/*
 * Runs one daily quest from its saved state to the claim. Restore must come before Subscribe,
 * which connects only an unfinished quest. Counted actions then raise the counter until
 * OnQuestCompleted disconnects the quest and tells the manager, after which Claim succeeds once.
 */
#include "game/Quests/Quest.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/Quests/DailyQuests/QuestKind.h"
#include "game/Quests/QuestsConfig.h"
#include "game/Quests/QuestsManager.h"
#include "game/Utils/Tirvo.h"

Quest::Quest(QuestsManager& manager, const QuestKind& kind, const QuestCondition& condition)
    : reward(condition.reward),
      boosterUnits(condition.boosterUnits),
      _manager(manager),
      _kind(kind),
      _data{std::string(kind.Id)},
      _targetCount(condition.actionsCountToComplete) {}

// A finished quest takes its counter as the target: saved as completed at 3 when the target is now
// 5, it reads 3 of 3. An unfinished one at 3 whose target fell to 2 completes here and notifies,
// but without the analytics event, OnDailyCompleted or reminder.
void Quest::Restore(const QuestData& saved) {
    _data = saved;
    _data.counter = std::max(saved.counter, 0);
    const bool wasCompleted = saved.isCompleted || saved.isClaimed;
    _data.isCompleted = wasCompleted || _data.counter >= _targetCount;
    if (_data.isCompleted) _targetCount = _data.counter;
    if (_data.isCompleted && !wasCompleted) _manager.NotifyOnNumOfCompletedQuestsChanged();
}

void Quest::Subscribe() {
    if (_listener) return Tirvo::LogError("Subscribe should be called only once", LogChannel());
    if (IsCompleted()) return;
    _listener = MakeOwn<Referable>();
    _kind.Action(*_listener, [this] { IncreaseCounter(); });
}

void Quest::IncreaseCounter() {
    if (++_data.counter >= _targetCount) OnQuestCompleted();
}

// The flag is set before the notifications, so listeners that count completed quests include this
// one.
void Quest::OnQuestCompleted() {
    _data.isCompleted = true;
    Unsubscribe();
    _manager.NotifyOnNumOfCompletedQuestsChanged();
    Game::AnalyticsController()->SendEvent("dailyquest_complete", "questname", Id());
    _manager.NotifyOnDailyCompleted();
    if (_manager.CanShowNotifications()) Game::ReminderManager()->AddQuestCompletedReminder(*this);
}

bool Quest::Claim() {
    if (!IsCompleted()) Tirvo::LogError("Unfinished quest can't be collected and we shouldn't get here", LogChannel());
    if (!IsReadyToClaim()) return false;
    _data.isClaimed = true;
    _manager.NotifyOnNumOfCompletedQuestsChanged();
    return true;
}

bool Quest::IsNeedToCloseDailyQuestsScreenOnGoTo() const {
    return _kind.IsNeedToCloseDailyQuestsScreenOnGoTo;
}

// Does nothing once the quest is completed, because the listener is gone by then.
void Quest::GoTo() const {
    if (IsGoToAvailable()) _kind.GoTo();
}
