#pragma once

#include "engine/Ui/Button.h"

/// The store's way to the calendar and to its pass.
class DailyCalendarItem : public Component {
    COMPONENT(DailyCalendarItem, Component, _calendarButton, _monthlyPassButton, _activePassInfoButton)

protected:
    void OnStart() override;

private:
    void UpdateBanner();

    Ref<Button> _calendarButton;
    Ref<Button> _monthlyPassButton;     ///< without the pass
    Ref<Button> _activePassInfoButton;  ///< with it
};
