#pragma once

#include "engine/Ui/Button.h"

/// The store's tile that opens the daily calendar and its pass.
class DailyCalendarItem : public Component {
    COMPONENT(DailyCalendarItem, Component, _calendarButton, _monthlyPassButton, _activePassInfoButton)

protected:
    void OnStart() override;

private:
    void UpdateBanner();

    Ref<Button> _calendarButton;
    Ref<Button> _monthlyPassButton;     ///< shown without the pass
    Ref<Button> _activePassInfoButton;  ///< shown with the pass
};
