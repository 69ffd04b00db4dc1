/*
 * Gives the day panels consecutive dates in list order and forwards state updates; `SetFirstDay`
 * refreshes each panel through `SetDay`.
 */
#include "game/UIElements/DailyCalendar/DailyCalendarWeekPanel.h"

REGISTER_COMPONENT(DailyCalendarWeekPanel)

void DailyCalendarWeekPanel::SetFirstDay(Date day) {
    for (const auto& panel : _days) {
        panel->SetDay(day);
        day = day + TimeSpan::Days(1);
    }
}

void DailyCalendarWeekPanel::UpdateState() {
    for (const auto& panel : _days)
        panel->UpdateState();
}
