/*
 * Redraws the event's days from the manager's current data. A refresh destroys the old rows and
 * creates new items, each put into one state by comparing its day with the streak and the event
 * state. The item's setters only switch parts on, so they count on a newly created item.
 */
#include "game/PopUps/EpicRetentionEvent/EpicRetentionEventProgressWidget.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"

REGISTER_COMPONENT(EpicRetentionEventProgressWidgetItem)
REGISTER_COMPONENT(EpicRetentionEventProgressWidget)

void EpicRetentionEventProgressWidgetItem::SetCompletedState() {
    _progressBar->GetObject().SetActive(true);
    _progressBar->SetValue(1);
    _completeMark->SetActive(true);
}

void EpicRetentionEventProgressWidgetItem::SetFutureState(int day) {
    _future->SetActive(true);
    _dayLabel->SetText(Localize("epic_retention_day", {{"dayIndex", day}}));
}

void EpicRetentionEventProgressWidgetItem::ShowCount(ProgressBar& bar, int count, int target) {
    bar.GetObject().SetActive(true);
    // The floor of 1 prevents a division by zero when no target is known. The casts keep the
    // fraction: 2 of 5 gives 0.4.
    bar.SetValue(static_cast<float>(count) / static_cast<float>(std::max(1, target)));
    _progressField->GetObject().SetActive(true);
    _progressField->SetText(fmt::format("{} / {}", count, target));
}

void EpicRetentionEventProgressWidget::Refresh() {
    const EpicRetentionEventManager& event = *Game::EpicRetentionEventManager();
    const EpicRetentionEventData& data = event.Data();
    const int days = event.TargetStreak();
    const bool isSmall = days > _normalSizeThreshold;
    const int capacity = isSmall ? _smallSizeRowCapacity : _normalSizeRowCapacity;
    // The loop ends only if `Destroy` takes the child out of `Children()` at once.
    while (!GetObject().Children().empty())
        GetObject().Children().back()->Destroy();

    Object* row = nullptr;
    // With the default limits, 14 days exceed the threshold of 9, so a row holds 4 and only 3 * 4
    // = 12 days are drawn.
    for (int day = 0; day < std::min(days, capacity * _maxRowCount); ++day) {
        if (day % capacity == 0) row = &Template::Create(_rowTemplate, &GetObject());
        auto& item = Template::Create<EpicRetentionEventProgressWidgetItem>(_itemTemplate, row);
        item.GetObject().Place().SetWidth(isSmall ? _smallWidth : _normalWidth);
        using enum EpicRetentionEventStateId;
        // With a streak of 3, days 0 to 2 are completed and day 3 is the current one. It counts as
        // completed as soon as its goal is reached, before the streak grows.
        if (day < data.streak || (day == data.streak && data.stateId == Running && data.IsTodayGoalAchieved()))
            item.SetCompletedState();
        else if (day > data.streak || data.stateId == Restored)
            item.SetFutureState(day + 1);
        else if (data.stateId == OnHold)
            item.SetFailedState(data.questCompleteCount, data.questTargetCountCached);
        else
            item.SetInProgressState(data.questCompleteCount, data.questTargetCountCached);
    }
}
