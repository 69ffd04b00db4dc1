#pragma once

#include "engine/Core/Ref.h"

/// The calendar of daily rewards, as the store knows it. It isn't built yet: `Game::DailyCalendarManager()` is empty,
/// and the store leaves its tile out.
class DailyCalendarManager : public Referable {
public:
    virtual int GetPassMultiplier() const = 0;
    virtual void OpenScreen() = 0;
    virtual void OpenMonthlyPassScreen() = 0;
};
