#pragma once

#include "game/UIElements/DailyCalendar/DailyCalenradDayPanel.h"

/// A row of the calendar with the days from Monday to Sunday.
class DailyCalendarWeekPanel : public Component {
    COMPONENT(DailyCalendarWeekPanel, Component, _header, _days)

public:
    void SetFirstDay(Date day);
    void SetHeaderText(const std::string& text) { _header->SetText(text); }
    Date FirstDay() const { return _days.front()->Day(); }
    void UpdateState();

private:
    Ref<Label> _header;
    std::vector<Ref<DailyCalenradDayPanel>> _days;
};
