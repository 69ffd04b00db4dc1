#pragma once

#include "game/UIElements/DailyCalendar/DailyCalenradDayPanel.h"

/// One row of the calendar, from Monday to Sunday.
class DailyCalendarWeekPanel : public Component {
    COMPONENT(DailyCalendarWeekPanel, Component, _days)

public:
    void SetFirstDay(Date day);
    Date FirstDay() const { return _days.front()->Day(); }
    void UpdateState();

private:
    std::vector<Ref<DailyCalenradDayPanel>> _days;
};
